import { filter, firstValueFrom, from, timeout } from "rxjs";
import { PrematchBetBuilderCubit, TicketCubit } from "#/features/sports/betslip";
import { type Event, Meta, SportsCubit } from "#/features/sports/offer";
import { type Bet, TicketHistoryItem } from "#/features/sports/tickets";
import { offerIsIn } from "./offer-is-in";

/** A selection that is still on offer, and the way to put it on the slip. */
interface Found {
  readonly bet: Bet;
  readonly add: (slip: TicketCubit) => void;
}

const longestEventWait = 10_000;

const sportOf = (id: number) => Meta.getSportById(SportsCubit.instance.meta.peek(), id);

async function findCustomBet(bet: Bet, event: Event): Promise<Found | undefined> {
  const builder = PrematchBetBuilderCubit.instance;
  const isPriced = await builder.recreateBet(bet, event, sportOf(event.sportId));
  const { customBet } = builder;
  builder.clearOutcomes();
  return isPriced ? { bet, add: (slip) => slip.addCustomBet(customBet) } : undefined;
}

function findBet(bet: Bet, event: Event): Found | undefined {
  const market = event.markets.get(bet.eventMarketId);
  const outcome = market?.outcomes.get(bet.eventMarketOutcomeId);
  const sport = SportsCubit.instance.meta.peek().sports.get(event.sportId);
  if (!market || !outcome || !sport) return undefined;
  return { bet, add: (slip) => slip.addBet(event, market, outcome, sport, { callCalculateTicket: false }) };
}

async function fetchEvent(id: number) {
  let isWanted = true;
  const event = SportsCubit.instance.untilFetched(id, () => isWanted);
  try {
    return await firstValueFrom(
      from(event).pipe(
        filter((it) => it !== undefined),
        timeout(longestEventWait),
      ),
    );
  } finally {
    isWanted = false;
  }
}

/** The first ordinary selection that is gone takes the event's later ones with it. */
async function findOnEvent(eventId: number, bets: readonly Bet[]) {
  const listed = SportsCubit.instance.allEvents.get(eventId);
  if (listed?.hasStarted) return [];
  const event = await fetchEvent(eventId);
  // One that is only promoted is on offer without being listed.
  if (!listed && (event.active !== 1 || event.hasStarted)) return [];
  const found: Found[] = [];
  for (const bet of bets) {
    const next = bet.customBet ? await findCustomBet(bet, event) : findBet(bet, event);
    if (next) found.push(next);
    else if (!bet.customBet) break;
  }
  return found;
}

/** The bets of a prepared ticket have no ids for the units to name, and carry the mark themselves. */
const isBanker = (bet: Bet, { units }: TicketHistoryItem) =>
  bet.ticketBetId === -1
    ? bet.banker === 1
    : units.some((unit) => unit.unitBets.some((it) => it.banker === 1 && it.ticketBetId === bet.ticketBetId));

/** Fills the prematch slip with what is still on offer. False, and the slip untouched, when nothing is. Throws, and the
 * slip is untouched as well, when one of the bets is not known: a ticket must not come back without it. */
export async function recreatePrematchTicket(ticket: TicketHistoryItem) {
  await offerIsIn(() => SportsCubit.instance.hasEvents.value);
  const found: Found[] = [];
  for (const [eventId, bets] of TicketHistoryItem.betsGroupedByEventId(ticket)) {
    found.push(...(await findOnEvent(eventId, bets)));
  }
  if (!found.length) return false;

  const [slip, isSystem] = [TicketCubit.instance, TicketHistoryItem.isSystemTicket(ticket)];
  slip.deleteAllBets();
  for (const { add } of found.toSorted((a, b) => Number(b.bet.customBet) - Number(a.bet.customBet))) add(slip);
  slip.setCustomBetValue(ticket.stake);
  slip.switchTicketMode(isSystem ? "system" : "combo");
  const bankers = found.map(({ bet }) => bet).filter((bet) => isBanker(bet, ticket));
  for (const bet of bankers)
    slip.toggleFixBetByEventOutcome(bet.eventMarketOutcomeId, bet.eventId, bet === bankers.at(-1));

  // The calculator's answer lists the systems that there are to choose from.
  await slip.whenPriced();
  const sizes = new Set(isSystem ? ticket.units.flatMap((unit) => unit.selectedSystems.slice(0, 1)) : []);
  [...sizes]
    .filter((size) => slip.current.combinations[size - 1])
    .forEach((size, at) => slip.updateSelectedBetCombination(size - 1, { clearCombinations: at === 0 }));
  return true;
}
