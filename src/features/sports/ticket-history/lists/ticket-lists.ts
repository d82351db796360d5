import { type Signal, signal } from "@preact/signals";
import { interval, type Subscription } from "rxjs";
import { type PaginationData, succeeds } from "#/core";
import { SnackBarBuilder } from "#/features/sports/kit";
import {
  LiveCashoutApiSocketDataProvider,
  TicketApiDataProvider,
  type TicketHistoryItem,
  ticketListChanged,
  VexaroSportsbookRestApiDataProvider,
} from "#/features/sports/tickets";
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

const liveCheckInterval = 60_000;
const history = () => TicketApiDataProvider.instance;
const saved = () => VexaroSportsbookRestApiDataProvider.instance;
const isNotRejected = ({ status }: TicketHistoryItem) => status !== "rejected";
const isFinalized = (ticket: TicketHistoryItem) => ticket.status !== "open" && isNotRejected(ticket);

/** Live tickets have no id, and a saved one may lack its code. */
export const ticketKey = ({ ticketId, normalTicketHash }: TicketHistoryItem) => `${ticketId} ${normalTicketHash}`;

function missingFrom(list: Signal<Tickets>, tickets: Tickets) {
  const held = new Set(list.peek().map(ticketKey));
  return tickets.filter((ticket) => !held.has(ticketKey(ticket)));
}

/** Pages overlap when a ticket has been placed between two of them. Answers how many were new. */
function append(list: Signal<Tickets>, tickets: Tickets) {
  const fresh = missingFrom(list, tickets);
  if (fresh.length) list.value = [...list.peek(), ...fresh];
  return fresh.length;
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
  #liveTicketsCheckTimer: Subscription | undefined;
  #logouts = 0;
  /** How many tickets have left each list, here and on the server, since its first page. */
  readonly #removed = new Map<Signal<Tickets>, number>();

  getActivePrematchTickets(page: PaginationData) {
    const filters = { statuses: activePrematchTicketHistoryItemStatuses, getCashoutedTickets: false };
    const rest = this.#onServer(this.activePrematchTickets, page);
    const tickets = history().getPrematchTicketHistory(rest, activeLiveTicketHistoryItemStatuses, filters);
    return this.#addPage(this.activePrematchTickets, this.#checked(tickets));
  }

  /** The server cannot leave out open and refused tickets, so the page is refilled for each one that is dropped. */
  async getFinalizedPrematchTickets({ offset, count: wanted }: PaginationData) {
    if (offset === 0) {
      this.#finalizedPrematchServerOffset = 0;
      this.finalizedPrematchTickets.value = [];
    }
    let sentFirst: number | undefined;
    for (let count = wanted; count > 0;) {
      const page = { offset: this.#finalizedPrematchServerOffset, count };
      const tickets = await this.forPlayer(
        history().getPrematchTicketHistory(page, finalizedPrematchTicketHistoryItemResolutionStatuses),
      );
      if (!tickets?.length) break;
      sentFirst ??= tickets.length;
      this.#finalizedPrematchServerOffset += count;
      count -= append(this.finalizedPrematchTickets, tickets.filter(isFinalized));
    }
    return sentFirst ?? 0;
  }

  getActiveLiveTicketHistory(page: PaginationData) {
    this.periodicCheckLiveTickets();
    const rest = this.#onServer(this.activeLiveTickets, page);
    return this.#addActiveLive(history().getLiveTicketHistory(rest, activeLiveTicketHistoryItemStatuses));
  }

  getFinalizedLiveTickets(page: PaginationData) {
    const tickets = history().getLiveTicketHistory(page, finalizedLiveTicketHistoryItemStatuses);
    return this.#addPage(this.finalizedLiveTickets, tickets, isNotRejected);
  }

  getPreparedTickets(page: PaginationData) {
    const rest = this.#onServer(this.preparedTickets, page);
    return this.#addPage(this.preparedTickets, saved().getPreparedTickets(rest), isNotRejected);
  }

  getRetailTicketHistory(page: PaginationData) {
    return this.#addPage(this.retailTickets, saved().getRetailTickets(this.#onServer(this.retailTickets, page)));
  }

  /** Finds live tickets that were placed elsewhere. It never removes one. */
  periodicCheckLiveTickets() {
    this.#liveTicketsCheckTimer ??= interval(liveCheckInterval).subscribe(() => void this.#checkLiveTickets());
  }

  stopPeriodicCheckLiveTickets() {
    this.#liveTicketsCheckTimer?.unsubscribe();
    this.#liveTicketsCheckTimer = undefined;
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
    if (!(await succeeds(saved().saveRetailTicket(code)))) {
      return SnackBarBuilder.showSnackBar(SportsbookLocale.current.retailTicketSaveErrorMessage, { type: "error" });
    }
    ticketListChanged.next("retail");
    showRetailTicketSavedDialog();
  }

  /** Undefined when the player who asked has logged out since. */
  protected async forPlayer<Answer>(call: Promise<Answer>) {
    const logouts = this.#logouts;
    const answer = await call;
    return logouts === this.#logouts ? answer : undefined;
  }

  protected remove(list: Signal<Tickets>, isGone: (ticket: TicketHistoryItem) => boolean) {
    const kept = list.peek().filter((ticket) => !isGone(ticket));
    this.#removed.set(list, (this.#removed.get(list) ?? 0) + list.peek().length - kept.length);
    list.value = kept;
  }

  /** Later tickets move up when one leaves, and the next page would begin after them. */
  #onServer(list: Signal<Tickets>, { offset, count }: PaginationData) {
    if (offset === 0) this.#removed.delete(list);
    return { offset: Math.max(0, offset - (this.#removed.get(list) ?? 0)), count };
  }

  async #addPage(list: Signal<Tickets>, call: Promise<Tickets>, isShown?: typeof isNotRejected) {
    const tickets = (await this.forPlayer(call)) ?? [];
    append(list, isShown ? tickets.filter(isShown) : tickets);
    return tickets.length;
  }

  /** The same tickets, once it has been asked whether they hold bonus money. */
  async #checked(call: Promise<Tickets> | Tickets) {
    const tickets = (await this.forPlayer(Promise.resolve(call))) ?? [];
    await this.bonusMoney.lookUp(tickets.map((ticket) => ticket.normalTicketHash));
    return tickets;
  }

  async #addActiveLive(call: Promise<Tickets>) {
    const tickets = (await this.forPlayer(this.#checked(call))) ?? [];
    append(this.activeLiveTickets, tickets);
    const hashes = tickets.map((ticket) => ticket.normalTicketHash);
    if (hashes.length) LiveCashoutApiSocketDataProvider.instance.subscribeLiveTickets(hashes);
    return tickets.length;
  }

  async #checkLiveTickets() {
    const all = history().getLiveTicketHistory({ offset: 0, count: 1000 }, activeLiveTicketHistoryItemStatuses);
    const fresh = missingFrom(this.activeLiveTickets, (await this.forPlayer(all.catch(() => []))) ?? []);
    for (const ticket of (await this.forPlayer(this.#checked(fresh))) ?? []) {
      append(this.activeLiveTickets, [ticket]);
      LiveCashoutApiSocketDataProvider.instance.subscribeLiveTickets([ticket.normalTicketHash]);
    }
  }

  async #delete(list: Signal<Tickets>, ticketId: number, call: Promise<unknown>) {
    const texts = SportsbookLocale.current;
    if (!(await succeeds(call))) return SnackBarBuilder.showSnackBar(texts.ticketDeleteErrorText, { type: "error" });
    this.remove(list, (ticket) => ticket.ticketId === ticketId);
    SnackBarBuilder.showSnackBar(texts.ticketDeletedSuccessfullyText);
  }
}
