/*
 * Supplies the English wording of a player's own account area, from the account menu through
 * personal data, phone verification, settings and consent to the notification inbox. It is one
 * object that callers read by key: the entries are fixed strings, except one function that builds
 * its sentence when called. Catalogue<typeof ro> ties the object to the Romanian one of the same
 * name, which is imported as a type only, so no Romanian text is loaded through that import. The
 * crash reporter address is the one value imported at run time, and it goes into its sentence
 * while the object is being created.
 */
import type { Catalogue } from "../../catalogue";
import { crashReporterDocsAddress } from "../../operator";
import type { selfService as ro } from "../ro/self-service";

/**
 * The annotation makes the compiler check this literal against the Romanian object's type, so a
 * key is renamed or added in both places together. The Crashlytics text is evaluated once, when
 * the module loads: crashReporterDocsAddress must be initialised by then, and a later change to it
 * would not show up. The age labels such as "m ago" hold neither a number nor a leading space, so
 * the code that shows them supplies the count, 5 giving "5m ago". Their singular and plural keys
 * read the same in English, yet both stay because the two languages share one set of keys.
 */
export const selfService: Catalogue<typeof ro> = {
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
  // This entry is a function because the brand is known only to the caller, while the title shown
  // with it is fixed text. The parameter has no written type; it gets one from the Catalogue
  // annotation on the object. The name is inserted unchanged in the middle of the sentence, so it
  // should arrive without surrounding spaces or punctuation: "Acme" gives "information about Acme
  // special offers". There is no fallback wording, and a template literal would print a missing
  // value as the word "undefined".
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
