/*
 * Supplies the Romanian wording for the parts of the app that surround its main screens:
 * navigation, drawer, shared dialogs, account errors, permission prompts and start-up notices.
 * Most entries are fixed strings that are read as properties. The rest are functions, because
 * their wording depends on a cage code, a brand name or a number that is known only when the text
 * is needed. Where the cage code decides, the function hands it to select with a table of
 * variants, in which other stands for the codes not named. The functions keep no state, so they
 * can be called in any order and as often as needed.
 */
import { select } from "../../catalogue";
import { clinicAddress } from "../../operator";

/**
 * Plain entries and functions are not interchangeable: turning a string into a function, or back,
 * changes the property's type and breaks the code that reads it. Equal wording under two keys is
 * stored twice, so editing "Renunță" in confirmationDialogDefaultCancelButtonText leaves
 * noPermissionCancelButtonText as it was. Numbers inside fixed strings are plain text too: the 15
 * minutes in nativeApiErrorMessageFailedLoginAttempt and the age of 18 follow no setting and must
 * be edited by hand if the rule changes. Each \n is a real line break, and a pair of them leaves
 * an empty line between paragraphs.
 */
export const frame = {
  // Bottom navigation bar
  bottomNavbarSportText: "Sport",
  bottomNavbarLiveText: "Live",
  bottomNavbarTicketsText: "Bilete",
  bottomNavbarCasinoText: "Casino",
  bottomNavbarPromotionsText: "Promoții",
  bottomNavbarLiveCasinoText: "Casino live",
  bottomNavbarJackpotText: "Jackpot",
  bottomNavbarLotteryText: "Numere",
  bottomNavbarVirtualsText: "Virtuale",

  // Drawer: products
  mainDrawerSportsTitle: "Sport",
  mainDrawerLiveText: "Live",
  mainDrawerVirtualsText: "Virtuale",
  mainScreenDrawerCasinoText: "Casino",
  mainScreenDrawerLiveCasinoText: "Casino live",
  mainScreenDrawerLottoText: "Numere",
  mainDrawerLuckyWheelText: "Roata norocului",
  mainDrawerPlvSummerPromoText: "Aventura Aniversară",
  vipDrawerText: "VIP",
  // MRL and OMBT get "Săli de jocuri", while a code without its own entry, such as PLV, gets
  // "Agenții". The same table appears again in agencyScreenTitle of information.ts, and nothing
  // links the two. Change both together, or the drawer entry and the title of the agency screen
  // will use different names for the same place.
  mainScreenDrawerAgenciesText: (cageCode: string) =>
    select(cageCode, { MRL: "Săli de jocuri", OMBT: "Săli de jocuri", other: "Agenții" }),

  // Drawer: information and account
  mainDrawerSponsorsText: "Parteneriate",
  mainScreenDrawerDepositAndWithdrawalText: "Depuneri/retrageri",
  mainScreenDrawerLicenseInformationText: "Informații licență",
  mainScreenDrawerAboutUsText: "Despre noi",
  mainScreenDrawerPrivacyPolicyText: "Politica de confidențialitate",
  mainScreenDrawerResponsibleGamingText: "Joc responsabil",
  mainScreenDrawerHelpText: "Ajutor",
  mainScreenDrawerNotificationsText: "Notificări",
  mainScreenDrawerLogoutText: "Deconectare",
  poweredByText: "Powered by",

  // Drawer: appearance switch
  mainDrawerThemeDisplayModeText: "Aspect",
  // OMBT keeps the English word "Light", and the other codes get the Romanian "Luminos"; TNL, for
  // instance, has no entry here and so takes the Romanian one. The names of the dark and system
  // modes split on the same code. A new code that wants English names needs an entry in all three
  // tables, otherwise one switch would mix two languages.
  mainDrawerThemeLightModeText: (cageCode: string) => select(cageCode, { OMBT: "Light", other: "Luminos" }),
  // Follows the same split as the light mode: "Dark" for OMBT, "Întunecos" for the rest. Although
  // no value is inserted into the text, this has to be a function, since the choice depends on the
  // cage code passed by the caller.
  mainDrawerThemeDarkModeText: (cageCode: string) => select(cageCode, { OMBT: "Dark", other: "Întunecos" }),
  // The Romanian variant is a whole phrase, "Preia de la sistem", meaning that the setting is
  // taken over from the system, while OMBT has the single word "System". It is therefore much
  // longer than the names of the other two modes, which matters for any layout that places the
  // three side by side.
  mainDrawerThemeSystemModeText: (cageCode: string) =>
    select(cageCode, { OMBT: "System", other: "Preia de la sistem" }),

  // Drawer footer
  mainDrawerResponsibleGamingText: (cageCode: string, brandName: string) =>
    select(cageCode, {
      OMBT: `Accesul la servicii este permis exclusiv persoanelor cu vârsta de minimum 18 ani, conform reglementărilor legale în vigoare.\n\nNe asumăm responsabilitatea de a promova un mediu sigur de divertisment și încurajăm jocul responsabil.\n\nDacă te confrunți cu dificultăți legate de controlul jocului, îți recomandăm să accesezi sprijin specializat – detalii disponibile pe site-ul ${clinicAddress}.`,
      other: `Poți juca numai dacă ai cel puțin 18 ani.\nJocurile de noroc pot deveni o problemă cu consecințe serioase dacă nu sunt practicate responsabil.\n\n${brandName} încurajează jocul responsabil! Pentru ajutor în probleme legate de adicție, te rugăm vizitează ${clinicAddress}.`,
    }),

  // Logout confirmation
  logoutDialogTitle: "Deconectare",
  logoutDialogMessage: "Ești sigur că vrei să ieși din contul tău?",
  logoutDialogQuitButtonText: "DA",
  logoutDialogCancelButtonText: "NU",

  // Content pages
  depositWithdrawalStaticPageTitle: "Procedura depuneri/retrageri",
  helpScreenContactText: "Contact",

  // Custom dialog defaults
  successDialogTitleText: "Woo-hoo!",
  errorDialogTitleText: "Of, nu mai merge!",
  confirmationDialogTitleText: "Ești sigur?",
  successDialogButtonText: "OK",
  errorDialogButtonText: "OK",
  confirmationDialogDefaultCancelButtonText: "Renunță",

  // Player-account errors, by error code
  nativeApiErrorMessageMissingMandatoryField: "Lipsește completarea câmpului obligatoriu.",
  nativeApiErrorMessageMandatoryFieldValidation: "Eroare de validare câmpului obligatoriu!",
  nativeApiErrorMessageInvalidEmail: "Format e-mail invalid!",
  nativeApiErrorMessageInvalidUsername: "Nume utilizator invalid!",
  nativeApiErrorMessageInvalidPassword: "Parola este incorectă!",
  nativeApiErrorMessageInvalidNickname: "Formatul poreclei este invalid!",
  nativeApiErrorMessageInvalidDateOfBirthFormat: "Formatul datei de naștere este invalid!",
  nativeApiErrorMessageInvalidLocale: "Format de localitate incorect sau localitatea nu există!",
  nativeApiErrorMessageInvalidCredential: "Credențiale invalide!",
  nativeApiErrorMessageInvalidOldCredential: "Parola veche este incorectă.",
  nativeApiErrorMessageEmailExist: "Acest e-mail este folosit deja!",
  nativeApiErrorMessageNicknameExist: "Poreclă indisponibil!",
  nativeApiErrorMessagePrincipalExist: "Nume utilizator indisponibil!",
  nativeApiErrorMessagePlayerCNPAlreadyInUse: "CNP-ul este deja utilizat!",
  nativeApiErrorMessagePlayerUnderAge: "Trebuie să ai peste 18 ani!",
  nativeApiErrorMessagePlayerTimedOut:
    "Nu te poți conecta din cauza limitărilor pe contul tău. Te rugăm să încerci mai târziu.",
  nativeApiErrorMessageCountryNotAvailable: "Țara selectată este indisponibilă!",
  nativeApiErrorMessageCurrencyNotAvailable: "Denominarea selectată nu este disponibilă!",
  nativeApiErrorMessageFailedLoginAttempt:
    "Contul tău este blocat deoarece ai introdus date invalide. Te rugăm să încerci din nou peste 15 minute.",
  nativeApiErrorMessageFraudRuleWithStopProcess:
    "Nu te poți conecta din motive legale.\nTe rugăm să contactezi Serviciul Clienți pentru mai multe informații.",
  nativeApiErrorMessageChangePasswordRequired: "Parola trebuie modificată!",
  nativeApiErrorMessageChangePasswordTokenNotFound:
    "Parola ta nu a fost schimbată. Te rugăm să reiei procesul de resetare sau să iei legătura cu Suport Clienți.",
  nativeApiErrorMessageIncorrectForgotPasswordEmail:
    "Asigură-te că adresa de e-mail este corectă și încearcă din nou sau contactează departamentul de suport.",
  nativeApiErrorMessageIncorrectVerificationCode: "Ai introdus un cod invalid!",
  nativeApiErrorMessageMobileNumberAlreadyVerified: "Numărul de telefon este deja folosit de un alt jucător!",
  nativeApiErrorMessageMobileNumberAlreadyVerifiedByAnotherPlayer:
    "Un alt jucător a verificat deja acest număr de mobil.",
  nativeApiErrorMessageCreateVerificationTokenLimitReached: "Numărul maxim de coduri SMS generate a fost atins.",
  nativeApiErrorMessageCancelPlayLimit: "O eroare a apărut în timpul ștergerii limitei!",
  nativeApiErrorMessageCouponExists:
    "Ne pare rău, dar codul bonus a fost epuizat. Introdu-l mai rapid data viitoare și fii printre primii care se bucură de cadou!",
  nativeApiErrorMessageCouponExpired:
    "Ne pare rău, dar codul bonus a expirat. Introdu-l mai rapid data viitoare și fii printre primii care se bucură de cadou!",
  nativeApiErrorMessageCouponNotFound: "Codul introdus nu este valid. Te rugăm să încerci din nou!",
  nativeApiErrorMessageGameRestricted: "În acest moment, jocul nu poate fi accesat.",
  nativeApiErrorMessageConnectionCouldNotBeMadeErrorText:
    "Ups, conexiunea nu a putut fi stabilită. Te rugăm să încerci mai târziu.",
  nativeApiErrorMessageSomethingWentWrong: "Ups, ceva nu a funcționat!",
  disconnectInactivity: "Conexiunea cu serverul s-a pierdut din cauza inactivității. Te rugăm sa te loghezi din nou!",

  // Player-account errors, by the player's status
  confirmYourEmailMessage:
    "Contul tău a fost creat. Doar confirmă adresa de email ca să te poți conecta.\n\n Te rugăm să îți verifici inboxul (sau Spam) și să dai click pe link-ul de activare.",
  suspendedAccountMessage: "Contul este autoexclus în evidențele noastre. Poți cere ridicarea autoexcluderii aici:",
  reopenAccountMessage:
    "Accesul la contul tău a fost restricționat. Pentru redeschiderea contului, te rugăm să intri aici:",
  timedOutPlayerMessage:
    "Ai ales să iei o pauză, iar accesul la contul tău este temporar indisponibil.\n\n Îți vei putea relua activitatea imediat ce perioada selectată va expira.",
  selfExclusionReopenAccountFormButtonText: "Ridicare autoexcludere",
  reopenAccountFormButtonText: "Redeschide contul",
  retryDialogYes: "DA",
  retryDialogNo: "NU",

  // Bonus-abuse dialog
  promoScreenBonusAbuserDialogTitle: "IMPORTANT!",
  promoScreenBonusAbuserDialogText:
    "Contul tău prezintă similarități cu unul sau mai multe conturi de pe platforma noastră.\n\nConform Termenilor și Condițiilor, această situație face contul ineligibil pentru accesarea bonusurilor și promoțiilor.",

  // Selection menu of text fields
  copyInputField: "Copiați",
  cutInputField: "Decupați",
  pasteInputField: "Inserați",
  selectAllInputField: "Selectați tot",

  // Image picker
  documentUploadScreenImagePickerGalleryAndFilesButtonText: "Accesează fișiere și imagini",
  documentUploadScreenImagePickerPictureButtonText: "Realizează o fotografie",
  documentUploadScreenOpenSettingsDialogTitle: "Dorești să accesezi setările telefonului?",
  documentStorageUploadScreenOpenSettingsDialogText:
    "Permisiunile de stocare sunt necesare pentru încărcarea documentului!",
  documentUploadScreenOpenSettingsDialogText: "Permisiunile de cameră sunt necesare pentru scanarea documentului!",
  snackBarImagePickerTooBigImageSize: "Mărimea imaginii depășește limita permisă.",

  // Missing-permission panel
  noPermissionSettingsButton: "Setări",
  noPermissionCancelButtonText: "Renunță",

  // Location for the agencies map
  locationNotEnabledTitle: "Serviciul de localizare nu este disponibil",
  locationNotEnabledText: "Te rog activează serviciul de localizare",
  noPermissionLocationMessage:
    "Nu a fost acordată nicio permisiune pentru utilizarea serviciului de localizare. Accesați setările și activați serviciul de localizare pentru a continua.",

  // Countdown buttons of the pause and self-exclusion dialogs
  takeABreakScreenDialogPauseButtonText: "DA, VREAU SĂ IAU O PAUZĂ.",
  takeABreakScreenDialogExclusionButtonText: "DA, VREAU SĂ MĂ AUTOEXCLUD.",

  // Start-up and system dialogs
  connectionSuspendedDialogText: "Conexiune pierdută. Dacă nu te conectezi la internet, aplicația se va închide.",
  updateDialogTitle: "O nouă versiune este disponibilă!",
  // The brand name is inserted as given, directly before the full stop that ends the first
  // sentence, so it should come without punctuation or trailing spaces of its own. An empty name
  // is not caught and would leave a gap before that full stop. The \n puts the request to update
  // on a line of its own; the name appears only in the part above it.
  dialogMessageAppUpdate: (brandName: string) =>
    `Am lansat o nouă versiune a aplicației ${brandName}.\nCa să ai parte de o experiență îmbunătățită, te rugăm să îți actualizezi aplicația.`,
  updateButtonUpdateNow: "Actualizează",
  updateAvailableOkButton: "Continuă cu versiunea actuală",
  exitAppConfirmationDialogText: "Vrei să ieși din aplicație?",
  exit: "Ieșire",
  urlLauncherCouldNotOpenText: "Adresa nu s-a putut deschide.",

  // E-mail verification
  emailVerificationSuccessTitle: (brandName: string) => `Bine ai venit pe ${brandName}!`,
  emailVerificationSuccessMessage:
    "Verificarea adresei de e-mail a fost completat cu succes, vei fi redirecționat în câteva secunde.",
  emailVerificationFailedTitle: "Verificarea e-mailului a eșuat",
  emailVerificationFailedMessage:
    "Din păcate nu am reușit să verificăm adresa ta de e-mail, te rugăm să contactezi echipa noastră de Support pentru a finaliza procesul de verificare a e-mailului.",

  // Reality check
  realityCheckDialogTitle: "Sumar activitate",
  // The number goes into the sentence without rounding or formatting: 60 gives "Joci de peste 60
  // minute", and 62.5 would show as "62.5 minute", with a decimal point. The caller should
  // therefore pass a whole number. Because "peste" means "more than", a value rounded down keeps
  // the statement true, whereas 59.6 rounded up to 60 would claim more playing time than has
  // passed. The noun does not change with the number.
  realityCheckDialogDescription: (minutes: number) =>
    `Joci de peste ${minutes} minute. Pentru siguranța ta, primești o situație a istoricului tău de joc.`,
  realityCheckDialogFooterText:
    "Dacă vrei să continui să joci, te rugăm să confirmi că ai luat la cunoștință aceste informații. De asemenea, poți încheia jocul în acest moment.",
  realityCheckDialogContinueButtonText: "Continuă joc",
  realityCheckDialogTransactionHistoryButtonText: "Vezi istoric tranzacții",
  realityCheckDialogCancelButtonText: "Închidere joc",

  // Ticket summary
  numberOfCombinations: "Număr combinații",
};
