import { batch, signal } from "@preact/signals";
import { merge, Subscription } from "rxjs";
import { instanceOf } from "#/core";
import { NavigationCubit, SnackBarBuilder } from "#/features/sports/kit";
import { AuthenticationCubit } from "#/features/sports/offer";
import {
  BalanceCubit,
  type BaseCashoutCalculationResponse,
  CashoutPreMatchApiDataProvider,
  CashOutPreMatchRequestParams,
  LiveCashoutApiDataProvider,
  LiveCashoutApiSocketDataProvider,
  outdatedCashouts,
  PrematchCashoutApiSocketDataProvider,
  type TicketHistoryItem,
} from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";
import { TicketLists } from "./lists/ticket-lists";

function toggled(hashes: ReadonlySet<string>, hash: string) {
  const next = new Set(hashes);
  if (!next.delete(hash)) next.add(hash);
  return next;
}

const takeUp = (offer: BaseCashoutCalculationResponse) =>
  offer.kind === "live"
    ? LiveCashoutApiDataProvider.instance.executeLiveCashout(offer.ticketHash, offer.cashoutAmountAfterTax)
    : CashoutPreMatchApiDataProvider.instance.executePreMatchCashout(CashOutPreMatchRequestParams.fromOffer(offer));

/** The player's ticket lists, the page that shows, and the cash-outs. A view follows what it reads from it. */
export class TicketScreenCubit extends TicketLists {
  static get instance() {
    return instanceOf(this);
  }

  /** A position of `TicketScreenType`. */
  readonly page = signal(0);
  /** 0 for prematch, 1 for live: the same on the active and the finalized page. */
  readonly subTab = signal(0);
  /** The latest offer, by ticket hash. */
  readonly cashoutCalculations = signal<ReadonlyMap<string, BaseCashoutCalculationResponse>>(new Map());
  readonly cashoutConfirmationsShown = signal<ReadonlySet<string>>(new Set());
  readonly cashoutsInProgress = signal<ReadonlySet<string>>(new Set());

  /** What the cash-outs since the login have paid, by ticket hash. */
  readonly #paidOut = signal<ReadonlyMap<string, number>>(new Map());
  readonly #listening = new Subscription();

  followPlayer() {
    const offers = merge(
      PrematchCashoutApiSocketDataProvider.instance.listenToPrematchCashoutCalculation(),
      LiveCashoutApiSocketDataProvider.instance.listenToLiveCashoutCalculation(),
    ).subscribe((offer) => {
      this.cashoutCalculations.value = new Map(this.cashoutCalculations.peek()).set(offer.ticketHash, offer);
    });
    const absences = outdatedCashouts().subscribe((kind) => {
      const held = [...this.cashoutCalculations.peek()];
      this.cashoutCalculations.value = new Map(held.filter(([, offer]) => offer.kind !== kind));
    });
    const logins = AuthenticationCubit.instance.states$.subscribe(({ kind }) => {
      this.cashoutCalculations.value = new Map();
      if (kind === "UserNotAuthenticatedState") this.#forgetPlayer();
    });
    const requests = NavigationCubit.instance.ticketPageRequests.subscribe(({ page, tab }) =>
      this.changeTicketPage(page, tab),
    );
    for (const each of [offers, absences, logins, requests]) this.#listening.add(each);
  }

  /** Shows that list, also when a ticket's details were left open over it. */
  changeTicketPage(page: number, subTab: number) {
    batch(() => {
      this.page.value = page;
      this.changeIndex(subTab);
      NavigationCubit.instance.stacks.ticket.popUntil();
    });
  }

  changeIndex(subTab: number) {
    this.subTab.value = subTab;
  }

  /** Before tax; what is sent is the amount after tax. */
  getCashoutAmount(hash: string) {
    return (this.cashoutCalculations.value.get(hash)?.cashoutAmountBeforeTax ?? 0).toFixed(2);
  }

  /** Such a ticket cannot be cashed out. Undefined until it is known. */
  hasBonusMoney(hash: string) {
    return this.bonusMoney.isIn(hash);
  }

  /**
   * Undefined until the platform's offer has come. While nobody can tell whether there is bonus money in the ticket, the
   * offer holds: the platform refuses such a ticket itself, and the others must not be kept from their money.
   */
  isTicketAllowedToCashOut(hash: string) {
    return this.hasBonusMoney(hash) ? false : this.cashoutCalculations.value.get(hash)?.cashoutEnabled;
  }

  /** An offer of nothing would give the ticket away. */
  canConfirmCashout(hash: string) {
    return this.isTicketAllowedToCashOut(hash) === true && Number(this.getCashoutAmount(hash)) > 0;
  }

  /** A ticket that was read before its cash-out is no longer open. */
  afterCashout(ticket: TicketHistoryItem): TicketHistoryItem {
    const winnings = this.#paidOut.value.get(ticket.normalTicketHash);
    return winnings === undefined ? ticket : { ...ticket, status: "cashouted", winnings };
  }

  toggleCashoutButtonTap(hash: string) {
    this.cashoutConfirmationsShown.value = toggled(this.cashoutConfirmationsShown.peek(), hash);
  }

  /** Takes up the offer of this moment, with one request however often it is called. */
  async executeCashoutByTicketHash(hash: string) {
    const offer = this.cashoutCalculations.peek().get(hash);
    if (!offer || !this.canConfirmCashout(hash) || this.cashoutsInProgress.peek().has(hash)) return;
    const toggleProgress = () => (this.cashoutsInProgress.value = toggled(this.cashoutsInProgress.peek(), hash));
    toggleProgress();
    const answer = await this.forPlayer(takeUp(offer));
    batch(() => {
      toggleProgress();
      if (answer?.successful) this.#closeTicket(offer, answer.cashoutAmountAfterTax || offer.cashoutAmountAfterTax);
    });
    if (!answer) return;

    // Also after a failure: it may have been only the answer that was lost.
    BalanceCubit.instance.updateBalance();
    const texts = SportsbookLocale.current;
    if (answer.successful) SnackBarBuilder.showSnackBar(texts.cashoutSuccessMessage);
    else SnackBarBuilder.showSnackBar(texts.cashoutErrorMessage, { type: "error" });
  }

  dispose() {
    this.#listening.unsubscribe();
  }

  #closeTicket({ kind, ticketHash }: BaseCashoutCalculationResponse, amount: number) {
    const active = kind === "live" ? this.activeLiveTickets : this.activePrematchTickets;
    this.remove(active, (ticket) => ticket.normalTicketHash === ticketHash);
    this.#paidOut.value = new Map(this.#paidOut.peek()).set(ticketHash, amount);
    this.cashoutCalculations.value = new Map([...this.cashoutCalculations.peek()].filter(([it]) => it !== ticketHash));
    if (kind === "live") LiveCashoutApiSocketDataProvider.instance.unsubscribeLiveTickets([ticketHash]);
  }

  #forgetPlayer() {
    this.clearTickets();
    this.#paidOut.value = new Map();
    this.cashoutConfirmationsShown.value = new Set();
    NavigationCubit.instance.stacks.ticket.popUntil();
  }
}
