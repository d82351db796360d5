import { Event, LiveMatchBet, MetaSport, type OddValueChange } from "#/features/sports/offer";
import { EventCalculationResponse } from "./live-builder-socket";
import type { BetBuilderRowData, LiveBetBuilderRowData } from "./rows";

const betBuilderSportNames = ["fotbal", "soccer", "basketball", "baschet"];

export const isBetBuilderSport = (name: string) => betBuilderSportNames.includes(name.toLowerCase());

/** Several outcomes of one prematch event, priced as one bet. */
export interface PreMatchCustomBet {
  readonly selections: readonly BetBuilderRowData[];
  readonly odd: number;
  /** -1, except for a bet rebuilt from the history, which keeps its own. */
  readonly eventMarketOutcomeId: number;
  readonly event: Event;
  readonly sport: MetaSport;
}

const noPrematchBet: PreMatchCustomBet = {
  selections: [],
  odd: 0,
  eventMarketOutcomeId: -1,
  event: Event.initial,
  sport: MetaSport.initial,
};

export const PreMatchCustomBet = {
  initial: noPrematchBet,
  isInitial: (bet: PreMatchCustomBet) => bet.event.id === -1 && bet.selections.length === 0,
};

/** Several outcomes of one live match, priced as one bet. */
export interface LiveMatchCustomBet {
  readonly selections: readonly LiveBetBuilderRowData[];
  readonly odd: number;
  /** The market that the player touched last. */
  readonly matchBet: LiveMatchBet;
  readonly oddValueChange: OddValueChange;
  readonly eventCalculation: EventCalculationResponse;
}

const noLiveBet: LiveMatchCustomBet = {
  selections: [],
  odd: 0,
  matchBet: LiveMatchBet.initial,
  oddValueChange: "none",
  eventCalculation: EventCalculationResponse.initial,
};

export const LiveMatchCustomBet = { initial: noLiveBet };
