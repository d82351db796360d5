import { LiveBetBuilderCubit, LiveTicketCubit } from "#/features/sports/betslip";
import { LiveCubit } from "#/features/sports/offer";
import { TicketHistoryItem } from "#/features/sports/tickets";
import { offerIsIn } from "./offer-is-in";

/** Fills the live slip with the selections that are still open. False, and the slip untouched, when there are none. Throws when nobody knows. */
export async function recreateLiveTicket(ticket: TicketHistoryItem) {
  const offer = LiveCubit.instance;
  await offerIsIn(() => !offer.isLoading.value);
  const { matches, bets: marketTypes } = offer.liveFullState.peek();
  const picks = ticket.bets.flatMap(({ eventId, idMatchBet, idMatchBetOutcome, idBet }) => {
    const match = matches.get(String(eventId));
    const matchBet = match?.matchBets.get(idMatchBet);
    const outcome = matchBet?.mbOutcomes.get(idMatchBetOutcome);
    const bet = marketTypes.find((type) => type.idBet === idBet);
    return match && matchBet && outcome?.mboActive && bet ? [{ match, matchBet, outcome, bet }] : [];
  });
  if (!picks.length) return false;

  const slip = LiveTicketCubit.instance;
  slip.deleteAllBets();
  LiveBetBuilderCubit.instance.clearOutcomes();
  for (const { match, matchBet, outcome, bet } of picks) slip.addLiveBet(marketTypes, outcome, bet, matchBet, match);
  slip.setCustomBetValue(ticket.stake);
  slip.switchTicketMode(TicketHistoryItem.isSystemTicket(ticket) ? "system" : "combo");
  return true;
}
