import type { RuleGroups, TicketBet } from "#/features/sports/tickets";
import { allBets, type TicketState } from "./ticket-state";

const leastPlusOdd = 1.1;
const leastChanceOdd = 1.3;
const leastChanceEvents = 11;

export const isAvailableIn = (state: TicketState, bet: TicketBet) =>
  !state.startedBets.has(bet.eventId) &&
  !state.blockedEvents.has(bet.eventId) &&
  !state.blockedMarkets.has(bet.eventMarketId) &&
  !state.blockedOutcomes.has(bet.eventMarketOutcomeId);

/** A boosted "(+4)" or "(+5)" odd stands alone on a ticket, among that many others, none of them small. */
export function plusBetRules(bets: readonly TicketBet[]): [RuleGroups, isViolated: boolean][] {
  const fair = bets.filter((bet) => bet.odd >= leastPlusOdd).length;
  return ([4, 5] as const).flatMap((others): [RuleGroups, boolean][] => {
    const boosted = bets.filter((bet) => bet.betOutcomeName.includes(`(+${others})`)).length;
    return [
      [`plus${others}AlreadyAdded`, boosted >= 2],
      [`smallBetsForPlus${others}`, boosted === 1 && fair < bets.length],
      [`insufficientPlus${others}Bets`, boosted === 1 && fair <= others],
    ];
  });
}

export function hasChanceBonus(state: TicketState) {
  const bets = allBets(state.ticketBets);
  return (
    state.actualTicketMode !== "system" &&
    state.ticketBets.size >= leastChanceEvents &&
    bets.length === state.ticketBets.size &&
    bets.every((bet) => bet.odd >= leastChanceOdd && isAvailableIn(state, bet))
  );
}
