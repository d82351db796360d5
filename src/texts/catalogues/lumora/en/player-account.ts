/*
 * Holds the English wording for the life of a player's account: login, password reset and change,
 * biometric login, registration with its field checks, and activation. The entries only word the
 * outcome; deciding which check failed and which message to show is up to the caller. A few are
 * functions, as they insert a user name or brand, or choose a button label by operator code. The
 * company group name is taken from the operator module for the message about restricted accounts.
 */
import { select, type Catalogue } from "../../catalogue";
import { company } from "../../operator";
import type { playerAccount as ro } from "../ro/player-account";

/**
 * restrictedUserPopUpText is a plain template string, so company.groupName is read once, when this
 * module loads, and company must be initialised by then. registerScreenAppBarTitleText is a
 * function although it takes no argument, so callers must call it to get the text. The "InDoubt"
 * entries cover a request whose confirmation never arrived: they say that the change may have
 * happened and how to find out, so they must not be reworded as failures. The limits quoted in the
 * messages, such as 6 characters, 5 characters or 13 digits, are only words here and must match
 * the checks that trigger them.
 */
export const playerAccount: Catalogue<typeof ro> = {
  // Login screen
  loginScreenAppBarTitleText: "Login",
  loginScreenUsernameInputFieldLabelText: "Username/ E-mail",
  loginScreenPasswordInputFieldLabelText: "Password",
  // Only the button varies by operator code; the title of the login screen is the fixed string
  // "Login". MRL and PLV therefore show "Sign in" under a "Login" title, while for another code,
  // such as TNL, title and button both read "Login". A code that is not listed needs no entry of
  // its own unless it wants the "Sign in" wording. The forgotten-password and no-account labels
  // that follow are the same for every code.
  loginScreenSignInButtonText: (cageCode) => select(cageCode, { MRL: "Sign in", PLV: "Sign in", other: "Login" }),
  loginScreenForgotPasswordButtonText: "Forgot password?",
  loginScreenDontHaveAccountYetButtonText: "Don't have an account yet?",
  // This case list is one code longer than that of the sign-in button, so the two labels do not
  // change in step. OMBT takes "Login" from the "other" case above but "Register" here; MRL and
  // PLV get "Sign in" and "Register"; TNL falls to "other" in both and gets "Login" and "Open
  // Account". When adding a code, decide on each button separately. The title of the registration
  // screen does not depend on the code and reads "Register" even where this button says "Open
  // Account".
  loginScreenRegisterButtonText: (cageCode) =>
    select(cageCode, { MRL: "Register", PLV: "Register", OMBT: "Register", other: "Open Account" }),
  snackBarMissingUsernameOrPassErrorText: "Missing username or password.",

  // Forgotten-password dialog
  loginScreenForgotPasswordDialogTitleText: "Forgot your password?",
  loginScreenForgotPasswordDialogDescriptionText: "Enter the e-mail address of your account to reset your password",
  loginScreenForgotPasswordDialogEmailInputFieldLabelText: "E-mail address",
  loginScreenForgotPasswordDialogVerifyEmailButtonText: "Verify e-mail",
  forgotPasswordDialogErrorMsg:
    "Make sure the e-mail address is correct and try again or contact the support department",
  loginScreenPasswordResetSuccessMessageText: "The e-mail with the password reset instructions has been sent.",

  // Password reset screen
  resetPasswordScreenTitle: "Reset password",
  resetPasswordScreenMessage: "Enter your new password following the instructions below",

  // Password change
  changePasswordScreenTitle: "Change password",
  changePasswordCurrentPassword: "Current password",
  changePasswordSuccessDialogTitle: "Change password",
  changePasswordSuccessMessage: "The password was changed successfully",
  changePasswordInDoubtTitle: "Your password may already be changed",
  changePasswordInDoubt:
    "We received no confirmation of the change. When you log in again, try the new password first.",
  samePasswordTitle: "Incorrect password",
  samePasswordMessage: "New password must be different than your old password.",

  // Biometric login
  offerBiometricLoginQuestion: "Do you want to use biometric authentication?",
  offerBiometricLoginConfirmText: "Yes",
  offerBiometricLoginDeclineText: "No",
  offerBiometricLoginLaterText: "Later",
  loginScreenSetUpBiometricAuthPopupTitle: "Set up biometric authentication",
  loginScreenSetUpBiometricAuthPopupMessage: "No biometric data is registered. Do you want to set it up now?",

  // Password dialog
  biometricLoginPopupEnterYourCredentials: (userName) => `Enter password for ${userName}`,
  notificationDeleteAllPopupCancel: "Cancel",

  // Biometric settings screen
  biometricSetUpDirections:
    "Open Settings > Security on your phone, add a fingerprint or face unlock, then come back here.",
  biometricSettingsScreenTitle: "Biometric settings",
  autoExclusionScreenAppBarTitleText: "Self exclusion",
  biometricLoginOptionTurnOffWarningMessage:
    "The username saved on authentication will be deleted. Your account won't be deleted. Do you want to continue?",
  biometricsSettingsScreenBiometricsDisabledSnackbar: "Biometrics disabled",

  // Registration: account details
  registerScreenAppBarTitleText: () => "Register",
  registerScreenAccountDetailsTitleText: "Account details",
  registerScreenUsernameInputFieldLabelText: "Username",
  registerScreenEmailAddressInputFieldLabelText: "E-mail",
  phonePrefixSelectorHintText: "Country",
  registerScreenPasswordInputFieldLabelText: "Password",
  registerScreenPasswordStrengthMinimumRequirementsText:
    "The password must contain at least 6 characters and a number. Only letters, numbers and !@#$% are allowed.",
  registerScreenPasswordStrengthOKText: "Well done, the password chosen is a safe one.",
  // The phrase in quotes has to contain the trigger text of the next entry, "Terms and
  // Conditions", letter for letter and with the same capitals. A caller that looks for the trigger
  // inside this sentence, to make that part tappable, finds nothing once only one of the two is
  // reworded. brandName closes the sentence and no full stop follows it. The marketing-consent
  // warning further down also takes a brandName, but in mid-sentence after "from", so the name has
  // to read well in both positions without an article.
  registerScreenTOCCheckFieldText: (brandName) => `I have read and accept the 'Terms and Conditions' of ${brandName}`,
  registerScreenTOCCheckFieldTriggerText: "Terms and Conditions",
  registerScreenPrivacyPolicyCheckFieldLabelText:
    "I agree to receive promotional messages via e-mail, phone and push notifications. Verify the Privacy Policy.",
  registerScreenContinueButtonText: "Continue",
  errorDialogFailedTermsAndConditions: "Failed to download terms and conditions!",
  snackBarTermsErrorText: "You need to agree to the terms and conditions in order to register.",

  // Registration: personal data
  registerScreenFastRegistration: "Fast registration",
  registerScreenCompleteFormText: "Complete the form in just a few seconds",
  registerScreenManualRegistration: "Manual registration",
  registerScreenLastNameInputFieldLabelText: "Last name",
  registerScreenFirstNameInputFieldLabelText: "First name",
  registerScreenCNPInputFieldLabelText: "Personal identity number",
  registerScreenAddressInputFieldLabelText: "Address",
  registerScreenCityInputFieldLabelText: "City",

  // Registration: reading the identity card
  kycRegisterUploadIdCardText: "Upload a photo of your ID card",
  kycRegisterMakeSureText: "Make sure all the data in the image you upload is legible and clear.",
  kycRegisterSendText: "Send",
  kycRegisterTryAnotherImage: "Upload another photo",
  ocrSuccessSnackbarText: "Please check your personal data!",
  ocrErrorCantRecogniseYourIdCard: "Can't recognise your id card.",

  // Registration: marketing-consent warning
  registerNoMorePromoMessage: (brandName) =>
    `You will no longer receive velto promotions and bonuses from ${brandName} via SMS, e-mail or push notifications.`,
  registerNoMorePromoCancelText: "Yes, I'm sure",
  registerNoMorePromoContinueText: "I want mega promotions and bonuses",

  // Field checks
  snackBarFieldCannotBeEmptyText: "Field cannot be empty.",
  snackBarFieldNameTextIllegalCharacter: "Field can contain only letters, numbers and !@#$% characters.",
  snackBarUsernameCannotBeEmptyText: "Username cannot be empty.",
  snackBarUsernameIsTooShort: "The username must contain at least 5 characters.",
  snackBarInvalidEmailCharacters:
    "The e-mail address contains unsupported characters. Only _-.@ characters are allowed.",
  snackBarInvalidEmailDiacriticCharacters: "The e-mail address can not contain diacritical marks.",
  snackBarInvalidEmailFormatText: "Invalid e-mail format.",
  snackBarMinimalPasswordRequirementsNotMetText: "Minimal password requirements not met.",
  snackBarPasswordCanNotMatchUsernameText: "Username and password can not be identical.",
  snackBarIncorrectDoubleValueText: "The limit must be higher than 0.",

  // Field checks made by the server
  snackBarUsernameAlreadyExistsText: "Username already exists.",
  snackBarEmailAlreadyExists: "E-mail already used for registration.",
  snackBarInvalidApiKeyText: "Provided API key not valid.",
  snackBarMissingMandatoryFieldText: "Missing mandatory requested data.",
  snackBarPortalNotActiveText: "Portal is not active.",
  snackBarPortalNotExistText: "Portal does not exist.",
  snackBarInvalidPlayerDataTypeText: "Invalid Player data type.",
  snackBarInvalidUsernameText: "Invalid username format.",
  snackBarPlayerCNPAlreadyExist: "National ID already registered.",

  // CNP check
  snackBarCnpCannotBeEmptyText: "CNP field cannot be empty.",
  snackBarCnpMustHaveExactly13DigitsText: "The personal identity number must have exactly 13 digits.",
  snackBarCnpSexIdentifierErrorText: "The personal identity number must start with a number from 1 to 8.",
  snackBarCnpMonthErrorText: "The month in the personal identity number is incorrect.",
  snackBarCnpDayErrorText: "The day in the personal identity number is incorrect.",
  snackBarCnpPersonalSerialErrorText: "The personal series number in the personal identity number is incorrect.",
  snackBarCnpErrorText: "The personal identity number is incorrect.",

  // Self-exclusion registry and employee check
  autoExcludedCnpErrorMsg: "Self-excluded CNP.",
  restrictedCnpError: "Restricted CNP.",
  lumoraEmployeeCnpError: "The CNP cannot be used to open a gambling account.",
  autoExclusionBackendErrorMessage: "An error occurred during registration.\nPlease try again later.",
  excludedONJNUserPopUpText: "Access to your gaming account has been restricted due to an ONJN self-exclusion.",
  restrictedUserPopUpText: `We have identified an active restriction on one of your accounts managed by ${company.groupName}, which is why access to your gambling account has been restricted.`,

  // End of registration
  registerScreenRegistrationDialogText: "Congratulations!",
  registerScreenRegistrationDialogBodyText:
    "You have taken the first step. Your account was registered successfully. Check your e-mail, open the validation link and get straight into the game!",
  registerScreenEmailVerificationText: "Check your e-mail",
  registerScreenInDoubtTitle: "Your account may already exist",
  registerScreenInDoubtText:
    "We received no confirmation of your registration. Check your e-mail: if the validation link has arrived, your account has been created.",
  registerScreenOpenMailAppErrorDialogTitle: "Open Mail App",
  registerScreenOpenMailAppErrorDialogText: "No mail apps installed",
  registerScreenOpenMailAppErrorDialogButton: "OK",

  // Account activation
  activationDialogLabel: "Account activation",
  activationSuccessfulLoggedIn: "Hooray! Your account was activated successfully, you are logged in!",
  activationInDoubtTitle: "Your account may already be active",
  activationInDoubt:
    "We received no confirmation of the activation. Try to log in. If that fails, open the link in the e-mail again.",
  activationFailedTitle: "Account confirmation failed",
  activationFailed:
    "Unfortunately we couldn't validate your account, please contact the support team to complete the e-mail verification process.",
};
