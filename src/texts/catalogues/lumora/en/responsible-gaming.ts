/*
 * Words the tools that let a player restrict their own gaming: deposit limits, a short pause,
 * self-exclusion, closing the account, and the form that asks to reopen it. Confirmation texts
 * that depend on an amount, a moment, a brand or a domain are functions; the rest are strings. The
 * name of the operating company comes from the operator module, so the legal statements name the
 * same company throughout. Nothing here applies a limit or a restriction; the texts only tell the
 * player what will happen, so they have to agree with what the calling code does.
 */
import type { Catalogue } from "../../catalogue";
import { company } from "../../operator";
import type { responsibleGaming as ro } from "../ro/responsible-gaming";

/**
 * The strings that contain company.name, such as the self-exclusion notes and both consent texts,
 * are built once when the module loads, whereas the function entries read it at each call. The
 * bullet-point titles end in a colon and a space, and their descriptions carry on the same line,
 * so keep that space. The reopen form has two consent texts: one is headed Account Reactivation,
 * the other Account Reopening for a closed account. Their bodies are close but not equal, so a
 * legal change has to be made in each of them.
 */
export const responsibleGaming: Catalogue<typeof ro> = {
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
  // This form has no effective date, so use it only for a limit whose start needs no announcement;
  // the variants with a date and time are further down. An amount of 200 reads "limited \nto 200
  // lei", with the line break before "to". The amount is inserted as it comes, so rounding and
  // separators are the caller's job. The text closes with a question and needs a way to accept and
  // a way to refuse.
  limitsPopupDailyLesserLimitSettingContentText: (amount) =>
    `Your daily deposits will be limited \nto ${amount} lei. The total sum of your deposits from within any period of 24 hours can not exceed this amount. Are you sure you want to proceed?`,
  // The wording speaks of any period of 7 days, not of a calendar week. With a limit of 200 lei, a
  // deposit of 150 on Wednesday leaves 50 until that deposit is more than 7 days old; Monday does
  // not reset it. Keep the phrase if the text is edited, since it tells the player how the sum is
  // counted.
  limitsPopupWeeklyLesserLimitSettingContentText: (amount) =>
    `Your weekly deposits will be limited \nto ${amount} lei. The total sum of your deposits from within any period of 7 days can not exceed this amount. Are you sure you want to proceed?`,
  // The month is stated as 30 days, whatever the length of the calendar month. In a month of 31
  // days, deposits made on the 1st and on the 31st do not share one 30-day period, while those
  // made on the 2nd and the 31st do.
  limitsPopupMonthlyLesserLimitSettingContentText: (amount) =>
    `Your monthly deposits will be limited \nto ${amount} lei. The total sum of your deposits from within any period of 30 days can not exceed this amount. Are you sure you want to proceed?`,
  // Takes the moment from which the limit counts, besides the amount. With 500, "Monday" and
  // "14:00" it reads "limited \nto 500 lei. This will go into effect on Monday, at 14:00". Date
  // and time come ready formatted and in this order; if both are passed as strings, the compiler
  // cannot notice a swap. Unlike the texts without a date, this one ends as a statement and asks
  // no question.
  limitsPopupDailyLimitSettingContentText: (amount, effectiveDate, effectiveTime) =>
    `Your daily deposits will be limited \nto ${amount} lei. This will go into effect on ${effectiveDate}, at ${effectiveTime}, according to legal provision.`,
  // The period is chosen by picking the entry, not by an argument, so a caller that picks the
  // wrong one shows a wrong period with valid values. Apart from the word "weekly" it equals the
  // daily text; a change to the legal phrase belongs in all three.
  limitsPopupWeeklyLimitSettingContentText: (amount, effectiveDate, effectiveTime) =>
    `Your weekly deposits will be limited \nto ${amount} lei. This will go into effect on ${effectiveDate}, at ${effectiveTime}, according to legal provision.`,
  // Names no 30-day period, unlike the monthly text without a date. A player who sees only this
  // message learns the amount and the start, but not how the month is counted.
  limitsPopupMonthlyLimitSettingContentText: (amount, effectiveDate, effectiveTime) =>
    `Your monthly deposits will be limited \nto ${amount} lei. This will go into effect on ${effectiveDate}, at ${effectiveTime}, according to legal provision.`,
  // Used when a limit is removed, so there is no amount and the date moves to first place. A call
  // copied from the entries above must drop its first argument; otherwise the amount would stand
  // where the date belongs. The text still announces a start, because the old limit holds until
  // that moment.
  limitsPopupDailyNoLimitSettingContentText: (effectiveDate, effectiveTime) =>
    `Your daily deposits will not be limited. This will go into effect on ${effectiveDate}, at ${effectiveTime}, according to legal provision.`,
  // Same argument order as the daily removal text: "Monday" and "14:00" give "on Monday, at
  // 14:00". It speaks only of the weekly limit, so daily and monthly limits are not said to end.
  limitsPopupWeeklyNoLimitSettingContentText: (effectiveDate, effectiveTime) =>
    `Your weekly deposits will not be limited. This will go into effect on ${effectiveDate}, at ${effectiveTime}, according to legal provision.`,
  // Last of the three removal texts. They share everything but the name of the period, so compare
  // all three after an edit.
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
  // brandDomain appears twice: where the player can no longer act, and as the place whose pause
  // reaches every account managed by company.name. The second mention matters, since the effect
  // goes beyond the site in use. The third paragraph promises that access returns by itself when
  // the pause ends, which is what sets this text apart from self-exclusion. The blank lines split
  // it into four paragraphs. It refers to the "Cancel" button by name, so rename that label and
  // this sentence together.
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
  // Built like the pause text, with the same two uses of brandDomain, but the third paragraph
  // differs: it announces removal from promotional messages and promises no automatic return. Do
  // not merge the two entries, or one group of players would be told the wrong consequence. The
  // minimum of 6 months is not mentioned here; it stands in the third bullet point of the notes
  // above. The opening sentences differ slightly in word order, so a search for one does not find
  // the other.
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
};
