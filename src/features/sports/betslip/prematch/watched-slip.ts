import { Subscription } from "rxjs";
import { untilAnswered } from "#/core";
import type { Event, Market, OddChanges, OddValueChange, WsEvent } from "#/features/sports/offer";
import type { PreMatchCustomBet, TicketBet } from "#/features/sports/tickets";
import { PrematchBetBuilderCubit } from "../builder/prematch-bet-builder-cubit";
import { oddMovement, withMember } from "../slip/slip-values";
import { EditableSlip } from "./editable-slip";
import { allBets, mapBets, type TicketState } from "./ticket-state";

const markerTime = 5000;

/** What the offer does to `TicketCubit`: odds move, and outcomes, markets and events go and come back. */
export abstract class WatchedSlip extends EditableSlip {
  #markers = Subscription.EMPTY;

  constructor() {
    super();
    if (this.current.betOddChanges.size) this.#clearMarkersLater();
  }

  /** A part may have moved since the builder priced the bet. */
  override addCustomBet(customBet: PreMatchCustomBet) {
    this.builtOdds.delete(customBet.selections);
    super.addCustomBet(customBet);
    this.#repriceCustom(this.current.ticketBets.get(String(customBet.event.id)));
  }

  /** Plain bets and locks change at once; a custom bet takes its new odd when the builder has priced it. */
  async checkForBetChange(changes: OddChanges) {
    const isConcerned = (bet: TicketBet) =>
      changes.has(bet.eventMarketOutcomeId) || bet.selections.some((row) => changes.has(row.outcomeId));
    if (!allBets(this.current.ticketBets).some(isConcerned)) return;

    let { blockedOutcomes, blockedMarkets } = this.current;
    const betOddChanges = new Map(this.current.betOddChanges);
    const oddChanges = new Map<string, OddValueChange>();
    const toReprice: TicketBet[] = [];
    const ticketBets = mapBets(this.current.ticketBets, (bet) => {
      const news = bet.selections.flatMap((row) => changes.get(row.outcomeId) ?? []);
      // A part that is open again brings no other news, and the bet had no price without it.
      const hadNoPrice = this.builtOdds.get(bet.selections) === false;
      if (news.some(({ oddValueChange }) => hadNoPrice || oddValueChange !== "none")) {
        const selections = bet.selections.map((row) => ({
          ...row,
          odd: changes.get(row.outcomeId)?.newOutcome.odd ?? row.odd,
        }));
        toReprice.push((bet = { ...bet, selections }));
      }
      const change = changes.get(bet.eventMarketOutcomeId);
      if (!change) return bet;
      const { active, odd } = change.newOutcome;
      blockedOutcomes = withMember(blockedOutcomes, bet.eventMarketOutcomeId, !active);
      blockedMarkets = withMember(blockedMarkets, bet.eventMarketId, !change.isMarketActive);
      const oddValueChange = active ? oddMovement(bet.odd, odd) : "locked";
      if (oddValueChange === "none") return bet;
      betOddChanges.set(String(bet.eventMarketOutcomeId), { oddValueChange, previousValue: bet.odd, newValue: odd });
      oddChanges.set(String(bet.eventMarketOutcomeId), oddValueChange);
      return { ...bet, odd };
    });

    const markers = oddChanges.size ? { betOddChanges, oddChanges } : undefined;
    this.#update({ ticketBets, blockedOutcomes, blockedMarkets, ...markers });
    if (markers) this.#clearMarkersLater();
    this.checkBets();
    if (markers || !toReprice.length) this.calculateTicket();
    await Promise.all(toReprice.map((bet) => this.#reprice(bet)));
  }

  /** Takes odds and locks from freshly fetched markets, without arrows. */
  checkUpdatedMarkets(markets: ReadonlyMap<number, Market>, eventId: number) {
    const before = this.current;
    let { blockedOutcomes, blockedMarkets } = before;
    let hasMoved = false;
    const ticketBets = mapBets(before.ticketBets, (bet) => {
      // By the outcome: a line is a market of its own in one answer, and merged into the first of its type in another.
      const holdsBet = ({ outcomes }: Market) => outcomes.has(bet.eventMarketOutcomeId);
      const market = bet.eventId === eventId ? [...markets.values()].find(holdsBet) : undefined;
      const outcome = market?.outcomes.get(bet.eventMarketOutcomeId);
      if (!market || !outcome) return bet;
      blockedOutcomes = withMember(blockedOutcomes, outcome.id, !outcome.active);
      blockedMarkets = withMember(blockedMarkets, bet.eventMarketId, !market.active);
      hasMoved ||= outcome.odd !== bet.odd;
      return { ...bet, odd: outcome.odd };
    });
    if (!hasMoved && blockedOutcomes === before.blockedOutcomes && blockedMarkets === before.blockedMarkets) return;
    this.change({ ticketBets, blockedOutcomes, blockedMarkets }, "update");
    this.checkBets();
    if (hasMoved) this.calculateTicket();
  }

  /** Also locks the event's bets whose outcomes it no longer offers. Custom bets are the builder's to judge. */
  checkEvent(eventId: number, { markets }: Event) {
    const offered = new Set([...markets.values()].flatMap(({ outcomes }) => [...outcomes.keys()]));
    const bets = this.current.ticketBets.get(String(eventId)) ?? [];
    const withdrawn = bets.filter((bet) => !bet.isCustomBet && !offered.has(bet.eventMarketOutcomeId));
    if (withdrawn.length) {
      const ids = withdrawn.map((bet) => bet.eventMarketOutcomeId);
      this.change({ blockedOutcomes: new Set([...this.current.blockedOutcomes, ...ids]) }, "update");
      this.checkBets();
    }
    this.checkUpdatedMarkets(markets, eventId);
  }

  /** The event has left the offer, perhaps only for a suspension. */
  addStartedEvent(eventId: number) {
    if (this.current.ticketBets.has(String(eventId))) this.#setStarted(eventId, true);
  }

  /** The event is on offer again. */
  removeStartedEvent(eventId: number) {
    if (this.current.startedBets.has(eventId)) this.#setStarted(eventId, false);
  }

  checkIfEventIsInactive({ rootEventId, active }: WsEvent) {
    const eventId = /^\d+$/.test(rootEventId) ? Number(rootEventId) : -1;
    const blockedEvents = withMember(this.current.blockedEvents, eventId, !active);
    if (blockedEvents === this.current.blockedEvents) return;
    this.change({ blockedEvents }, "update");
    this.checkUnavailableEvents();
  }

  /** The odds and locks of a restored slip may be days old, and its figures those of before its last edit. */
  catchUp(events: ReadonlyMap<number, Event>) {
    for (const key of this.current.ticketBets.keys()) {
      const event = events.get(Number(key));
      if (!event) continue;
      this.change({ blockedEvents: withMember(this.current.blockedEvents, event.id, false) });
      this.removeStartedEvent(event.id);
      this.checkUpdatedMarkets(event.markets, event.id);
    }
    this.calculateTicket();
    this.#repriceCustom(allBets(this.current.ticketBets));
  }

  /** Compares a restored slip with all loaded events: one that is missing counts as started. */
  coldStartCheck(events: ReadonlyMap<number, Event>) {
    const eventIds = [...this.current.ticketBets.keys()].map(Number);
    this.change({ coldStart: false, startedBets: new Set(eventIds.filter((id) => !events.has(id))) }, "update");
    if (!eventIds.length) return;
    for (const id of eventIds) this.checkUpdatedMarkets(events.get(id)?.markets ?? new Map(), id);
    this.checkBets();
  }

  #setStarted(eventId: number, hasStarted: boolean) {
    this.change({ startedBets: withMember(this.current.startedBets, eventId, hasStarted) });
    this.checkUnavailableEvents();
  }

  #repriceCustom(bets: readonly TicketBet[] = []) {
    for (const bet of bets) if (bet.isCustomBet) void this.#reprice(bet);
  }

  /** Without an answer the odd stays, the bet cannot be placed, and it is asked for again. */
  async #reprice({ eventId, selections }: TicketBet) {
    const outcomeIds = selections.map((row) => row.outcomeId);
    const note = (isKnown: boolean, ticketBets = this.current.ticketBets) => {
      this.builtOdds.set(selections, isKnown);
      this.#update({ ticketBets });
    };
    const ask = async () => {
      try {
        return await PrematchBetBuilderCubit.instance.recalculateOddsForSelection(eventId, outcomeIds);
      } catch (error) {
        note(false);
        throw error;
      }
    };
    // A bet that was replaced or has moved again meanwhile has other rows, and this is not its price.
    const isMeant = (bet: TicketBet) => bet.selections === selections;
    const odd = await untilAnswered(ask, () => !this.running.closed && allBets(this.current.ticketBets).some(isMeant));
    if (odd === undefined) return;
    const priced = mapBets(this.current.ticketBets, (bet) => (isMeant(bet) ? { ...bet, odd } : bet));
    note(true, priced);
    this.calculateTicket();
  }

  /** Also when all is equal: the rows of a built bet may be as they were once, and its odd in doubt all the same. */
  #update(changed: Partial<TicketState>) {
    this.emitAlways({ ...this.current, ...changed, myTicketState: "update" });
  }

  #clearMarkersLater() {
    this.#markers.unsubscribe();
    this.#markers = this.after(markerTime, () =>
      this.change({ betOddChanges: new Map(), oddChanges: new Map() }, "update"),
    );
  }
}
