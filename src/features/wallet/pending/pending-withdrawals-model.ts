import { computed, signal } from "@preact/signals";
import { instanceOf, latestWins, toLocalIsoString } from "#/core";
import { log } from "#/platform";
import { currentPlayer, UserModel } from "#/session";
import { PaymentRestApiDataProvider } from "../payments/payment-rest-api-data-provider";
import type { TransactionHistoryItem } from "../payments/transaction-history";

const lookBack = 120 * 86_400_000;

async function fetchPendingWithdrawals() {
  const now = Date.now();
  const [fromDate, toDate] = [toLocalIsoString(new Date(now - lookBack)), toLocalIsoString(new Date(now))];
  const items: TransactionHistoryItem[] = [];
  for (const transactionType of ["withdrawal", "cicoWithdrawal"] as const) {
    const request = { pageNumber: 1, pageSize: 1000, fromDate, toDate, transactionType, status: "1" };
    items.push(...(await PaymentRestApiDataProvider.instance.getTransactionHistory(request)).transactions);
  }
  return items;
}

/** The withdrawals that wait to be paid out, online and in cash. */
export class PendingWithdrawalsModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #loaded = signal<readonly TransactionHistoryItem[]>([]);
  /** Cancelled, or being cancelled. An answer that was already on its way cannot bring these back. */
  readonly #cancelledIds = signal<readonly string[]>([]);
  readonly pendingWithdrawals = computed(() => this.#loaded.value.filter((item) => !this.isCancelled(item)));

  #cancelling: Promise<unknown> = Promise.resolve();
  readonly #newest = latestWins(currentPlayer);
  readonly #subscription = UserModel.instance.sessionEnded.subscribe(() => (this.#loaded.value = []));

  get pendingWithdrawalsAmount() {
    return this.pendingWithdrawals.value.reduce((sum, { amount }) => sum + amount, 0).toFixed(2);
  }

  isCancelled({ id }: TransactionHistoryItem) {
    return this.#cancelledIds.value.includes(id);
  }

  /** After a failure, which the player is shown, the list stays as it was. */
  getPendingWithdrawals() {
    return this.#newest(fetchPendingWithdrawals(), (items) => (this.#loaded.value = items)).catch(log.warn);
  }

  /** Takes the withdrawal off every list at once. If the platform does not confirm, it comes back and the call fails. */
  async cancelWithdrawal(transactionId: string) {
    this.#cancelledIds.value = [...this.#cancelledIds.peek(), transactionId];
    const request = PaymentRestApiDataProvider.instance
      .cancelPendingWithdrawal(transactionId)
      .catch((failure: unknown) => {
        this.#cancelledIds.value = this.#cancelledIds.peek().filter((id) => id !== transactionId);
        throw failure;
      });
    this.#cancelling = Promise.allSettled([this.#cancelling, request]);
    await request;
  }

  /** Waits for the platform's word on those under way. */
  readonly countCancelled = async () => {
    await this.#cancelling;
    return this.#cancelledIds.peek().length;
  };

  dispose() {
    this.#subscription.unsubscribe();
  }
}
