/*
 * Supplies the Romanian wording for a player's way into an account: login, password reset and
 * change, biometric login, registration with its field checks, and activation. Fixed strings cover
 * nearly everything. Functions appear where the text names the brand or the user, or where the
 * cage code selects a variant through select. The strings only describe rules such as minimum
 * lengths and accepted characters; nothing here enforces them, so they have to be kept in step
 * with the code that performs the checks. Wording for a request whose outcome is unknown is kept
 * apart from the wording for success and failure.
 */
import { select } from "../../catalogue";
import { company } from "../../operator";

/**
 * The three "InDoubt" groups, for password change, registration and activation, are worded for a
 * missing confirmation: they claim neither success nor failure and tell the player how to find
 * out, so they must not be reused as error texts. In the marketing-consent warning,
 * registerNoMorePromoCancelText is the answer that gives up the promotions and
 * registerNoMorePromoContinueText the one that keeps them; swapping them would reverse the
 * player's choice. restrictedUserPopUpText is a plain string, not a function, so company.groupName
 * is read once, when the module loads, and a later change to it would not show.
 */
export const playerAccount = {
  // Login screen
  loginScreenAppBarTitleText: "Autentificare",
  loginScreenUsernameInputFieldLabelText: "Nume utilizator/ E-mail",
  loginScreenPasswordInputFieldLabelText: "Parolă",
  // MRL and PLV repeat the word used in loginScreenAppBarTitleText, "Autentificare", so title and
  // button read alike for them. A code without its own entry, such as TNL, gets "Intră în cont"
  // under the same title. The title is a fixed string, so changing a button variant here leaves it
  // untouched. A new code works without an entry as long as the general wording suits it.
  loginScreenSignInButtonText: (cageCode: string) =>
    select(cageCode, { MRL: "Autentificare", PLV: "Autentificare", other: "Intră în cont" }),
  loginScreenForgotPasswordButtonText: "Ai uitat parola?",
  loginScreenDontHaveAccountYetButtonText: "Nu ai încă un cont?",
  // MRL and OMBT use the direct "Înregistrează-te", PLV the noun "Înregistrare", and the remaining
  // codes the invitation "Deschide-ți cont". The title of the registration screen has its own,
  // smaller table in registerScreenAppBarTitleText, where only MRL differs. The button and the
  // screen it names can therefore read differently: CRB shows "Deschide-ți cont" here and
  // "Înregistrare" as the title. When renaming a variant, check both tables, since neither is
  // derived from the other.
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
  changePasswordInDoubtTitle: "Parola ta ar putea fi deja schimbată",
  changePasswordInDoubt:
    "Nu am primit confirmarea schimbării. Când te autentifici din nou, încearcă mai întâi parola nouă.",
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
  // The quoted phrase 'Termeni și Condiții' must stay identical to
  // registerScreenTOCCheckFieldTriggerText, which repeats it without the quotes, so that the
  // trigger can be matched to its place in the sentence. That includes capitals and diacritics: ș
  // and ț with a comma below are different characters from the similar-looking letters with a
  // cedilla, and an exact comparison would fail. The brand name follows the closing quote and so
  // lies outside the phrase; a different brand leaves the trigger text unaffected. The name is
  // inserted unchanged, directly before the final full stop.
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
  registerScreenInDoubtTitle: "Contul tău ar putea exista deja",
  registerScreenInDoubtText:
    "Nu am primit confirmarea înregistrării. Verifică-ți e-mailul: dacă ai primit linkul de validare, contul tău este creat.",
  registerScreenOpenMailAppErrorDialogTitle: "Deschide o aplicație mail",
  registerScreenOpenMailAppErrorDialogText: "Nu sunt aplicații de mail instalate",
  registerScreenOpenMailAppErrorDialogButton: "OK",

  // Account activation
  activationDialogLabel: "Activarea contului",
  activationSuccessfulLoggedIn: "Ura! Activarea s-a efectuat cu succes, ești logat!",
  activationInDoubtTitle: "Contul tău ar putea fi deja activ",
  activationInDoubt:
    "Nu am primit confirmarea activării. Încearcă să te autentifici. Dacă nu reușești, deschide din nou linkul din e-mail.",
  activationFailedTitle: "Contul tău nu a fost validat",
  activationFailed:
    "Din păcate, contul tău nu a putut fi validat. Te rugăm să iei legătura cu departamentul Suport Clienți pentru a finaliza procesul de verificare a e-mailului.",
};
