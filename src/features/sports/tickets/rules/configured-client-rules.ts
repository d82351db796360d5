import { instanceOf, latestWins } from "#/core";
import { LiveApiDataProvider } from "../live-api-data-provider";
import type { LiveTicketBet } from "../slip/live-ticket";
import type { BetPlacementMode, TicketMode } from "../slip/modes";
import type { TicketBet } from "../slip/ticket-bet";
import type { RuleGroups } from "./rule-groups";
import { applyRule, defaultTicketRules, type Limit, type LimitTables } from "./ticket-rules";

/** A slip adds `violated` to its broken rules and removes `satisfied`; a group in neither list stays as it was. */
export interface TicketRuleCheckResult {
  readonly violated: readonly RuleGroups[];
  readonly satisfied: readonly RuleGroups[];
}

const antePostSportId = 88;
const unknownBalance = -1;

const outcomeOf = (group: RuleGroups, isViolated: boolean): TicketRuleCheckResult =>
  isViolated ? { violated: [group], satisfied: [] } : { violated: [], satisfied: [group] };

/** The operator's ticket limits, and the checks that both slips make with them. */
export class ConfiguredClientRules {
  static get instance() {
    return instanceOf(this);
  }

  /** The tournament that the last `checkAntePosts` found twice. */
  readonly antePostTournamentNames = new Set<string>();
  #limits: LimitTables = { single: defaultTicketRules, system: defaultTicketRules, combo: defaultTicketRules };
  readonly #latest = latestWins();

  /** Never fails: without an answer every limit keeps its value. */
  getClientConfiguration() {
    return this.#latest(LiveApiDataProvider.instance.getClientConfiguration(), ({ rules }) => {
      this.#limits = rules.reduce(applyRule, this.#limits);
    });
  }

  getValueForTicketType(group: Limit, mode: TicketMode) {
    return this.#limits[mode][group];
  }

  /** Reports one fault at most. A balance of -1 is one that is not known. */
  checkStake(
    betCount: number,
    mode: TicketMode,
    stake: number,
    balance: number,
    betMode: BetPlacementMode = "online",
  ): TicketRuleCheckResult {
    const faults = {
      minTicketPayIn: stake < this.#limits[mode].minTicketPayIn,
      maxTicketPayIn: stake > this.#limits[mode].maxTicketPayIn,
      insufficientFunds: betMode === "online" && balance !== unknownBalance && stake > balance && betCount > 0,
    };
    const groups = ["minTicketPayIn", "maxTicketPayIn", "insufficientFunds"] as const;
    const first = groups.find((group) => faults[group]);
    return { violated: first ? [first] : [], satisfied: groups.filter((group) => group !== first) };
  }

  checkWinning(mode: TicketMode, winning: number) {
    return outcomeOf("maxGain", winning > this.#limits[mode].maxGain);
  }

  /** Asked before a bet is added, with the number that the slip already holds. */
  checkBetCount(betCount: number, mode: TicketMode) {
    return outcomeOf("maxBetCount", betCount >= this.#limits[mode].maxBetCount);
  }

  checkStakePerCombination(mode: TicketMode, stakePerCombination: number) {
    const isTooLow = mode === "system" && stakePerCombination < this.#limits[mode].minTicketCombinationAmount;
    return outcomeOf("minTicketCombinationAmount", isTooLow);
  }

  checkLiveCombinations(mode: TicketMode, selectedCombinations: Iterable<number>): TicketRuleCheckResult {
    const isMissing = mode === "system" && [...selectedCombinations].length === 0;
    const { violated, satisfied } = outcomeOf("noSelectedSystem", isMissing);
    return { violated, satisfied: ["maxBankBets", "maxNonBankBets", ...satisfied] };
  }

  /** One bet for each antepost tournament. Takes all bets of the slip, in its order. */
  checkAntePosts(ticketBets: readonly TicketBet[]) {
    const antePosts = ticketBets.filter((bet) => bet.sportId === antePostSportId);
    const second = antePosts.find((bet, at) => antePosts.findIndex((it) => it.tournamentId === bet.tournamentId) < at);
    this.antePostTournamentNames.clear();
    if (second) this.antePostTournamentNames.add(second.tournamentName);
    return outcomeOf("antepostCombination", second !== undefined);
  }

  checkBetsUnavailable<Bet extends TicketBet | LiveTicketBet>(
    isBetAvailable: (bet: Bet) => boolean,
    bets: readonly Bet[],
  ) {
    return outcomeOf(
      "unavailableBets",
      bets.some((bet) => !isBetAvailable(bet)),
    );
  }

  checkUserAuthenticated(betCount: number, isUserAuthenticated: boolean, betMode: BetPlacementMode) {
    return outcomeOf("notAuthenticated", betMode === "online" && !isUserAuthenticated && betCount >= 1);
  }
}
