import { openEventDetails, openMatchDetails } from "#/features/sports/events";
import { NavigationCubit, SnackBarBuilder } from "#/features/sports/kit";
import { Event, LiveCubit, type LiveMatch, SportsCubit } from "#/features/sports/offer";
import { Bet, type TicketHistoryItem } from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";

const isLive = (ticket: TicketHistoryItem) => ticket.ticketHistoryItemType === "live";

/** While the feed still has it. */
export const liveMatchOf = ({ eventId }: Bet, ticket: TicketHistoryItem) =>
  isLive(ticket) ? LiveCubit.instance.liveFullState.value.matches.get(String(eventId)) : undefined;

/** "" for a sport that the offer does not know. */
export const sportNameOf = ({ sportId }: Bet, ticket: TicketHistoryItem) =>
  isLive(ticket)
    ? LiveCubit.instance.liveFullState.value.getSportById(String(sportId)).sportName
    : (SportsCubit.instance.sports.value.find(({ id }) => id === sportId)?.name ?? "");

/** The side that the event's name has first comes first. Without competitors the name stands in for them. */
export function competitorsOf({ eventName, eventCompetitors }: Bet) {
  const named = eventName.split(" - ");
  const teams = eventCompetitors.map(({ teamName }) => teamName);
  if (!teams.length) return named;
  return teams[0] === named[0] ? teams : teams.toReversed();
}

export function isStatusUnknown(bet: Bet, ticket: TicketHistoryItem) {
  if (isLive(ticket)) return bet.resolutionStatus === "undefined";
  return ticket.ticketHistoryItemType === "prematch" && bet.combineResolutionStatus === "undefined";
}

/** What the ticket knows of its event. The event's page can try again for the rest. */
const eventNamedBy = ({ eventId: id, eventName: name, startAt, sportId }: Bet) =>
  Event.fromJson({ id, name, sportId, startsAt: startAt.toISOString() });

/** Opens the event of a selection over its ticket, and settles when that page has closed. */
export async function openEventOf(bet: Bet, liveMatch: LiveMatch | undefined) {
  const stack = NavigationCubit.instance.stacks.ticket;
  if (liveMatch) await openMatchDetails(liveMatch, stack);
  else if (bet.resolutionStatus === "open" && !Bet.isStarted(bet)) {
    const ticketPage = stack.open.peek().at(-1);
    const event = (await SportsCubit.instance.fetchEvent(bet.eventId, true)) ?? eventNamedBy(bet);
    if (event.isNotInitial && stack.open.peek().at(-1) === ticketPage) await openEventDetails(event, stack);
  } else SnackBarBuilder.showSnackBar(SportsbookLocale.current.eventEndedText, { type: "error" });
}
