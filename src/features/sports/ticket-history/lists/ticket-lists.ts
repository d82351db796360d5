import { type Signal, signal } from "@preact/signals";
import { inPages, type PaginationData, succeeds } from "#/core";
import { SnackBarBuilder } from "#/features/sports/kit";
import {
  LiveCashoutApiSocketDataProvider,
  TicketApiDataProvider,
  type TicketHistoryItem,
  VexaroSportsbookRestApiDataProvider,
} from "#/features/sports/tickets";
import { BalanceModel } from "#/features/wallet";
import { SportsbookLocale } from "#/texts";
import { BonusMoney } from "../cash-out/bonus-money";
import {
  activeLiveTicketHistoryItemStatuses,
  activePrematchTicketHistoryItemStatuses,
  finalizedLiveTicketHistoryItemStatuses,
  finalizedPrematchTicketHistoryItemResolutionStatuses,
} from "../statuses/status-lists";
import { showRetailTicketSavedDialog } from "./retail-ticket-saved-dialog";

type Tickets = readonly TicketHistoryItem[];

const history = () => TicketApiDataProvider.instance;
const saved = () => VexaroSportsbookRestApiDataProvider.instance;
const isNotRejected = ({ status }: TicketHistoryItem) => status !== "rejected";
const isFinalized = (ticket: TicketHistoryItem) => ticket.status !== "open" && isNotRejected(ticket);

/** Live tickets have no id, and a saved one may lack its code. */
export const ticketKey = ({ ticketId, normalTicketHash }: TicketHistoryItem) => `${ticketId} ${normalTicketHash}`;

/** Those whose key is not in `keys`, each once. */
const without = (tickets: Tickets, keys: Iterable<string>) => {
  const known = new Set(keys);
  return tickets.filter((ticket) => !known.has(ticketKey(ticket)) && known.add(ticketKey(ticket)));
};

/** Pages overlap when a ticket has been placed between two of them. Answers how many were new. */
function append(list: Signal<Tickets>, tickets: Tickets) {
  const fresh = without(tickets, list.peek().map(ticketKey));
  if (fresh.length) list.value = [...list.peek(), ...fresh];
  return fresh.length;
}

/** For a first page. A ticket that has come or gone unasked may have moved money. */
function replace(list: Signal<Tickets>, tickets: Tickets, before = list.peek()) {
  const keysOf = (page: Tickets) => page.map(ticketKey).join();
  list.value = tickets;
  if (keysOf(tickets) !== keysOf(before)) void BalanceModel.instance.getUserBalance();
}

/** The six lists of `TicketScreenCubit`. A page answers how many tickets the server sent, shown or not, or throws. */
export abstract class TicketLists {
  readonly activePrematchTickets = signal<Tickets>([]);
  readonly finalizedPrematchTickets = signal<Tickets>([]);
  readonly activeLiveTickets = signal<Tickets>([]);
  readonly finalizedLiveTickets = signal<Tickets>([]);
  readonly preparedTickets = signal<Tickets>([]);
  readonly retailTickets = signal<Tickets>([]);

  protected readonly bonusMoney = new BonusMoney();
  #finalizedPrematchServerOffset = 0;
  #logouts = 0;
  /** The keys of the tickets that have left each list, here and on the server, since its first page was asked for. */
  readonly #removed = new Map<Signal<Tickets>, Set<string>>();

  getActivePrematchTickets(page: PaginationData) {
    const filters = { statuses: activePrematchTicketHistoryItemStatuses, getCashoutedTickets: false };
    return this.#addPage(this.activePrematchTickets, page, (each) =>
      this.#checked(history().getPrematchTicketHistory(each, activeLiveTicketHistoryItemStatuses, filters)),
    );
  }

  /** The server cannot leave out open and refused tickets, so the page is refilled for each one that is dropped. */
  async getFinalizedPrematchTickets({ offset, count: wanted }: PaginationData) {
    const list = this.finalizedPrematchTickets;
    const before = list.peek();
    const isRenewal = offset === 0 && before.length > 0;
    const page = isRenewal ? signal<Tickets>([]) : list;
    const ask = (each: PaginationData) =>
      history().getPrematchTicketHistory(each, finalizedPrematchTicketHistoryItemResolutionStatuses);
    if (offset === 0) this.#finalizedPrematchServerOffset = 0;
    let sentFirst: number | undefined;
    for (let count = wanted; count > 0;) {
      const request = { offset: this.#finalizedPrematchServerOffset, count };
      const pages = await this.forPlayer(inPages(request, ask));
      if (!pages) return 0;
      const tickets = pages.flat();
      sentFirst ??= tickets.length;
      if (!tickets.length) break;
      this.#finalizedPrematchServerOffset += count;
      count -= append(page, tickets.filter(isFinalized));
    }
    if (offset === 0) replace(list, page.peek(), before);
    return sentFirst ?? 0;
  }

  async getActiveLiveTicketHistory(page: PaginationData) {
    const [list, before] = [this.activeLiveTickets, this.activeLiveTickets.peek()];
    const sent = await this.#addPage(list, page, (each) =>
      this.#checked(history().getLiveTicketHistory(each, activeLiveTicketHistoryItemStatuses)),
    );
    const fresh = without(list.peek(), before.map(ticketKey)).map((ticket) => ticket.normalTicketHash);
    if (fresh.length) LiveCashoutApiSocketDataProvider.instance.subscribeLiveTickets(fresh);
    return sent;
  }

  getFinalizedLiveTickets(page: PaginationData) {
    const ask = (each: PaginationData) => history().getLiveTicketHistory(each, finalizedLiveTicketHistoryItemStatuses);
    return this.#addPage(this.finalizedLiveTickets, page, ask, isNotRejected);
  }

  getPreparedTickets(page: PaginationData) {
    return this.#addPage(this.preparedTickets, page, (each) => saved().getPreparedTickets(each), isNotRejected);
  }

  getRetailTicketHistory(page: PaginationData) {
    return this.#addPage(this.retailTickets, page, (each) => saved().getRetailTickets(each));
  }

  /** Answers that are still on their way go too. */
  clearTickets() {
    this.#logouts++;
    this.bonusMoney.forget();
    this.activePrematchTickets.value = this.finalizedPrematchTickets.value = [];
    this.activeLiveTickets.value = this.finalizedLiveTickets.value = [];
    this.preparedTickets.value = this.retailTickets.value = [];
  }

  deletePreparedTicket(ticketId: number) {
    return this.#delete(this.preparedTickets, ticketId, saved().deletePreparedTicket(ticketId));
  }

  deleteRetailTicket(ticketId: number) {
    return this.#delete(this.retailTickets, ticketId, saved().deleteRetailTicket(ticketId));
  }

  async saveRetailTicket(code: string) {
    const isKept = async () =>
      (await saved().getRetailTickets({ offset: 0, count: 100 })).some((ticket) => ticket.normalTicketHash === code);
    // A ticket that is there already is refused, and after a lost answer it may be there as well.
    if (!(await succeeds(saved().saveRetailTicket(code))) && !(await isKept().catch(() => false))) {
      return SnackBarBuilder.showSnackBar(SportsbookLocale.current.retailTicketSaveErrorMessage, { type: "error" });
    }
    showRetailTicketSavedDialog();
  }

  /** Undefined when the player who asked has logged out since. */
  protected async forPlayer<Answer>(call: Promise<Answer>) {
    const logouts = this.#logouts;
    const answer = await call;
    return logouts === this.#logouts ? answer : undefined;
  }

  protected remove(list: Signal<Tickets>, isGone: (ticket: TicketHistoryItem) => boolean) {
    const gone = list.peek().filter(isGone).map(ticketKey);
    this.#removed.set(list, new Set([...(this.#removed.get(list) ?? []), ...gone]));
    list.value = without(list.peek(), gone);
  }

  /** Later tickets move up when one leaves, and the next page would begin after them. */
  #onServer(list: Signal<Tickets>, { offset, count }: PaginationData) {
    if (offset === 0) this.#removed.delete(list);
    return { offset: Math.max(0, offset - (this.#removed.get(list)?.size ?? 0)), count };
  }

  async #addPage(
    list: Signal<Tickets>,
    page: PaginationData,
    ask: (page: PaginationData) => Promise<Tickets>,
    isShown: typeof isNotRejected = () => true,
  ) {
    const pages = await this.forPlayer(inPages(page, (each) => ask(this.#onServer(list, each))));
    if (!pages) return 0;
    const tickets = pages.flat();
    // The answer may be older than a cash-out or a deletion.
    const shown = without(tickets.filter(isShown), this.#removed.get(list) ?? []);
    if (page.offset === 0) replace(list, shown);
    else append(list, shown);
    return tickets.length;
  }

  /** The same tickets, once it has been asked whether they hold bonus money. */
  async #checked(call: Promise<Tickets>) {
    const tickets = (await this.forPlayer(call)) ?? [];
    const codes = tickets.map((ticket) => ticket.normalTicketHash);
    await this.bonusMoney.lookUp(codes.filter((code) => this.bonusMoney.isIn(code) === undefined));
    return tickets;
  }

  async #delete(list: Signal<Tickets>, ticketId: number, call: Promise<unknown>) {
    const texts = SportsbookLocale.current;
    if (!(await succeeds(call))) return SnackBarBuilder.showSnackBar(texts.ticketDeleteErrorText, { type: "error" });
    this.remove(list, (ticket) => ticket.ticketId === ticketId);
    SnackBarBuilder.showSnackBar(texts.ticketDeletedSuccessfullyText);
  }
}
