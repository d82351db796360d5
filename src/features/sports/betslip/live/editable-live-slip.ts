/*
 * Turns the player's actions on the live slip into new states. Adding, removing and marking bets
 * and switching the mode all end in one private step, which works out locks and chosen systems
 * from the same new list, so that they cannot drift apart. Stakes have a similar step of their
 * own, and both ask for a refresh afterwards. A built custom bet is a flag beside the list of
 * bets; while it is set, switching the mode gives "combo".
 */
import { toLocalIsoString } from "#/core";
import { SnackBarBuilder } from "#/features/sports/kit";
import {
  getOutcomeName,
  insertMbSpecialValues,
  type LiveBet,
  type LiveMatch,
  type LiveMatchBet,
  type LiveMatchBetOutcome,
} from "#/features/sports/offer";
import { LiveTicketBet, type TicketMode } from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";
import type { MyTicketStates } from "../slip/my-ticket-states";
import { changesOf } from "../slip/slip-state";
import { type DefaultBetValue, type ScrollDirection, usualStake, withMember } from "../slip/slip-values";
import { isBanker, systemOptionsOf } from "./live-system-odds";
import { LiveTicketRulesCubit } from "./live-ticket-rules-cubit";
import type { LiveTicketState } from "./live-ticket-state";
import { PricedLiveSlip } from "./priced-live-slip";

/** Team names change with the language, so they decide only where an id is missing. */
const isSameMatch = (a: LiveTicketBet, b: LiveTicketBet) =>
  a.matchId && b.matchId ? a.matchId === b.matchId : a.match === b.match;

/** The options of these bets, with the largest chosen. */
function systemsOf(bets: readonly LiveTicketBet[]): Partial<LiveTicketState> {
  const combinations = systemOptionsOf(bets);
  // With four options position 3 is chosen; without options the set stays empty.
  return {
    combinations,
    selectedCombinations: new Set(combinations.length ? [combinations.length - 1] : []),
    numberOfFixBets: bets.filter(isBanker).length,
  };
}

/** What the player does to `LiveTicketCubit`: bets, bankers, modes, systems and stake. */
export abstract class EditableLiveSlip extends PricedLiveSlip {
  /** Takes the outcome off again if it is on the slip, and the place of another outcome of its match. */
  addLiveBet(
    liveBets: readonly LiveBet[],
    outcome: LiveMatchBetOutcome,
    { betName, specialValueDisplayRules: displayRules, betGroupingEnabled }: LiveBet,
    { mbSpecialValue }: LiveMatchBet,
    match: LiveMatch,
  ) {
    // Changes no data and only asks for the bar, whatever becomes of the bet below.
    this.change({}, "showBottomWidget");
    const bet: LiveTicketBet = {
      ...LiveTicketBet.initial,
      idMatchBetOutcome: outcome.idMbo,
      match: `${match.tournamentPrefix} ${match.team1Name} - ${match.tournamentPrefix} ${match.team2Name}`,
      matchDate: toLocalIsoString(match.matchDateTime),
      mboOddValue: outcome.mboOddValue,
      outcome: insertMbSpecialValues(betName, mbSpecialValue, displayRules, betGroupingEnabled, outcome.idMbo),
      pick: getOutcomeName(outcome, liveBets, false),
      matchId: match.idMatch,
    };
    const { bets } = this.current;
    // With bets of matches A and B held, the outcome of B already on the slip is removed, another
    // outcome of B takes over position 1, and one of match C is appended if there is room after
    // two. For C the position is -1, where the list has no bet, so the first test fails as it
    // should.
    const at = bets.findIndex((held) => isSameMatch(held, bet));
    if (bets[at]?.idMatchBetOutcome === outcome.idMbo) this.#setBets(bets.toSpliced(at, 1), "betRemoved");
    else if (at >= 0) this.#setBets(bets.with(at, bet), "betAdded");
    else if (this.hasRoomAfter(bets.length)) this.#setBets([...bets, bet], "betAdded");
  }

  deleteBet(bet: LiveTicketBet) {
    // Bets are found by outcome id, so a copy from an earlier state still hits the right one.
    const at = this.#positionOf(bet);
    if (at < 0) return;
    this.isCustomBetActive = false;
    this.#setBets(this.current.bets.toSpliced(at, 1), "betRemoved");
  }

  deleteAllBets() {
    this.isQuickStakeActive = false;
    this.empty();
  }

  toggleFixBet(bet: LiveTicketBet) {
    const at = this.#positionOf(bet);
    // A bet that is gone gives position -1 and therefore undefined, which ends the method.
    const held = this.current.bets[at];
    if (!held) return;
    // In system mode this also works out the options again, since they depend on which bets are
    // bankers.
    this.#setBets(this.current.bets.with(at, { ...held, ticketBetBank: isBanker(held) ? 0 : 1 }), "update");
  }

  switchTicketMode(mode: TicketMode) {
    if (this.isCustomBetActive) {
      SnackBarBuilder.showSnackBar(SportsbookLocale.current.betBuilderOnlyForSimpleTickets, { type: "error" });
    }
    const actualTicketMode = this.isCustomBetActive ? "combo" : mode;
    const { bets } = this.current;
    // System mode starts without bankers; the other modes keep the marks.
    const plain = actualTicketMode === "system" ? bets.map((bet) => ({ ...bet, ticketBetBank: 0 })) : bets;
    this.#setBets(plain, "update", actualTicketMode);
  }

  resetLiveTicketMode() {
    // Passes the present tag again, so only the mode changes.
    this.change({ actualTicketMode: "combo" }, this.current.myTicketState);
  }

  /** Toggles one system size; the position of size k is k - 1. */
  updateSelectedBetCombination(position: number, { clearOtherCombinations = false } = {}) {
    // With the others cleared, the position is never in the set and so is always chosen. From 1
    // and 2, toggling 2 leaves 1; with clearing it leaves 2 alone.
    const chosen = clearOtherCombinations ? new Set<number>() : this.current.selectedCombinations;
    this.edit({ selectedCombinations: withMember(chosen, position, !chosen.has(position)) }, "update");
    this.emitRefreshUpdate();
  }

  activateCustomBet() {
    this.isCustomBetActive = true;
    this.edit({ actualTicketMode: "combo" }, "betAdded");
    // The custom bet is placed as a combo, so a missing system choice must no longer block it.
    LiveTicketRulesCubit.instance.setRule("noSelectedSystem", false);
  }

  deactivateCustomBet() {
    this.isCustomBetActive = false;
    this.edit({ bets: [], lockedBets: new Set(), ...changesOf(this.current, []) }, "hideBottomWidget");
  }

  setUserDefaultBet(value: DefaultBetValue) {
    this.#setStake(this.takeQuickStake(value, this.current.payIn));
  }

  setCustomBetValue(stake: number) {
    // A stake entered by hand ends the quick stake.
    this.isQuickStakeActive = false;
    this.#setStake(stake);
  }

  showHideBottomWidgetDependingOnScroll(direction: ScrollDirection) {
    // A custom bet counts as content even though the list of bets may be empty. With neither, the
    // bar is hidden in whichever direction the player scrolls.
    const isEmpty = !this.current.bets.length && !this.isCustomBetActive;
    if (isEmpty || direction === "reverse") this.change({}, "hideBottomWidget");
    else if (direction === "forward") this.change({}, "showBottomWidget");
  }

  disableShowingBottomWidget() {
    // Set before the state goes out, so that listeners already read the new value.
    this.isBarEnabled.value = false;
    this.change({}, "hideBottomWidget");
  }

  enableShowingBottomWidget() {
    this.isBarEnabled.value = true;
    if (this.current.bets.length || this.isCustomBetActive) this.change({}, "showBottomWidget");
  }

  protected empty(changed?: Partial<LiveTicketState>) {
    this.isCustomBetActive = false;
    LiveTicketRulesCubit.instance.clearRules();
    const bets = { bets: [], lockedBets: new Set<string>(), ticketCombinationGroups: [], ...systemsOf([]) };
    // `changed` is spread last, so a caller can override any of these values, the stake included.
    this.edit({ ...bets, ...changesOf(this.current, []), payIn: usualStake, ...changed }, "betRemovedAll");
  }

  /** A built bet is not stored, and shares the slip with nothing else. */
  protected checkTakenOver() {
    this.isCustomBetActive = false;
    LiveTicketRulesCubit.instance.clearRules();
    // If only a custom bet was on the slip, there is nothing left to refresh.
    if (this.current.bets.length) this.emitRefreshUpdate();
  }

  #positionOf({ idMatchBetOutcome }: LiveTicketBet) {
    return this.current.bets.findIndex((held) => held.idMatchBetOutcome === idMatchBetOutcome);
  }

  /** A lock goes with its bet: left behind, it would block the slip for good. */
  #setBets(bets: readonly LiveTicketBet[], tag: MyTicketStates, actualTicketMode = this.current.actualTicketMode) {
    // Only bets that were on the slip before can keep a lock. If a and a locked b are held and c
    // replaces b, only a is staying and the lock of b is dropped.
    const staying = bets.filter((bet) => this.#positionOf(bet) >= 0).map((bet) => bet.idMatchBetOutcome);
    const lockedBets = new Set(staying.filter((id) => this.current.lockedBets.has(id)));
    // Drops sizes that the bets can no longer fill: with positions 1 and 2 chosen, going from
    // three bets to two leaves position 1.
    const positions = [...this.current.selectedCombinations].filter((position) => position < bets.length);
    // In system mode the player's choice is not kept: each change of the bets chooses the largest
    // option again.
    const systems = actualTicketMode === "system" ? systemsOf(bets) : { selectedCombinations: new Set(positions) };
    this.edit({ bets, lockedBets, actualTicketMode, ...systems, ...changesOf(this.current, staying) }, tag);
    this.emitRefreshUpdate();
  }

  #setStake(payIn: number) {
    this.edit({ payIn }, "update");
    this.emitRefreshUpdate();
  }
}
