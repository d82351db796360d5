/*
 * Collects the outcomes picked from one prematch event and prices them with one request per
 * change. A new choice is shown at once and then waits for its answer: success stores the custom
 * bet and the outcomes that may still be added, failure takes the newest row back. Requests can
 * overlap, so each choice and each reset raises a counter, and an answer from an older count is
 * dropped. Unfinished rows can be put aside by event and restored later, and a bet of the history
 * can be turned into a custom bet again.
 */
import { signal } from "@preact/signals";
import { instanceOf, isRefusal, StateHolder } from "#/core";
import { SnackBarBuilder } from "#/features/sports/kit";
import { Event, type Market, MetaSport, type Outcome } from "#/features/sports/offer";
import {
  type Bet,
  BetBuilderPrematchApiDataProvider,
  type BetBuilderRowData,
  PreMatchCustomBet,
} from "#/features/sports/tickets";
import { log } from "#/platform";
import { SportsbookLocale } from "#/texts";
import type { ScrollDirection } from "../slip/slip-values";
import { isPriceFor, toggleRow, withoutOutcome } from "./builder-rows";

export interface PrematchBetBuilderState {
  readonly kind: `PrematchBetBuilder${"Initial" | "Loading" | "Updated" | "Show" | "Hide"}`;
}

type Rows = readonly BetBuilderRowData[];

const priceOf = (eventId: number | string, outcomeIds: readonly number[]) =>
  BetBuilderPrematchApiDataProvider.instance.calculateOddsForSelections(eventId, outcomeIds);
const idsOf = (rows: Rows) => rows.map((row) => row.outcomeId);

/** Outcomes of one prematch event, priced together. States are events; a view follows the getters that it reads. */
export class PrematchBetBuilderCubit extends StateHolder<PrematchBetBuilderState> {
  static get instance() {
    return instanceOf(this);
  }

  currentSport = MetaSport.initial;
  currentEvent = Event.initial;

  readonly #rows = signal<Rows>([]);
  /**
   * Empty means that there is no restriction, not that nothing is allowed.
   */
  readonly #allowedOutcomeIds = signal<ReadonlySet<number>>(new Set());
  readonly #customBet = signal(PreMatchCustomBet.initial);
  readonly #isExpanded = signal(false);
  readonly #isLoading = signal(false);
  /** By event id. */
  readonly #unfinishedBetBuilders = new Map<number, Rows>();
  /** Numbers the calculations: only the newest one's answer or failure counts. */
  #turn = 0;
  /** Not once the player has asked for the sheet: a slow answer would take it away again. */
  #hidesWhenPriced = false;

  constructor() {
    super({ kind: "PrematchBetBuilderInitial" }, () => false);
  }

  /** In the order chosen. */
  get selectedOutcomes() {
    return this.#rows.value;
  }

  /** Of the last successful calculation. */
  get customBet() {
    return this.#customBet.value;
  }

  /** A calculation is under way. */
  get isLoading() {
    return this.#isLoading.value;
  }

  get isBottomSheetListExpanded() {
    return this.#isExpanded.value;
  }

  get isBetBuilderWidgetVisible() {
    return this.selectedOutcomes.length > 0;
  }

  get isBetBuilderPlaceable() {
    // A new choice replaces the rows before its price arrives, while `customBet` still holds the
    // earlier ones. Comparing the two keeps an old price from being placed with new rows.
    return isPriceFor(this.customBet.selections, this.selectedOutcomes);
  }

  get totalOdd() {
    // Rounds to three places first and then shows two: 2.3456 becomes 2.346 and is shown as
    // "2.35".
    return this.isBetBuilderPlaceable ? (Math.round(this.customBet.odd * 1000) / 1000).toFixed(2) : "-";
  }

  get isAllowedOutcomesCheckNeeded() {
    return this.#allowedOutcomeIds.value.size > 0;
  }

  isOutcomeAllowed(outcome: Outcome) {
    return !this.isAllowedOutcomesCheckNeeded || this.#allowedOutcomeIds.value.has(outcome.id);
  }

  isOutcomeOnBetBuilder(outcome: Outcome) {
    return this.selectedOutcomes.some((row) => row.outcomeId === outcome.id);
  }

  addOrRemoveOutcome(outcome: Outcome, market: Market, event: Event, sport: MetaSport) {
    this.currentSport = sport;
    // An outcome of another event starts from an empty list, since one request prices the outcomes
    // of a single event.
    const rows = toggleRow(event.id === this.currentEvent.id ? this.#rows.peek() : [], {
      outcomeId: outcome.id,
      marketId: market.marketId,
      outcomeName: outcome.name,
      marketName: market.name,
      odd: outcome.odd,
    });
    if (!rows) return;
    // Has to be set before `#choose`, which reads the event as soon as it starts.
    this.currentEvent = event;
    void this.#choose(rows);
  }

  removeUserSelectedOutcome({ outcomeId }: BetBuilderRowData) {
    void this.#choose(withoutOutcome(this.#rows.peek(), outcomeId));
    // `#choose` runs up to its request before it returns, so the rows have already changed when
    // this is emitted, and it follows the "Loading" event.
    this.emit({ kind: "PrematchBetBuilderUpdated" });
  }

  clearOutcomes() {
    this.#reset();
    this.emit({ kind: "PrematchBetBuilderUpdated" });
  }

  /** After `customBet` has gone to the slip. */
  addResultToTicketCubit() {
    // This also resets `customBet`, so the caller must have read it before.
    this.clearOutcomes();
    this.emit({ kind: "PrematchBetBuilderHide" });
  }

  toggleBetBuilderBottomSheetListExpanded() {
    this.#isExpanded.value = !this.#isExpanded.peek();
    this.emit({ kind: "PrematchBetBuilderUpdated" });
  }

  showBottomSheetWidget() {
    this.#hidesWhenPriced = false;
    if (this.#rows.peek().length) this.emit({ kind: "PrematchBetBuilderShow" });
  }

  hideBottomSheetWidget() {
    if (this.#rows.peek().length) this.emit({ kind: "PrematchBetBuilderHide" });
  }

  showHideBottomWidgetDependingOnScroll(direction: ScrollDirection) {
    // Scrolling forward counts as asking for the sheet, so it also cancels a hide that is waiting
    // for a price. Other directions do nothing.
    if (direction === "reverse") this.hideBottomSheetWidget();
    else if (direction === "forward") this.showBottomSheetWidget();
  }

  saveUnfinishedBetBuilder() {
    // An empty builder saves nothing, and an entry saved earlier for the event stays. The list can
    // be kept as it is, because changes make a new list instead of altering the old one.
    if (this.#rows.peek().length) this.#unfinishedBetBuilders.set(this.currentEvent.id, this.#rows.peek());
  }

  /** Once only, and with the sheet hidden. */
  restoreUnfinishedBetBuilder(event: Event, sport: MetaSport) {
    const rows = this.#unfinishedBetBuilders.get(event.id);
    if (!rows) return;
    // Taken out before the pricing, so that a second visit does not bring the same rows back.
    this.#unfinishedBetBuilders.delete(event.id);
    // `#choose` prices the current event, so both must be in place before the call.
    [this.currentEvent, this.currentSport] = [event, sport];
    void this.#choose(rows, { emitHideEvent: true });
  }

  /** Prices a custom bet that is on the slip already. Throws. */
  async recalculateOddsForSelection(eventId: number | string, eventMarketOutcomeIds: readonly number[]) {
    return (await priceOf(eventId, eventMarketOutcomeIds)).odds;
  }

  /** Makes a custom bet of the history the `customBet`, at today's price; false when it has none. Throws if unanswered. */
  async recreateBet(bet: Bet, event: Event, sport: MetaSport) {
    // Clears the old custom bet first; the check at the end would otherwise report one left over
    // from earlier as a success.
    this.#reset();
    const selections = bet.prematchCustomSelections.map((each) => ({
      outcomeId: each.eventMarketOutcomeId,
      marketId: each.marketId,
      outcomeName: each.marketOutcomeName,
      marketName: each.marketName,
      odd: each.odd,
    }));
    try {
      const odd = await this.recalculateOddsForSelection(bet.eventId, idsOf(selections));
      // The rows are stored only once the price is in, so a failed attempt leaves the builder
      // empty.
      this.#rows.value = selections;
      this.#customBet.value = { selections, odd, event, sport, eventMarketOutcomeId: bet.eventMarketOutcomeId };
    } catch (error) {
      // A refusal is an answer and ends in false; any other error goes on to the caller.
      if (!isRefusal(error)) throw error;
      log.warn("A custom bet of the history could not be priced", error);
    }
    return !PreMatchCustomBet.isInitial(this.#customBet.peek());
  }

  #reset() {
    // Makes calculations that are still under way outdated, so that they cannot fill the emptied
    // builder again.
    this.#turn++;
    this.#rows.value = [];
    this.#allowedOutcomeIds.value = new Set();
    this.#customBet.value = PreMatchCustomBet.initial;
    // An outdated answer returns before it touches this flag, so the flag has to be cleared here.
    this.#isLoading.value = false;
  }

  async #choose(selections: Rows, { emitHideEvent = false } = {}) {
    if (!selections.length) return this.clearOutcomes();
    // Event and sport are kept now, because the fields may point to another event by the time the
    // price arrives.
    const [turn, event, sport] = [++this.#turn, this.currentEvent, this.currentSport];
    this.#hidesWhenPriced = emitHideEvent;
    this.#rows.value = selections;
    this.#isLoading.value = true;
    this.emit({ kind: "PrematchBetBuilderLoading" });
    // A failed request becomes undefined, so success and failure both pass the turn check below.
    const answer = await priceOf(event.id, idsOf(selections)).catch(() => undefined);
    // A newer choice or a reset now owns the rows and the loading flag, so this answer must change
    // nothing.
    if (turn !== this.#turn) return;

    this.#isLoading.value = false;
    if (answer) {
      this.#customBet.value = { selections, odd: answer.odds, event, sport, eventMarketOutcomeId: -1 };
      // Joins the lists of all markets into one set: [1, 2] and [3] become 1, 2 and 3.
      this.#allowedOutcomeIds.value = new Set([...answer.selections.values()].flat());
    } else {
      // The newest row is taken to be the cause. If 11 and 12 were priced and adding 13 fails, the
      // rows go back to 11 and 12, whose price `customBet` still holds. A single row leaves
      // nothing to go back to, so everything is reset.
      if (selections.length > 1) this.#rows.value = selections.slice(0, -1);
      else this.#reset();
      SnackBarBuilder.showSnackBar(SportsbookLocale.current.betBuilderCalculationErrorPrematch, { type: "error" });
    }
    this.emit({ kind: "PrematchBetBuilderUpdated" });
    if (this.#hidesWhenPriced) this.emit({ kind: "PrematchBetBuilderHide" });
  }
}
