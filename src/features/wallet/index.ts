export { BalanceField } from "./balance/balance-field";
export { BalanceModel, bookingTime, startWallet } from "./balance/balance-model";
export { askAheadForBalance } from "./balance/balance-rest-api-data-provider";
export { showLowBudgetAlert } from "./balance/low-budget-alert";
export { useBalanceBanner } from "./balance/use-balance-banner";
export { askAgain } from "./payments/ask-again";
export { type CashWithdrawal, CashWithdrawals } from "./payments/cash-withdrawals";
export type { Checkout, WithdrawalType } from "./payments/money-movements";
export { PaymentInstrumentItem } from "./payments/payment-instrument";
export { PaymentRestApiDataProvider } from "./payments/payment-rest-api-data-provider";
export type {
  TransactionHistoryItem,
  TransactionHistoryRequestData,
  TransactionHistoryType,
} from "./payments/transaction-history";
export { NewWithdrawalNavigateToPendingWithdrawalButton } from "./pending/new-withdrawal-navigate-to-pending-withdrawal-button";
export { PendingWithdrawalBullet } from "./pending/pending-withdrawal-bullet";
export { PendingWithdrawalsModel } from "./pending/pending-withdrawals-model";

/**
 * A dynamic import, like the two below, so a bundler can put the screen into a chunk of its own
 * that is fetched at the first call. A static export of the screen here would load it along with
 * this index.
 */
export const loadBalanceDetailsScreen = () => import("./balance/balance-details-screen");
/**
 * Resolves to the whole module, not to the component, so the caller has to pick the export that it
 * needs.
 */
export const loadPendingWithdrawalsScreen = () => import("./pending/pending-withdrawals-screen");
/**
 * The component is the default export here. Calling it again is cheap, since a module that has
 * loaded is not evaluated twice.
 */
export const loadTransactionHistoryScreen = () => import("./history/transaction-history-screen");
/** Few need to know, so the first screen does without its code. */
export const hasUserDeposited = () => import("./payments/has-user-deposited").then((it) => it.hasUserDeposited());
