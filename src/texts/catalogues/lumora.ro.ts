import { plural, select } from "./catalogue";
import { clinicAddress, company, companyLine, crashReporterDocsAddress, retailCompanyLine, siteName } from "./operator";

const ro = {
  // ---- App frame and shared controls ----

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
  mainDrawerThemeLightModeText: (cageCode: string) => select(cageCode, { OMBT: "Light", other: "Luminos" }),
  mainDrawerThemeDarkModeText: (cageCode: string) => select(cageCode, { OMBT: "Dark", other: "Întunecos" }),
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
  realityCheckDialogDescription: (minutes: number) =>
    `Joci de peste ${minutes} minute. Pentru siguranța ta, primești o situație a istoricului tău de joc.`,
  realityCheckDialogFooterText:
    "Dacă vrei să continui să joci, te rugăm să confirmi că ai luat la cunoștință aceste informații. De asemenea, poți încheia jocul în acest moment.",
  realityCheckDialogContinueButtonText: "Continuă joc",
  realityCheckDialogTransactionHistoryButtonText: "Vezi istoric tranzacții",
  realityCheckDialogCancelButtonText: "Închidere joc",

  // Ticket summary
  numberOfCombinations: "Număr combinații",

  // ---- Player account ----

  // Login screen
  loginScreenAppBarTitleText: "Autentificare",
  loginScreenUsernameInputFieldLabelText: "Nume utilizator/ E-mail",
  loginScreenPasswordInputFieldLabelText: "Parolă",
  loginScreenSignInButtonText: (cageCode: string) =>
    select(cageCode, { MRL: "Autentificare", PLV: "Autentificare", other: "Intră în cont" }),
  loginScreenForgotPasswordButtonText: "Ai uitat parola?",
  loginScreenDontHaveAccountYetButtonText: "Nu ai încă un cont?",
  loginScreenRegisterButtonText: (cageCode: string) =>
    select(cageCode, {
      MRL: "Înregistrează-te",
      PLV: "Înregistrare",
      OMBT: "Înregistrează-te",
      other: "Deschide-ți cont",
    }),
  snackBarMissingUsernameOrPassErrorText: "Lipsește numele de utilizator sau parola.",

  // Forgotten-password dialog
  loginScreenForgotPasswordDialogTitleText: "Ai uitat parola?",
  loginScreenForgotPasswordDialogDescriptionText:
    "Introdu adresa de e-mail aferentă contului tău pentru a-ți reseta parola",
  loginScreenForgotPasswordDialogEmailInputFieldLabelText: "Adresă de e-mail",
  loginScreenForgotPasswordDialogVerifyEmailButtonText: "Verifică e-mailul",
  forgotPasswordDialogErrorMsg:
    "Asigură-te că adresa de e-mail este corectă și încearcă din nou sau contactează departamentul de suport.",
  loginScreenPasswordResetSuccessMessageText: "E-mailul cu instrucțiunile pentru resetarea parolei a fost trimis.",

  // Password reset screen
  resetPasswordScreenTitle: "Resetează parola",
  resetPasswordScreenMessage: "Introdu noua parolă urmând instrucțiunile de mai jos",

  // Password change
  changePasswordScreenTitle: "Schimbă parola",
  changePasswordCurrentPassword: "Parola curentă",
  changePasswordSuccessDialogTitle: "Schimbă parola",
  changePasswordSuccessMessage: "Parola a fost schimbată cu succes",
  samePasswordTitle: "Parola incorectă",
  samePasswordMessage: "Noua parola trebuie să difere de vechea parola.",

  // Biometric login
  offerBiometricLoginQuestion: "Vrei să folosești autentificarea biometrică?",
  offerBiometricLoginConfirmText: "Da",
  offerBiometricLoginDeclineText: "Nu",
  offerBiometricLoginLaterText: "Mai târziu",
  loginScreenSetUpBiometricAuthPopupTitle: "Configurați autentificarea biometrică",
  loginScreenSetUpBiometricAuthPopupMessage: "Nu există date biometrice înregistrate. Vrei să-l configurezi acum?",

  // Password dialog
  biometricLoginPopupEnterYourCredentials: (userName: string) => `Introduceți parola pentru ${userName}`,
  notificationDeleteAllPopupCancel: "Renunță",

  // Biometric settings screen
  biometricSetUpDirections:
    "Deschide Setări > Securitate pe telefon, adaugă o amprentă sau recunoașterea facială, apoi revino aici.",
  biometricSettingsScreenTitle: "Setări biometrice",
  autoExclusionScreenAppBarTitleText: "Autoexcludere",
  biometricLoginOptionTurnOffWarningMessage:
    "Se va şterge utilizatorul salvat la autentificare. Contul nu va fi şters. Continui?",
  biometricsSettingsScreenBiometricsDisabledSnackbar: "Autentificarea biometrică este dezactivată.",

  // Registration: account details
  registerScreenAppBarTitleText: (cageCode: string) =>
    select(cageCode, { MRL: "Înregistrează-te", other: "Înregistrare" }),
  registerScreenAccountDetailsTitleText: "Detalii cont",
  registerScreenUsernameInputFieldLabelText: "Nume utilizator",
  registerScreenEmailAddressInputFieldLabelText: "E-mail",
  phonePrefixSelectorHintText: "Țară",
  registerScreenPasswordInputFieldLabelText: "Parolă",
  registerScreenPasswordStrengthMinimumRequirementsText:
    "Parola trebuie să cuprindă cel putin 6 caractere din care cel puțin o cifră. Numai litere, numere și caractere speciale !@#$% sunt acceptate.",
  registerScreenPasswordStrengthOKText: "Bravo, parola aleasă este sigură!",
  registerScreenTOCCheckFieldText: (brandName: string) =>
    `Am citit și sunt de acord cu 'Termeni și Condiții' ${brandName}.`,
  registerScreenTOCCheckFieldTriggerText: "Termeni și Condiții",
  registerScreenPrivacyPolicyCheckFieldLabelText:
    "Sunt de acord să primesc mesaje promoționale prin e-mail, telefon și notificări push. Consultă politica descrisă pe pagina 'Politica de confidențialitate'.",
  registerScreenContinueButtonText: "Continuă",
  errorDialogFailedTermsAndConditions: "Nu s-a putut descărca termenii și condițiile!",
  snackBarTermsErrorText: "Pentru a registra trebuie să accepți termenii și condițiile.",

  // Registration: personal data
  registerScreenFastRegistration: "Înregistrare rapidă",
  registerScreenCompleteFormText: "Completează formularul în doar câteva secunde",
  registerScreenManualRegistration: "Înregistrare manuală",
  registerScreenLastNameInputFieldLabelText: "Nume",
  registerScreenFirstNameInputFieldLabelText: "Prenume",
  registerScreenCNPInputFieldLabelText: "CNP",
  registerScreenAddressInputFieldLabelText: "Adresă",
  registerScreenCityInputFieldLabelText: "Oraș",

  // Registration: reading the identity card
  kycRegisterUploadIdCardText: "Încarcă o poză cu buletinul",
  kycRegisterMakeSureText: "Asigură-te toate datele din imaginea pe care o încarci sunt lizibile și clare.",
  kycRegisterSendText: "Trimite",
  kycRegisterTryAnotherImage: "Încarcă o altă poză",
  ocrSuccessSnackbarText: "Vă rugăm să vă verificați datele personale!",
  ocrErrorCantRecogniseYourIdCard: "Nu vă pot recunoaște cartea de identitate.",

  // Registration: marketing-consent warning
  registerNoMorePromoMessage: (brandName: string) =>
    `Nu vei mai primi velto promoții și bonusuri de la ${brandName} prin SMS, e-mail sau notificări push.`,
  registerNoMorePromoCancelText: "Da, sunt sigur",
  registerNoMorePromoContinueText: "Vreau mega promoții și bonusuri",

  // Field checks
  snackBarFieldCannotBeEmptyText: "Câmpul este obligatoriu.",
  snackBarFieldNameTextIllegalCharacter: "Câmpul poate conține numai litere, numere și caracterele !@#$%",
  snackBarUsernameCannotBeEmptyText: "Numele de utilizator nu poate să lipsească",
  snackBarUsernameIsTooShort: "Numele de utilizator trebuie să conțină cel puțin 5 caractere.",
  snackBarInvalidEmailCharacters:
    "Adresa de e-mail conține caractere speciale neacceptate. Numai _-.@ sunt caracterele acceptate.",
  snackBarInvalidEmailDiacriticCharacters: "Adresa de e-mail nu poate conține caractere cu semne diacritice.",
  snackBarInvalidEmailFormatText: "Format e-mail incorect.",
  snackBarMinimalPasswordRequirementsNotMetText: "Cerințele minime ale parolei nu sunt îndeplinite.",
  snackBarPasswordCanNotMatchUsernameText: "Numele de utilizator și parola nu pot fi identice.",
  snackBarIncorrectDoubleValueText: "Limita trebuie să fie mai mare de 0.",

  // Field checks made by the server
  snackBarUsernameAlreadyExistsText: "Numele de utilizator deja există.",
  snackBarEmailAlreadyExists: "Acest e-mail a fost deja folosit.",
  snackBarInvalidApiKeyText: "Cheie API invalidă.",
  snackBarMissingMandatoryFieldText: "Date cerute lipsesc.",
  snackBarPortalNotActiveText: "Portalul nu este activ.",
  snackBarPortalNotExistText: "Portalul nu există.",
  snackBarInvalidPlayerDataTypeText: "Tip de jucător invalid.",
  snackBarInvalidUsernameText: "Nume de utilizator format incorect.",
  snackBarPlayerCNPAlreadyExist: "Cod numeric personal înregistrat.",

  // CNP check
  snackBarCnpCannotBeEmptyText: "CNP-ul nu poate să lipsească.",
  snackBarCnpMustHaveExactly13DigitsText: "CNP-ul trebuie să fie alcătuit din exact 13 de numere",
  snackBarCnpSexIdentifierErrorText: "Primul caracter din CNP trebuie să fie un număr între 1 și 8.",
  snackBarCnpMonthErrorText: "Luna din CNP este incorectă.",
  snackBarCnpDayErrorText: "Ziua din CNP este incorectă.",
  snackBarCnpPersonalSerialErrorText: "Seria personală din CNP este incorectă.",
  snackBarCnpErrorText: "CNP-ul este incorect.",

  // Self-exclusion registry and employee check
  autoExcludedCnpErrorMsg: "CNP autoexclus.",
  restrictedCnpError: "CNP restricționat.",
  lumoraEmployeeCnpError: "CNP-ul nu poate fi folosit pentru deschiderea unui cont de joc.",
  autoExclusionBackendErrorMessage:
    "A apărut o eroare în timpul înregistrării.\nTe rugăm să încerci din nou mai târziu.",
  excludedONJNUserPopUpText:
    "Am identificat o restrictie de joc, ca urmare a autoexcluderii ONJN, motiv pentru care accesul la contul de joc a fost restrictionat.",
  restrictedUserPopUpText: `Am identificat o restricție activă pe unul dintre conturile tale gestionate de ${company.groupName}, motiv pentru care accesul la contul tău de joc a fost restricționat.`,

  // End of registration
  registerScreenRegistrationDialogText: "Felicitări!",
  registerScreenRegistrationDialogBodyText:
    "Ai făcut primul pas. Contul tău a fost înregistrat cu succes. Verifică contul tău de e-mail, accesează linkul de validare și intră direct în joc!",
  registerScreenEmailVerificationText: "Verifică contul tău de e-mail",
  registerScreenOpenMailAppErrorDialogTitle: "Deschide o aplicație mail",
  registerScreenOpenMailAppErrorDialogText: "Nu sunt aplicații de mail instalate",
  registerScreenOpenMailAppErrorDialogButton: "OK",

  // Account activation
  activationDialogLabel: "Activarea contului",
  activationSuccessfulLoggedIn: "Ura! Activarea s-a efectuat cu succes, ești logat!",
  activationFailedTitle: "Contul tău nu a fost validat",
  activationFailed:
    "Din păcate, contul tău nu a putut fi validat. Te rugăm să iei legătura cu departamentul Suport Clienți pentru a finaliza procesul de verificare a e-mailului.",

  // ---- Deposits and balances ----

  // Balance banner and balance field
  balanceBannerButtonText: "Depune",
  balanceBannerButtonText2: "Depunere",
  balanceDetailsViewBalanceDetails: "Vezi detalii sold",
  balanceDetailsViewBalanceDetails2: "Detalii balanță",
  mainAppBarHideBalance: "Ascunde balanța",
  mainAppBarShowBalance: "Arată balanța",

  // Balance panel
  balanceDetailsGreetingUsername: (playerName: string) => `Salut, ${playerName}`,
  balanceDetailsMoreDetailsBelow: "Vezi mai jos detalii despre balanța ta:",
  balanceDetailsCashBalance: "Sold cash",
  balanceDetailsCashBalance2: "Balanță reală",
  balanceDetailsBonusBalance: "Sold bonus",
  balanceDetailsBonusBalance2: "Balanță bonus",

  // Balance details screen
  balanceScreenAppBarTitleText: "Detalii sold",
  balanceScreenHeaderText: "Detalii sold",
  balanceScreenTotalBalance: "Sold total",
  balanceScreenRealBalanceLabelText: "Sold real",
  balanceScreenSimpleBonusText: "Bonus",
  balanceScreenBonusReleaseText: "Bonusul se eliberează la 100% condiții îndeplinite.",
  balanceScreenSeeAllBonusesText: "Vezi toate bonusurile",

  // Currency
  currency: "LEI",

  // Deposit screen and leaving it
  depositScreenTitle: "Depunere",
  quickDepositScreenTitle: "Depunere rapidă",
  depositScreenCancelDepositDialogTitle: "Anulare depunere",
  depositScreenCancelDepositDialogText: "Ești sigur că vrei să anulezi depunerea și să părăsești pagina?",
  depositScreenCancelDepositContinueButtonText: "Da",
  depositScreenCancelDepositDialogCancelButtonText: "Rămân pe pagină",

  // Deposit mode and payment method
  newDepositScreenOnlineOption: "Depunere Online",
  newDepositScreenAgencyOption: "Depunere cash",
  newDepositScreenChooseProvider: "Alege metoda de plată",
  welcomeBonusPopUpOrText: "sau",
  newDepositFlowCard: "Card",
  depositScreenCreditCard: "Card bancar",
  newDepositScreenWithBonus: "Bonus",

  // Bonus choice and bonus code
  paymentPageEndedText: "Pagina de plată s-a închis. Găsești starea plății în istoricul tranzacțiilor.",
  rateUsDialogTitle: "Îți place aplicația?",
  rateUsDialogText: "Părerea ta ne ajută să o facem mai bună.",
  rateUsDialogButtonText: "Lasă o recenzie",
  rateUsDialogLaterText: "Nu acum",
  newDepositScreenYouHave: "Ai deja ",
  newDepositScreenActiveBonus: " bonus activ in cont.",
  newDepositScreenBonusCodeInvalid: "Codul bonus este invalid sau a expirat.",
  newDepositScreenBackToBonuses: "Înapoi la bonusuri",
  availableBonusesScreenContinueButtonText: "Continuă",
  ongoingDepositBonusTitle: "Bonus activ",
  ongoingDepositBonusDescription: "Ai deja un bonus activat, aceasta trebuie dezactivat pentru a activa noul bonus.",
  ongoingDepositBonusContinueButtonText: "Activează noul bonus",
  ongoingDepositBonusCancelButtonText: "Păstrez bonusul actual",
  depositScreenCodeBonusCorrectText: "Codul introdus este corect.",
  depositScreenButtonText: "Continuă",
  depositScreenValueBonusRequirementsErrorMessage: (minAmount: string) =>
    `Depunerea minimă pentru bonusul selectat este ${minAmount} LEI`,

  // Amount entry and tax
  newDepositValueInputFieldHint: "Introdu suma",
  snackBarWrongAmountDepositScreenText: (minAmount: string, maxAmount: string) =>
    `Suma trebuie să fie între ${minAmount} LEI și ${maxAmount} LEI.`,
  newDepositTaxDepositText: "Depune",
  balanceWrapperScreenReceiveLabel: "Primești",
  newDepositScreenDepositFeeTaxLabel: "Depunerile sunt taxate cu 2% conform legislației în vigoare (OUG 114/2018) ",
  newDepositSubmissionButtonText: "DEPUNERE",

  // Limits and identity check
  depositScreenDepositLimitReached: "Limita de depunere atinsă",
  depositScreenDailyLimitReached: "Limita zilnică atinsă! Astăzi nu mai poți depune.",
  depositScreenWeeklyLimitReached: "Limita săptămânală atinsă! Săptămâna aceasta nu mai poți depune.",
  depositScreenMonthlyLimitReached: "Limita lunară atinsă! Luna aceasta nu mai poți depune.",
  depositScreenDailyAmountLeft: (amount: string) => `Limita zilnică atinsă! Azi poți depune doar ${amount} LEI.`,
  depositScreenWeeklyAmountLeft: (amount: string) =>
    `Limita săptămânală atinsă! Săptămâna aceasta poți depune doar ${amount} LEI.`,
  depositScreenMonthlyAmountLeft: (amount: string) =>
    `Limita lunară atinsă! În această lună poți depune doar ${amount} LEI.`,
  depositScreenKycNotEligibleTitle: "Depunerea a fost refuzată!",
  depositScreenKycNotEligibleText: "Datorită faptului că nu ți-ai validat contul, poți depune maximum 900 de lei",

  // Outcome of the payment
  depositScreenErrorDialogText: "Ceva nu a mers bine cu depunerea. Te rugăm încearcă din nou!",
  depositScreenErrorDialogTextWithErrorCode: (code: string) =>
    `Ceva nu a mers bine cu depunerea\nCod de eroare: ${code}\nPentru mai multe detalii, te rugăm să ne contactezi.`,
  depositScreenErrorDialogDailyLimitText: (maxAmount: string, limitAmount: string) =>
    `Poți încărca maxim ${maxAmount} lei datorită limitei zilnice de ${limitAmount} lei.`,
  depositScreenErrorDialogWeeklyLimitText: (maxAmount: string, limitAmount: string) =>
    `Poți încărca maxim ${maxAmount} lei datorită limitei săptămânale de ${limitAmount} lei.`,
  depositScreenErrorDialogMonthlyLimitText: (maxAmount: string, limitAmount: string) =>
    `Poți încărca maxim ${maxAmount} lei datorită limitei lunare de ${limitAmount} lei.`,
  depositScreenErrorDialogUnderReviewLimitText: (maxAmount: string, limitAmount: string) =>
    `Poți încărca maxim ${maxAmount} lei datorită limitei de ${limitAmount} lei.`,
  depositScreenSuccessDialogTitle: "Succes",
  depositScreenSuccessDialogMessageText: (amount: string) =>
    `Depunerea s-a efectuat cu succes iar contul tău a fost creditat cu ${amount} lei. Spor la joc!`,
  depositScreenSuccessOptinFailedDialogMessageText: (amount: string) =>
    `Depunerea s-a efectuat cu succes și contul tău a fost creditat cu ${amount} lei, iar bonusul a eșuat.\nPentru mai multe informații te rugăm să contactezi echipa Suport.`,
  depositScreenSuccessfulDepositButtonText: "Hai la joc!",
  quickDepositSnackBarSuccessText: "Depunere realizată cu succes",
  quickDepositSnackBarFailureText: "Depunerea eșuată",

  // Deposit bonus pop-ups
  depositBonusActivatedDialogTitle: "Bonus activat",
  depositBonusActivatedDialogDescription: "Bonusul tău a fost activat cu succes.",
  depositBonusAwardedDialogTitle: "Bonus acordat",
  depositBonusAwardedDialogDescription: "Bonusul tău a fost acordat cu succes.",
  depositBonusDeclinedDialogTitle: "Bonus refuzat",
  depositBonusDeclinedDialogDescription: "Bonusul tău a fost refuzat.",
  depositBonusRedeemedDialogTitle: "Bonus revindecat",
  depositBonusRedeemedDialogDescription: "Ai revindecat cu succes bonusul.",
  depositBonusClaimDialogButtonText: "Accept",
  depositBonusConfirmDialogButtonText: "Confirm",
  depositBonusDeclineDialogButtonText: "Refuz",

  // Cash-deposit bonus screen
  cashDepositBonusScreenTitle: "Bonusuri depozit cash",
  cashDepositBonusScreenHeaderText: "Depunerea cash îți aduce un MEGA BONUS!",
  cashDepositMoreInformationText: (brandName: string) =>
    `Pentru mai multe detalii despre bonusurile ${brandName}, vezi pagina de promoții.`,

  // Low-balance dialog
  lowBudgetDialogTitle: (amount: string) => `Balanța ta a scăzut sub ${amount} lei.`,
  lowBudgetDialogText: "Alimentează-ți contul și bucură-te în continuare de cea mai tare experiență de joc!",
  lowBudgetDialogButtonLabel: "DEPUNE ACUM",

  // Shared with the withdrawal screens
  myAccountSendMyDocuments: "TRIMITE DOCUMENTELE",
  documentUploadScreenImagePickerBackButtonText: "Anulare",

  // ---- Withdrawals and transaction history ----

  // Withdrawal titles
  withdrawalScreenTitle: "Retragere",
  newWithdrawalCardTitle: "Retragere Card",
  newWithdrawalCashTitle: "Retragere Cash",
  newWithdrawalAirCashTitle: "Retragere Aircash",
  newWithdrawalPaySafeCardTitle: "Retragere Paysafecard",
  newWithdrawalSkrillTitle: "Retragere Skrill",
  newWithdrawalNetellerTitle: "Retragere Neteller",
  newWithdrawalFindAnAgencyAppBar: (cageCode: string) =>
    `Caută ${select(cageCode, { OMBT: "sală de joc", other: "agenție" })}`,

  // Withdrawal method
  newWithdrawalScreenChooseProvider: "Alege metoda de retragere",
  withdrawalScreenOnlineWithdrawal: "Online",
  withdrawalScreenAgencyWithdrawal: "Cash",
  newWithdrawalCashProvider: (cageCode: string) => `Cash în ${select(cageCode, { OMBT: "săli", other: "agenție" })}`,
  withdrawalScreenOnlineWithdrawalInfoMessageText:
    "Poți efectua retragerea online numai dacă ai depus deja bani prin card bancar.",
  withdrawalScreenCashWithdrawalInfoMessageText: (cageCode: string, brandName: string) =>
    `Poți efectua retragerea cash numai dacă ai depus deja bani într-o ${select(cageCode, { PLV: "locație", OMBT: "sală de joc", other: "agenție" })} ${brandName} măcar o dată.`,
  withdrawalScreenAircashWithdrawalInfoMessageText:
    "Poți efectua retragerea Aircash numai dacă ai depus deja bani prin aplicația Aircash.",
  withdrawalScreenPaysafeWithdrawalInfoMessageText:
    "Poți efectua retragerea Paysafe Card numai dacă ai depus deja bani prin Paysafe Card.",
  withdrawalScreenSkrillWithdrawalInfoMessageText:
    "Poți efectua retragerea Skrill numai dacă ai depus deja bani prin Skrill.",
  withdrawalScreenNetellerWithdrawalInfoMessageText:
    "Poți efectua retragerea Neteller numai dacă ai depus deja bani prin Neteller.",
  newWithdrawalCheckPendingButtonText: "Ai o retragere în așteptare?\nVerifica statusul acesteia ",
  newWithdrawalHereText: "AICI",

  // Eligibility and active bonuses
  withdrawalNotEligibleText: "Nu ești eligibil pentru a retrage. Pentru mai multe detalii, te rugăm să ne contactezi.",
  withdrawalKycNotEligibleTitle: "Retragerea nu a putut fi efectuată",
  withdrawalKycNotEligibleText:
    "Pentru a putea retrage cu succes, este necesar să ne trimiți documentele necesare pentru finalizarea procesului de verificare a identității (KYC).",
  withdrawalScreenPreWithdrawalWarningText:
    "Continuarea acestei tranzacții va anula automat bonusurile active precum și câștigurile aferente.",
  cancelWithdrawalWithActiveBonusText: "Anulează retragerea",
  confirmWithdrawalWithActiveBonusText: "Da, sunt sigur",

  // Withdrawal amount and tax
  newWithdrawalAvailableBalance: "Balanță disponibilă",
  newWithdrawalTotalBalance: "Balanță totală",
  withdrawalScreenBalanceExceededSnackbarText: "Suma nu poate fi mai mare decât soldul actual.",
  newDepositTaxWithdrawalText: "Retrage",
  balanceWrapperScreenTaxWithdrawalFeeLabel: (amount: string) =>
    `Va fi aplicată o taxă de ${amount}, conform legislației în vigoare.`,

  // Agency of a cash withdrawal
  newWithdrawalFindAnAgency: (cageCode: string) =>
    `Caută o ${select(cageCode, { OMBT: "sală de joc", other: "agenție" })}`,
  newWithdrawalSelectFavourite: (cageCode: string) =>
    `${select(cageCode, { OMBT: "Sala de joc", other: "Agenția" })} favorită`,
  newWithdrawalSelectOther: (cageCode: string) =>
    `Alege una dintre ${select(cageCode, { OMBT: "sălile", other: "agențiile" })} noastre`,
  newWithdrawalNoData: "Nu s-au găsit date.",
  newWithdrawalAgencyProgram: "Program",
  newWithdrawalContinueText: "MAI DEPARTE",
  newWithdrawalFavouriteTitle: (cageCode: string) =>
    `${select(cageCode, { OMBT: "Sală de joc", other: "Agenție" })} favorită`,
  newWithdrawalFavouriteDescription: "Ești sigur ca vrei să setezi această locație ca locație favorită?",
  newWithdrawalFavouriteSet: "DA, SETEAZĂ",
  newWithdrawalFavouriteCancel: "ÎNCHIDE",

  // Withdrawal result
  newWithdrawalScreenWithdrawalButtonText: "RETRAGERE",
  withdrawalScreenSuccessDialogTitle: "Succes!",
  newWithdrawalScreenSuccessDialogText:
    "Retragerea a fost efectuata cu succes și va fi procesată în cel mai scurt timp.\n\nApasă pe butonul de mai jos pentru a verifica statusul acesteia.",
  withdrawalScreenCashInProgressDialogTitle: "Retragere în curs de procesare!",
  withdrawalScreenCashInProgressDialogText: (cageCode: string) =>
    `Cererea ta de retragere în ${select(cageCode, { PLV: "locație", OMBT: "sala de joc", other: "agenție" })} a fost inițiată și va fi procesată în cel mai scurt timp. După aprobare, vei primi codul PIN pe e-mail.`,
  withdrawalScreenCashSuccessDialogText: (cageCode: string, code: string) =>
    `Retragere din ${select(cageCode, { PLV: "locație", OMBT: "sala de joc", other: "agenție" })} înregistrată! Cererea ta a fost procesată. Prezintă codul ${code} în ${select(cageCode, { PLV: "locație", OMBT: "sala de joc", other: "agenție" })} pentru a ridica suma.`,
  withdrawalScreenErrorDialogText:
    "Cererea de retragere nu a putut fi procesată. Pentru mai multe detalii, te rugăm să ne contactezi.",
  withdrawalScreenErrorDialogTextWithErrorCode: (code: string) =>
    `Cererea de retragere nu a putut fi procesată.\nCod de eroare: ${code}\nPentru mai multe detalii, te rugăm să ne contactezi.`,

  // Pending withdrawals
  pendingWithdrawalsScreenTitle: "Retrageri în așteptare",
  pendingWithdrawalsScreenProviderName: "Numele furnizorului",
  pendingWithdrawalsScreenWithdrawalAmountLabel: "Suma",
  pendingWithdrawalsScreenActionLabel: "Acțiune",
  pendingWithdrawalsScreenCancelWithdrawalDialogTitleLabel: "Anulare retragere",
  pendingWithdrawalsScreenConfirmationDialogText: (amount: string) =>
    `Retragerea ta în valoare de ${amount} lei va fi anulată. Ești sigur?`,
  pendingWithdrawalsScreenCancelWithdrawalDialogContinueButtonLabel: "DA, ANULEAZĂ RETRAGEREA",
  pendingWithdrawalsScreenCancelWithdrawalDialogCancelButtonLabel: "NU",
  pendingWithdrawalsScreenSuccessDialogText: (amount: string) =>
    `Cererea în valoare de ${amount} lei a fost anulată și fondurile au fost returnate în sold.`,

  // Withdrawal lines of the balance details
  balanceDetailsPendingWithdrawals: "Retrageri în așteptare",
  balanceScreenWithdrawableBalanceLabelText: "Sold disponibil",

  // Transaction history tabs and buttons
  transactionHistoryDepositTitle: "Istoric depuneri",
  transactionHistoryWithdrawalTitle: "Istoric retrageri",
  transactionHistoryDepositsOption: "Depuneri Online",
  transactionHistoryCicoDepositOption: "Depuneri Cash",
  transactionHistoryWithdrawalsOption: "Retrageri online",
  transactionHistoryCicoWithdrawalOption: "Retrageri cash",

  // History filters and statuses
  transactionHistoryStatusDropdownHintText: "Status",
  transactionHistoryStatusAll: "Toate",
  transactionHistoryStatusSuccessful: "Acceptat",
  transactionHistoryStatusPending: "În așteptare",
  transactionHistoryStatusDeclined: "Refuzat",
  transactionHistoryStatusCancelled: "Anulat",
  transactionHistoryStatusUnknown: "Altele",
  transactionHistoryPeriodDropdownHintText: "Perioada",
  transactionHistoryPeriodDropdownAllOption: "Toate",
  transactionHistoryPeriodDropdownOneDayOption: "O zi",
  transactionHistoryPeriodDropdownMultipleDaysOption: (count: number | string) => `${count} zile`,

  // History cards and empty history
  transactionHistoryCardDateText: "Data",
  pendingWithdrawalsScreenWithdrawalMethodLabel: "Metoda de plată",
  transactionHistoryTypeDeposit: "Depunere",
  transactionHistoryTypeWithdrawal: "Retragere",
  transactionHistoryTypeCicoDeposit: "Depunere cash",
  transactionHistoryTypeCicoWithdrawal: "Retragere cash",
  transactionText: "tranzacții",

  // ---- Responsible gaming ----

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
  limitsPopupDailyLesserLimitSettingContentText: (amount: string) =>
    `Depozitele tale zilnice vor fi limitate \nla ${amount} lei. Suma cumulată a depozitelor tale, din orice interval de 24h, nu poate depăși valoarea setată. Ești sigur că vrei să faci asta?`,
  limitsPopupWeeklyLesserLimitSettingContentText: (amount: string) =>
    `Depozitele tale săptămânale vor fi limitate \nla ${amount} lei. Suma cumulată a depozitelor tale, din orice interval de 7 zile, nu poate depăși valoarea setată. Ești sigur că vrei să faci asta?`,
  limitsPopupMonthlyLesserLimitSettingContentText: (amount: string) =>
    `Depozitele tale lunare vor fi limitate \nla ${amount} lei. Suma cumulată a depozitelor tale, din orice interval de 30 de zile, nu poate depăși valoarea setată. Ești sigur că vrei să faci asta?`,
  limitsPopupDailyLimitSettingContentText: (amount: string, effectiveDate: string, effectiveTime: string) =>
    `Depozitele tale zilnice vor fi limitate \nla ${amount} lei. Limita va intra în vigoare începând cu data de ${effectiveDate}, ora ${effectiveTime}, conform prevederilor legale.`,
  limitsPopupWeeklyLimitSettingContentText: (amount: string, effectiveDate: string, effectiveTime: string) =>
    `Depozitele tale săptămânale vor fi limitate \nla ${amount} lei. Limita va intra în vigoare începând cu data de ${effectiveDate}, ora ${effectiveTime}, conform prevederilor legale.`,
  limitsPopupMonthlyLimitSettingContentText: (amount: string, effectiveDate: string, effectiveTime: string) =>
    `Depozitele tale lunare vor fi limitate \nla ${amount} lei. Limita va intra în vigoare începând cu data de ${effectiveDate}, ora ${effectiveTime}, conform prevederilor legale.`,
  limitsPopupDailyNoLimitSettingContentText: (effectiveDate: string, effectiveTime: string) =>
    `Depozitele tale zilnice nu vor fi limitate. Acesta va intra în vigoare începând cu data de ${effectiveDate}, ora ${effectiveTime}, conform prevederilor legale.`,
  limitsPopupWeeklyNoLimitSettingContentText: (effectiveDate: string, effectiveTime: string) =>
    `Depozitele tale săptămânale nu vor fi limitate. Acesta va intra în vigoare începând cu data de ${effectiveDate}, ora ${effectiveTime}, conform prevederilor legale.`,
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

  // ---- Information and support ----

  // Agencies map and agency selector
  agencySelectorSearchAgency: (cageCode: string) =>
    `Caută o ${select(cageCode, { PLV: "locație", OMBT: "sală de joc", other: "agenție" })} sau introdu adresa manual.`,
  agencyScreenSelectorTextPelvora:
    "Vrei să depui sau să retragi instant? \n\nCaută aici cea mai apropiată locație Pelvora!",
  withdrawalScreenLocateAgencyText: (cageCode: string) =>
    `Localizează ${select(cageCode, { PLV: "locație", OMBT: "sală de joc", other: "agenție" })} în apropiere`,
  agencyScreenPermissionInfo: "Necesită permisiunea privind locația.",
  withdrawalScreenSearchCityOrStreetText: "Caută oraș, stradă",
  agencyMapNavigateToAgencyButtonText: (cageCode: string) =>
    `Navigație către ${select(cageCode, { PLV: "locație", OMBT: "sală de joc", other: "agenție" })}`,
  withdrawalScreenOpenText: "Deschis",
  withdrawalScreenClosedText: "Închis",

  // Agency screen
  agencyScreenTitle: (cageCode: string) =>
    select(cageCode, { MRL: "Săli de jocuri", OMBT: "Săli de jocuri", other: "Agenții" }),
  promoScreenPromotions: "Promoții",
  agencyScreenPromosExclusivelyInAgencies: (cageCode: string) =>
    `Promoții exclusiv în ${select(cageCode, { PLV: "locații", OMBT: "săli de jocuri", other: "agenții" })}`,
  agencyScreenShowMoreText: (count: number) => `Vezi toate (${count})`,
  agencyScreenShowLessText: "Vezi mai puțin",
  agencyScreenInfoLatestTolvaris: "INFO - Ultimele Tolvari",

  // Game rules
  mainScreenDrawerGameRulesText: "Regulamente",
  rulesForCategoryAll: "Regulamente",
  rulesForCategoryCasino: "Regulamente Casino",
  rulesForCategoryLiveCasino: "Regulamente Live Casino",
  rulesForCategorySport: "Regulamente Sport",
  rulesForCategoryVirtuale: "Regulamente Virtuale",
  rulesForCategoryLottery: "Regulamente Numere",
  rulesForCategoryPromotions: "Regulamente Promoții",
  gameHistoryTypeLottery: "Numere",
  mainScreenDrawerPromotionsText: "Promoții",
  promoCategoryAllText: "Toate",
  downloadText: "Descarcă",

  // Licence screen
  licenseScreenAppBarTitleText: "Informații licență",
  licenseScreenLegalAgeParagraphText: "Poți juca numai dacă ai cel puțin 18 ani.",
  licenseScreenResponsibleGamingParagraphText:
    "Jocurile de noroc pot deveni o problemă cu consecințe serioase dacă nu sunt practicate în mod responsabil.",
  licenseInfoPageOnlineText: "Online: ",
  licenseInformationOnlineInfoText: (shareCapital: string) => companyLine(shareCapital),
  licenseInfoPageShopText: (cageCode: string) =>
    select(cageCode, {
      MRL: "Offline: ",
      TNL: "Săli de jocuri Tindral: ",
      OMBT: "Săli de jocuri: ",
      other: "Agenții: ",
    }),
  licenseInformationShopInfoText: (cageCode: string, shareCapital: string) => retailCompanyLine(cageCode, shareCapital),
  licenseScreenCopyrightParagraphText: (cageCode: string) =>
    select(cageCode, { other: `Copyright © 2023 ${company.name}. Toate drepturile rezervate.` }),

  // Licence paragraph of the drawer
  licenseInformationDrawerFooterText: (cageCode: string, operatorText: string) =>
    select(cageCode, {
      CRB: `${siteName(cageCode)} este deținut și ${operatorText}`,
      TNL: `${siteName(cageCode)} este deținut și ${operatorText}`,
      MRL: `${siteName(cageCode)} este ${operatorText}`,
      PLV: `${siteName(cageCode)} este ${operatorText}`,
      OMBT: `Platforma ${siteName(cageCode)} este operată în totalitate de ${company.name}, companie cu sediul în România, ${company.address}, având un capital social de ${company.shareCapital} LEI.`,
      other: " ",
    }),
  licenseInformationDrawerCommonOnlineText: (cageCode: string, shareCapital: string) =>
    `operat${select(cageCode, { PLV: " ", other: " integral " })}de ${company.name} cu sediul în România, ${company.address}, capital social de ${shareCapital} în baza licenței ${company.licence} emisă oficial de Oficiul Național pentru Jocuri de Noroc.`,

  // Terms
  termsAndConditionsScreenAcceptButtonText: "Accept",
  termsAndConditionsScreenDeclineButtonText: "Refuz",

  // Maintenance screen
  maintenanceScreenInfoTitle: "Revenim în curând",
  maintenanceScreenInfoDescription: (brandName: string) =>
    `Pentru îmbunătățirea experienței tale pe aplicația ${brandName}, echipa noastră de specialiști desfășoară activități de mentenanță a serverilor.`,

  // Customer assistance
  assistanceScreen: "Asistență clienți",
  assistanceScreenHelperText:
    "Unul dintre colegii noștri te va contacta în următoarele [2 ore] pentru a discuta închiderea profilului . Alternativ, ne poți contacta chiar acum la",
  assistanceTelephoneText: "Telefon",
  assistanceBackToHomeScreen: "Întoarce-te la pagina principală",

  // FAQ screen
  mainDrawerFAQText: "Întrebări frecvente",
  mainScreenDrawerMyAccountText: "Contul meu",
  soonText: "(în curând)",

  // ---- Casino ----

  // Lobby game lists
  casinoScreenNoGamesText: "Momentan nu sunt jocuri.\nÎncearcă mai târziu",
  mainScreenGameListSeeAllButtonText: (cageCode: string) =>
    `${select(cageCode, { CRB: " ", TNL: " ", other: "VEZI " })}TOATE`,
  mainScreenGameListSeeAllButtonTextWithNrOfGames: (cageCode: string, count: number) =>
    `${select(cageCode, { CRB: " ", TNL: " ", other: "Vezi " })}Toate (${count})`,
  personalFavoritesTitle: "Preferatele tale",
  promoFindOutMoreText: "Află mai multe",

  // Games screen and its filters
  gamesScreenAppBarTitle: "Grup de jocuri",
  gamesScreenAllGamesButtonText: "Toate jocurile",
  gamesScreenFilterNoSearchResults: "Căutarea nu a avut niciun rezultat.",
  favoritesGamesNoFavoritesText: "Nu ai niciun joc preferat.",
  gamesFilterScreenAppBarTitleText: "Filtrează jocurile",
  gamesFilterScreenApplyButtonText: "Aplică",
  gamesFilterScreenCancelButtonText: "Anulare",
  searchScreenSearchOptionSortingTitleText: "Sortare",
  searchScreenSearchOptionThemeTitleText: "Tematică",
  searchScreenSearchOptionProviderTitleText: "Furnizori",

  // Game search
  searchScreenFieldLabel: "Caută un joc",
  searchScreenRemoveLabel: (name: string) => `Șterge ${name}`,
  searchScreenResultsTitleText: "Rezultatele căutării",
  searchScreenRecentSearchTitleText: "Căutări recente",
  searchScreenPopularSearchTitleText: "Cele mai căutate jocuri",
  searchScreenNoResult: "Nu am găsit nimic",

  // Game launch
  mainScreenGameItemPlayNowButtonText: "Joacă acum",
  mainScreenGameItemDemoButtonText: "Demo",
  preGameBonusWarningDialogMessage: "Jucarea acestui joc nu va contribui la niciun bonus activ.",
  preGameBonusWarningDialogContinueButtonText: "Da, vreau să joc",
  preGameBonusWarningDialogCancelButtonText: "Anulare",

  // Game play screen
  playGameScreenPleaseWaitText: "Te rog așteaptă până încărcăm jocul.",
  playGameScreenPlayWithRealMoneyButtonText: "Joacă folosind bani reali",
  playGameScreenDepositText: "Depune",
  nativeApiErrorMessageGameAvailability:
    "A apărut o eroare și nu am putut deschide pagina. Pentru mai multe informații te rugăm să contactezi echipa Suport.",
  restrictedAccessMessage:
    "Accesarea acestei pagini este limitată. Pentru mai multe informații, te rugăm să contactezi departamentul Suport Clienți.",

  // Virtual games screen
  virtualGamesScreen: "Virtuale",
  virtualGamesNotAvailableText: "Jocurile virtuale nu sunt disponibile momentan",

  // Top-10 lists
  top10GamesCategoryHot1HLabel: "Hourly Hot",
  top10GamesCategoryHot1DLabel: "Daily Hot",
  top10GamesCategoryCold1HLabel: "Hourly Cold",
  top10GamesCategoryCold1DLabel: "Daily Cold",
  top10GamesCategoryWinningsDailyLabel: "Câștigătorii Zilei",
  top10GamesCategoryWinningsMultiplierLabel: "Câștiguri WOW!",
  top10GamesCategoryWinningsGamesPlayer: "Top 10 jocuri",
  top10GamesTooltipHot1H: "Hourly Hot – Primele 10 jocuri cu cel mai mare RTP din ultima oră.",
  top10GamesTooltipHot1D: "Daily Hot - Primele 10 jocuri cu cel mai mare RTP din ultima zi.",
  top10GamesTooltipCold1H: "Hourly Cold – Primele 10 jocuri cu cel mai mic RTP din ultima oră.",
  top10GamesTooltipCold1D: "Daily Cold – Primele 10 jocuri cu cel mai mic RTP din ultima zi.",
  top10GamesTooltipLabel: (name: string) => `Despre ${name}`,
  top10GamesMultiplier: "Multiplicator",
  top10WinningTimeAgoSecondsText: (count: number) =>
    plural(count, { zero: "acum 0 secunde", one: "acum o secundă", other: `acum ${count} secunde` }),
  top10WinningTimeAgoMinutesText: (count: number) =>
    plural(count, { zero: "acum 0 minute", one: "acum un minut", other: `acum ${count} minute` }),
  top10WinningTimeAgoHoursText: (count: number) =>
    plural(count, { zero: "acum 0 ore", one: "acum o oră", other: `acum ${count} ore` }),
  top10WinningTimeAgoDaysText: (count: number) =>
    plural(count, { zero: "acum 0 zile", one: "acum o zi", other: `acum ${count} zile` }),

  // Lottery draws on the home page
  homeScreenTopLotteryTitle: "Loterie de top",
  homeScreenTopLotteryDrawPeriodText: (minutes: number) => `Din ${minutes} în ${minutes} minute`,

  // ---- Promotions and bonuses ----

  // Bonus history
  myAccountScreenBonusesButtonText: "Bonusuri",
  depositScreenCodBonusLabelText: "Cod bonus",
  activeBonusHistoryScreenTitle: "Bonusuri active",
  closedBonusHistoryScreenTitle: "Bonusuri finalizate",

  // Bonus-code tab
  bonusScreenBonusCodeHint: "Introduceți un cod bonus",
  bonusScreenBonusCodeConfirm: "Confirmă",
  bonusScreenBonusCodeActivated: "Bonus activat cu succes",

  // Bonus lists
  bonusHistoryScreenNoBonusInCategory: (tabName: string) => `Nu sunt bonusuri ${tabName}e în această categorie`,
  bonusHistoryScreenCasino: "Casino",
  bonusHistoryScreenSport: "Sport",
  bonusHistoryScreenFreeSpin: "Rotiri gratuite",
  bonusHistoryScreenAll: "Toate",

  // Bonus card: status
  bonusHistoryScreenActive: "Activ",
  bonusHistoryScreenFinalized: "Finalizat",
  bonusHistoryScreenCanceled: "Anulat",
  bonusHistoryScreenExpired: "Expirat",
  bonusHistoryScreenExpiresInDays: (count: number, dayWord: string) => `Expiră în ${count} ${dayWord}`,
  day: "zi",
  days: "zile",

  // Bonus card: amounts and actions
  bonusHistoryScreenBonusAmount: "Suma bonus",
  bonusHistoryScreenBonusAwarded: "Valoare bonus",
  bonusHistoryScreenAmountGained: "Suma câștigată",
  bonusHistoryScreenWageringRequirement: "Rulaj necesar",
  bonusHistoryScreenWager: "Rulaj",
  bonusHistoryScreenCancelBonus: "Anulează bonus",
  bonusHistoryScreenCancelBonusConfirmation: (bonusName: string) => `Bonusul ${bonusName} va fi anulat. Ești sigur?`,

  // Bonuses on offer for opt-in
  availableBonusesScreenNoBonusesText: "Nu sunt bonusuri disponibile",
  depositScreenAvailableActiveBonusesText: "Bonusuri active",
  availableBonusesScreenDescriptionText:
    "Selectează unul dintre bonusurile afișate mai jos și bucură-te de distracție adevărată.",
  depositScreenBonusItemMinAmountLabel: "Depunere minimă:",

  // Welcome-bonus pop-up
  welcomeBonusPopUpHeaderText: "Alege un bonus",
  welcomeBonusPopupClaimButtonText: "Vreau bonusul",
  welcomeBonusPopupCancelButtonText: "Nu vreau bonus",
  welcomeBonusPopUpSuccessText: "Bonus revendicat cu succes!",
  welcomeBonusPopUpClaimErrorText: "Ceva nu a mers bine.",
  welcomeBonusPopUpClaimErrorButtonText: "Continuă",

  // Freebie claim
  promoDetailsScreenFreebieDialogAcceptButtonText: "Accept",
  promoDetailsScreenFreebieDialogDeclineButtonText: "Refuz",
  claimErrorDialogText: "Ceva nu a mers bine.",
  claimErrorDialogContinueButton: "Continuă",

  // Promotions list
  promoCategoryAllHeadlineText: "Toate Promoțiile",
  noPromoFoundInCategoryText: "Nu s-au găsit promoții în această categorie.",
  bonusesHeaderText: "Bonusuri disponibile",
  freebiesHeaderText: "Bonusurile tale",

  // Promotion details and terms
  promotionScreenTitle: "Promoții",
  promotionScreenTermsAndConditionsLink: "Vezi secțiunea 'Termeni și condiții'",
  termsAndConditionsScreenAppBarTitleText: "Termeni și Condiții",
  mainScreenDrawerTOCText: "Termeni și condiții",

  // Expiry countdown
  plexeonExpireText: "Expiră în ",
  countdownTimerDays: "z",
  countdownTimerHours: "h",
  countdownTimerMinutes: "m",

  // Contact page
  helpScreenFooterText:
    "Suntem aici pentru tine. Indiferent de alegerea ta, îți garantăm o experiență de comunicare eficientă și prietenoasă.",

  // VIP
  vipLevelsText: "Niveluri VIP",
  vipAbout: "Despre VIP",
  vipPopUpCongratulationHeader: "Felicitări!",
  vipPopUpCongratulation: "Ai atins rank-ul de VIP ",

  // Casino bonus landing page (TNL)
  bonusCasinoTitle: "rotiri gratuite",
  tnlBonusSubTitle: "Intră în joc fără depunere!",
  tnlBonusSubtitleBold: "fără depunere!",
  tnlBonusPrize1Title: "3.500 LEI + 300\nROTIRI GRATUITE",
  tnlBonusPrize1Condition: "La primele 3 depuneri",
  tnlBonusPrize2Title: "RETRAGERI\nINSTANT",
  tnlBonusPrize2Condition: "Până la 2.000 Lei pentru toate\nretragerile cash",
  bonusScreenRegisterButtonLabel: "Deschide-ți cont",

  // ---- Identity documents ----

  // Document type names
  documentTypeIdentityCard: "carte de identitate",
  documentTypeSelfie: "selfie",
  documentTypeProofOfAddress: "act doveditor de adresă",
  documentTypeBankStatement: "extras de cont",
  documentTypeBankCard: "card bancar",
  documentTypeOther: "alte documente",

  // Documents screen
  myDocumentsScreenIdentityCardTitle: "Act doveditor de identitate",
  myDocumentsScreenIdentityCardSubTitle: "Carte de identitate.",
  myDocumentsScreenSelfieTitle: "Selfie",
  myDocumentsScreenSelfieSubTitle: "Un selfie clar, cu fața ta vizibilă.",
  myDocumentsScreenAddressTitle: "Act doveditor adresa",
  myDocumentsScreenAddressSubTitle:
    "Factură de utilități (electricitate, gaz, apă) cu numele, adresa și data vizibile.",
  myDocumentsScreenBankAccountTitle: "Extras de cont",
  myDocumentsScreenBankAccountSubTitle: "Extras cont bancar din luna în curs.",
  myDocumentsScreenBankCardTitle: "Card bancar",
  myDocumentsScreenBankCardSubTitle: "O fotografie clară cu partea din față a cardului tău.",
  myDocumentsScreenOtherTitle: "Alte documente",
  myDocumentsScreenOtherSubTitle: "Încarcă documentele solicitate.",
  myDocumentsScreenRequiredStatus: "Necesar",
  myDocumentsScreenPendingStatus: "În curs de verificare",
  myDocumentsScreenAcceptedStatus: "Acceptat",
  myDocumentsScreenDeclinedStatus: "Refuzat",
  myDocumentsScreenEmptyListText: "Nu sunt documente",
  myDocumentsScreenUploadDocument: "Încarcă document",
  kycDocumentFetchFailedMessageText: "Nu am putut încărca lista documentelor tale. Te rugăm, să încerci mai târziu.",
  kycDocumentFetchTryAgainButtonText: "Încearcă din nou",

  // Decline dialog
  kycDeclineDialogTitle: "Document refuzat!",
  kycDeclineReasonDefaultMessage: "Acest document a fost refuzat, te rugăm să încerci din nou!",
  kycDeclineReasonExpired: "Document expirat!",
  kycOtherReasonText: "Motivul refuzării:",
  kycIdDeclineReasonExpiredDocument: "Document expirat!",
  kycIdDeclineReasonUnacceptedFormat: "Format neacceptat (print screen, xerox, document alb-negru)!",
  kycIdDeclineReasonUnclearOrIncompleteDocument: "Document neclar și/sau incomplet!",
  kycProofOfAddressDeclineReasonAddressNotMatching: "Adresa nu corespunde cu cea din actul de identitate!",
  kycProofOfAddressDeclineReasonOldDocument: "Factura este mai veche de trei luni!",
  kycProofOfAddressDeclineReasonUnacceptedFormat: "Document neacceptat (Factura de utilități)!",
  kycBankStatementDeclineReasonMissingName: "Extrasul nu conține numele!",
  kycBankStatementDeclineReasonMissingDigitsOrIncompleteDocument:
    "În declarație nu este o tranzacție din care să se regăsească ultimele 4 cifre ale cardului (pentru a putea fi comparată cu datele din sistem)!",
  kycSelfieDeclineReasonSmallResolution: "Imaginea nu este clară (rezoluție mică)!",
  kycSelfieDeclineReasonUnclearDocumentOrUnclearImage:
    "Datele din actul de identitate nu sunt vizibile și/sau poza este în oglindă!",
  kycBankCardDeclineReasonMissingDigits: "Cardul nu îndeplinește cerințele (ultimele 4 cifre trebuie să fie vizibile)!",
  kycBankCardDeclineReasonMissingExpiryDate:
    "Cardul nu îndeplinește cerințele (data de expirare trebuie să fie vizibilă)",
  kycBankCardDeclineReasonMissingName:
    "Cardul nu îndeplinește cerințele (numele proprietarului trebuie să fie vizibil)!",
  kycBankCardDeclineReasonMissingCvv: "Cardul nu îndeplinește cerințele (CVV nu trebuie să fie prezent în imagine)!",

  // Upload screen
  documentUploadScreenAppBarTitleText: "Încarcă documente",
  myAccountValidateIdentity: "Validează identitate",
  uploadDocumentsScreenValidationInfo: "Validează-ți contul pentru a ridică restricțiile de depunere și retragere.",
  uploadDocumentsScreenUploadTitle: (documentTypeName: string) => `Încărcare ${documentTypeName}`,
  uploadDocumentsScreenNextStepIdCard:
    "În pasul următor va trebui să încarci o poză cu buletinul pentru a-ți valida identitatea.",
  uploadDocumentsScreenNextStepSelfieText: "În pasul următor va trebui să încarci un selfie despre tine.",
  uploadDocumentsScreenNextStepProofOfAddressText:
    "În pasul următor va trebui să încarci dovada adresei tale de domiciliu.",
  uploadDocumentsScreenNextStepBankStatementText: "În pasul următor va trebui să încarci extrasul de cont solicitat.",
  uploadDocumentsScreenNextStepBankCardText: "În pasul următor va trebui să încarci cardul bancar solicitat.",
  uploadDocumentsScreenNextStepOtherText: "În pasul următor va trebui să încarci actele solicitate.",
  uploadDocumentsScreenUpload: (documentTypeName: string) => `Încarcă ${documentTypeName}`,
  uploadDocumentsScreenUploadAnotherImageText: "Încarcă altă imagine",
  documentUploadScreenSendButtonText: "Trimite",
  documentUploadScreenRemoveFile: "Șterge fișierul",
  documentUploadScreenConfirmSendDocumentsText:
    "Sunt documentele selectate corecte? Ești sigur că vrei să trimiți aceste documente?",

  // After sending
  documentUploadScreenOnSendDialogTitleText: "Documente trimise",
  documentUploadScreenOnSendDialogDescriptionText: "Documentele tale au fost trimise spre verificare.",
  documentUploadScreenOnSendDialogButtonText: "Ok",
  documentUploadUnrecognizedImageErrorMsg: "Acest document nu corespunde cerințelor. Te rugăm să încerci din nou. ",
  dialogButtonRetryText: "Reîncearcă",

  // Leaving an unfinished upload
  confirmationDialogDocumentUploadValidationBodyText:
    "Procesul de verificare a identității nu a fost încheiat. Ești sigur că vrei să abandonezi procesul de validare?",
  confirmationDialogDocumentUploadValidationCancel: "Renunță",

  // ---- Game history and sport tickets ----

  // History screen
  historyScreenTitle: "Istoric",
  myAccountScreenGameHistoryButtonText: "Istoric joc",

  // Product choice
  playHistoryCardType: "Tip",
  gameHistoryTypeCasino: "Casino",
  gameHistoryTypeCasinoLive: "Casino Live",
  gameHistoryTypeSport: "Sport",
  gameHistoryTypeVirtual: "Virtuale",

  // Cards of games and bets
  gameHistoryCardID: "ID",
  gameHistoryCardGame: "Joc",
  gameHistoryCardEndDate: "Data încheierii",
  gameHistoryCardBet: "Pariu",
  gameHistoryCardWin: "Câștig",
  betHistoryStatusText: "Status",
  betHistoryStatusWon: "Câștigat",
  betHistoryStatusLost: "Pierdut",
  betHistoryStatusRunning: "În curs",
  betHistoryStatusDeclined: "Refuzat",
  betHistoryStatusCashOut: "Cash out",

  // Transaction cards
  playHistoryCardID: "Cod",

  // Empty history
  noHistoryText: (historyKind: string) => `Istoricul de ${historyKind} este gol.`,
  gameText: "jocuri",

  // Sport ticket: header and status
  sportTicketTicketID: "Bilet ID:",
  sportTicketWins: "Câștiguri:",
  sportTicketPayment: "Plată:",
  sportTicketStatusWon: "Câștigat",
  sportTicketStatusPaid: "Plătit",
  sportTicketStatusLost: "Pierdut",
  sportTicketStatusOpen: "Deschis",

  // Sport ticket: system summary
  sportTicketSystemSummarySystem: "SISTEM",
  sportTicketSystemSummaryCombination: "COMB",
  sportTicketSystemSummaryBet: "PARIU",
  sportTicketSystemSummaryMinWin: (onPhone: boolean | string) =>
    select(onPhone, { true: "CÂȘTIG\nMINIM", false: "CÂȘTIG MINIM", other: " " }),
  sportTicketSystemSummaryMaxWin: (onPhone: boolean | string) =>
    select(onPhone, { true: "CÂȘTIG\nMAXIM", false: "CÂȘTIG MAXIM", other: " " }),

  // Sport ticket: amounts
  sportTicketOdds: "Cotă",
  sportTicketPaymentAmount: "Suma",
  sportTicketTAX: "Taxă",
  sportTicketBet: "Pariu",
  sportTicketPossibleWinningMax: "Câștig maxim",
  sportTicketPossibleWinningMin: "Câștig minim",
  sportTicketTaxPayment: "Plată taxă",
  sportTicketBonus: "Bonus",

  // Ticket that cannot be shown here
  sportTicketCannotBeProcessedTitle: "Biletul nu a fost procesat!",
  sportTicketCannotBeProcessedMessage:
    "Biletul nu a putut fi procesat. Vă rugăm să încercați în secțiunea corespunzătoare (Sport Live sau Virtual).",

  // ---- Account self-service ----

  // Account menu
  myAccountScreenAppBarTitleText: "Contul meu",
  registerScreenPersonalInformations: "Informații personale",
  myAccountValidatePhone: "Validează telefon",
  myAccountMyDocuments: "Documentele mele",
  myAccountScreenDepositButtonText: "Depunere",
  myAccountScreenWithdrawalButtonText: "Retragere",
  myAccountScreenPendingWithdrawalButtonText: "Retrageri în așteptare",
  myAccountBalanceDetails: "Detalii sold",
  myAccountScreenBonusCodeButtonText: "Cod bonus",
  myAccountHistory: "Istoric",
  mainScreenDrawerSettingsText: "Setări",
  myAccountScreenChangePasswordButtonText: "Schimbă parola",

  // Personal data screen
  personalInfoScreenAppBarTitleText: "Detalii personale",
  personalInfoScreenUsernameDetailLabelText: "Nume utilizator",
  personalInfoScreenFirstNameDetailLabelText: "Prenume",
  personalInfoScreenLastNameDetailLabelText: "Nume",
  personalInfoScreenCityDetailLabelText: "Oraș",
  personalInfoScreenAddressDetailLabelText: "Adresă",
  personalInfoScreenCitizenshipDetailLabelText: "Naționalitate",
  personalInfoScreenGenderDetailLabelText: "Sex",
  personalInfoScreenGenderDetailFemaleGenderText: "Feminin",
  personalInfoScreenGenderDetailMaleGenderText: "Masculin",
  personalInfoScreenCNPDetailLabelText: "CNP",
  personalInfoScreenEmailAddressDetailLabelText: "Adresă de e-mail",
  personalInfoScreenPhoneDetailLabelText: "Telefon",
  personalInfoScreenPhoneValidatedLabelText: "Validat",

  // Changing the phone number
  changePhoneNumberDialogTitle: "Modifică numărul de telefon",
  changePhoneNumberDialogMessage: "Introdu noul număr de telefon. Vei primi un cod de verificare prin SMS.",
  registerScreenPhoneInputFieldLabelText: "Telefon",
  changePhoneNumberDialogButtonText: "Trimite cod",
  snackBarPhoneCannotBeEmptyText: "Numărul de telefon nu poate să lipsească",
  snackBarIncorrectPhoneNumberFormatText: "Formatul numărului de telefon este incorect.",
  changePhoneNumberAlreadyVerifiedError:
    "Acest număr de telefon este utilizat și verificat pe contul tău. Nu îl poți verifica încă o dată.",
  snackBarErrorText: "Eroare",
  foreignPhoneNumberVerificationInfo: "Vei fi contactat în scurt timp pentru a-ți verifica numărul de telefon",
  confirmationDialogDefaultContinueButtonText: "Continuă",

  // SMS verification dialog
  smsVerificationPopupTitle: "Verificarea prin SMS este necesară.",
  pleaseEnterSmsCode: "Introdu codul de verificare primit prin SMS la:",
  phoneNumberPopupEditButtonText: "Editează",
  sendSms: "TRIMITE COD",
  alreadyHaveAnSMSCode: "Am un cod",
  resendSms: "Retrimite cod",
  phoneVerificationDialogInfoText: "Numărul de verificări ale telefonului mobil este limitat pe zi.",
  personalInfoScreenVerificationSuccessful: "Numărul de telefon verificat cu succes",

  // Settings screen
  settingsScreenAppBarTitleText: "Setări",
  privacySettingsScreenChangePassword: "Schimbă parola",
  privacySettingsScreenChangeMarketingAgreements: "Acorduri de marketing",
  settingsScreenApplicationScreen: "Setări aplicație",
  settingsScreenPrivacySettingsButtonText: "CONFIDENȚIALITATE",
  settingsScreenBiometricSettingsButtonText: "Identificare biometrică",

  // Marketing agreements tab
  privacySettingsScreenMarketingAgreementsInfo:
    "Poți oricând să îți retragi acordul cu privire la procesarea datelor personale accesând contul de client. Retragerea acordului nu va afecta legalitatea procesării datelor efectuată până în momentul retragerii acordului.",
  personalInfoScreenEmailNotificationsCheckFieldLabelText: "Vreau să primesc velto oferte și informații pe e-mail",
  personalInfoScreenSMSNotificationsCheckFieldLabelText: "Vreau să primesc cele mai tari oferte prin SMS",
  personalInfoScreenPhoneContactCheckFieldLabelText: "Sunt de acord să fiu contactat telefonic",
  personalInfoScreenPushNotificationContactCheckFieldLabelText:
    "Vreau să primesc oferte speciale prin notificări push.",
  personalInfoScreenNotificationsCheckFieldSuccessfullyChangedMessage: "Preferințele alese au fost salvate!",

  // Consent screen
  consentManagementScreenAppBarTitleText: "Gestionarea consimțământului",
  consentManagementScreenAnalyticsHeaderText: "Analytics",
  consentManagementScreenAnalyticsBodyText:
    "Folosim Firebase Analytics (de la Google) pentru a colecta date analitice despre utilizarea aplicației, pentru a oferi o experiență mai bună pentru utilizator și o aplicație mai performantă. Aceste date ne ajută să înțelegem cum este utilizată aplicația noastră, astfel încât să putem lua decizii informate.",
  consentManagementScreenCrashlyticsHeaderText: "Crashlytics",
  consentManagementScreenCrashlyticsBodyText: `Folosim Firebase Crashlytics (de la Google) pentru a aduna date legate de erori, buguri și crash-uri pentru a înțelege ce s-a întâmplat în timpul problemei și ce dispozitiv și versiune a sistemului de operare a fost folosită. Pentru o descriere completă a Firebase Crashlytics consultați - ${crashReporterDocsAddress}. Aceste date ne ajută să înțelegem cum este utilizată aplicația noastră, astfel încât să putem lua decizii informate.`,
  consentManagementScreenFooterSaveButtonText: "Salvează",
  consentManagementScreenFooterSaveAllButtonText: "Acceptă-le pe toate",

  // Unsubscribe screen
  unsubscribeScreenTitleText: "Dezabonare",
  unsubscribeScreenHeaderText: "O să ne fie dor de tine.",
  unsubscribeScreenHelperText:
    "Și credem că și ție îți va fi dor de bonusurile, ofertele și promoțiile pe care le gandim special pentru tine. Așa că, înainte să te dezabonezi de la newsletterul nostru, te rugăm să ne faci despărțirea mai ușoară și să ne spui care sunt motivele pentru care ai luat această decizie.",
  unsubscribeScreenMotiveTooMuchMailText: "prea multe e-mail-uri",
  unsubscribeScreenMotiveIrrelevantText: "mesajele sunt irelevante pentru mine",
  unsubscribeScreenMotiveNotSatisfiedText: "nu mă mulțumesc bonusurile sau ofertele primite",
  unsubscribeScreenMotiveOtherText: "alt motiv (comunicarea este cheia, nu trebuie să ne despărțim; scrie-ne aici)",
  unsubscribeScreenCTAButtonText: "DEZABONARE",
  unsubscribeSuccessfulTitle: "Te-ai dezabonat de la Velto Oferte!",
  unsubscribeSuccessfulHelpingText: (brandName: string) =>
    `Ne pare rău, dar nu vei mai primi informații prin e-mail cu privire la ofertele speciale, bonusurile și promoțiile ${brandName}.`,
  unsubscribeAccidentalTitle: "Te-ai dezabonat din greșeală?",
  unsubscribeAccidentalHelpingText:
    "În cazul în care vrei să profiți în continuare de Velto Ofertele pe care le pregătim pentru tine, poți să îți modifici preferințele oricând de aici.",

  // Message inbox
  notificationScreenTitle: "Centru notificări",
  notificationScreenSubtitle: "Informații și oferte personalizate",
  notificationScreenDeleteAllButton: "Șterge toate",
  notificationDeleteAllPopupMessage: "Sigur dorești să ștergi toate notificările?",
  notificationDeleteAllPopupContinue: "Continuă ștergerea",
  notificationItemDeletedSuccessfullyText: "Notificare ștearsă cu succes",
  notificationItemDeletedSuccessfullyBackButtonText: "Anulează",
  notificationScreenEmptyTitle: "Ura! Ești la curent cu tot.",
  notificationScreenEmptySubTitle: "Chiar acum îți pregătim oferte noi și campanii exclusive cu sute de premii.",
  notificationScreenLessThanMinuteAgoLabel: "mai puțin de un minut",
  notificationScreenNowLabel: "acum",
  notificationScreenSpentMinutesAgoSingularLabel: "minut",
  notificationScreenSpentMinutesAgoLabel: "minute",
  notificationScreenSpentHoursAgoSingularLabel: "oră",
  notificationScreenSpentHoursAgoLabel: "ore",
  notificationScreenSpentDaysAgoSingularLabel: "zi",
  notificationScreenSpentDaysAgoLabel: "zile",
  notificationYesterdayAt: "Ieri",
  notificationUnreadLabel: "Necitit",

  // Push message dialog
  pushNotificationCTAButtonText: "Profită acum!",
};

export default ro;
