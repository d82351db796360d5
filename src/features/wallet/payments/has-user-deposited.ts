import { PaymentRestApiDataProvider } from "./payment-rest-api-data-provider";
import { TransactionHistoryRequestData } from "./transaction-history";

/** Whether the player ever made a deposit, online or at an agency. Fails when it cannot tell. */
export async function hasUserDeposited() {
  for (const type of ["deposit", "cicoDeposit"] as const) {
    const request = TransactionHistoryRequestData.hasUserDeposited(type);
    const { recordCount } = await PaymentRestApiDataProvider.instance.getTransactionHistory(request);
    if (recordCount > 0) return true;
  }
  return false;
}
