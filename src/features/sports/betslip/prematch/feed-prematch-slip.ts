import { delay, filter, merge, startWith, Subscription, switchMap, take, tap, timer } from "rxjs";
import { becomesTrue, Event, SportsCubit, type SportsState } from "#/features/sports/offer";
import type { TicketBet } from "#/features/sports/tickets";
import { TicketCubit } from "./ticket-cubit";

const coldStartWait = 8000;
/** A bet whose price is not known for longer is locked until it is. */
const patience = 4000;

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

const outcomeIdsOf = (bet: TicketBet) =>
  bet.isCustomBet ? bet.selections.map((row) => row.outcomeId) : [bet.eventMarketOutcomeId];

/** Keeps the markets of one event's bets current until the returned function is called. */
function followEvent(offer: SportsCubit, slip: TicketCubit, id: number, outcomeIds: readonly number[]) {
  const copy = offer.copyWith(id, outcomeIds);
  if (copy) return offer.follow(copy);

  const following = new Subscription();
  const late = timer(patience).subscribe(() => slip.checkEvent(id, Event.initial));
  following.add(late);
  void offer
    .untilFetched(id, () => !following.closed)
    .then((event) => {
      if (!event) return;
      late.unsubscribe();
      following.add(offer.follow(event));
      if (event.active === 1 && !event.hasStarted) slip.checkEvent(id, event);
      else slip.addStartedEvent(id);
    });
  return () => following.unsubscribe();
}

/** A list brings only an event's main market, and a page lets its copy go: the slip holds what its bets are on itself. */
function followBets(offer: SportsCubit, slip: TicketCubit) {
  const followed = new Map<string, { outcomes: string; leave: () => void }>();
  return merge(
    slip.states$,
    becomesTrue(() => offer.hasEvents.value),
  ).subscribe(() => {
    const { ticketBets, startedBets } = slip.current;
    const isOpen = (key: string) => ticketBets.has(key) && !startedBets.has(Number(key));
    for (const [key, { leave }] of followed) if (!isOpen(key) && followed.delete(key)) leave();
    if (!offer.hasEvents.peek()) return;
    for (const [key, bets] of ticketBets) {
      const [outcomeIds, before] = [bets.flatMap(outcomeIdsOf), followed.get(key)];
      const outcomes = outcomeIds.join();
      if (!isOpen(key) || before?.outcomes === outcomes) continue;
      followed.set(key, { outcomes, leave: followEvent(offer, slip, Number(key), outcomeIds) });
      before?.leave();
    }
  });
}

/**
 * Those of the lists, and events on the slip that are in none, as a promoted one may be: `followBets` asks for such an
 * event, and closes it if it is gone. Until it is known, it counts as open.
 */
function openEvents(offer: SportsCubit, slip: TicketCubit) {
  const { ticketBets, startedBets } = slip.current;
  const onSlip = [...ticketBets.keys()].map(Number).flatMap((id) => {
    const copy = offer.copyWith(id, []);
    const isOpen = copy ? copy.active === 1 && !copy.hasStarted : !startedBets.has(id);
    return isOpen ? [[id, copy ?? Event.initial] as const] : [];
  });
  return new Map([...onSlip, ...offer.allEvents]);
}

/** Keeps the prematch slip in step with the offer, whichever page is in front. */
export function feedPrematchSlip() {
  const [offer, slip] = [SportsCubit.instance, TicketCubit.instance];
  const feeding = new Subscription();
  feeding.add(offer.states$.subscribe((state) => forward(state, slip)));
  feeding.add(followBets(offer, slip));

  // The offer and the restored slip may get ready in either order.
  const coldStart = merge(
    becomesTrue(() => offer.hasEvents.value),
    slip.states$,
  ).pipe(
    startWith(undefined),
    filter(() => slip.current.coldStart && offer.hasEvents.peek()),
    take(1),
    tap(() => slip.catchUp(offer.allEvents)),
    delay(coldStartWait),
  );
  const coldStarts = slip.takenOver$.pipe(
    startWith(undefined),
    switchMap(() => coldStart),
  );
  feeding.add(coldStarts.subscribe(() => slip.coldStartCheck(openEvents(offer, slip))));
  return feeding;
}
