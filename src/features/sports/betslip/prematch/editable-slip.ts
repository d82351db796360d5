/*
 * Turns the player's taps into changes of the ticket state that the class below it holds and
 * prices. Bets sit in a map from event id, as a string, to a list. Adding and removing replace one
 * event's list through `#put` and `#remove`, then check the rules and, unless the caller declines,
 * ask for a new price. Stake changes meet in `setStake`, which also compares the stake with the
 * balance. State is written before it is checked or priced, because those calls take no bets or
 * stake as arguments.
 */
import { SnackBarBuilder } from "#/features/sports/kit";
import type { Event, Market, MetaSport, Outcome } from "#/features/sports/offer";
import { type BetPlacementMode, type PreMatchCustomBet, TicketBet, type TicketMode } from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";
import { changesOf } from "../slip/slip-state";
import { type DefaultBetValue, type ScrollDirection, usualStake, withMember } from "../slip/slip-values";
import { PricedSlip } from "./priced-slip";
import { allBets, mapBets, pickKey, type TicketState } from "./ticket-state";

type EventId = number | string;
type BetTest = (bet: TicketBet) => boolean;

/**
 * Copies names and odd as they are at the tap. `eventMarketId` is the id of the line the outcome
 * belongs to, so two outcomes of one merged market can differ in it while sharing `marketId`.
 */
const betOn = (event: Event, market: Market, outcome: Outcome, sport: MetaSport): TicketBet => ({
  ...TicketBet.initial,
  eventMarketOutcomeId: outcome.id,
  eventId: event.id,
  eventMarketId: market.lineIdOf(outcome),
  marketId: market.marketId,
  marketOutcomeId: outcome.outcomeId,
  odd: outcome.odd,
  betOutcomeName: outcome.name,
  marketName: market.name,
  headerItems: [sport.name, event.categoryName, event.tournamentName],
  competitors: event.competitors.map((competitor) => competitor.name),
  startAt: event.startsAt,
  sportId: sport.id,
  tournamentId: event.tournamentId,
  tournamentName: event.tournamentName,
});

/** A bet is a new object after each change, so it is known by its ids. */
const sameAs = (bet: TicketBet) => (other: TicketBet) =>
  other.eventId === bet.eventId &&
  other.marketId === bet.marketId &&
  other.eventMarketOutcomeId === bet.eventMarketOutcomeId;

/** What the player does to `TicketCubit`: bets, bankers, modes, systems and stake. */
export abstract class EditableSlip extends PricedSlip {
  /** A button that asks redraws only when its own answer changes. */
  isOutcomeSelected(eventMarketOutcomeId: number, eventId: EventId) {
    return this.picked.has(pickKey(eventMarketOutcomeId, eventId));
  }

  /**
   * Looking at the first bet is enough: an event holds either one custom bet or ordinary ones,
   * since each way of adding drops the other kind. An event without bets gives undefined, which
   * equals neither flag.
   */
  isEventPresentOnBetslip(event: Event, { isCustomBet = false } = {}) {
    return this.#betsOf(event.id)[0]?.isCustomBet === isCustomBet;
  }

  /**
   * The index is a position on screen, but the choice is kept by size. With four events, index 1
   * stands for size 2.
   */
  isCombinationSelected(index: number) {
    const { combinations, selectedCombinations } = this.state.value;
    const option = combinations[index];
    return option !== undefined && selectedCombinations.has(option.numberOfWins);
  }

  /** Takes the outcome off again if it is on the slip, and the place of a custom bet of its event. */
  addBet(event: Event, market: Market, outcome: Outcome, sport: MetaSport, { callCalculateTicket = true } = {}) {
    this.change({}, "update");
    const bet = betOn(event, market, outcome, sport);
    // Dropping custom bets here is what lets an ordinary outcome replace one, while other ordinary
    // outcomes of the event stay beside it.
    const held = this.#betsOf(event.id).filter((each) => !each.isCustomBet);
    if (held.some(sameAs(bet))) return this.#remove(event.id, sameAs(bet), callCalculateTicket);
    // A lock that is left from an earlier stay on the slip gives way to what the offer says now.
    const locks = {
      blockedOutcomes: withMember(this.current.blockedOutcomes, outcome.id, !outcome.active),
      blockedMarkets: withMember(this.current.blockedMarkets, bet.eventMarketId, !market.active),
    };
    this.#put(event.id, [...held, bet], callCalculateTicket, locks);
  }

  /** Takes the place of whatever the event had on the slip. */
  addCustomBet(customBet: PreMatchCustomBet) {
    this.change({}, "update");
    const bet = TicketBet.fromCustomBet(customBet);
    if (bet) this.#put(bet.eventId, [bet], true);
    else SnackBarBuilder.showSnackBar(SportsbookLocale.current.betBuilderCalculationErrorPrematch, { type: "error" });
  }

  deleteBet(bet: TicketBet) {
    this.#remove(bet.eventId, sameAs(bet));
  }

  /**
   * Matches by outcome alone within the event, so the caller needs no market id.
   */
  deleteBetByOutcomeId(eventMarketOutcomeId: number, eventId: EventId) {
    this.#remove(eventId, (bet) => bet.eventMarketOutcomeId === eventMarketOutcomeId);
  }

  deleteAllBets() {
    this.isQuickStakeActive = false;
    this.stakeFromRejection = 0;
    // Sizes go together with the bets, since they are counted from them. The bets must be gone
    // before `setStake` below, which prices what the state then holds.
    const systems = { ticketUnits: [], combinations: [], selectedCombinations: new Set<number>() };
    this.change({ ticketBets: new Map(), startedBets: new Set(), ...systems }, "betRemoved");
    this.setStake(usualStake);
    this.checkBets();
  }

  toggleFixBet(bet: TicketBet) {
    if (this.#toggleFix(sameAs(bet))) this.calculateTicket({ updateSelectedSystem: true });
  }

  toggleFixBetForEvent(eventId: EventId) {
    // `bet.eventId` is a number and the comparison is strict, so an id that came as a string has
    // to be converted.
    if (this.#toggleFix((bet) => bet.eventId === Number(eventId))) this.calculateTicket();
  }

  /** Takes the event's first bet when none has that outcome. */
  toggleFixBetByEventOutcome(eventMarketOutcomeId: number, eventId: EventId, recalculate: boolean) {
    const bets = this.#betsOf(eventId);
    const bet = bets.find((each) => each.eventMarketOutcomeId === eventMarketOutcomeId) ?? bets[0];
    if (bet && this.#toggleFix(sameAs(bet)) && recalculate) this.calculateTicket({ updateSelectedSystem: true });
  }

  switchTicketMode(actualTicketMode: TicketMode) {
    this.edit({ actualTicketMode });
    // A change of mode changes which system sizes apply, so the selection is renewed along with
    // the price.
    this.calculateTicket({ updateSelectedSystem: true });
    this.checkBalance();
  }

  switchBetMode(actualBetMode: BetPlacementMode) {
    this.edit({ actualBetMode }, "update");
    this.priceAndCheck();
  }

  resetTicketMode() {
    // Passes the current step name on again, so listeners are not told of a step that did not
    // happen. No price is asked for.
    this.change({ actualTicketMode: "combo" }, this.current.myTicketState);
  }

  /** Toggles the system size at `index` of `combinations`. */
  updateSelectedBetCombination(index: number, { clearCombinations = false } = {}) {
    const size = this.current.combinations[index]?.numberOfWins;
    if (size === undefined) return;
    // Membership is tested on `chosen`, not on the state. With sizes 2 and 4 selected, a tap on 2
    // leaves 4; with `clearCombinations` it leaves 2, because the emptied set no longer has it.
    const chosen = clearCombinations ? new Set<number>() : this.current.selectedCombinations;
    this.edit({ selectedCombinations: withMember(chosen, size, !chosen.has(size)) }, "update");
    this.calculateTicket();
  }

  setUserDefaultBet(value: DefaultBetValue) {
    this.setStake(this.takeQuickStake(value, this.current.paymentValue));
  }

  /** `isOnTap`: the field was only emptied for typing, and there is nothing to price yet. */
  setCustomBetValue(amount: number, { isOnTap = false } = {}) {
    // Ends the run of quick stakes, so the next one replaces the typed amount and is not added to
    // it.
    this.isQuickStakeActive = false;
    this.setStake(amount, !isOnTap);
  }

  showHideBottomWidgetDependingOnScroll(direction: ScrollDirection) {
    if (!this.current.ticketBets.size || direction === "idle") return;
    this.change({}, direction === "reverse" ? "hideBottomWidget" : "showBottomWidget");
  }

  hideBottomWidget() {
    // Set before the step is told, so a listener that reads the flag on hearing it finds the new
    // value.
    this.isBarEnabled.value = false;
    this.change({}, "hideBottomWidget");
  }

  showBottomWidget() {
    this.isBarEnabled.value = true;
    this.change({}, "update");
  }

  protected setStake(paymentValue: number, isPriced = true) {
    this.edit({ paymentValue }, "update");
    this.checkBalance();
    if (isPriced) this.calculateTicket();
  }

  protected priceAndCheck() {
    this.calculateTicket();
    this.checkUserAuthentication();
    this.checkBalance();
  }

  protected checkTakenOver() {
    this.checkBets();
    this.priceAndCheck();
  }

  /**
   * Ids arrive as numbers or strings, and both find the same list. An event off the slip gives an
   * empty one.
   */
  #betsOf(eventId: EventId) {
    return this.current.ticketBets.get(String(eventId)) ?? [];
  }

  #put(eventId: number, bets: TicketBet[], isPriced: boolean, locks?: Partial<TicketState>) {
    const { ticketBets, startedBets, blockedEvents } = this.current;
    // The event's own bets are left out because `bets` replaces them. The room is asked for with
    // the count before the newest bet: two events with one bet each and a third tapped give 2 + 1
    // - 1 = 2.
    const others = allBets(ticketBets).length - this.#betsOf(eventId).length;
    if (!this.hasRoomAfter(others + bets.length - 1)) return;
    const held = allBets(ticketBets).map((bet) => String(bet.eventMarketOutcomeId));
    // Order matters in this spread: later entries win, so the started and blocked marks of the
    // event are cleared, and `locks` then has the last word.
    const added = {
      ...changesOf(this.current, held),
      ticketBets: new Map(ticketBets).set(String(eventId), bets),
      startedBets: withMember(startedBets, eventId, false),
      blockedEvents: withMember(blockedEvents, eventId, false),
    };
    this.edit({ ...added, ...locks }, "betAdded");
    this.#afterEdit(isPriced);
  }

  #remove(eventId: EventId, isMeant: BetTest, isPriced = true) {
    const held = this.#betsOf(eventId);
    if (!held.some(isMeant)) return;
    const kept = held.filter((bet) => !isMeant(bet));
    const ticketBets = new Map(this.current.ticketBets).set(String(eventId), kept);
    // An empty list must not stay, because the map's size is used as the number of events and a
    // key means that the event is on the slip.
    if (!kept.length) ticketBets.delete(String(eventId));
    // No system can need more wins than there are events. With sizes 2 and 4 chosen among four
    // events, removing one event keeps only 2.
    const sizes = [...this.current.selectedCombinations].filter((size) => size <= ticketBets.size);
    this.edit({ ticketBets, selectedCombinations: new Set(sizes) }, "betRemoved");
    if (!ticketBets.size) this.setStake(usualStake);
    this.#afterEdit(isPriced);
  }

  #afterEdit(isPriced: boolean) {
    this.checkBets();
    if (isPriced) this.calculateTicket({ updateSelectedSystem: true });
  }

  /** All bets meant take the opposite of the first one's mark. False when there is none. */
  #toggleFix(isMeant: BetTest) {
    const { ticketBets } = this.current;
    // Taking the mark from the first bet makes a mixed group uniform: marks true and false both
    // become false.
    const first = allBets(ticketBets).find(isMeant);
    if (!first) return false;
    this.edit({ ticketBets: mapBets(ticketBets, (bet) => (isMeant(bet) ? { ...bet, isFix: !first.isFix } : bet)) });
    return true;
  }
}
