import { computed } from "@preact/signals";
import { getLastXDaysInterval, instanceOf, isRefusal, latestWins, oneInFlight, untilAnswered } from "#/core";
import { log } from "#/platform";
import { currentPlayer, playerSignal, showPlatformFailure, UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { askAgain } from "../payments/ask-again";
import { PaymentRestApiDataProvider } from "../payments/payment-rest-api-data-provider";
import type { TransactionHistoryItem } from "../payments/transaction-history";

async function fetchWithdrawals(status: string) {
  const { from: fromDate, to: toDate } = getLastXDaysInterval(120);
  const items: TransactionHistoryItem[] = [];
  for (const transactionType of ["withdrawal", "cicoWithdrawal"] as const) {
    const request = { pageNumber: 1, pageSize: 1000, fromDate, toDate, transactionType, status };
    items.push(...(await PaymentRestApiDataProvider.instance.getTransactionHistory(request)).transactions);
  }
  return items;
}

/** The withdrawals that wait to be paid out, online and in cash. */
export class PendingWithdrawalsModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #loaded = playerSignal<readonly TransactionHistoryItem[] | undefined>(undefined);
  /** Cancelled, being cancelled, or found to have been paid out instead. An answer that was already on its way cannot bring these back. */
  readonly #cancelledIds = playerSignal<readonly string[]>([]);
  /** Undefined while they are not known. */
  readonly pendingWithdrawals = computed(() => this.#loaded.value?.filter((item) => !this.isCancelled(item)));

  #cancelling: Promise<unknown> = Promise.resolve();
  readonly #newest = latestWins(currentPlayer);

  get pendingWithdrawalsAmount() {
    return this.pendingWithdrawals.value?.reduce((sum, { amount }) => sum + amount, 0).toFixed(2);
  }

  isCancelled({ id }: TransactionHistoryItem) {
    return this.#cancelledIds.value.includes(id);
  }

  /** After a failure, what was known stays. If that is nothing, it is quietly asked for again. */
  getPendingWithdrawals() {
    return this.#load().catch((failure: unknown) => {
      log.warn("The pending withdrawals failed", failure);
      void this.#keepAsking();
    });
  }

  readonly #keepAsking = oneInFlight(() => {
    const isSamePlayer = UserModel.instance.watchPlayer();
    const ask = async () => {
      if (!this.#loaded.peek()) await this.#load();
      return this.#loaded.peek();
    };
    return untilAnswered(ask, isSamePlayer);
  }, currentPlayer);

  /**
   * Takes the withdrawal off every list at once. If the platform does not confirm, the call fails, and what is still
   * pending comes back.
   */
  async cancelWithdrawal(transactionId: string) {
    this.#cancelledIds.value = [...this.#cancelledIds.peek(), transactionId];
    const request = this.#cancel(transactionId);
    this.#cancelling = Promise.allSettled([this.#cancelling, request]);
    await request;
  }

  /** Waits for the platform's word on those under way. */
  readonly countCancelled = async () => {
    await this.#cancelling;
    return this.#cancelledIds.peek().length;
  };

  #load() {
    return this.#newest(fetchWithdrawals("1"), (items) => (this.#loaded.value = items));
  }

  async #isPending(transactionId: string) {
    await this.#load();
    return this.#loaded.peek()?.some(({ id }) => id === transactionId) ?? true;
  }

  /** After a lost answer the history tells what became of the request. */
  async #cancel(transactionId: string) {
    const isSamePlayer = UserModel.instance.watchPlayer();
    try {
      await PaymentRestApiDataProvider.instance.cancelPendingWithdrawal(transactionId);
    } catch (failure) {
      const find = async () => (await fetchWithdrawals("Cancelled")).find(({ id }) => id === transactionId);
      if (!isRefusal(failure) && (await askAgain(find).catch(log.warn))) return;
      const isPending = await this.#isPending(transactionId).catch(() => true);
      // An earlier request, whose answer was lost, may have cancelled it after all.
      const isCancelled = isPending ? undefined : await find().then(Boolean, log.warn);
      if (isCancelled) return;
      if (isPending) this.#cancelledIds.value = this.#cancelledIds.peek().filter((id) => id !== transactionId);
      // While nobody can tell, it is not called processed.
      const text = isCancelled === false ? LumoraLocale.current.pendingWithdrawalProcessedText : "";
      if (isSamePlayer()) void showPlatformFailure(failure, text);
      throw failure;
    }
  }
}
