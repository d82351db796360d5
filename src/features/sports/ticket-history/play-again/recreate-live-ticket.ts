import { filter, firstValueFrom, merge, timer } from "rxjs";
import { LiveTicketCubit } from "#/features/sports/betslip";
import { LiveCubit } from "#/features/sports/offer";
import { TicketHistoryItem } from "#/features/sports/tickets";
import { longestOfferWait } from "./recreate-prematch-ticket";

/** Fills the live slip with the selections that are still open. False, and the slip untouched, when there are none. */
export async function recreateLiveTicket(ticket: TicketHistoryItem) {
  const offer = LiveCubit.instance;
  const loads = offer.states$.pipe(filter(({ kind }) => kind === "LiveMetaLoadedState"));
  if (offer.isLoading.peek()) await firstValueFrom(merge(loads, timer(longestOfferWait)));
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
  for (const { match, matchBet, outcome, bet } of picks) slip.addLiveBet(marketTypes, outcome, bet, matchBet, match);
  slip.setCustomBetValue(ticket.stake);
  slip.switchTicketMode(TicketHistoryItem.isSystemTicket(ticket) ? "system" : "combo");
  return true;
}
