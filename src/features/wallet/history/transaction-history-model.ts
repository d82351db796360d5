import { signal } from "@preact/signals";
import { useLayoutEffect } from "preact/hooks";
import { instanceOf } from "#/core";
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
class Pages<Item> {
  readonly items = signal<readonly Item[]>([]);
  #turn = 0;

  constructor(private readonly isShown: (item: Item, listed: readonly Item[]) => boolean = () => true) {}

  /** Answers how many rows were sent, shown or not: only that tells whether there are more. */
  async add(pageNumber: number, page: Promise<readonly Item[]>) {
    const turn = ++this.#turn;
    const rows = await page;
    const listed = pageNumber === 1 ? [] : this.items.peek();
    if (turn === this.#turn) this.items.value = [...listed, ...rows.filter((row) => this.isShown(row, listed))];
    return rows.length;
  }

  clear() {
    this.#turn++;
    this.items.value = [];
  }
}

/** Pages overlap when a payment has come or gone between them. */
const isNew = ({ id }: TransactionHistoryItem, listed: readonly TransactionHistoryItem[]) =>
  id === "" || listed.every((each) => each.id !== id);

export class TransactionHistoryModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly transactions: Record<TransactionHistoryType, Pages<TransactionHistoryItem>> = {
    deposit: new Pages(isNew),
    withdrawal: new Pages(isNew),
    cicoDeposit: new Pages(isNew),
    // A declined instant withdrawal is followed by a regular one, and would show the same request twice.
    cicoWithdrawal: new Pages(
      (item, listed) => isNew(item, listed) && !TransactionHistoryItem.isInstantCicoWithdrawalDeclined(item),
    ),
  };
  readonly gameHistory = new Pages<GameHistoryItem>();
  readonly betHistory = new Pages<BetHistoryItem>(({ status }) => status !== "Rejected" && status !== "Declined");
  #screens = 0;

  /** A failure is thrown, and the list offers to try again. */
  getTransactionHistory(query: TransactionHistoryRequestData) {
    const answer = PaymentRestApiDataProvider.instance.getTransactionHistory(query);
    const page = answer.then(({ transactions }) => {
      if (query.transactionType === "cicoWithdrawal") void CashWithdrawals.instance.recognise(transactions);
      return transactions;
    });
    return this.transactions[query.transactionType].add(query.pageNumber, page);
  }

  getGameHistory(query: HistoryRequestData) {
    return this.gameHistory.add(query.pageNumber, new GameHistoryRestApiDataProvider().getGameHistory(query));
  }

  getBetHistory(query: HistoryRequestData) {
    return this.betHistory.add(query.pageNumber, new GameHistoryRestApiDataProvider().getBetHistory(query));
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
