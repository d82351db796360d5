/*
 * Holds the English texts of the app's outer frame: navigation, drawer, common dialogs, account
 * errors, permissions, start-up messages and the reality check. Most entries are fixed strings,
 * and the rest are functions that insert a brand name or a number of minutes, or choose a variant
 * by cage code through select. The help address in the responsible gaming notice comes from the
 * operator module, so it is kept in one place instead of being typed into each variant. Unlike the
 * Romanian group, which serves only as a type, that module and select are needed at runtime.
 */
import { select, type Catalogue } from "../../catalogue";
import { clinicAddress } from "../../operator";
import type { frame as ro } from "../ro/frame";

/**
 * Some messages state rules that are enforced elsewhere: the lockout text promises another try in
 * 15 minutes, and the age texts say 18. Nothing links these numbers to the rules, so they must be
 * changed together. Many longer texts contain line breaks, often a blank line between paragraphs,
 * which the view has to keep. In mainDrawerResponsibleGamingText the cage code comes before the
 * brand name, and the brand name shows up only in the default variant, so for OMBT it has no
 * effect on the result.
 */
export const frame: Catalogue<typeof ro> = {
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
  // The drawer item is named by cage code: MRL gets "Game halls", OMBT gets "Gaming halls", and
  // the default is "Agencies". To give another cage code its own name, add an entry before the
  // default; the default should stay so that codes without an entry still have a label.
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
  // The label doesn't vary, yet it is a function like the system-mode entry below, so the three
  // modes can be called in the same way. A cage code passed to it is simply ignored. Turning it
  // into a plain string would break any caller that invokes it.
  mainDrawerThemeLightModeText: () => "Light",
  // Fixed for the same reason as the light label, and it also has to be called to get the text.
  mainDrawerThemeDarkModeText: () => "Dark",
  // This is the one appearance label that differs by cage code: OMBT gets the short "System", and
  // the default is "Use System settings". The longer text needs more room, so check the layout
  // with the default variant and not only with OMBT.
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
  // The brand name goes into the middle of the first sentence, so it should be the bare name
  // without "app", which the text adds itself. The line break separates the news from the request
  // to update. This is only the body of the dialog; its title and buttons are separate entries
  // around it.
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
  // Expects the playing time in minutes, since the unit is part of the sentence. Passing 60 gives
  // "You've been playing for 60 minutes already"; a value in seconds or hours would read just as
  // smoothly but be wrong. Longer times aren't converted to hours, so 120 stays "120 minutes".
  realityCheckDialogDescription: (minutes) =>
    `You've been playing for ${minutes} minutes already. For your safety, you will be shown a history of your games.`,
  realityCheckDialogFooterText:
    "If you want to continue playing, please confirm that you have read this information. You can also end the game now.",
  realityCheckDialogContinueButtonText: "Continue playing",
  realityCheckDialogTransactionHistoryButtonText: "See transaction history",
  realityCheckDialogCancelButtonText: "Close the game",

  // Ticket summary
  numberOfCombinations: "Number of combinations",
};
