import {
  type PreMatchTicket,
  TicketBet,
  type TicketMarketResponse,
  ticketModeString,
  type TicketUnit,
} from "#/features/sports/tickets";
import { allBets, type TicketBets, type TicketState } from "./ticket-state";

export type CombinableMarkets = TicketMarketResponse["allowedCombiningMarkets"];

const agencyTaxRate = 1.05;

/** Whether the table decides what becomes of the bets of some event. */
export const needsTable = (ticketBets: TicketBets) =>
  [...ticketBets.values()].some((bets) => bets.length > 1 && TicketBet.isBetFootball(bets[0]!));

/** Several bets of one event are ways, unless it is football and the table allows a pair in the order met. */
function areWays(bets: readonly TicketBet[], combinable: CombinableMarkets) {
  if (!TicketBet.isBetFootball(bets[0]!)) return true;
  const markets = [...new Set(bets.map((bet) => bet.marketId))];
  for (const market of markets) {
    const allowed = combinable.get(market);
    if (!allowed) return true;
    if (markets.some((other) => other !== market && allowed.has(other))) return false;
  }
  return true;
}

/** A bet left alone on its event keeps the mark that it had. Ways share one FIX button, which shows the first one's. */
export function markWays(ticketBets: TicketBets, combinable: CombinableMarkets): TicketBets {
  return new Map(
    [...ticketBets].map(([eventId, bets]) => {
      if (bets.length < 2) return [eventId, bets];
      const isWays = areWays(bets, combinable);
      return [eventId, bets.map((bet) => ({ ...bet, isWays, isFix: (isWays ? bets[0]! : bet).isFix }))];
    }),
  );
}

/** The ways of one event are one leg together; every other bet is a leg of its own. */
const legsOf = (ticketBets: TicketBets) =>
  [...ticketBets.values()].flatMap((bets) => (bets[0]!.isWays ? [bets] : bets.map((bet) => [bet])));

function generateTicketUnits({ ticketBets, actualTicketMode, selectedCombinations }: TicketState): TicketUnit[] {
  const ticketUnitBets = allBets(ticketBets).map((bet, ticketBetIndex) => ({
    ticketBetIndex,
    banker: actualTicketMode === "system" && bet.isFix,
    ways: actualTicketMode !== "single" && bet.isWays,
  }));
  if (actualTicketMode === "single") {
    return ticketUnitBets.map((bet) => ({ selectedSystems: [], ticketUnitBets: [bet] }));
  }
  const sizes = actualTicketMode === "system" ? [...selectedCombinations] : [];
  if (!sizes.length) return [{ selectedSystems: [], ticketUnitBets }];
  return sizes.map((size) => ({ selectedSystems: [size], ticketUnitBets }));
}

const ticketOf = (state: TicketState, value: number, ticketUnits: TicketUnit[]): PreMatchTicket => ({
  payment: { value, type: "total" },
  type: ticketModeString[state.actualTicketMode],
  ticketBets: allBets(state.ticketBets),
  ticketUnits,
});

export const taxOf = ({ actualBetMode, paymentValue }: TicketState) =>
  actualBetMode === "online" ? 0 : Math.round((paymentValue - paymentValue / agencyTaxRate) * 100) / 100;

/** Carries the stake less the tax. With `isSystemReset` it asks for the largest system alone. */
export function ticketToPrice(state: TicketState, isSystemReset: boolean) {
  const value = Math.round((state.paymentValue - taxOf(state)) * 1000) / 1000;
  const units = generateTicketUnits(state);
  if (!isSystemReset) return ticketOf(state, value, units);
  const isBanker = (leg: readonly TicketBet[]) => state.actualTicketMode === "system" && leg.some((bet) => bet.isFix);
  const largest = legsOf(state.ticketBets).filter((leg) => !isBanker(leg)).length;
  return ticketOf(state, value, [{ ...units.at(-1)!, selectedSystems: [largest] }]);
}

/** Carries the whole stake, and the bets and system sizes that the slip shows at this moment. */
export function ticketToPlace(state: TicketState) {
  const legs = legsOf(state.ticketBets).filter((leg) => state.actualTicketMode === "combo" || leg[0]!.isWays);
  const units = generateTicketUnits(state).map((unit) =>
    unit.selectedSystems.length ? unit : { ...unit, selectedSystems: [legs.length] },
  );
  return ticketOf(state, state.paymentValue, units);
}
