import { plural, select, type Catalogue } from "./catalogue";
import { clinicAddress, company, companyLine, crashReporterDocsAddress, retailCompanyLine, siteName } from "./operator";
import type ro from "./lumora.ro";

const en: Catalogue<typeof ro> = {
  // ---- App frame and shared controls ----

  // Bottom navigation bar
  bottomNavbarSportText: "Sport",
  bottomNavbarLiveText: "Live",
  bottomNavbarTicketsText: "Tickets",
  bottomNavbarCasinoText: "Casino",
  bottomNavbarPromotionsText: "Promotions",
  bottomNavbarLiveCasinoText: "Live casino",
  bottomNavbarJackpotText: "Jackpot",
  bottomNavbarLotteryText: "Numbers",
  bottomNavbarVirtualsText: "Virtuals",

  // Drawer: products
  mainDrawerSportsTitle: "Sport",
  mainDrawerLiveText: "Live",
  mainDrawerVirtualsText: "Virtuals",
  mainScreenDrawerCasinoText: "Casino",
  mainScreenDrawerLiveCasinoText: "Live casino",
  mainScreenDrawerLottoText: "Numbers",
  mainDrawerLuckyWheelText: "Wheel of fortune",
  mainDrawerPlvSummerPromoText: "Birthday Adventure",
  vipDrawerText: "VIP",
  mainScreenDrawerAgenciesText: (cageCode) =>
    select(cageCode, { MRL: "Game halls", OMBT: "Gaming halls", other: "Agencies" }),

  // Drawer: information and account
  mainDrawerSponsorsText: "Partnerships",
  mainScreenDrawerDepositAndWithdrawalText: "Deposits/withdrawals",
  mainScreenDrawerLicenseInformationText: "License information",
  mainScreenDrawerAboutUsText: "About Us",
  mainScreenDrawerPrivacyPolicyText: "Privacy Policy",
  mainScreenDrawerResponsibleGamingText: "Responsible Gaming",
  mainScreenDrawerHelpText: "Help",
  mainScreenDrawerNotificationsText: "Notifications",
  mainScreenDrawerLogoutText: "Log out",
  poweredByText: "Powered by",

  // Drawer: appearance switch
  mainDrawerThemeDisplayModeText: "Appearance",
  mainDrawerThemeLightModeText: () => "Light",
  mainDrawerThemeDarkModeText: () => "Dark",
  mainDrawerThemeSystemModeText: (cageCode) => select(cageCode, { OMBT: "System", other: "Use System settings" }),

  // Drawer footer
  mainDrawerResponsibleGamingText: (cageCode, brandName) =>
    select(cageCode, {
      OMBT: `Access to services is permitted exclusively to individuals aged 18 and over, in accordance with the applicable legal regulations.\n\nWe take responsibility for promoting a safe entertainment environment and encourage responsible gaming.\n\nIf you're facing difficulties with controlling your gameplay, we recommend seeking specialized support – details are available on the ${clinicAddress} website.`,
      other: `You can only play if you are 18 or over.\nGambling can have adverse effects if not undertaken in moderation.\n\n${brandName} encourages responsible gaming! For help with addiction-related issues, please visit ${clinicAddress}.`,
    }),

  // Logout confirmation
  logoutDialogTitle: "Log out",
  logoutDialogMessage: "Are you sure you want to log out of your account?",
  logoutDialogQuitButtonText: "YES",
  logoutDialogCancelButtonText: "NO",

  // Content pages
  depositWithdrawalStaticPageTitle: "Deposits / withdrawals procedure",
  helpScreenContactText: "Contact",

  // Custom dialog defaults
  successDialogTitleText: "Woo-hoo!",
  errorDialogTitleText: "Oh snap, something went wrong!",
  confirmationDialogTitleText: "Are you sure?",
  successDialogButtonText: "OK",
  errorDialogButtonText: "OK",
  confirmationDialogDefaultCancelButtonText: "Cancel",

  // Player-account errors, by error code
  nativeApiErrorMessageMissingMandatoryField: "Mandatory field is missing!",
  nativeApiErrorMessageMandatoryFieldValidation: "Mandatory field validation error!",
  nativeApiErrorMessageInvalidEmail: "Invalid e-mail format!",
  nativeApiErrorMessageInvalidUsername: "Invalid username!",
  nativeApiErrorMessageInvalidPassword: "Invalid password!",
  nativeApiErrorMessageInvalidNickname: "Invalid nickname format!",
  nativeApiErrorMessageInvalidDateOfBirthFormat: "Invalid date of birth format!",
  nativeApiErrorMessageInvalidLocale: "Invalid locale format or locale not available!",
  nativeApiErrorMessageInvalidCredential: "Invalid credentials!",
  nativeApiErrorMessageInvalidOldCredential: "Old password is not correct!",
  nativeApiErrorMessageEmailExist: "E-mail address already taken!",
  nativeApiErrorMessageNicknameExist: "Nickname already taken!",
  nativeApiErrorMessagePrincipalExist: "Username not available!",
  nativeApiErrorMessagePlayerCNPAlreadyInUse: "Personal ID number already in use!",
  nativeApiErrorMessagePlayerUnderAge: "You need to be at least 18 years old.",
  nativeApiErrorMessagePlayerTimedOut: "You can't connect because of your account limitations. Please try again later.",
  nativeApiErrorMessageCountryNotAvailable: "The selected country is not available!",
  nativeApiErrorMessageCurrencyNotAvailable: "The selected currency is not available!",
  nativeApiErrorMessageFailedLoginAttempt:
    "Your account is locked because you entered your credentials wrongly. Try again in 15 minutes.",
  nativeApiErrorMessageFraudRuleWithStopProcess:
    "You cannot log in due to legal reasons.\nPlease contact Customer Service for more information.",
  nativeApiErrorMessageChangePasswordRequired: "Password change is required!",
  nativeApiErrorMessageChangePasswordTokenNotFound:
    "Your password has not been changed. Please restart the reset process or contact Customer Support.",
  nativeApiErrorMessageIncorrectForgotPasswordEmail:
    "Make sure the e-mail address is correct and try again or contact the support department.",
  nativeApiErrorMessageIncorrectVerificationCode: "You have entered an invalid verification code!",
  nativeApiErrorMessageMobileNumberAlreadyVerified: "This phone number is already used by another player!",
  nativeApiErrorMessageMobileNumberAlreadyVerifiedByAnotherPlayer:
    "Another player has already verified this mobile number.",
  nativeApiErrorMessageCreateVerificationTokenLimitReached:
    "The maximum number of SMS codes generated has been reached.",
  nativeApiErrorMessageCancelPlayLimit: "An error occurred during the deletion of the limit!",
  nativeApiErrorMessageCouponExists:
    "Sorry, but the bonus code has been exhausted. Enter it faster next time and be among the first to enjoy the gift!",
  nativeApiErrorMessageCouponExpired:
    "Sorry, but the bonus code has expired. Enter it faster next time and be among the first to enjoy the gift!",
  nativeApiErrorMessageCouponNotFound: "The specified bonus code is not valid. Please try again!",
  nativeApiErrorMessageGameRestricted: "This game is not playable at this moment.",
  nativeApiErrorMessageConnectionCouldNotBeMadeErrorText:
    "Oops, the connection could not be established. Please try again later.",
  nativeApiErrorMessageSomethingWentWrong: "Oh snap, something went wrong!",
  disconnectInactivity: "Due to inactivity, server connection was lost. Please sign in again!",

  // Player-account errors, by the player's status
  confirmYourEmailMessage:
    "Your account has been created, but you still need to confirm your email address to log in.\n\n Please check your inbox or Spam folder and click the activation link",
  suspendedAccountMessage: "The account is self-excluded in our records.",
  reopenAccountMessage: "Access to your account has been restricted.",
  timedOutPlayerMessage:
    "You’ve chosen to take a break, so your account is temporarily unavailable.\n\n You’ll be able to resume activity as soon as the selected pause period ends.",
  selfExclusionReopenAccountFormButtonText: "Lift self-exclusion",
  reopenAccountFormButtonText: "Reopen account",
  retryDialogYes: "YES",
  retryDialogNo: "NO",

  // Bonus-abuse dialog
  promoScreenBonusAbuserDialogTitle: "IMPORTANT!",
  promoScreenBonusAbuserDialogText:
    "Your account shows similarities to one or more accounts on our platform.\n\nAccording to the Terms and Conditions, this situation makes the account ineligible for accessing bonuses and promotions.",

  // Selection menu of text fields
  copyInputField: "Copy",
  cutInputField: "Cut",
  pasteInputField: "Paste",
  selectAllInputField: "Select all",

  // Image picker
  documentUploadScreenImagePickerGalleryAndFilesButtonText: "Access files and images",
  documentUploadScreenImagePickerPictureButtonText: "Take a photo",
  documentUploadScreenOpenSettingsDialogTitle: "Do you want to open the phone's settings?",
  documentStorageUploadScreenOpenSettingsDialogText: "Storage permission is necessary to upload your document!",
  documentUploadScreenOpenSettingsDialogText: "Camera permission is necessary to scan your document!",
  snackBarImagePickerTooBigImageSize: "The image size is bigger than the allowed.",

  // Missing-permission panel
  noPermissionSettingsButton: "Settings",
  noPermissionCancelButtonText: "Cancel",

  // Location for the agencies map
  locationNotEnabledTitle: "Location service unavailable",
  locationNotEnabledText: "Please enable location services on your phone",
  noPermissionLocationMessage:
    "No permission was granted to use location service. Go to settings and enable location to continue.",

  // Countdown buttons of the pause and self-exclusion dialogs
  takeABreakScreenDialogPauseButtonText: "YES, I WANT TO TAKE A BREAK.",
  takeABreakScreenDialogExclusionButtonText: "YES, I WANT TO SELF EXCLUDE.",

  // Start-up and system dialogs
  connectionSuspendedDialogText:
    "Your connection is lost and your session will be closed if you do not reconnect to the internet.",
  updateDialogTitle: "A new version is available!",
  dialogMessageAppUpdate: (brandName) =>
    `We have released a new version of the ${brandName} app.\nFor an enhanced experience, please update your app.`,
  updateButtonUpdateNow: "Update",
  updateAvailableOkButton: "Continue with the current version",
  exitAppConfirmationDialogText: "Do you want to exit the app?",
  exit: "Exit",
  urlLauncherCouldNotOpenText: "Could not open",

  // E-mail verification
  emailVerificationSuccessTitle: (brandName) => `Welcome to ${brandName}!`,
  emailVerificationSuccessMessage:
    "Your e-mail address was verified successfully, you will be redirected in a few seconds.",
  emailVerificationFailedTitle: "E-mail verification failed",
  emailVerificationFailedMessage:
    "Unfortunately we couldn't verify your e-mail , please contact the support team to complete the e-mail verification process.",

  // Reality check
  realityCheckDialogTitle: "Activity summary",
  realityCheckDialogDescription: (minutes) =>
    `You've been playing for ${minutes} minutes already. For your safety, you will be shown a history of your games.`,
  realityCheckDialogFooterText:
    "If you want to continue playing, please confirm that you have read this information. You can also end the game now.",
  realityCheckDialogContinueButtonText: "Continue playing",
  realityCheckDialogTransactionHistoryButtonText: "See transaction history",
  realityCheckDialogCancelButtonText: "Close the game",

  // Ticket summary
  numberOfCombinations: "Number of combinations",

  // ---- Player account ----

  // Login screen
  loginScreenAppBarTitleText: "Login",
  loginScreenUsernameInputFieldLabelText: "Username/ E-mail",
  loginScreenPasswordInputFieldLabelText: "Password",
  loginScreenSignInButtonText: (cageCode) => select(cageCode, { MRL: "Sign in", PLV: "Sign in", other: "Login" }),
  loginScreenForgotPasswordButtonText: "Forgot password?",
  loginScreenDontHaveAccountYetButtonText: "Don't have an account yet?",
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
  registerScreenOpenMailAppErrorDialogTitle: "Open Mail App",
  registerScreenOpenMailAppErrorDialogText: "No mail apps installed",
  registerScreenOpenMailAppErrorDialogButton: "OK",

  // Account activation
  activationDialogLabel: "Account activation",
  activationSuccessfulLoggedIn: "Hooray! Your account was activated successfully, you are logged in!",
  activationFailedTitle: "Account confirmation failed",
  activationFailed:
    "Unfortunately we couldn't validate your account, please contact the support team to complete the e-mail verification process.",

  // ---- Deposits and balances ----

  // Balance banner and balance field
  balanceBannerButtonText: "Deposit",
  balanceBannerButtonText2: "Deposit",
  balanceDetailsViewBalanceDetails: "View balance details",
  balanceDetailsViewBalanceDetails2: "Balance details",
  mainAppBarHideBalance: "Hide balance",
  mainAppBarShowBalance: "Show balance",

  // Balance panel
  balanceDetailsGreetingUsername: (playerName) => `Hi, ${playerName}`,
  balanceDetailsMoreDetailsBelow: "See details about your balance below:",
  balanceDetailsCashBalance: "Cash balance",
  balanceDetailsCashBalance2: "Real balance",
  balanceDetailsBonusBalance: "Bonus balance",
  balanceDetailsBonusBalance2: "bonus balance",

  // Balance details screen
  balanceScreenAppBarTitleText: "Balance details",
  balanceScreenHeaderText: "Balance details",
  balanceScreenTotalBalance: "Total balance",
  balanceScreenRealBalanceLabelText: "Real balance",
  balanceScreenSimpleBonusText: "Bonus",
  balanceScreenBonusReleaseText: "The bonus is released when achieving 100% of the conditions.",
  balanceScreenSeeAllBonusesText: "See all bonuses",

  // Currency
  currency: "LEI",

  // Deposit screen and leaving it
  depositScreenTitle: "Deposit",
  quickDepositScreenTitle: "Quick deposit",
  depositScreenCancelDepositDialogTitle: "Cancel deposit",
  depositScreenCancelDepositDialogText: "Are you sure you want to cancel the deposit and leave the page?",
  depositScreenCancelDepositContinueButtonText: "Yes",
  depositScreenCancelDepositDialogCancelButtonText: "Stay on the page",

  // Deposit mode and payment method
  newDepositScreenOnlineOption: "Online deposit",
  newDepositScreenAgencyOption: "Cash deposit",
  newDepositScreenChooseProvider: "Choose the payment method",
  welcomeBonusPopUpOrText: "or",
  newDepositFlowCard: "Card",
  depositScreenCreditCard: "Card",
  newDepositScreenWithBonus: "Bonus",

  // Bonus choice and bonus code
  paymentPageEndedText:
    "The payment page has closed. You will find the state of the payment in your transaction history.",
  rateUsDialogTitle: "Do you like the app?",
  rateUsDialogText: "Your opinion helps us make it better.",
  rateUsDialogButtonText: "Leave a review",
  rateUsDialogLaterText: "Not now",
  newDepositScreenYouHave: "You have ",
  newDepositScreenActiveBonus: " active bonus",
  newDepositScreenBonusCodeInvalid: "Bonus code is invalid or expired.",
  newDepositScreenBackToBonuses: "Back to bonuses",
  availableBonusesScreenContinueButtonText: "Continue",
  ongoingDepositBonusTitle: "Ongoing bonus",
  ongoingDepositBonusDescription:
    "You have already one bonus activated, this must be deactivated in order to activate the new bonus.",
  ongoingDepositBonusContinueButtonText: "Activate new bonus",
  ongoingDepositBonusCancelButtonText: "I'm fine with the current bonus",
  depositScreenCodeBonusCorrectText: "The entered code is correct.",
  depositScreenButtonText: "Continue",
  depositScreenValueBonusRequirementsErrorMessage: (minAmount) =>
    `The minimum deposit for the selected bonus is ${minAmount} LEI`,

  // Amount entry and tax
  newDepositValueInputFieldHint: "Enter the amount",
  snackBarWrongAmountDepositScreenText: (minAmount, maxAmount) =>
    `The entered amount must be between ${minAmount} LEI and ${maxAmount} LEI.`,
  newDepositTaxDepositText: "Deposit",
  balanceWrapperScreenReceiveLabel: "Receive",
  newDepositScreenDepositFeeTaxLabel: "Deposits are taxed at 2% according to the legislation in force (GEO 114/2018)",
  newDepositSubmissionButtonText: "DEPOSIT",

  // Limits and identity check
  depositScreenDepositLimitReached: "Deposit limit reached",
  depositScreenDailyLimitReached: "Daily limit reached! You cannot deposit more today",
  depositScreenWeeklyLimitReached: "Weekly limit reached! You cannot deposit more in this week",
  depositScreenMonthlyLimitReached: "Monthly limit reached! You cannot deposit more in this month.",
  depositScreenDailyAmountLeft: (amount) => `Daily limit reached! You can only deposit ${amount} LEI today`,
  depositScreenWeeklyAmountLeft: (amount) => `Weekly limit reached! You can only deposit ${amount} LEI in this week`,
  depositScreenMonthlyAmountLeft: (amount) => `Monthly limit reached! You can only deposit ${amount} LEI in this month`,
  depositScreenKycNotEligibleTitle: "Deposit was rejected!",
  depositScreenKycNotEligibleText: "Because your account hasn't been validated, you can only deposit 900 lei",

  // Outcome of the payment
  depositScreenErrorDialogText: "Something went wrong during the deposit",
  depositScreenErrorDialogTextWithErrorCode: (code) =>
    `Something went wrong during the deposit\nError code: ${code}\nFor further details, please contact us.`,
  depositScreenErrorDialogDailyLimitText: (maxAmount, limitAmount) =>
    `You can deposit a maximum amount of ${maxAmount} LEI, due to your ${limitAmount} LEI daily limit.`,
  depositScreenErrorDialogWeeklyLimitText: (maxAmount, limitAmount) =>
    `You can deposit a maximum amount of ${maxAmount} LEI, due to your ${limitAmount} LEI weekly limit.`,
  depositScreenErrorDialogMonthlyLimitText: (maxAmount, limitAmount) =>
    `You can deposit a maximum amount of ${maxAmount} LEI, due to your ${limitAmount} LEI monthly limit.`,
  depositScreenErrorDialogUnderReviewLimitText: (maxAmount, limitAmount) =>
    `You can deposit a maximum amount of ${maxAmount} LEI, due to the ${limitAmount} LEI limit.`,
  depositScreenSuccessDialogTitle: "Success",
  depositScreenSuccessDialogMessageText: (amount) =>
    `The deposit was successful, and your account has been topped up with ${amount} lei. Good luck during the games!`,
  depositScreenSuccessOptinFailedDialogMessageText: (amount) =>
    `The deposit was successful, and your account has been topped up with ${amount} lei, but the bonus failed. Contact customer support for more details`,
  depositScreenSuccessfulDepositButtonText: "Let's play!",
  quickDepositSnackBarSuccessText: "Successfully deposited",
  quickDepositSnackBarFailureText: "Failed to deposit",

  // Deposit bonus pop-ups
  depositBonusActivatedDialogTitle: "Bonus is activated",
  depositBonusActivatedDialogDescription: "Your bonus is successfully activated.",
  depositBonusAwardedDialogTitle: "Bonus was awarded",
  depositBonusAwardedDialogDescription: "Your bonus is successfully awarded.",
  depositBonusDeclinedDialogTitle: "Bonus declined",
  depositBonusDeclinedDialogDescription: "Your bonus was declined.",
  depositBonusRedeemedDialogTitle: "Bonus claimed",
  depositBonusRedeemedDialogDescription: "Your bonus was successfully claimed",
  depositBonusClaimDialogButtonText: "Accept",
  depositBonusConfirmDialogButtonText: "Confirm",
  depositBonusDeclineDialogButtonText: "Decline",

  // Cash-deposit bonus screen
  cashDepositBonusScreenTitle: "Cash deposit bonus",
  cashDepositBonusScreenHeaderText: "Depositing cash gets you a MEGA BONUS!",
  cashDepositMoreInformationText: (brandName) => `For more details on ${brandName} bonuses, see our promotions page.`,

  // Low-balance dialog
  lowBudgetDialogTitle: (amount) => `Your balance has dropped below ${amount} lei.`,
  lowBudgetDialogText: "Top up your account and keep enjoying the best gaming experience!",
  lowBudgetDialogButtonLabel: "TOP UP NOW",

  // Shared with the withdrawal screens
  myAccountSendMyDocuments: "SEND THE DOCUMENTS",
  documentUploadScreenImagePickerBackButtonText: "Cancel",

  // ---- Withdrawals and transaction history ----

  // Withdrawal titles
  withdrawalScreenTitle: "Withdrawal",
  newWithdrawalCardTitle: "Card withdrawal",
  newWithdrawalCashTitle: "Cash withdrawal",
  newWithdrawalAirCashTitle: "Aircash withdrawal",
  newWithdrawalPaySafeCardTitle: "Paysafecard withdrawal",
  newWithdrawalSkrillTitle: "Skrill withdrawal",
  newWithdrawalNetellerTitle: "Neteller withdrawal",
  newWithdrawalFindAnAgencyAppBar: (cageCode) => `Find ${select(cageCode, { OMBT: "gaming hall", other: "agency" })}`,

  // Withdrawal method
  newWithdrawalScreenChooseProvider: "Choose the withdrawal method",
  withdrawalScreenOnlineWithdrawal: "Online",
  withdrawalScreenAgencyWithdrawal: "Cash",
  newWithdrawalCashProvider: (cageCode) => `Cash in ${select(cageCode, { OMBT: "gaming hall", other: "agency" })}`,
  withdrawalScreenOnlineWithdrawalInfoMessageText:
    "You can withdraw online only if you have already deposited money by bank card at least once.",
  withdrawalScreenCashWithdrawalInfoMessageText: (cageCode, brandName) =>
    `You can withdraw cash only if you have already deposited money in a ${brandName} ${select(cageCode, { PLV: "venue", OMBT: "gaming hall", other: "agency" })} at least once.`,
  withdrawalScreenAircashWithdrawalInfoMessageText:
    "You can withdraw with Aircash only if you have already deposited money by Aircash app at least once.",
  withdrawalScreenPaysafeWithdrawalInfoMessageText:
    "You can withdraw with Paysafe Card only if you have already deposited money by Paysafe Card at least once.",
  withdrawalScreenSkrillWithdrawalInfoMessageText:
    "You can withdraw with Skrill only if you have already deposited money by Skrill at least once.",
  withdrawalScreenNetellerWithdrawalInfoMessageText:
    "You can withdraw with Neteller only if you have already deposited money by Neteller at least once.",
  newWithdrawalCheckPendingButtonText: "Got a pending withdrawal?\nCheck its status ",
  newWithdrawalHereText: "HERE",

  // Eligibility and active bonuses
  withdrawalNotEligibleText: "You are not eligible to withdraw. For further details, please contact us.",
  withdrawalKycNotEligibleTitle: "Your withdrawal could not be performed",
  withdrawalKycNotEligibleText:
    "In order to successfully withdraw, you need to send us the necessary documents to complete the identity verification process (KYC procedure).",
  withdrawalScreenPreWithdrawalWarningText:
    "Continuing this transaction will automatically cancel your active bonuses as well as related winnings.",
  cancelWithdrawalWithActiveBonusText: "Cancel withdrawal",
  confirmWithdrawalWithActiveBonusText: "Yes, I'm sure",

  // Withdrawal amount and tax
  newWithdrawalAvailableBalance: "Available balance",
  newWithdrawalTotalBalance: "Total balance",
  withdrawalScreenBalanceExceededSnackbarText: "The amount can not exceed the value of your balance.",
  newDepositTaxWithdrawalText: "Withdraw",
  balanceWrapperScreenTaxWithdrawalFeeLabel: (amount) =>
    `Tax of ${amount} will be applied in accordance with the applicable legislation.`,

  // Agency of a cash withdrawal
  newWithdrawalFindAnAgency: (cageCode) => `Find ${select(cageCode, { OMBT: "a gaming hall", other: "an agency" })}`,
  newWithdrawalSelectFavourite: (cageCode) =>
    `Favourite ${select(cageCode, { OMBT: "gaming halls", other: "agency" })}`,
  newWithdrawalSelectOther: (cageCode) =>
    `Select one from our ${select(cageCode, { OMBT: "gaming halls", other: "agencies" })}`,
  newWithdrawalNoData: "No data found.",
  newWithdrawalAgencyProgram: "Program",
  newWithdrawalContinueText: "CONTINUE",
  newWithdrawalFavouriteTitle: (cageCode) => `Favourite ${select(cageCode, { OMBT: "Gaming hall", other: "Agency" })}`,
  newWithdrawalFavouriteDescription: "Are you sure that you want to set this location as favourite?",
  newWithdrawalFavouriteSet: "YES, SET",
  newWithdrawalFavouriteCancel: "CLOSE",

  // Withdrawal result
  newWithdrawalScreenWithdrawalButtonText: "WITHDRAWAL",
  withdrawalScreenSuccessDialogTitle: "Success!",
  newWithdrawalScreenSuccessDialogText:
    "The withdrawal was successful and will be processed as soon as possible.\n\nClick on the button below to check its status.",
  withdrawalScreenCashInProgressDialogTitle: "Your withdrawal request is being processed!",
  withdrawalScreenCashInProgressDialogText: (cageCode) =>
    `Your ${select(cageCode, { PLV: "venue", OMBT: "gaming hall", other: "agency" })} withdrawal request has been initiated and will be processed shortly. After approval, you will receive the PIN code by e-mail.`,
  withdrawalScreenCashSuccessDialogText: (cageCode, code) =>
    `Your request has been processed. Use the ${code} code in the ${select(cageCode, { PLV: "venue", OMBT: "gaming hall", other: "agency" })}.`,
  withdrawalScreenErrorDialogText:
    "Your withdrawal request could not be processed. For further details, please contact us.",
  withdrawalScreenErrorDialogTextWithErrorCode: (code) =>
    `Your withdrawal request could not be processed.\nError code: ${code}\nFor further details, please contact us.`,

  // Pending withdrawals
  pendingWithdrawalsScreenTitle: "Pending withdrawals",
  pendingWithdrawalsScreenProviderName: "Provider name",
  pendingWithdrawalsScreenWithdrawalAmountLabel: "Sum",
  pendingWithdrawalsScreenActionLabel: "Action",
  pendingWithdrawalsScreenCancelWithdrawalDialogTitleLabel: "Cancel withdrawal",
  pendingWithdrawalsScreenConfirmationDialogText: (amount) =>
    `Your withdrawal of ${amount} lei will be cancelled. Are you sure?`,
  pendingWithdrawalsScreenCancelWithdrawalDialogContinueButtonLabel: "YES, CANCEL WITHDRAWAL",
  pendingWithdrawalsScreenCancelWithdrawalDialogCancelButtonLabel: "NO",
  pendingWithdrawalsScreenSuccessDialogText: (amount) =>
    `Withdrawal request of ${amount} lei was canceled and the funds were returned to your balance.`,

  // Withdrawal lines of the balance details
  balanceDetailsPendingWithdrawals: "Pending withdrawals",
  balanceScreenWithdrawableBalanceLabelText: "Withdrawable balance",

  // Transaction history tabs and buttons
  transactionHistoryDepositTitle: "Deposit history",
  transactionHistoryWithdrawalTitle: "Withdrawal history",
  transactionHistoryDepositsOption: "Online deposit",
  transactionHistoryCicoDepositOption: "Cash deposit",
  transactionHistoryWithdrawalsOption: "Online withdrawal",
  transactionHistoryCicoWithdrawalOption: "Cash withdrawal",

  // History filters and statuses
  transactionHistoryStatusDropdownHintText: "Status",
  transactionHistoryStatusAll: "All",
  transactionHistoryStatusSuccessful: "Successful",
  transactionHistoryStatusPending: "Pending",
  transactionHistoryStatusDeclined: "Declined",
  transactionHistoryStatusCancelled: "Cancelled",
  transactionHistoryStatusUnknown: "Unknown",
  transactionHistoryPeriodDropdownHintText: "Period",
  transactionHistoryPeriodDropdownAllOption: "All",
  transactionHistoryPeriodDropdownOneDayOption: "1 day",
  transactionHistoryPeriodDropdownMultipleDaysOption: (count) => `${count} days`,

  // History cards and empty history
  transactionHistoryCardDateText: "Date",
  pendingWithdrawalsScreenWithdrawalMethodLabel: "Payment method",
  transactionHistoryTypeDeposit: "Deposit",
  transactionHistoryTypeWithdrawal: "Withdrawal",
  transactionHistoryTypeCicoDeposit: "Cash deposit",
  transactionHistoryTypeCicoWithdrawal: "Cash withdrawal",
  transactionText: "transaction",

  // ---- Responsible gaming ----

  // Menu entries and tabs
  myAccountScreenAccountLimitsButtonText: "Limits",
  takeABreakScreenDialogPauseTitleText: "Take A Break",
  bottomMenuAutoExclusionDropdownText: "Autoexclusion",
  closeAccount: "Close profile",
  responsibleGamingTabLimitsText: "Limits",
  responsibleGamingTabTakeABreakText: "Take A Break",
  responsibleGamingTabCloseAccountText: "Close Profile",

  // Deposit limits
  limitsScreenInformationText:
    "The deposit limit is the maximum total deposit allowed in a day, week or month. These limits can be changed at any time.",
  limitsScreenDailyLimitLabelText: "Daily",
  limitsScreenWeeklyLimitLabelText: "Weekly",
  limitsScreenMonthlyLimitLabelText: "Monthly",
  amountText: "Amount",
  limitsScreenNoLimit: "No limit",
  limitsScreenApplyLimit: "Apply limit",
  limitsScreenChangeLimit: "Change limit",
  limitsScreenRemainingLei: "LEI remaining",
  limitsScreenPendingLimit: "Pending Limit",
  limitsScreenLimitWillBeDeletedText: "Limit will be deleted",

  // Saving or removing a limit
  limitsPopupTitleText: "Limit",
  limitsPopupSaveText: "Save",
  limitsPopupCancelText: "Cancel",
  limitsPopupDailyLesserLimitSettingContentText: (amount) =>
    `Your daily deposits will be limited \nto ${amount} lei. The total sum of your deposits from within any period of 24 hours can not exceed this amount. Are you sure you want to proceed?`,
  limitsPopupWeeklyLesserLimitSettingContentText: (amount) =>
    `Your weekly deposits will be limited \nto ${amount} lei. The total sum of your deposits from within any period of 7 days can not exceed this amount. Are you sure you want to proceed?`,
  limitsPopupMonthlyLesserLimitSettingContentText: (amount) =>
    `Your monthly deposits will be limited \nto ${amount} lei. The total sum of your deposits from within any period of 30 days can not exceed this amount. Are you sure you want to proceed?`,
  limitsPopupDailyLimitSettingContentText: (amount, effectiveDate, effectiveTime) =>
    `Your daily deposits will be limited \nto ${amount} lei. This will go into effect on ${effectiveDate}, at ${effectiveTime}, according to legal provision.`,
  limitsPopupWeeklyLimitSettingContentText: (amount, effectiveDate, effectiveTime) =>
    `Your weekly deposits will be limited \nto ${amount} lei. This will go into effect on ${effectiveDate}, at ${effectiveTime}, according to legal provision.`,
  limitsPopupMonthlyLimitSettingContentText: (amount, effectiveDate, effectiveTime) =>
    `Your monthly deposits will be limited \nto ${amount} lei. This will go into effect on ${effectiveDate}, at ${effectiveTime}, according to legal provision.`,
  limitsPopupDailyNoLimitSettingContentText: (effectiveDate, effectiveTime) =>
    `Your daily deposits will not be limited. This will go into effect on ${effectiveDate}, at ${effectiveTime}, according to legal provision.`,
  limitsPopupWeeklyNoLimitSettingContentText: (effectiveDate, effectiveTime) =>
    `Your weekly deposits will not be limited. This will go into effect on ${effectiveDate}, at ${effectiveTime}, according to legal provision.`,
  limitsPopupMonthlyNoLimitSettingContentText: (effectiveDate, effectiveTime) =>
    `Your monthly deposits will not be limited. This will go into effect on ${effectiveDate}, at ${effectiveTime}, according to legal provision.`,
  limitsPopupSuccessText: "The limit was saved successfully!",
  limitsScreenLimitNotSaved: "Limit not saved",

  // Cancelling a pending change
  limitScreenDelete: "Delete",
  limitScreenDialogTitle: "Delete limit",
  limitScreenDialogMessage: "Are you sure you want to delete the limit?",
  limitScreenDialogContinueButtonText: "Continue",
  limitScreenDialogCancelButtonText: "Cancel",
  limitsScreenLimitDeleted: "Limit deleted",
  limitsPopupErrorText: "An error occurred during the deletion of the limit.",

  // Pause
  takeABreakScreenTitleText: "Take a break",
  takeABreakScreenHeaderText:
    "We believe it is our responsibility to make sure that you have a pleasant experience in our casino. If you are having trouble controlling your gaming, we can help you with the following options:",
  takeABreakScreenPauseLabelText: "Break",
  takeABreakScreenHeaderInfoTextDescription:
    "If you feel you need a break from betting and gaming, you can pause your gaming activity for a period between 1 and 7 days.",
  takeABreakScreenDropdownHintText: "Select Period",
  takeABreakScreenPauseButtonText: "Take a break",
  takeABreakScreenMoreOptionsButtonText: "More options",
  takeABreakScreenSnackbarNoSelectionWarningText: "Please select a time period.",
  takeABreakScreenDialogPausePopUpTitleText: "Break",
  takeABreakScreenDialogPauseDescriptionText: (brandDomain) =>
    `After confirmation, you will be automatically logged out of your account and will no longer be able to perform any activity on ${brandDomain}.\n\nATTENTION, taking a break on ${brandDomain} leads to the imposition of restrictions on all accounts managed by ${company.name} associated with your personal numerical code.\n\nAfter the pause period expires, the restriction will be automatically canceled and you will have access to your account again.\n\nIf you want to change your selection or do not want to continue, click "Cancel".`,
  takeABreakScreenDialogPauseCancelButtonText: "CANCEL",

  // Self-exclusion
  takeABreakScreenExclusionLabelText: "Self exclusion",
  selfExclusionTakeABreakScreen:
    "Self-exclusion is an important step, meant to help you manage your gaming activity responsibly. Before you continue, we want to make sure that you are fully informed about the implications of this decision:",
  selfExclusionTakeABreakScreenBulletPoint1: "Restricted access: ",
  selfExclusionTakeABreakScreenBulletPoint1descripton: `Once self-excluded, you will no longer be able to access your account or participate in betting activities on any of the platforms operated by ${company.name}.\n`,
  selfExclusionTakeABreakScreenBulletPoint2: "Available funds: ",
  selfExclusionTakeABreakScreenBulletPoint2descripton:
    "It is necessary to withdraw any amount from the account balance before completing the process. Unclaimed amounts will be transferred to the state budget, according to the legislation in force.\n",
  selfExclusionTakeABreakScreenBulletPoint3: "Duration: ",
  selfExclusionTakeABreakScreenBulletPoint3descripton:
    "Self-exclusion is valid for a minimum of 6 months and cannot be canceled before this period.",
  selfExclusionTakeABreakScreenText: `Once you complete the self-exclusion, you will no longer have access to any associated ${company.name} accounts and you will not be able to reverse your decision.\n\nSelf-exclusion is an important measure, which involves a long-term commitment. If you have any questions or need support, our Customer Support team is at your disposal.\n\nPlease think carefully about these issues before continuing. The final decision is yours.`,
  selfExclusionTakeABreakScreenAgreeText: "I agree and fully accept this decision.",
  excludePeriodSelectorSixMonths: "6 Months",
  excludePeriodSelectorPermanently: "Permanently",
  takeABreakScreenSelfExclusionButtonText: "Self exclude",
  takeABreakScreenDialogExclusionTitleText: "Self Exclusion",
  takeABreakScreenDialogExclusionDescriptionText: (brandDomain) =>
    `After confirmation, you will automatically be logged out of your account and will no longer be able to perform any activity on ${brandDomain}.\n\nATTENTION, self-exclusion on ${brandDomain} leads to the imposition of restrictions on all accounts managed by ${company.name} associated with your personal numerical code.\n\nOnce self-excluded, you will also be removed from the list of promotional communications.\n\nIf you want to change your selection or do not want to continue, click "Cancel".`,
  takeABreakScreenDialogExclusionCancelButtonText: "CANCEL",

  // Password confirmation
  selfExclusionTakeABreakScreenConfirmPasswordTitle: "Confirmation",
  selfExclusionTakeABreakScreenConfirmPasswordText:
    "Please confirm that you are the account holder by entering your password:\n",
  takeABreakConfirmPasswordEmptyFieldText: "Please enter your password.",
  takeABreakConfirmIncorrectPasswordErrorMessage: "The password entered is incorrect.",

  // Closing the account
  closeAccountScreenInformationText: (brandName) =>
    `You can close your ${brandName} profile at any time. Closing your profile may mean the loss of all data and content in that account. If you change your mind, you can call Customer Support to recover your profile.`,
  closeAccountScreenContactClientSupportText: "Do you want to be contacted by Customer Support?",
  closeAccountScreenContactClientSupportButtonText: "YES",
  closeAccountScreenCloseAccountButtonText: "CLOSE PROFILE",
  closeAccountScreenDialogTitleText: "Close profile",
  closeAccountScreenDialogPermanentHelperText:
    "You are about to close your profile. You will not be able to access your account during this time. Continue?",
  closeAccountScreenDialogCancelButtonText: "DON'T CLOSE PROFILE",
  closeAccountScreenDialogCloseAccountButtonText: "CONTINUE",
  biometricAuthForTransactions: "Confirm your identity",
  biometricSettingsInvalidPasswordSnackBar: "Invalid password",

  // Reopen form
  reopenAccountFormScreenAppBarTitle: "Form",
  reopenAccountFormScreenExcludedUserTitle: "Request to Lift Self-exclusion",
  reopenAccountFormScreenClosedUserTitle: "Request to Reopen Account",
  reopenAccountFormScreenMandatoryFields:
    "Enter the e-mail address and scan the ID card linked to the gaming account you want to reactivate.",
  reopenAccountFormScreenEmailInputFieldTitle: "E-mail",
  snackBarEmailCannotBeEmptyText: "E-mail cannot be empty.",
  reopenAccountChangeEmailCheckboxText:
    "I forgot the email address I used to create my account, and I agree for it to be replaced with the one entered and confirmed above.",
  reopenAccountFormScreenAttachFileTitle: "Attach files",
  registerSecondScreenOCRButtonLabel: "Upload your ID card",
  uploadDocumentsScreenWarningText: "Make sure uploaded images contain legible and clear personal data.",
  reopenAccountFailedOcrPopUpMessage:
    "The uploaded document is unclear or does not contain the personal identification number (CNP). Please upload a legible identity document again.",
  reopenAccountFailedOcrPopUpCloseButton: "CLOSE",
  reopenAccountFormSCreenInformationText: `Consent for Account Reactivation\n\nI request the reactivation of my gaming account(s) managed by ${company.name} and the removal of all restrictions.\n\nI declare that I am fully aware of this decision and take full responsibility for managing my gaming activity. I confirm that this request is made voluntarily, with full knowledge and understanding of the implications of account reactivation, while adhering to responsible gaming principles.`,
  reopenAccountFormSCreenClosedAccountInformationText: `Consent for Account Reopening\n\nI request the reactivation of my gaming account(s) managed by ${company.name} and the removal of all restrictions.\n\nI declare that I am fully aware of this decision and take full responsibility for managing my gaming activity. I confirm that this request is made voluntarily, with full understanding, and that I fully acknowledge the implications of reactivating the account, committing to adhere to responsible gaming principles.`,
  reopenAccountFormSCreenCheckboxText: "I agree and fully take responsibility for this decision",
  reopenAccountSubmitFormButton: "SEND",

  // One-time code of the reopen form
  reopenAccountFormScreenTextDescription: "We need to make sure that the data you entered belongs to you.",
  reopenAccountFormScreenTextButton: "Generate validation code",
  reopenAccountOTPCodePopupDialogTitle: "VALIDATE YOUR EMAIL ADDRESS",
  reopenAccountOTPCodePopupDialogMessage:
    "We have sent an email to the address you entered. Check your inbox and enter the unique code to validate your email address.",
  reopenAccountScreenOtpAlreadyExists: "VALIDATE YOUR EMAIL ADDRESS",
  reopenAccountScreenOtpAlreadyExistsMessage:
    "The unique code required to validate your email address has already been sent!\nPlease check your email and enter the unique code you received.",
  reopenAccountFormSCreenGeneratedCode: "Validation code",
  reopenAccountFormSCreenValidateOTPInfoText: "Enter the validation code received by e-mail.",
  reopenAccountFormSCreenValidateOTPButtonText: "Validate",
  reopenAccountFormScreenValidatedOTP: "Validated",
  reopenAccountFormScreenResendOTPButtonText: "Resend code",
  reopenAccountFormScreenOTPFieldError: "Field cannot be empty.",
  reopenAccountFormScreenOTPInputFieldError: "The code you entered is incorrect or has expired.",

  // Result of sending the reopen form
  reopenAccountFormPopupDialogTitle: "The data was processed successfully!",
  reopenAccountFormPopupDialogMessage:
    "Thank you for your request and we are glad that you want to continue your gaming experience with us. Your request will be analyzed as soon as possible and we will inform you as a priority by email.",
  reopenAccountFormPopupDialogContinueButton: "HOME",
  reopenAccountScreenRequestRejectedTitle: "THE REOPENING REQUEST CANNOT BE PROCESSED",
  reopenAccountScreenRequestRejectedMessage:
    "For the data entered, there is already a rejected request within the last 7 days.\nFor this reason, a new request cannot be processed at the moment.",
  reopenAccountScreenRequestAlreadyExists: "THE REOPENING REQUEST IS ALREADY UNDER ANALYSIS.",
  reopenAccountScreenRequestAlreadyExistsMessage:
    "For the data entered, we already have an account reopening request under review. The process is usually quite fast, but depending on the gaming account history, the process may require additional verifications. We will inform you by email when the verification process has been completed.",

  // ---- Information and support ----

  // Agencies map and agency selector
  agencySelectorSearchAgency: (cageCode) =>
    `Search for ${select(cageCode, { PLV: "a venue", OMBT: "a gaming hall", other: "an agency" })} or enter the address manually.`,
  agencyScreenSelectorTextPelvora: "Want to deposit or withdraw instantly?\n\nFind your nearest Pelvora location here!",
  withdrawalScreenLocateAgencyText: (cageCode) =>
    `Locate nearby ${select(cageCode, { PLV: "venues", OMBT: "gaming halls", other: "agencies" })}`,
  agencyScreenPermissionInfo: "Requires location permission.",
  withdrawalScreenSearchCityOrStreetText: "Search for city or street",
  agencyMapNavigateToAgencyButtonText: (cageCode) =>
    `Navigate to this ${select(cageCode, { PLV: "venue", OMBT: "gaming hall", other: "agency" })}`,
  withdrawalScreenOpenText: "Open",
  withdrawalScreenClosedText: "Closed",

  // Agency screen
  agencyScreenTitle: (cageCode) => select(cageCode, { MRL: "Game halls", OMBT: "Gaming halls", other: "Agencies" }),
  promoScreenPromotions: "Promotions",
  agencyScreenPromosExclusivelyInAgencies: (cageCode) =>
    `Promotions exclusively in ${select(cageCode, { PLV: "venues", OMBT: "gaming halls", other: "agencies" })}`,
  agencyScreenShowMoreText: (count) => `See all (${count})`,
  agencyScreenShowLessText: "See less",
  agencyScreenInfoLatestTolvaris: "INFO - Latest Tolvaris",

  // Game rules
  mainScreenDrawerGameRulesText: "Rules",
  rulesForCategoryAll: "Rules",
  rulesForCategoryCasino: "Casino Rules",
  rulesForCategoryLiveCasino: "Live Casino Rules",
  rulesForCategorySport: "Sport Rules",
  rulesForCategoryVirtuale: "Virtuals Rules",
  rulesForCategoryLottery: "Numbers Rules",
  rulesForCategoryPromotions: "Promotions Rules",
  gameHistoryTypeLottery: "Numbers",
  mainScreenDrawerPromotionsText: "Promotions",
  promoCategoryAllText: "All",
  downloadText: "Download",

  // Licence screen
  licenseScreenAppBarTitleText: "License information",
  licenseScreenLegalAgeParagraphText: "You are allowed to play only if you are above 18.",
  licenseScreenResponsibleGamingParagraphText:
    "Gambling can become a problem with serious consequences if it is not practised responsibly.",
  licenseInfoPageOnlineText: "Online: ",
  licenseInformationOnlineInfoText: (shareCapital) => companyLine(shareCapital),
  licenseInfoPageShopText: (cageCode) =>
    select(cageCode, { MRL: "Offline: ", TNL: "Tindral Casino Halls: ", OMBT: "Gaming halls: ", other: "Shops: " }),
  licenseInformationShopInfoText: (cageCode, shareCapital) => retailCompanyLine(cageCode, shareCapital),
  licenseScreenCopyrightParagraphText: () => `Copyright © 2023 ${company.name} . All rights reserved.`,

  // Licence paragraph of the drawer
  licenseInformationDrawerFooterText: (cageCode, operatorText) =>
    select(cageCode, {
      CRB: `${siteName(cageCode)} is fully owned and ${operatorText}`,
      TNL: `${siteName(cageCode)} is fully owned and ${operatorText}`,
      MRL: `${siteName(cageCode)} is ${operatorText}`,
      PLV: `${siteName(cageCode)} is ${operatorText}`,
      OMBT: `The ${siteName(cageCode)} platform is fully operated by ${company.name}, a company based in Romania, ${company.address}, with a share capital of ${company.shareCapital} LEI.`,
      other: " ",
    }),
  licenseInformationDrawerCommonOnlineText: (_cageCode, shareCapital) =>
    `operated by ${company.name} based in Romania, ${company.address}, shared capital of ${shareCapital} under license ${company.licence} officially issued by the National Gaming Authority.`,

  // Terms
  termsAndConditionsScreenAcceptButtonText: "Accept",
  termsAndConditionsScreenDeclineButtonText: "Decline",

  // Maintenance screen
  maintenanceScreenInfoTitle: "We’ll be back soon",
  maintenanceScreenInfoDescription: (brandName) =>
    `To improve your experience on ${brandName} app, our team of specialists performs server maintenance activities.`,

  // Customer assistance
  assistanceScreen: "Customer assistance",
  assistanceScreenHelperText:
    "One of our colleagues will contact you in the next [2 hours] to talk about your profile closure. Alternately, you can call us on",
  assistanceTelephoneText: "Telephone",
  assistanceBackToHomeScreen: "Back to the home page",

  // FAQ screen
  mainDrawerFAQText: "Frequently asked questions",
  mainScreenDrawerMyAccountText: "My account",
  soonText: "(soon)",

  // ---- Casino ----

  // Lobby game lists
  casinoScreenNoGamesText: "Currently there are no games.\nTry later.",
  mainScreenGameListSeeAllButtonText: (cageCode) => `${select(cageCode, { CRB: " ", TNL: " ", other: "SEE " })}ALL`,
  mainScreenGameListSeeAllButtonTextWithNrOfGames: (cageCode, count) =>
    `${select(cageCode, { CRB: " ", TNL: " ", other: "See " })}All (${count})`,
  personalFavoritesTitle: "Your favorites",
  promoFindOutMoreText: "Find out more",

  // Games screen and its filters
  gamesScreenAppBarTitle: "Game group",
  gamesScreenAllGamesButtonText: "All games",
  gamesScreenFilterNoSearchResults: "There are no results matching your search.",
  favoritesGamesNoFavoritesText: "You didn't mark any of the games as your favorite.",
  gamesFilterScreenAppBarTitleText: "Filter games",
  gamesFilterScreenApplyButtonText: "Apply",
  gamesFilterScreenCancelButtonText: "Cancel",
  searchScreenSearchOptionSortingTitleText: "Sort",
  searchScreenSearchOptionThemeTitleText: "Theme",
  searchScreenSearchOptionProviderTitleText: "Provider",

  // Game search
  searchScreenFieldLabel: "Search for a game",
  searchScreenRemoveLabel: (name: string) => `Remove ${name}`,
  searchScreenResultsTitleText: "Search results",
  searchScreenRecentSearchTitleText: "Recent searches",
  searchScreenPopularSearchTitleText: "Popular searches",
  searchScreenNoResult: "No results found",

  // Game launch
  mainScreenGameItemPlayNowButtonText: "Play now",
  mainScreenGameItemDemoButtonText: "Demo",
  preGameBonusWarningDialogMessage: "Playing this game will not contribute to any active bonuses.",
  preGameBonusWarningDialogContinueButtonText: "Yes, I want to play",
  preGameBonusWarningDialogCancelButtonText: "Cancel",

  // Game play screen
  playGameScreenPleaseWaitText: "Please wait while the game is loading.",
  playGameScreenPlayWithRealMoneyButtonText: "Play with real money",
  playGameScreenDepositText: "Deposit",
  nativeApiErrorMessageGameAvailability:
    "An error occurred and we couldn't open the page. For more information, please contact Support.",
  restrictedAccessMessage: "Accessing this page is limited. For more info please contact Support Team.",

  // Virtual games screen
  virtualGamesScreen: "Virtual Games",
  virtualGamesNotAvailableText: "Virtual games are not available at the moment",

  // Top-10 lists
  top10GamesCategoryHot1HLabel: "Hourly Hot",
  top10GamesCategoryHot1DLabel: "Daily Hot",
  top10GamesCategoryCold1HLabel: "Hourly Cold",
  top10GamesCategoryCold1DLabel: "Daily Cold",
  top10GamesCategoryWinningsDailyLabel: "Daily Winners",
  top10GamesCategoryWinningsMultiplierLabel: "WOW Wins!",
  top10GamesCategoryWinningsGamesPlayer: "Top 10 Games",
  top10GamesTooltipHot1H: "Hourly Hot – Top 10 games with the highest RTP in the last hour.",
  top10GamesTooltipHot1D: "Daily Hot – Top 10 games with the highest RTP of the last day.",
  top10GamesTooltipCold1H: "Hourly Cold – Top 10 games with the lowest RTP in the last hour.",
  top10GamesTooltipCold1D: "Daily Cold – Top 10 games with the loves RTP of the last day.",
  top10GamesTooltipLabel: (name: string) => `About ${name}`,
  top10GamesMultiplier: "Multiplier",
  top10WinningTimeAgoSecondsText: (count) =>
    plural(count, { zero: "0 seconds ago", one: "1 second ago", other: `${count} seconds ago` }),
  top10WinningTimeAgoMinutesText: (count) =>
    plural(count, { zero: "0 minutes ago", one: "1 minute ago", other: `${count} minutes ago` }),
  top10WinningTimeAgoHoursText: (count) =>
    plural(count, { zero: "0 hours ago", one: "1 hour ago", other: `${count} hours ago` }),
  top10WinningTimeAgoDaysText: (count) =>
    plural(count, { zero: "0 days ago", one: "1 day ago", other: `${count} days ago` }),

  // Lottery draws on the home page
  homeScreenTopLotteryTitle: "Top Lottery",
  homeScreenTopLotteryDrawPeriodText: (minutes) => `At ${minutes} minutes`,

  // ---- Promotions and bonuses ----

  // Bonus history
  myAccountScreenBonusesButtonText: "Bonuses",
  depositScreenCodBonusLabelText: "Bonus code",
  activeBonusHistoryScreenTitle: "Active bonuses",
  closedBonusHistoryScreenTitle: "Finalized bonuses",

  // Bonus-code tab
  bonusScreenBonusCodeHint: "Enter a bonus code",
  bonusScreenBonusCodeConfirm: "Confirm",
  bonusScreenBonusCodeActivated: "Bonus activated successfully",

  // Bonus lists
  bonusHistoryScreenNoBonusInCategory: (tabName) => `No ${tabName} bonuses in this category`,
  bonusHistoryScreenCasino: "Casino",
  bonusHistoryScreenSport: "Sport",
  bonusHistoryScreenFreeSpin: "Free spin",
  bonusHistoryScreenAll: "All",

  // Bonus card: status
  bonusHistoryScreenActive: "Active",
  bonusHistoryScreenFinalized: "Finalized",
  bonusHistoryScreenCanceled: "Canceled",
  bonusHistoryScreenExpired: "Expired",
  bonusHistoryScreenExpiresInDays: (count, dayWord) => `Expires in ${count} ${dayWord}`,
  day: "day",
  days: "days",

  // Bonus card: amounts and actions
  bonusHistoryScreenBonusAmount: "Bonus amount",
  bonusHistoryScreenBonusAwarded: "Awarded bonus",
  bonusHistoryScreenAmountGained: "Redeemed amount",
  bonusHistoryScreenWageringRequirement: "Wagering requirement",
  bonusHistoryScreenWager: "Wager",
  bonusHistoryScreenCancelBonus: "Cancel bonus",
  bonusHistoryScreenCancelBonusConfirmation: (bonusName) => `Do you really want to cancel the ${bonusName} bonus?`,

  // Bonuses on offer for opt-in
  availableBonusesScreenNoBonusesText: "There are no available bonuses",
  depositScreenAvailableActiveBonusesText: "Active bonuses",
  availableBonusesScreenDescriptionText: "Choose one of the listed bonuses below, and enjoy the true entertainment!",
  depositScreenBonusItemMinAmountLabel: "Minimum deposit:",

  // Welcome-bonus pop-up
  welcomeBonusPopUpHeaderText: "Choose a bonus",
  welcomeBonusPopupClaimButtonText: "I want the bonus",
  welcomeBonusPopupCancelButtonText: "I don't want the bonus",
  welcomeBonusPopUpSuccessText: "Bonus claimed successfully!",
  welcomeBonusPopUpClaimErrorText: "Something went wrong.",
  welcomeBonusPopUpClaimErrorButtonText: "Continue",

  // Freebie claim
  promoDetailsScreenFreebieDialogAcceptButtonText: "Accept",
  promoDetailsScreenFreebieDialogDeclineButtonText: "Decline",
  claimErrorDialogText: "Something went wrong during claiming.",
  claimErrorDialogContinueButton: "Continue",

  // Promotions list
  promoCategoryAllHeadlineText: "All promotions",
  noPromoFoundInCategoryText: "No promos found in this category.",
  bonusesHeaderText: "Available bonuses",
  freebiesHeaderText: "Freebies",

  // Promotion details and terms
  promotionScreenTitle: "Promotion Screen",
  promotionScreenTermsAndConditionsLink: "See terms and conditions",
  termsAndConditionsScreenAppBarTitleText: "Terms and Conditions",
  mainScreenDrawerTOCText: "Terms And Conditions",

  // Expiry countdown
  plexeonExpireText: "Expires in ",
  countdownTimerDays: "d",
  countdownTimerHours: "h",
  countdownTimerMinutes: "m",

  // Contact page
  helpScreenFooterText:
    "We are here for you. Regardless of your choice, we guarantee an efficient and friendly communication experience.",

  // VIP
  vipLevelsText: "VIP Levels",
  vipAbout: "About VIP",
  vipPopUpCongratulationHeader: "Congratulations!",
  vipPopUpCongratulation: "You have reached the VIP rank of ",

  // Casino bonus landing page (TNL)
  bonusCasinoTitle: "free spins",
  tnlBonusSubTitle: "Enter the game without deposit!",
  tnlBonusSubtitleBold: "without deposit!",
  tnlBonusPrize1Title: "3.500 LEI + 300\nFREE SPINS",
  tnlBonusPrize1Condition: "For the first 3 deposit",
  tnlBonusPrize2Title: "INSTANT\nWITHDRAWALS",
  tnlBonusPrize2Condition: "Up to 2.000 Lei for all\ncash withdrawals",
  bonusScreenRegisterButtonLabel: "Open account",

  // ---- Identity documents ----

  // Document type names
  documentTypeIdentityCard: "ID card",
  documentTypeSelfie: "selfie",
  documentTypeProofOfAddress: "proof of address",
  documentTypeBankStatement: "bank statement",
  documentTypeBankCard: "bank card",
  documentTypeOther: "other documents",

  // Documents screen
  myDocumentsScreenIdentityCardTitle: "Proof of identity",
  myDocumentsScreenIdentityCardSubTitle: "ID card.",
  myDocumentsScreenSelfieTitle: "Selfie",
  myDocumentsScreenSelfieSubTitle: "A clear selfie with your face visible.",
  myDocumentsScreenAddressTitle: "Proof of address",
  myDocumentsScreenAddressSubTitle: "Utility bill (electricity, gas, water) with the name, address and date visible.",
  myDocumentsScreenBankAccountTitle: "Bank statement",
  myDocumentsScreenBankAccountSubTitle: "Bank account statement from the current month.",
  myDocumentsScreenBankCardTitle: "Bank card",
  myDocumentsScreenBankCardSubTitle: "A clear photo of the front side of your credit card.",
  myDocumentsScreenOtherTitle: "Other documents",
  myDocumentsScreenOtherSubTitle: "Upload the requested documents.",
  myDocumentsScreenRequiredStatus: "Required",
  myDocumentsScreenPendingStatus: "Being verified",
  myDocumentsScreenAcceptedStatus: "Accepted",
  myDocumentsScreenDeclinedStatus: "Declined",
  myDocumentsScreenEmptyListText: "There are no documents",
  myDocumentsScreenUploadDocument: "Upload document",
  kycDocumentFetchFailedMessageText: "We could not load your document list. Please try again later.",
  kycDocumentFetchTryAgainButtonText: "Try again",

  // Decline dialog
  kycDeclineDialogTitle: "Document refused!",
  kycDeclineReasonDefaultMessage: "This document has been refused, please try again!",
  kycDeclineReasonExpired: "Document expired!",
  kycOtherReasonText: "Reason for refusal:",
  kycIdDeclineReasonExpiredDocument: "Expired document!",
  kycIdDeclineReasonUnacceptedFormat: "Unsupported format (print screen/xerox/black and white document)!",
  kycIdDeclineReasonUnclearOrIncompleteDocument: "Unclear and/or incomplete document!",
  kycProofOfAddressDeclineReasonAddressNotMatching: "The address does not correspond to the one in the ID!",
  kycProofOfAddressDeclineReasonOldDocument: "The invoice is older than 3 months!",
  kycProofOfAddressDeclineReasonUnacceptedFormat: "Document not accepted (utility bill)!",
  kycBankStatementDeclineReasonMissingName: "The extract does not contain the name!",
  kycBankStatementDeclineReasonMissingDigitsOrIncompleteDocument:
    "In the statement, we do not have a transaction from which the last 4 digits of the card can be found (so that it can be compared with the data in the system)!",
  kycSelfieDeclineReasonSmallResolution: "Image is not clear (low resolution)!",
  kycSelfieDeclineReasonUnclearDocumentOrUnclearImage:
    "The data from the identity document are not visible and/or the picture is in the mirror!",
  kycBankCardDeclineReasonMissingDigits: "The card does not meet the requirements (the last 4 digits must be visible)!",
  kycBankCardDeclineReasonMissingExpiryDate:
    "The card does not meet the requirements (the expiry date must be visible)!",
  kycBankCardDeclineReasonMissingName: "The card does not meet the requirements (the owner's name must be visible)!",
  kycBankCardDeclineReasonMissingCvv: "The card does not meet the requirements (CVV must not be present in the image)!",

  // Upload screen
  documentUploadScreenAppBarTitleText: "Upload documents",
  myAccountValidateIdentity: "Validate identity",
  uploadDocumentsScreenValidationInfo: "Validate your account to lift the deposit and withdrawal restrictions.",
  uploadDocumentsScreenUploadTitle: (documentTypeName) => `Upload ${documentTypeName}`,
  uploadDocumentsScreenNextStepIdCard:
    "In the next step you will have to upload a photo of your ID card to validate your identity.",
  uploadDocumentsScreenNextStepSelfieText: "In the next step you will have to upload a selfie of yourself.",
  uploadDocumentsScreenNextStepProofOfAddressText:
    "In the next step you will have to upload the proof of your home address.",
  uploadDocumentsScreenNextStepBankStatementText:
    "In the next step you will have to upload the requested bank statement.",
  uploadDocumentsScreenNextStepBankCardText: "In the next step you will have to upload the requested bank card.",
  uploadDocumentsScreenNextStepOtherText: "In the next step you will have to upload the requested documents.",
  uploadDocumentsScreenUpload: (documentTypeName) => `Upload ${documentTypeName}`,
  uploadDocumentsScreenUploadAnotherImageText: "Upload another image",
  documentUploadScreenSendButtonText: "Send",
  documentUploadScreenRemoveFile: "Remove the file",
  documentUploadScreenConfirmSendDocumentsText:
    "Are the selected documents correct? Are you sure you want to send these documents?",

  // After sending
  documentUploadScreenOnSendDialogTitleText: "Documents sent",
  documentUploadScreenOnSendDialogDescriptionText: "Your documents have been sent for verification.",
  documentUploadScreenOnSendDialogButtonText: "Ok",
  documentUploadUnrecognizedImageErrorMsg: "This document does not meet the requirements. Please try again",
  dialogButtonRetryText: "RETRY",

  // Leaving an unfinished upload
  confirmationDialogDocumentUploadValidationBodyText:
    "The identity verification process was not finished. Are you sure you want to interrupt this process?",
  confirmationDialogDocumentUploadValidationCancel: "Cancel",

  // ---- Game history and sport tickets ----

  // History screen
  historyScreenTitle: "History",
  myAccountScreenGameHistoryButtonText: "Game history",

  // Product choice
  playHistoryCardType: "Type",
  gameHistoryTypeCasino: "Casino",
  gameHistoryTypeCasinoLive: "Casino Live",
  gameHistoryTypeSport: "Sport",
  gameHistoryTypeVirtual: "Virtual",

  // Cards of games and bets
  gameHistoryCardID: "ID",
  gameHistoryCardGame: "Game",
  gameHistoryCardEndDate: "End date",
  gameHistoryCardBet: "Bet",
  gameHistoryCardWin: "Win",
  betHistoryStatusText: "Status",
  betHistoryStatusWon: "Won",
  betHistoryStatusLost: "Lost",
  betHistoryStatusRunning: "Running",
  betHistoryStatusDeclined: "Declined",
  betHistoryStatusCashOut: "Cash out",

  // Transaction cards
  playHistoryCardID: "Code",

  // Empty history
  noHistoryText: (historyKind) => `You don't have any ${historyKind} related history.`,
  gameText: "game",

  // Sport ticket: header and status
  sportTicketTicketID: "Ticket ID:",
  sportTicketWins: "Wins:",
  sportTicketPayment: "Payment:",
  sportTicketStatusWon: "Won",
  sportTicketStatusPaid: "Paid",
  sportTicketStatusLost: "Lost",
  sportTicketStatusOpen: "Open",

  // Sport ticket: system summary
  sportTicketSystemSummarySystem: "SYSTEM",
  sportTicketSystemSummaryCombination: "COMB",
  sportTicketSystemSummaryBet: "BET",
  sportTicketSystemSummaryMinWin: (onPhone) => select(onPhone, { true: "MIN\nWIN", false: "MIN WIN", other: " " }),
  sportTicketSystemSummaryMaxWin: (onPhone) => select(onPhone, { true: "MAX\nWIN", false: "MAX WIN", other: " " }),

  // Sport ticket: amounts
  sportTicketOdds: "Odds",
  sportTicketPaymentAmount: "Amount",
  sportTicketTAX: "TAX",
  sportTicketBet: "Bet",
  sportTicketPossibleWinningMax: "Max possible winning",
  sportTicketPossibleWinningMin: "Min possible winning",
  sportTicketTaxPayment: "Tax payment",
  sportTicketBonus: "Bonus",

  // Ticket that cannot be shown here
  sportTicketCannotBeProcessedTitle: "Ticket not processed!",
  sportTicketCannotBeProcessedMessage:
    "The ticket could not been processed. Please try in the appropriate section (Live Sport or Virtual).",

  // ---- Account self-service ----

  // Account menu
  myAccountScreenAppBarTitleText: "My account",
  registerScreenPersonalInformations: "Personal information",
  myAccountValidatePhone: "Validate phone",
  myAccountMyDocuments: "My documents",
  myAccountScreenDepositButtonText: "Deposit",
  myAccountScreenWithdrawalButtonText: "Withdrawal",
  myAccountScreenPendingWithdrawalButtonText: "Pending withdrawals",
  myAccountBalanceDetails: "Balance details",
  myAccountScreenBonusCodeButtonText: "Bonus code",
  myAccountHistory: "History",
  mainScreenDrawerSettingsText: "Settings",
  myAccountScreenChangePasswordButtonText: "Change password",

  // Personal data screen
  personalInfoScreenAppBarTitleText: "Personal details",
  personalInfoScreenUsernameDetailLabelText: "Username",
  personalInfoScreenFirstNameDetailLabelText: "First name",
  personalInfoScreenLastNameDetailLabelText: "Last name",
  personalInfoScreenCityDetailLabelText: "City",
  personalInfoScreenAddressDetailLabelText: "Address",
  personalInfoScreenCitizenshipDetailLabelText: "Nationality",
  personalInfoScreenGenderDetailLabelText: "Sex",
  personalInfoScreenGenderDetailFemaleGenderText: "Female",
  personalInfoScreenGenderDetailMaleGenderText: "Male",
  personalInfoScreenCNPDetailLabelText: "Personal identity number",
  personalInfoScreenEmailAddressDetailLabelText: "E-mail address",
  personalInfoScreenPhoneDetailLabelText: "Phone",
  personalInfoScreenPhoneValidatedLabelText: "Verified",

  // Changing the phone number
  changePhoneNumberDialogTitle: "Change phone number",
  changePhoneNumberDialogMessage: "Enter the new phone number. You will receive a verification code via SMS.",
  registerScreenPhoneInputFieldLabelText: "Phone",
  changePhoneNumberDialogButtonText: "Send code",
  snackBarPhoneCannotBeEmptyText: "Phone number cannot be empty.",
  snackBarIncorrectPhoneNumberFormatText: "Incorrect phone number format.",
  changePhoneNumberAlreadyVerifiedError:
    "This phone number is already used and verified on your account. It cannot be verified again.",
  snackBarErrorText: "Error",
  foreignPhoneNumberVerificationInfo: "You will be contacted shortly in order to validate your phone number",
  confirmationDialogDefaultContinueButtonText: "Continue",

  // SMS verification dialog
  smsVerificationPopupTitle: "SMS verification is required.",
  pleaseEnterSmsCode: "Enter the verification code received via SMS to:",
  phoneNumberPopupEditButtonText: "Edit",
  sendSms: "SEND CODE",
  alreadyHaveAnSMSCode: "I have a code",
  resendSms: "Resend the code",
  phoneVerificationDialogInfoText: "Mobile number verification is limited per day.",
  personalInfoScreenVerificationSuccessful: "Phone number verified successfully",

  // Settings screen
  settingsScreenAppBarTitleText: "Settings",
  privacySettingsScreenChangePassword: "Change password",
  privacySettingsScreenChangeMarketingAgreements: "Marketing agreements",
  settingsScreenApplicationScreen: "App settings",
  settingsScreenPrivacySettingsButtonText: "Privacy",
  settingsScreenBiometricSettingsButtonText: "Biometric identification",

  // Marketing agreements tab
  privacySettingsScreenMarketingAgreementsInfo:
    "You can withdraw your consent to the processing of your personal data at any time from your account. Withdrawing your consent will not affect the lawfulness of the processing carried out before the withdrawal.",
  personalInfoScreenEmailNotificationsCheckFieldLabelText: "I want to receive velto offers and information via e-mail.",
  personalInfoScreenSMSNotificationsCheckFieldLabelText: "I want to receive the best offers via phone message.",
  personalInfoScreenPhoneContactCheckFieldLabelText: "I agree to be contacted via phone calls.",
  personalInfoScreenPushNotificationContactCheckFieldLabelText:
    "I want to receive the best offers in push notifications.",
  personalInfoScreenNotificationsCheckFieldSuccessfullyChangedMessage: "Your preferences have been saved!",

  // Consent screen
  consentManagementScreenAppBarTitleText: "Consent management",
  consentManagementScreenAnalyticsHeaderText: "Analytics",
  consentManagementScreenAnalyticsBodyText:
    "We are using Firebase Analytics (by Google) to collect analytics data about the use of the app, in order to offer a better user experience and a better performing app. This data helps us understand how our app is being used so we can make informed decisions.",
  consentManagementScreenCrashlyticsHeaderText: "Crashlytics",
  consentManagementScreenCrashlyticsBodyText: `We are using Firebase Crashlytics (by Google) to gather crash related data, what happened during the issue and what device and OS version has been used. For a complete description of Crashlytics and it’s implementation please check out - ${crashReporterDocsAddress}. This data helps us understand how our app is being used so we can make informed decisions.`,
  consentManagementScreenFooterSaveButtonText: "Save",
  consentManagementScreenFooterSaveAllButtonText: "Accept all",

  // Unsubscribe screen
  unsubscribeScreenTitleText: "Unsubscribe",
  unsubscribeScreenHeaderText: "We will miss you.",
  unsubscribeScreenHelperText:
    "And we think you will miss the bonuses, offers and promotions that we create especially for you. So, before you unsubscribe from our newsletter, please make our breakup easier and tell us why you made this decision.",
  unsubscribeScreenMotiveTooMuchMailText: "too many e-mails",
  unsubscribeScreenMotiveIrrelevantText: "the messages are irrelevant to me",
  unsubscribeScreenMotiveNotSatisfiedText: "I am not satisfied with the bonuses or offers I received",
  unsubscribeScreenMotiveOtherText: "another reason (communication is key, we don't have to break up; write us here)",
  unsubscribeScreenCTAButtonText: "UNSUBSCRIBE",
  unsubscribeSuccessfulTitle: "You have unsubscribed from Velto Deals!",
  unsubscribeSuccessfulHelpingText: (brandName) =>
    `Sorry, but you will no longer receive e-mail information about ${brandName} special offers, bonuses and promotions.`,
  unsubscribeAccidentalTitle: "Did you unsubscribe by mistake?",
  unsubscribeAccidentalHelpingText:
    "If you still want to take advantage of the Velto Offers we have prepared for you, you can change your preferences at any time here.",

  // Message inbox
  notificationScreenTitle: "Notification center",
  notificationScreenSubtitle: "Personalized information and offers",
  notificationScreenDeleteAllButton: "Delete all",
  notificationDeleteAllPopupMessage: "Are you sure you want to delete all the notifications?",
  notificationDeleteAllPopupContinue: "Continue",
  notificationItemDeletedSuccessfullyText: "Notification deleted successfully",
  notificationItemDeletedSuccessfullyBackButtonText: "Undo",
  notificationScreenEmptyTitle: "Hooray! You are all caught up.",
  notificationScreenEmptySubTitle:
    "Right now we are preparing new offers and exclusive campaigns with hundreds of prizes for you.",
  notificationScreenLessThanMinuteAgoLabel: "less than 1m ago",
  notificationScreenNowLabel: "now",
  notificationScreenSpentMinutesAgoSingularLabel: "m ago",
  notificationScreenSpentMinutesAgoLabel: "m ago",
  notificationScreenSpentHoursAgoSingularLabel: "h ago",
  notificationScreenSpentHoursAgoLabel: "h ago",
  notificationScreenSpentDaysAgoSingularLabel: "d ago",
  notificationScreenSpentDaysAgoLabel: "d ago",
  notificationYesterdayAt: "Yesterday",
  notificationUnreadLabel: "Unread",

  // Push message dialog
  pushNotificationCTAButtonText: "Take advantage now!",
};

export default en;
