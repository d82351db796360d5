/*
 * Supplies the Romanian wording for deposit limits, pauses, self-exclusion, account closing and
 * the form that asks for an account to be reopened. Values enter the texts by two routes: amounts,
 * dates and brand details come as arguments at the moment of the call, while the operator's name
 * comes from the imported company object. The limit confirmations form a grid of three periods by
 * three cases, and the choice of the right one is left to the caller. Wording changed for one
 * period therefore usually has to be repeated for the other two.
 */
import { company } from "../../operator";

/**
 * Four entries outside the functions embed company.name: a self-exclusion bullet, the
 * self-exclusion summary and the two reopening consents. Those templates are evaluated once, while
 * this object is being built, so company must already be initialised when the module loads and a
 * later change of its name would not reach them. The bullet points are split in two: the heading
 * ends in a colon and a space and the description starts in lower case, so the pair reads as one
 * sentence. The first two descriptions end with a line break that separates them from the next
 * bullet; the third has none.
 */
export const responsibleGaming = {
  // Menu entries and tabs
  myAccountScreenAccountLimitsButtonText: "Limite",
  takeABreakScreenDialogPauseTitleText: "Vreau O Pauză",
  bottomMenuAutoExclusionDropdownText: "Autoexcludere",
  closeAccount: "Închidere profil",
  responsibleGamingTabLimitsText: "Limite",
  responsibleGamingTabTakeABreakText: "Vreau O Pauză",
  responsibleGamingTabCloseAccountText: "Închidere profil",

  // Deposit limits
  limitsScreenInformationText:
    "Limita de depozit este depunerea totală maximă permisă într-o zi, o săptămână sau o lună. Aceste limite pot fi modificate în orice moment.",
  limitsScreenDailyLimitLabelText: "Zilnic",
  limitsScreenWeeklyLimitLabelText: "Săptămânal",
  limitsScreenMonthlyLimitLabelText: "Lunar",
  amountText: "Suma",
  limitsScreenNoLimit: "Nu există limită",
  limitsScreenApplyLimit: "Aplică limita",
  limitsScreenChangeLimit: "Schimbă limita",
  limitsScreenRemainingLei: "LEI rămași",
  limitsScreenPendingLimit: "Limită în așteptare",
  limitsScreenLimitWillBeDeletedText: "Limita va fi ștearsă",

  // Saving or removing a limit
  limitsPopupTitleText: "Limită",
  limitsPopupSaveText: "Salvează",
  limitsPopupCancelText: "Renunță",
  // This variant carries no effective date, unlike the dated daily text further down, and instead
  // explains how the cap is counted: over any 24 hours, not per calendar day. The currency word is
  // part of the template, so amount is a bare figure: "100" gives "la 100 lei", and "100 lei"
  // would print the word twice.
  limitsPopupDailyLesserLimitSettingContentText: (amount: string) =>
    `Depozitele tale zilnice vor fi limitate \nla ${amount} lei. Suma cumulată a depozitelor tale, din orice interval de 24h, nu poate depăși valoarea setată. Ești sigur că vrei să faci asta?`,
  // The window stated here is any 7 days in a row, so deposits from two neighbouring calendar
  // weeks can count together. Deposits on a Saturday and the following Tuesday, for instance, fall
  // within one such window. This wording has to stay in step with how the limit is really counted.
  limitsPopupWeeklyLesserLimitSettingContentText: (amount: string) =>
    `Depozitele tale săptămânale vor fi limitate \nla ${amount} lei. Suma cumulată a depozitelor tale, din orice interval de 7 zile, nu poate depăși valoarea setată. Ești sigur că vrei să faci asta?`,
  // The monthly cap is described as any 30 days, not as a calendar month, so nothing resets on the
  // first of the month according to this text. The line break before "la" splits the opening
  // sentence at the same place as in the daily and weekly versions, which keeps the three dialogs
  // laid out alike.
  limitsPopupMonthlyLesserLimitSettingContentText: (amount: string) =>
    `Depozitele tale lunare vor fi limitate \nla ${amount} lei. Suma cumulată a depozitelor tale, din orice interval de 30 de zile, nu poate depăși valoarea setată. Ești sigur că vrei să faci asta?`,
  // Used when the new limit starts at a later moment, which the text names in place of the
  // rolling-window explanation. Date and time come in as finished strings and are not parsed or
  // reformatted here. As the three parameters are all strings, the compiler accepts them in a
  // wrong order, so the sequence amount, date, time has to be kept by the caller.
  limitsPopupDailyLimitSettingContentText: (amount: string, effectiveDate: string, effectiveTime: string) =>
    `Depozitele tale zilnice vor fi limitate \nla ${amount} lei. Limita va intra în vigoare începând cu data de ${effectiveDate}, ora ${effectiveTime}, conform prevederilor legale.`,
  // Weekly counterpart of the dated daily message, with the same parameter order, so a caller can
  // choose between the periods without rearranging its arguments. For "500" and a time of "14:30"
  // the text contains "la 500 lei" and ends with "ora 14:30, conform prevederilor legale."
  limitsPopupWeeklyLimitSettingContentText: (amount: string, effectiveDate: string, effectiveTime: string) =>
    `Depozitele tale săptămânale vor fi limitate \nla ${amount} lei. Limita va intra în vigoare începând cu data de ${effectiveDate}, ora ${effectiveTime}, conform prevederilor legale.`,
  // An empty date or time would not fail here; it would leave a gap after "data de" or "ora". The
  // caller therefore needs both values before it opens the monthly dialog, and a limit without a
  // known start does not fit this text.
  limitsPopupMonthlyLimitSettingContentText: (amount: string, effectiveDate: string, effectiveTime: string) =>
    `Depozitele tale lunare vor fi limitate \nla ${amount} lei. Limita va intra în vigoare începând cu data de ${effectiveDate}, ora ${effectiveTime}, conform prevederilor legale.`,
  // Covers removal of the daily limit, so there is no amount to show and the first argument is the
  // date. A caller that switches from the dated limit text to this one must drop the amount;
  // passing it first would put the figure where the date belongs.
  limitsPopupDailyNoLimitSettingContentText: (effectiveDate: string, effectiveTime: string) =>
    `Depozitele tale zilnice nu vor fi limitate. Acesta va intra în vigoare începând cu data de ${effectiveDate}, ora ${effectiveTime}, conform prevederilor legale.`,
  // Removal of the weekly limit is announced with a start date and time too, so the user learns
  // that the existing cap does not vanish on confirmation. The time is a separate argument because
  // the sentence puts the word "ora" between the two values.
  limitsPopupWeeklyNoLimitSettingContentText: (effectiveDate: string, effectiveTime: string) =>
    `Depozitele tale săptămânale nu vor fi limitate. Acesta va intra în vigoare începând cu data de ${effectiveDate}, ora ${effectiveTime}, conform prevederilor legale.`,
  // Completes the removal texts for the monthly period. Having no limit is a case of its own
  // rather than an amount of zero or an empty string: the dated limit text would turn an empty
  // amount into "la  lei", which says nothing about removal.
  limitsPopupMonthlyNoLimitSettingContentText: (effectiveDate: string, effectiveTime: string) =>
    `Depozitele tale lunare nu vor fi limitate. Acesta va intra în vigoare începând cu data de ${effectiveDate}, ora ${effectiveTime}, conform prevederilor legale.`,
  limitsPopupSuccessText: "Limita a fost salvată cu succes!",
  limitsScreenLimitNotSaved: "Limită ne salvată",

  // Cancelling a pending change
  limitScreenDelete: "Șterge",
  limitScreenDialogTitle: "Șterge limita",
  limitScreenDialogMessage: "Ești sigur că vrei să renunți la limită?",
  limitScreenDialogContinueButtonText: "Ok",
  limitScreenDialogCancelButtonText: "Anulare",
  limitsScreenLimitDeleted: "Limită ștearsă",
  limitsPopupErrorText: "Limita nu a fost salvată.",

  // Pause
  takeABreakScreenTitleText: "Vreau o pauză",
  takeABreakScreenHeaderText:
    "Considerăm că este responsabilitatea noastră să ne asigurăm că ai o experiență plăcută în casinoul nostru. Dacă te confrunți cu probleme de control al jocului, îți putem veni în ajutor cu următoarele opțiuni:",
  takeABreakScreenPauseLabelText: "Pauză",
  takeABreakScreenHeaderInfoTextDescription:
    "Dacă simți că ai nevoie de o pauză de la pariuri și jocuri, poți întrerupe activitatea de joc pentru o perioadă cuprinsă între 1 și 7 zile.",
  takeABreakScreenDropdownHintText: "Selectează Perioada",
  takeABreakScreenPauseButtonText: "Vreau o pauză",
  takeABreakScreenMoreOptionsButtonText: "Mai multe opțiuni",
  takeABreakScreenSnackbarNoSelectionWarningText: "Vă rugăm să selectați o perioadă de timp.",
  takeABreakScreenDialogPausePopUpTitleText: "Pauză",
  // The two names mark two scopes: brandDomain is the site the user is on, and company.name stands
  // for the operator whose accounts under the same personal numeric code are all restricted. The
  // domain is used twice, so it is passed once and both places agree. The text promises that the
  // restriction lifts by itself when the pause ends, which the self-exclusion text does not. Its
  // last sentence quotes the cancel button, so a new label there needs a matching change here.
  takeABreakScreenDialogPauseDescriptionText: (brandDomain: string) =>
    `După confirmare vei ieși automat din cont și nu vei mai putea efectua nicio activitate pe ${brandDomain}.\n\n ATENȚIE, pauza pe ${brandDomain} conduce la impunerea restricției pe toate conturile gestionate de ${company.name} asociate codului tău numeric personal.\n\nDupă expirarea perioadei de pauză, restricția va fi anulată automat și vei avea din nou acces la contul tău.\n\nDacă vrei să schimbi selecția sau nu vrei să continui, apasă pe "Anulare".`,
  takeABreakScreenDialogPauseCancelButtonText: "ANULARE",

  // Self-exclusion
  takeABreakScreenExclusionLabelText: "Autoexcludere",
  selfExclusionTakeABreakScreen:
    "Autoexcluderea reprezintă un pas important, menit să te ajute să îți gestionezi activitatea de joc într-un mod responsabil. Înainte de a continua, dorim să ne asigurăm că ești pe deplin informat despre implicațiile acestei decizii:",
  selfExclusionTakeABreakScreenBulletPoint1: "Acces restricționat: ",
  selfExclusionTakeABreakScreenBulletPoint1descripton: `odată autoexclus, nu vei mai putea accesa contul sau participa la activități de pariere pe niciuna dintre platformele operate de ${company.name}.\n`,
  selfExclusionTakeABreakScreenBulletPoint2: "Fonduri disponibile: ",
  selfExclusionTakeABreakScreenBulletPoint2descripton:
    "este necesar să retragi orice sumă din balanța contului înainte de a finaliza procesul. Sumele nerevendicate vor fi transferate către bugetul de stat, conform legislației în vigoare.\n",
  selfExclusionTakeABreakScreenBulletPoint3: "Durata: ",
  selfExclusionTakeABreakScreenBulletPoint3descripton:
    "autoexcluderea este valabilă pentru minimum 6 luni și nu poate fi anulată înainte de acest termen.",
  selfExclusionTakeABreakScreenText: `Odată ce finalizezi autoexcluderea, nu vei mai avea acces la niciun cont asociat ${company.name} și nu vei putea reveni asupra deciziei.\n\nAutoexcluderea este o măsură importantă, care implică un angajament pe termen lung. Dacă ai întrebări sau ai nevoie de sprijin, echipa noastră de Suport Clienți îți stă la dispoziție.\n\nTe rugăm să reflectezi cu atenție asupra acestor aspecte înainte de a continua. Decizia finală îți aparține.`,
  selfExclusionTakeABreakScreenAgreeText: "Sunt de acord și îmi asum în totalitate această decizie.",
  excludePeriodSelectorSixMonths: "6 Luni",
  excludePeriodSelectorPermanently: "Permanent",
  takeABreakScreenSelfExclusionButtonText: "Autoexcludere",
  takeABreakScreenDialogExclusionTitleText: "Autoexcludere",
  // Shares its structure with the pause message but differs in its consequences: it says nothing
  // of an automatic return and adds that the user is taken off the promotional mailing list.
  // Copying wording between the two would therefore mislead. Here company.name is read on each
  // call, whereas the self-exclusion summary above fixed it when the object was built. The closing
  // sentence again depends on the label of the cancel button.
  takeABreakScreenDialogExclusionDescriptionText: (brandDomain: string) =>
    `După confirmare vei ieși automat din cont și nu vei mai putea efectua nicio activitate pe ${brandDomain}.\n\nATENȚIE, auto-excluderea pe ${brandDomain} conduce la impunerea restricției pe toate conturile gestionate de ${company.name} asociate codului tău numeric personal.\n\nOdată auto-exclus, vei fi scos și din lista de comunicări promoționale.\n\nDacă vrei să schimbi selecția sau nu vrei să continui, apasă pe "Anulare".`,
  takeABreakScreenDialogExclusionCancelButtonText: "ANULARE",

  // Password confirmation
  selfExclusionTakeABreakScreenConfirmPasswordTitle: "Confirmare",
  selfExclusionTakeABreakScreenConfirmPasswordText:
    "Te rugăm sa confirmi că ești titularul contului prin introducerea parolei:\n",
  takeABreakConfirmPasswordEmptyFieldText: "Te rugăm să introduci parola",
  takeABreakConfirmIncorrectPasswordErrorMessage: "Parola introdusă este incorectă",

  // Closing the account
  closeAccountScreenInformationText: (brandName: string) =>
    `Puteți oricând să vă închideți profilul ${brandName}. Închiderea profilului poate înseamna pierderea tuturor datelor și conținutului din acel profil. Dacă vă răzgândiți, puteți apela la departamentul de Asistență Clienți pentru a vă recupera profilul.`,
  closeAccountScreenContactClientSupportText: "Vrei să fii contactat de departamentul Asistență Clienți?",
  closeAccountScreenContactClientSupportButtonText: "DA",
  closeAccountScreenCloseAccountButtonText: "ÎNCHIDERE PROFIL",
  closeAccountScreenDialogTitleText: "Închidere profil",
  closeAccountScreenDialogPermanentHelperText:
    "Urmează să vă închideți profilul. Nu veți mai putea accesa contul în acest timp. Continuați?",
  closeAccountScreenDialogCancelButtonText: "NU ÎNCHID PROFILUL",
  closeAccountScreenDialogCloseAccountButtonText: "CONTINUI",
  biometricAuthForTransactions: "Confirmați-vă identitatea",
  biometricSettingsInvalidPasswordSnackBar: "Parolă invalidă",

  // Reopen form
  reopenAccountFormScreenAppBarTitle: "Formular",
  reopenAccountFormScreenExcludedUserTitle: "Solicitare Ridicare Autoexcludere",
  reopenAccountFormScreenClosedUserTitle: "Solicitare Redeschidere Cont",
  reopenAccountFormScreenMandatoryFields:
    "Introdu adresa de e-mail și scanează buletinul asociat contului de joc pe care vrei să-l reactivezi.",
  reopenAccountFormScreenEmailInputFieldTitle: "E-mail",
  snackBarEmailCannotBeEmptyText: "Adresa de e-mail nu poate să lipsească.",
  reopenAccountChangeEmailCheckboxText:
    "Am uitat adresa de e-mail cu care mi-am creat\ncontul și sunt de acord să fie înlocuită cu cea\ncompletată și confirmată mai sus.",
  reopenAccountFormScreenAttachFileTitle: "Atașează fișiere",
  registerSecondScreenOCRButtonLabel: "Încarcă actul de identitate",
  uploadDocumentsScreenWarningText: "Asigură-te că datele din imaginile încărcate sunt clare și lizibile.",
  reopenAccountFailedOcrPopUpMessage:
    "Documentul încărcat este neclar sau nu conține CNP-ul. Vă rugăm să încărcați din nou un act de identitate lizibil. ",
  reopenAccountFailedOcrPopUpCloseButton: "ÎNCHIDE",
  reopenAccountFormSCreenInformationText: `Consimțământ pentru Reactivarea Contului\n \nSolicit reactivarea contului/conturilor mele de joc administrate de ${company.name} și ridicarea tuturor restricțiilor.\n \nDeclar că sunt pe deplin conștient de această decizie și îmi asum responsabilitatea gestionării activității mele de joc. Confirm că această solicitare este făcută în mod voluntar, în cunoștință de cauză, și că înțeleg pe deplin implicațiile reactivării contului, respectând principiile jocului responsabil.`,
  reopenAccountFormSCreenClosedAccountInformationText: `Consimțământ pentru Redeschiderea Contului\n\nSolicit reactivarea contului/conturilor mele de joc administrate de ${company.name} și ridicarea tuturor restricțiilor.\n\n Declar că sunt pe deplin conștient de această decizie și îmi asum responsabilitatea gestionării activității mele de joc. Confirm că această solicitare este făcută în mod voluntar, în cunoștință de cauză, și că înțeleg pe deplin implicațiile reactivării contului, respectând principiile jocului responsabil.`,
  reopenAccountFormSCreenCheckboxText: "Sunt de acord și îmi asum în totalitate această decizie.",
  reopenAccountSubmitFormButton: "TRIMITE",

  // One-time code of the reopen form
  reopenAccountFormScreenTextDescription: "Trebuie să ne asigurăm că datele introduse îți aparțin.",
  reopenAccountFormScreenTextButton: "Generează cod de validare",
  reopenAccountOTPCodePopupDialogTitle: "VALIDEAZĂ-ȚI ADRESA DE EMAIL",
  reopenAccountOTPCodePopupDialogMessage:
    "Ți-am trimis un email pe adresa menționată. Verifică-ți mailul și introdu codul unic transmis pentru a-ți putea valida adresa de email.",
  reopenAccountScreenOtpAlreadyExists: "VALIDEAZĂ-ȚI ADRESA DE EMAIL",
  reopenAccountScreenOtpAlreadyExistsMessage:
    "Codul unic necesar validării adresei de email a fost deja trimis! \nTe rugăm să-ți verifici mailul și să introduci codul unic primit.",
  reopenAccountFormSCreenGeneratedCode: "Cod de validare",
  reopenAccountFormSCreenValidateOTPInfoText: "Introdu codul de validare primit prin e-mail.",
  reopenAccountFormSCreenValidateOTPButtonText: "Validează",
  reopenAccountFormScreenValidatedOTP: "Validat",
  reopenAccountFormScreenResendOTPButtonText: "Retrimite codul",
  reopenAccountFormScreenOTPFieldError: "Câmpul nu poate fi gol",
  reopenAccountFormScreenOTPInputFieldError: "Codul introdus este greșit sau a expirat",

  // Result of sending the reopen form
  reopenAccountFormPopupDialogTitle: "Datele au fost procesate cu succes!",
  reopenAccountFormPopupDialogMessage:
    "Mulțumim pentru solicitare și ne bucurăm că vrei să-ți continui experiența de joc cu noi.\nSolicitarea ta va fi analizată în cel mai scurt timp și te vom informa cu prioritate pe email.",
  reopenAccountFormPopupDialogContinueButton: "ACASǍ",
  reopenAccountScreenRequestRejectedTitle: "CEREREA DE REDESCHIDERE NU POATE FI PROCESATĂ",
  reopenAccountScreenRequestRejectedMessage:
    "Pentru datele introduse, există deja o solicitare respinsă în ultimele 7 zile.\nDin acest motiv, o nouă cerere nu poate fi analizată momentan.",
  reopenAccountScreenRequestAlreadyExists: "CEREREA DE REDESCHIDERE ESTE DEJA ÎN ANALIZĂ",
  reopenAccountScreenRequestAlreadyExistsMessage:
    "Pentru datele introduse, avem deja în analiză o solicitare de redeschidere a contului. Procesul este de regulă destul de rapid, însă în funcție de istoricul contului de joc procesul poate necesita verificări suplimentare.\nVă vom informa pe email în momentul în care procesul de verificare a fost finalizat.",
};
