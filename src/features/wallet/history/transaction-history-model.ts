import { signal } from "@preact/signals";
import { useLayoutEffect } from "preact/hooks";
import { inPages, instanceOf } from "#/core";
import { CashWithdrawals } from "../payments/cash-withdrawals";
import { PaymentRestApiDataProvider } from "../payments/payment-rest-api-data-provider";
import {
  TransactionHistoryItem,
  type TransactionHistoryRequestData,
  type TransactionHistoryType,
} from "../payments/transaction-history";
import { TicketDetailsRestApiDataProvider } from "../sport-ticket/ticket-details-rest-api-data-provider";
import type { BetHistoryItem, GameHistoryItem, HistoryRequestData } from "./game-history";
import { GameHistoryRestApiDataProvider } from "./game-history-rest-api-data-provider";

/** The pages of one history loaded so far. Only the newest request may write. */
class Pages<Item extends { readonly id: string }> {
  readonly items = signal<readonly Item[]>([]);
  #turn = 0;

  constructor(private readonly isShown: (item: Item) => boolean = () => true) {}

  /** Answers how many rows were sent, shown or not: only that tells whether there are more. */
  async add<Query extends { pageNumber: number; pageSize: number }>(
    query: Query,
    ask: (query: Query) => Promise<readonly Item[]>,
  ) {
    const turn = ++this.#turn;
    const wanted = { offset: (query.pageNumber - 1) * query.pageSize, count: query.pageSize };
    const pages = await inPages(wanted, ({ offset, count }) =>
      ask({ ...query, pageNumber: offset / count + 1, pageSize: count }),
    );
    let listed = query.pageNumber === 1 ? [] : this.items.peek();
    for (const page of pages) {
      // Pages overlap when a row has come or gone between them.
      const known = new Set(listed.map(({ id }) => id).filter(Boolean));
      listed = [...listed, ...page.filter((row) => this.isShown(row) && !known.has(row.id))];
    }
    if (turn === this.#turn) this.items.value = listed;
    return pages.flat().length;
  }

  clear() {
    this.#turn++;
    this.items.value = [];
  }
}

export class TransactionHistoryModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly transactions: Record<TransactionHistoryType, Pages<TransactionHistoryItem>> = {
    deposit: new Pages(),
    withdrawal: new Pages(),
    cicoDeposit: new Pages(),
    // A declined instant withdrawal is followed by a regular one, and would show the same request twice.
    cicoWithdrawal: new Pages((item) => !TransactionHistoryItem.isInstantCicoWithdrawalDeclined(item)),
  };
  readonly gameHistory = new Pages<GameHistoryItem>();
  readonly betHistory = new Pages<BetHistoryItem>(({ status }) => status !== "Rejected" && status !== "Declined");
  #screens = 0;

  /** A failure is thrown, and the list offers to try again. */
  getTransactionHistory(query: TransactionHistoryRequestData) {
    return this.transactions[query.transactionType].add(query, async (page) => {
      const { transactions } = await PaymentRestApiDataProvider.instance.getTransactionHistory(page);
      if (query.transactionType === "cicoWithdrawal") void CashWithdrawals.instance.recognise(transactions);
      return transactions;
    });
  }

  getGameHistory(query: HistoryRequestData) {
    return this.gameHistory.add(query, (page) => new GameHistoryRestApiDataProvider().getGameHistory(page));
  }

  getBetHistory(query: HistoryRequestData) {
    return this.betHistory.add(query, (page) => new GameHistoryRestApiDataProvider().getBetHistory(page));
  }

  getSportTicket(id: string) {
    return new TicketDetailsRestApiDataProvider().getSportTicket(id);
  }

  /** Returns the release. A screen that is still sliding out must not take its successor's rows along. */
  keepLists() {
    this.#screens++;
    return () => {
      if (--this.#screens > 0) return;
      for (const pages of [...Object.values(this.transactions), this.gameHistory, this.betHistory]) pages.clear();
    };
  }
}

/** The lists live as long as a screen shows them. */
export function useHistoryLists() {
  useLayoutEffect(() => TransactionHistoryModel.instance.keepLists(), []);
}
