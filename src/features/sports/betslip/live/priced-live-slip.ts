import { signal } from "@preact/signals";
import { LiveCubit } from "#/features/sports/offer";
import { ConfiguredClientRules, type LiveTicketBet, type TicketRuleCheckResult } from "#/features/sports/tickets";
import { unknownBalance } from "../slip/slip-values";
import { StoredSlip } from "../slip/stored-slip";
import { isBanker, systemWinsOf, totalOddOf } from "./live-system-odds";
import { LiveTicketRulesCubit } from "./live-ticket-rules-cubit";
import { LiveTicketState } from "./live-ticket-state";

const rules = () => ConfiguredClientRules.instance;
const record = (result: TicketRuleCheckResult) => LiveTicketRulesCubit.instance.checkRule(result);

export const chosenSystemsOf = ({ combinations, selectedCombinations }: LiveTicketState) =>
  combinations.filter((option) => selectedCombinations.has(option.numberOfWins - 1));

/** The ground of `LiveTicketCubit`: its rules, and its figures, which it works out by itself. */
export abstract class PricedLiveSlip extends StoredSlip<LiveTicketState> {
  readonly #userBalance = signal(unknownBalance);
  readonly #isCustomBetActive = signal(false);
  readonly #customBetSelectionCount = signal(0);

  constructor() {
    super("LiveTicketCubit", LiveTicketState);
  }

  /** -1 while it is not known. */
  get userBalance() {
    return this.#userBalance.value;
  }

  set userBalance(amount) {
    this.#userBalance.value = amount;
  }

  /** The slip holds the live builder's bet and no other. */
  get isCustomBetActive() {
    return this.#isCustomBetActive.value;
  }

  /** Leaving the mode takes the builder's rules along. */
  set isCustomBetActive(isActive) {
    this.#isCustomBetActive.value = isActive;
    if (isActive) return;
    this.#customBetSelectionCount.value = 0;
    record({
      violated: [],
      satisfied: ["betBuilderTooFewSelections", "betBuilderSelectionUnavailable", "betBuilderError"],
    });
  }

  get customBetSelectionCount() {
    return this.#customBetSelectionCount.value;
  }

  get bets() {
    return this.state.value.bets;
  }

  get numberOfBets() {
    return this.isCustomBetActive ? this.customBetSelectionCount : this.bets.length;
  }

  get realMoney() {
    return this.state.value.payIn.toFixed(2);
  }

  /** The figures are there. */
  get isSettled() {
    return !this.#isUnpriced;
  }

  override get totalQuota() {
    return this.#isUnpriced ? "-" : super.totalQuota;
  }

  override get potentialWinValue() {
    return this.#isUnpriced ? "-" : super.potentialWinValue;
  }

  get isCustomBetValueCorrect() {
    return !this.#checkStake().violated.length;
  }

  /** A button that asks redraws only when its own answer changes. */
  isOutComeSelected(outcomeId: string) {
    return this.picked.has(outcomeId);
  }

  /** The position of size k is k - 1. */
  isCombinationSelected(position: number) {
    return this.state.value.selectedCombinations.has(position);
  }

  isBetFix(bet: LiveTicketBet) {
    return isBanker(bet) && this.actualTicketMode === "system";
  }

  /** Before the offer has come, nobody knows that a bet is gone. */
  isBetAvailable({ isCustomBet, matchId, idMatchBetOutcome }: LiveTicketBet) {
    const [offer, isLocked] = [LiveCubit.instance, this.state.value.lockedBets.has(idMatchBetOutcome)];
    const isOffered = () => offer.isLoading.value || offer.checkMatchOutcomeAvailable(matchId, idMatchBetOutcome);
    return isCustomBet || (!isLocked && isOffered());
  }

  checkBalance() {
    if (this.userBalance === unknownBalance) record({ violated: [], satisfied: ["insufficientFunds"] });
    else if (!this.isBetSlipDisabled && !this.isPlacementResultOpen) record(this.#checkStake());
  }

  checkUserAuthentication() {
    const { isUserAuthenticated, actualBetMode } = this.current;
    return record(rules().checkUserAuthenticated(this.numberOfBets, isUserAuthenticated, actualBetMode));
  }

  /** Works out figures and rules anew; with `ticketValue` as the stake, unless that is 0. */
  emitRefreshUpdate(ticketValue = 0) {
    this.change({ payIn: ticketValue || this.current.payIn }, "update");
    this.#calculateOdds();
    this.checkUnavailableEvents();
    record(rules().checkLiveCombinations(this.current.actualTicketMode, this.current.selectedCombinations));
    record(this.#checkStake());
    this.checkUserAuthentication();
  }

  /** The builder's news must not touch the figures of an ordinary slip. */
  setCustomBetOddValue(selectionCount: number, odd: number) {
    this.#customBetSelectionCount.value = selectionCount;
    if (this.isCustomBetActive || !this.current.bets.length) this.#takeTotalOdd(odd);
    this.checkUserAuthentication();
  }

  protected checkUnavailableEvents() {
    record(rules().checkBetsUnavailable((bet) => this.isBetAvailable(bet), this.current.bets));
  }

  get #isUnpriced() {
    return this.isCustomBetActive && this.customBetSelectionCount < 2;
  }

  #checkStake() {
    const { actualTicketMode, payIn } = this.state.value;
    return rules().checkStake(this.numberOfBets, actualTicketMode, payIn, this.userBalance);
  }

  #calculateOdds() {
    const { bets, actualTicketMode, payIn, oddsMax } = this.current;
    if (this.isCustomBetActive) return this.#takeTotalOdd(oddsMax);
    if (!bets.length) return;
    if (actualTicketMode !== "system") return this.#takeTotalOdd(totalOddOf(bets));

    const { numberOfCombinations, most, least } = systemWinsOf(bets, chosenSystemsOf(this.current), payIn);
    record(rules().checkStakePerCombination("system", numberOfCombinations ? payIn / numberOfCombinations : Infinity));
    const wins = { winningAmountMax: this.#capped(most), winningAmountMin: least };
    this.change({ oddsMax: most, numberOfCombinations, ...wins }, "update");
  }

  #takeTotalOdd(oddsMax: number) {
    record({ violated: [], satisfied: ["minTicketCombinationAmount"] });
    const winningAmountMax = this.#capped(oddsMax * this.current.payIn);
    this.change({ oddsMax, winningAmountMax, numberOfCombinations: 0 }, "update");
  }

  /** A win above the limit shows as the limit, and blocks the placement. */
  #capped(win: number) {
    const mode = this.current.actualTicketMode;
    return record(rules().checkWinning(mode, win)) ? win : rules().getValueForTicketType("maxGain", mode);
  }
}
