/*
 * Collects the outcomes picked from one live match and keeps them priced by a socket feed. A tap
 * becomes a new list of rows, which is marked against the offer, stored and sent to the feed; the
 * answer is later stored together with the rows as the custom bet. Rows, match id, calculation and
 * loading flag are signals that the getters read, while the emitted kinds only tell that something
 * happened. The match id has to be set before the first outcome is added, because the request
 * takes its event id from it. Emptying the builder frees it for another match.
 */
import { signal } from "@preact/signals";
import { Subscription, timer } from "rxjs";
import { Brand } from "#/config";
import { instanceOf, StateHolder } from "#/core";
import { SnackBarBuilder } from "#/features/sports/kit";
import { getOutcomeName, LiveCubit, LiveMatch, LiveMatchBet, type LiveMatchBetOutcome } from "#/features/sports/offer";
import {
  BetBuilderApiSocketDataProvider,
  EventCalculationResponse,
  type EventSelection,
  isBetBuilderSport,
  type LiveBetBuilderRowData,
  LiveMatchCustomBet,
} from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";
import { oddMovement } from "../slip/slip-values";
import { isPriceFor, toggleRow, withoutOutcome } from "./builder-rows";

export interface LiveBetBuilderState {
  readonly kind: `LiveBetBuilder${"Initial" | "Loading" | "Update" | "Error" | "EventSelectionLoaded" | "AvailabilityUpdate"}`;
}

type Rows = readonly LiveBetBuilderRowData[];

/**
 * Milliseconds that an odds movement stays on the custom bet before it falls back to "none".
 */
const markerTime = 5000;
const socket = () => BetBuilderApiSocketDataProvider.instance;
/**
 * Peeks, so a view that calls a method built on this is not run again when the offer changes.
 */
const offer = () => LiveCubit.instance.liveFullState.peek();

/** Outcomes of one live match, priced together by a feed. States are events; a view follows the getters it reads. */
export class LiveBetBuilderCubit extends StateHolder<LiveBetBuilderState> {
  static get instance() {
    return instanceOf(this);
  }

  /** The market of the outcome tapped last. */
  currentMatchBet = LiveMatchBet.initial;

  /**
   * Entries are added or replaced by `#keep`; none is taken out when a match ends.
   */
  readonly #eventSelections = signal<ReadonlyMap<string, EventSelection>>(new Map());
  readonly #calculation = signal(EventCalculationResponse.initial);
  readonly #customBet = signal(LiveMatchCustomBet.initial);
  readonly #rows = signal<Rows>([]);
  readonly #idMatch = signal("");
  readonly #isLoading = signal(false);
  readonly #listening = new Subscription();
  /**
   * The timer that ends the current odds movement. It starts as the empty subscription, so it can
   * be unsubscribed before any timer has run.
   */
  #marker = Subscription.EMPTY;
  /**
   * The match as it was when the builder took it, used by `match` once the offer no longer holds
   * it.
   */
  #match = LiveMatch.initial;
  /**
   * True from the first request until the builder is emptied. It tells whether there is a
   * calculation to leave, and whether an outage of the feed should show as loading.
   */
  #isSubscribedToCalculation = false;

  constructor() {
    super({ kind: "LiveBetBuilderInitial" }, () => false);
    // For other brands nothing is heard from the feed, so the map of selections stays empty and
    // `hasMatchBetBuilder` is false for every match.
    if (Brand.fromEnvironment().is("CRB", "TNL")) this.#listen();
  }

  /** What each match offers to the builder, by its id. */
  get eventSelectionsByMatch() {
    return this.#eventSelections.value;
  }

  get eventCalculation() {
    return this.#calculation.value;
  }

  /** Of the last calculation. */
  get customBet() {
    return this.#customBet.value;
  }

  /** In the order chosen. */
  get selectedOutcomes() {
    return this.#rows.value;
  }

  /** The match that the builder works on; "" while it is empty. */
  get idMatch() {
    return this.#idMatch.value;
  }

  /** It leaves the offer when it ends, and its bet must still be named. */
  get match() {
    return LiveCubit.instance.liveFullState.value.matches.get(this.idMatch) ?? this.#match;
  }

  /** The chosen outcomes have changed, or the feed is away, and it has not answered yet. */
  get isLoading() {
    return this.#isLoading.value;
  }

  get hasCalculationError() {
    // Either a code or a text is enough for an error, but it counts only while outcomes are
    // chosen.
    const { errorCode, errorMessage } = this.eventCalculation;
    return (errorCode !== "" || errorMessage !== "") && this.selectedOutcomes.length > 0;
  }

  get isBetBuilderPlaceable() {
    // The last price may belong to an earlier choice, so the rows stored with it are checked
    // against the present ones too.
    return (
      !this.isLoading && this.eventCalculation.available && isPriceFor(this.customBet.selections, this.selectedOutcomes)
    );
  }

  hasMatchBetBuilder(idMatch: string, idSport: string) {
    return this.eventSelectionsByMatch.has(idMatch) && isBetBuilderSport(offer().getSportById(idSport).sportName);
  }

  isOutcomeOnBetBuilder({ idMbo }: LiveMatchBetOutcome) {
    return this.selectedOutcomes.some((row) => row.outcomeId === idMbo);
  }

  isOutcomeAllowed({ idMbo }: LiveMatchBetOutcome, match: LiveMatch) {
    // Everything is allowed until there is a calculation with an id, while nothing is chosen, and
    // for other matches. After that only the outcomes listed in the last calculation are allowed.
    const { id, selections } = this.eventCalculation;
    if (!id || !this.selectedOutcomes.length || !this.isMatchBetSameWithCurrentMatch(match)) return true;
    return selections.some((market) => market.outcomes.some((outcome) => outcome.id === idMbo));
  }

  isMatchBetSameWithCurrentMatch(match: LiveMatch) {
    return match.idMatch === this.idMatch;
  }

  subscribeToSelections() {
    socket().subscribeToSelections();
  }

  /** A builder that works on a match already keeps it. */
  setEventCalculationId(idMatch: string) {
    // To move to another match, `clearOutcomes` must run first, since it is what empties the id.
    if (this.#idMatch.peek()) return;
    this.#idMatch.value = idMatch;
    this.#match = offer().getMatchById(idMatch);
  }

  addOrRemoveOutcome(outcome: LiveMatchBetOutcome, matchBet: LiveMatchBet, marketName: string) {
    // `isAvailable` is only a starting value here: `#choose` marks each row against the offer
    // before the rows are stored.
    const rows = toggleRow(this.#rows.peek(), {
      outcomeId: outcome.idMbo,
      marketId: matchBet.idMb,
      outcomeName: getOutcomeName(outcome, offer().bets, false),
      marketName,
      odd: outcome.mboOddValue,
      isAvailable: false,
    });
    // Without a new list the builder stays as it was, the market tapped last included.
    if (!rows) return;
    this.currentMatchBet = matchBet;
    this.#choose(rows);
  }

  removeSelection(outcomeId: string) {
    // Removing the last row empties the whole builder, because `#choose` passes an empty list on
    // to `clearOutcomes`.
    this.#choose(withoutOutcome(this.#rows.peek(), outcomeId));
  }

  clearOutcomes() {
    // The feed is left by match id, so this has to come before the id is emptied below.
    if (this.#isSubscribedToCalculation) socket().unsubscribeFromCalculation(this.#idMatch.peek());
    this.#isSubscribedToCalculation = false;
    this.#calculation.value = EventCalculationResponse.initial;
    this.#rows.value = [];
    this.#idMatch.value = "";
    this.#isLoading.value = false;
    this.emit({ kind: "LiveBetBuilderUpdate" });
  }

  /** Marks the rows that their match still offers. */
  emitOutcomesAvailability() {
    const customBet = this.#customBet.peek();
    this.#rows.value = this.#marked(this.#rows.peek());
    // The custom bet carries its own list of rows, so it is marked as well; otherwise the two
    // lists could disagree about the same outcome.
    this.#customBet.value = { ...customBet, selections: this.#marked(customBet.selections) };
    // This needs a kind of its own. The live slip calls this method when it hears
    // "LiveBetBuilderUpdate", so emitting that kind here would start an endless loop.
    this.emit({ kind: "LiveBetBuilderAvailabilityUpdate" });
  }

  dispose() {
    this.#listening.unsubscribe();
    this.#marker.unsubscribe();
  }

  #listen() {
    const feed = socket();
    for (const subscription of [
      feed.listenForCurrentSelections().subscribe(({ eventSelections }) => {
        // Of the current selections only the first entry is taken; the other listener below keeps
        // its whole list.
        this.#keep(eventSelections.slice(0, 1));
        this.emit({ kind: "LiveBetBuilderUpdate" });
      }),
      feed.listenForEventSelections().subscribe(({ eventSelections }) => {
        this.#keep(eventSelections);
        this.emit({ kind: "LiveBetBuilderEventSelectionLoaded" });
      }),
      feed.listenForEventCalculation().subscribe((result) => this.#takeCalculation(result)),
      feed.outdated$.subscribe(() => (this.#isLoading.value = this.#isSubscribedToCalculation)),
      feed.listenForSubscribeError().subscribe(() => {
        // No answer is to be expected after a failed subscription, so the loading flag is taken
        // back here.
        this.#isLoading.value = false;
        SnackBarBuilder.showSnackBar(SportsbookLocale.current.liveBetBuilderSocketErrorText, { type: "error" });
        this.emit({ kind: "LiveBetBuilderError" });
      }),
    ]) {
      this.#listening.add(subscription);
    }
  }

  #keep(offered: readonly EventSelection[]) {
    // The ids are turned into strings because matches are looked up by string ids; a numeric key
    // would not be found.
    const entries = offered.map((each) => [String(each.id), each] as const);
    // Later entries win, so a match that is sent again replaces its old entry. A new map is built
    // because a signal notices only a new value, not a change inside the old one.
    this.#eventSelections.value = new Map([...this.#eventSelections.peek(), ...entries]);
  }

  #marked(rows: Rows): Rows {
    const { matchBets } = offer().getMatchById(this.#idMatch.peek());
    // A row is available only if its market is still in the match and the outcome is still in that
    // market. A missing market gives undefined, which becomes false.
    return rows.map((row) => ({ ...row, isAvailable: !!matchBets.get(row.marketId)?.mbOutcomes.has(row.outcomeId) }));
  }

  #choose(rows: Rows) {
    if (!rows.length) return this.clearOutcomes();
    const idMatch = this.#idMatch.peek();
    this.#rows.value = this.#marked(rows);
    // Sets both: the view waits for an answer, and there is now a subscription for `clearOutcomes`
    // to leave.
    this.#isLoading.value = this.#isSubscribedToCalculation = true;
    this.emit({ kind: "LiveBetBuilderLoading" });
    const outcomes = rows.map((row) => row.outcomeId);
    // The whole list is sent after each change, not the difference. For match "123" the id is
    // "123-custombet" and the event id is 123.
    socket().subscribeToCalculation({ id: `${idMatch}-custombet`, eventId: Number(idMatch), outcomes });
  }

  #takeCalculation(eventCalculation: EventCalculationResponse) {
    // Only a positive event id is compared with the match in the builder, so a result with event
    // id 0 is let through.
    const { eventId, odd, selections } = eventCalculation;
    // The price of a match that the player has left may still be on its way.
    if (eventId > 0 && String(eventId) !== this.#idMatch.peek()) return;
    // Must be read before `#customBet` is overwritten below, or the new odds would be compared
    // with themselves.
    const last = this.#customBet.peek();
    // Another outcome changes the price by itself, which is no movement of the odds. Two
    // selections at 3.10 followed by three at 5.40 give "none"; two at 3.10 followed by two at
    // 3.25 are compared.
    const isComparable = selections.length === last.eventCalculation.selections.length;
    const oddValueChange = isComparable ? oddMovement(last.odd, odd) : "none";
    const matchBet = this.currentMatchBet;
    this.#calculation.value = eventCalculation;
    this.#customBet.value = { selections: this.#rows.peek(), odd, matchBet, oddValueChange, eventCalculation };
    this.#isLoading.value = false;
    this.emit({ kind: "LiveBetBuilderUpdate" });

    // An older timer would cut a newer mark short: with movements at 0 and 3 seconds, the second
    // would vanish at 5 seconds instead of 8.
    this.#marker.unsubscribe();
    if (oddValueChange === "none") return;
    this.#marker = timer(markerTime).subscribe(() => {
      // Reads the bet afresh, so that availability marks set in the meantime are kept.
      this.#customBet.value = { ...this.#customBet.peek(), oddValueChange: "none" };
      this.emit({ kind: "LiveBetBuilderUpdate" });
    });
  }
}
