import { NavigationCubit } from "#/features/sports/kit";
import type { Event, LiveMatch } from "#/features/sports/offer";
import { lazyView, type Stack } from "#/navigation";
import { loadEventDetailsScreen, loadMatchDetailsScreen } from "./loaders";

const EventDetailsScreen = /* @__PURE__ */ lazyView(loadEventDetailsScreen);
const MatchDetailsScreen = /* @__PURE__ */ lazyView(loadMatchDetailsScreen);

/** Opens an event's page on a tab's stack, by default the current one. Settles when the page has closed. */
export const openEventDetails = (event: Event, stack: Stack = NavigationCubit.instance.currentStack) =>
  stack.push({
    kind: "page",
    name: "eventDetailsScreen",
    address: event.isNotInitial ? `/pariu-sportiv/${event.id}` : undefined,
    View: ({ close }) => <EventDetailsScreen event={event} stack={stack} close={close} />,
  });

/** The same for a live match. */
export const openMatchDetails = (match: LiveMatch, stack: Stack = NavigationCubit.instance.currentStack) =>
  stack.push({
    kind: "page",
    name: "matchDetailsScreen",
    address: `/meci-live/${encodeURIComponent(match.idMatch)}`,
    View: ({ close }) => <MatchDetailsScreen match={match} stack={stack} close={close} />,
  });
