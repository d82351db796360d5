import { delay, filter, merge, startWith, Subscription, switchMap, take, tap } from "rxjs";
import { SportsCubit, type SportsState } from "#/features/sports/offer";
import { TicketCubit } from "./ticket-cubit";

const coldStartWait = 8000;

function forward(state: SportsState, slip: TicketCubit) {
  switch (state.kind) {
    case "BetChangedOddsState":
      return void slip.checkForBetChange(state.changes);
    case "EventMarketsUpdated":
      return slip.checkUpdatedMarkets(state.markets, state.id);
    case "UpdateEventDetails":
      return slip.checkIfEventIsInactive(state.pushedEvent);
    case "EventsSportLoaded":
      if (state.eventId) slip.addStartedEvent(state.eventId);
      if (state.storedEventId) slip.removeStartedEvent(state.storedEventId);
  }
}

/** The list brings only the main markets of an event, and pushes for any other are lost until it is fetched. */
async function fetchMissingMarkets(offer: SportsCubit, slip: TicketCubit) {
  for (const [key, bets] of slip.current.ticketBets) {
    const listed = offer.allEvents.get(Number(key));
    const held = [...(listed?.markets.values() ?? [])].flatMap((market) => market.lineIds);
    if (!listed || bets.every((bet) => held.includes(bet.eventMarketId))) continue;
    const event = await offer.fetchEvent(listed.id);
    if (event.isNotInitial) offer.updateEventMarkets(event.id, event.markets);
  }
}

/** Keeps the prematch slip in step with the offer, whichever page is in front. */
export function feedPrematchSlip() {
  const [offer, slip] = [SportsCubit.instance, TicketCubit.instance];
  const feeding = new Subscription();
  feeding.add(offer.states$.subscribe((state) => forward(state, slip)));

  // The offer and the restored slip may get ready in either order.
  const coldStart = merge(offer.states$, slip.states$).pipe(
    startWith(undefined),
    filter(() => slip.current.coldStart && offer.isLoaded.peek()),
    take(1),
    tap(() => {
      slip.catchUp(offer.allEvents);
      void fetchMissingMarkets(offer, slip);
    }),
    delay(coldStartWait),
  );
  const coldStarts = slip.takenOver$.pipe(
    startWith(undefined),
    switchMap(() => coldStart),
  );
  feeding.add(coldStarts.subscribe(() => slip.coldStartCheck(offer.allEvents)));
  return feeding;
}
