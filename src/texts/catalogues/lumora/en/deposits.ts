/*
 * Holds the English texts for the balance views and the whole deposit flow, from choosing a method
 * and bonus through amount checks to the payment result. Plain strings cover fixed wording, and
 * arrow functions insert amounts, an error code, a player name or a brand name. These functions do
 * no arithmetic, rounding or number formatting: an amount appears just as the caller passes it,
 * with the currency written into the sentence. Callers therefore pass a bare amount, already
 * rounded and formatted for display.
 */
import type { Catalogue } from "../../catalogue";
import type { deposits as ro } from "../ro/deposits";

/**
 * Several rules are written into the wording itself, such as the 2% deposit tax and the 900 lei
 * cap for accounts that aren't validated, so a change to those rules needs an edit here. The
 * amount messages also spell out LEI or lei and don't read the currency entry.
 * newDepositScreenYouHave ends with a space and newDepositScreenActiveBonus starts with one,
 * because they are fragments to be joined around something else; trimming them would run the words
 * together.
 */
export const deposits: Catalogue<typeof ro> = {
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
  // The minimum here is tied to the selected bonus, unlike the general range below. Passing 50
  // gives "The minimum deposit for the selected bonus is 50 LEI".
  depositScreenValueBonusRequirementsErrorMessage: (minAmount) =>
    `The minimum deposit for the selected bonus is ${minAmount} LEI`,

  // Amount entry and tax
  newDepositValueInputFieldHint: "Enter the amount",
  // The lower bound comes first. With 20 and 5000 it reads "between 20 LEI and 5000 LEI"; swapped
  // arguments would still give a well-formed sentence, but with the range reversed.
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
  // Takes the amount that can still be deposited, not the limit itself. If 150 is left, the
  // message ends "You can only deposit 150 LEI today". The weekly and monthly versions below
  // expect the same kind of value for their own periods.
  depositScreenDailyAmountLeft: (amount) => `Daily limit reached! You can only deposit ${amount} LEI today`,
  depositScreenWeeklyAmountLeft: (amount) => `Weekly limit reached! You can only deposit ${amount} LEI in this week`,
  depositScreenMonthlyAmountLeft: (amount) => `Monthly limit reached! You can only deposit ${amount} LEI in this month`,
  depositScreenKycNotEligibleTitle: "Deposit was rejected!",
  depositScreenKycNotEligibleText: "Because your account hasn't been validated, you can only deposit 900 lei",

  // Outcome of the payment
  depositScreenErrorDialogText: "Something went wrong during the deposit",
  // The line breaks are part of the text: code 105 puts "Error code: 105" on a line of its own
  // between the failure and the contact advice. The view has to keep newlines for that layout to
  // show.
  depositScreenErrorDialogTextWithErrorCode: (code) =>
    `Something went wrong during the deposit\nError code: ${code}\nFor further details, please contact us.`,
  // The first argument is the most that can be deposited now and the second is the limit causing
  // it. With 200 and 1000 it reads "a maximum amount of 200 LEI, due to your 1000 LEI daily
  // limit". The order is easy to swap unnoticed, and the weekly, monthly and general versions
  // below share it.
  depositScreenErrorDialogDailyLimitText: (maxAmount, limitAmount) =>
    `You can deposit a maximum amount of ${maxAmount} LEI, due to your ${limitAmount} LEI daily limit.`,
  depositScreenErrorDialogWeeklyLimitText: (maxAmount, limitAmount) =>
    `You can deposit a maximum amount of ${maxAmount} LEI, due to your ${limitAmount} LEI weekly limit.`,
  depositScreenErrorDialogMonthlyLimitText: (maxAmount, limitAmount) =>
    `You can deposit a maximum amount of ${maxAmount} LEI, due to your ${limitAmount} LEI monthly limit.`,
  // Names no period and says "the" limit instead of "your", so it suits a cap that isn't tied to a
  // day, week or month.
  depositScreenErrorDialogUnderReviewLimitText: (maxAmount, limitAmount) =>
    `You can deposit a maximum amount of ${maxAmount} LEI, due to the ${limitAmount} LEI limit.`,
  depositScreenSuccessDialogTitle: "Success",
  depositScreenSuccessDialogMessageText: (amount) =>
    `The deposit was successful, and your account has been topped up with ${amount} lei. Good luck during the games!`,
  // Covers a mixed result: the money was credited but the bonus was not. It still states the
  // credited amount, so the player isn't led to think the payment failed and pay again.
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
  // The brand name is an argument, so the sentence itself names no brand.
  cashDepositMoreInformationText: (brandName) => `For more details on ${brandName} bonuses, see our promotions page.`,

  // Low-balance dialog
  lowBudgetDialogTitle: (amount) => `Your balance has dropped below ${amount} lei.`,
  lowBudgetDialogText: "Top up your account and keep enjoying the best gaming experience!",
  lowBudgetDialogButtonLabel: "TOP UP NOW",

  // Shared with the withdrawal screens
  myAccountSendMyDocuments: "SEND THE DOCUMENTS",
  documentUploadScreenImagePickerBackButtonText: "Cancel",
};
