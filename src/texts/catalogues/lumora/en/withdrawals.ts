/*
 * Supplies the English wording for withdrawing money: choosing a method, eligibility, amount and
 * tax, picking a location, the result, pending requests and the transaction history. Callers read
 * fixed strings by key and call the function entries with amounts, codes or a cage code. Where the
 * name of the cash location varies, the function passes the cage code to select, which picks the
 * noun for the sentence. Nothing is stored between calls, so each text depends only on its
 * arguments. The Romanian object contributes its type alone, while select is a real import used at
 * run time.
 */
import { select, type Catalogue } from "../../catalogue";
import type { withdrawals as ro } from "../ro/withdrawals";

/**
 * Some entries are pieces of one visible line. The pending-withdrawal question ends in a space so
 * that "HERE" can follow it directly, and the "\n" inside several texts is a deliberate line break
 * that the display has to honour. Trimming either changes what the player sees.
 */
export const withdrawals: Catalogue<typeof ro> = {
  // Withdrawal titles
  withdrawalScreenTitle: "Withdrawal",
  newWithdrawalCardTitle: "Card withdrawal",
  newWithdrawalCashTitle: "Cash withdrawal",
  newWithdrawalAirCashTitle: "Aircash withdrawal",
  newWithdrawalPaySafeCardTitle: "Paysafecard withdrawal",
  newWithdrawalSkrillTitle: "Skrill withdrawal",
  newWithdrawalNetellerTitle: "Neteller withdrawal",
  // OMBT has its own noun, and a code without an entry takes other: "OMBT" gives "Find gaming
  // hall", "PLV" gives "Find agency". The similar text for the agency step keeps the article
  // inside its entries, since "a" and "an" depend on the noun chosen.
  newWithdrawalFindAnAgencyAppBar: (cageCode) => `Find ${select(cageCode, { OMBT: "gaming hall", other: "agency" })}`,

  // Withdrawal method
  newWithdrawalScreenChooseProvider: "Choose the withdrawal method",
  withdrawalScreenOnlineWithdrawal: "Online",
  withdrawalScreenAgencyWithdrawal: "Cash",
  // Uses the same two nouns as the agency search title, so the method and the search that follows
  // it speak of the same kind of place.
  newWithdrawalCashProvider: (cageCode) => `Cash in ${select(cageCode, { OMBT: "gaming hall", other: "agency" })}`,
  withdrawalScreenOnlineWithdrawalInfoMessageText:
    "You can withdraw online only if you have already deposited money by bank card at least once.",
  // PLV gets a noun of its own here, "venue", as it does in the result texts, whereas the agency
  // search texts list only OMBT. The brand comes before the noun: "PLV" with "Acme" ends in
  // "deposited money in a Acme venue at least once".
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
  // No currency is added here, unlike the cancellation texts that write "lei" themselves, so the
  // amount has to bring its own unit: "12 LEI" gives "Tax of 12 LEI will be applied".
  balanceWrapperScreenTaxWithdrawalFeeLabel: (amount) =>
    `Tax of ${amount} will be applied in accordance with the applicable legislation.`,

  // Agency of a cash withdrawal
  newWithdrawalFindAnAgency: (cageCode) => `Find ${select(cageCode, { OMBT: "a gaming hall", other: "an agency" })}`,
  // Only the noun phrase goes through select; "Favourite" is common to all cage codes and stays
  // outside the map.
  newWithdrawalSelectFavourite: (cageCode) =>
    `Favourite ${select(cageCode, { OMBT: "gaming halls", other: "agency" })}`,
  // "our" calls for plural nouns, so this map cannot be swapped for the singular one of the search
  // title.
  newWithdrawalSelectOther: (cageCode) =>
    `Select one from our ${select(cageCode, { OMBT: "gaming halls", other: "agencies" })}`,
  newWithdrawalNoData: "No data found.",
  newWithdrawalAgencyProgram: "Program",
  newWithdrawalContinueText: "CONTINUE",
  // The nouns are capitalised for this dialog title, which is why the lower-case entries used
  // elsewhere are not reused.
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
  // Covers a request that is accepted but not yet approved. It promises the PIN by e-mail and
  // takes no code, because none is available at this stage.
  withdrawalScreenCashInProgressDialogText: (cageCode) =>
    `Your ${select(cageCode, { PLV: "venue", OMBT: "gaming hall", other: "agency" })} withdrawal request has been initiated and will be processed shortly. After approval, you will receive the PIN code by e-mail.`,
  // Used once a code exists. cageCode only selects the noun and is not shown, while code is
  // printed as given: "PLV" and "4711" give "Use the 4711 code in the venue."
  withdrawalScreenCashSuccessDialogText: (cageCode, code) =>
    `Your request has been processed. Use the ${code} code in the ${select(cageCode, { PLV: "venue", OMBT: "gaming hall", other: "agency" })}.`,
  // Here the withdrawal is known to be registered and only its code is missing, so the player is
  // told not to repeat it, as a repeat would be a second withdrawal. When even the registration is
  // uncertain, withdrawalUnknownText applies instead and sends the player to the history first.
  withdrawalCodeLostText: (cageCode, amount) =>
    `Your withdrawal of ${amount} lei at the ${select(cageCode, { PLV: "venue", OMBT: "gaming hall", other: "agency" })} is registered, but its code was lost with the connection. Do not withdraw again: ask for the code on the chat.`,
  withdrawalAskForCodeText: "Ask for the code",
  withdrawalUnknownTitle: "Connection lost",
  withdrawalUnknownText:
    "We do not know yet whether your withdrawal was registered. Before you try again, check the withdrawal history.",
  withdrawalScreenErrorDialogText:
    "Your withdrawal request could not be processed. For further details, please contact us.",
  // Needs a real code, since a missing one would be printed as "undefined"; the plain error text
  // before it serves failures that have no code.
  withdrawalScreenErrorDialogTextWithErrorCode: (code) =>
    `Your withdrawal request could not be processed.\nError code: ${code}\nFor further details, please contact us.`,

  // Pending withdrawals
  pendingWithdrawalsScreenTitle: "Pending withdrawals",
  pendingWithdrawalsScreenProviderName: "Provider name",
  pendingWithdrawalsScreenWithdrawalAmountLabel: "Sum",
  pendingWithdrawalsScreenActionLabel: "Action",
  pendingWithdrawalsScreenCancelWithdrawalDialogTitleLabel: "Cancel withdrawal",
  // Asked before cancelling. The word "lei" is part of the sentence, so the amount is passed
  // without a currency.
  pendingWithdrawalsScreenConfirmationDialogText: (amount) =>
    `Your withdrawal of ${amount} lei will be cancelled. Are you sure?`,
  pendingWithdrawalsScreenCancelWithdrawalDialogContinueButtonLabel: "YES, CANCEL WITHDRAWAL",
  pendingWithdrawalsScreenCancelWithdrawalDialogCancelButtonLabel: "NO",
  // Shown after the cancellation went through, because it states that the funds are back. Pass the
  // same amount as in the question, again without a currency.
  pendingWithdrawalsScreenSuccessDialogText: (amount) =>
    `Withdrawal request of ${amount} lei was canceled and the funds were returned to your balance.`,
  pendingWithdrawalProcessedText: "The withdrawal can no longer be cancelled, as it has already been processed.",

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
  // Meant for two or more days, 7 giving "7 days". One day has its own fixed entry, as this
  // template would print "1 days".
  transactionHistoryPeriodDropdownMultipleDaysOption: (count) => `${count} days`,

  // History cards and empty history
  transactionHistoryCardDateText: "Date",
  pendingWithdrawalsScreenWithdrawalMethodLabel: "Payment method",
  transactionHistoryTypeDeposit: "Deposit",
  transactionHistoryTypeWithdrawal: "Withdrawal",
  transactionHistoryTypeCicoDeposit: "Cash deposit",
  transactionHistoryTypeCicoWithdrawal: "Cash withdrawal",
  // The parameter type is written out here, while the other functions of this object leave it to
  // the annotation. The nouns match those of the success text, so "PLV" gives "Show at the venue".
  cashWithdrawalCodeText: (cageCode: string) =>
    `Show at the ${select(cageCode, { PLV: "venue", OMBT: "gaming hall", other: "agency" })}`,
  transactionText: "transaction",
};
