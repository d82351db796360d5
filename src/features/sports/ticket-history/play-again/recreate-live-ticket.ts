import { filter, firstValueFrom, Subscription, timeout } from "rxjs";
import { LiveBetBuilderCubit, LiveTicketCubit } from "#/features/sports/betslip";
import { LiveCubit } from "#/features/sports/offer";
import { TicketHistoryItem } from "#/features/sports/tickets";
import { offerIsIn } from "./offer-is-in";

const longestStateWait = 10_000;

const hasMarkets = (idMatch: string) => LiveCubit.instance.liveFullState.peek().getMatchById(idMatch).activeBets !== 0;

/** Unasked, the feed sends only the first markets of a match, and keeps only those current. */
async function completeMatch(idMatch: string, following: Subscription) {
  const { states$ } = LiveCubit.instance;
  const isComplete = states$.pipe(
    // For a match that has lost its markets there comes no state.
    filter(
      (state) => (state.kind === "LiveMatchUpdatedState" && state.match.idMatch === idMatch) || !hasMarkets(idMatch),
    ),
    timeout(longestStateWait),
  );
  following.add(LiveCubit.instance.followMatch(idMatch));
  await firstValueFrom(isComplete);
}

function fillSlip(ticket: TicketHistoryItem) {
  const { matches, bets: marketTypes } = LiveCubit.instance.liveFullState.peek();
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

/** Fills the live slip with the selections that are still open. False, and the slip untouched, when there are none. Throws when nobody knows. */
export async function recreateLiveTicket(ticket: TicketHistoryItem) {
  await offerIsIn(() => !LiveCubit.instance.isLoading.value);
  const matches = new Set(ticket.bets.map(({ eventId }) => String(eventId)));
  const following = new Subscription();
  try {
    await Promise.all([...matches].filter(hasMarkets).map((idMatch) => completeMatch(idMatch, following)));
    return fillSlip(ticket);
  } finally {
    following.unsubscribe();
  }
}
