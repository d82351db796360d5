import { SportsCubit } from "#/features/sports/offer";
import { SportsbookLocale } from "#/texts";
import { announce } from "#/ui";

/** After a choice that changes the calendar's list, for whoever does not see how long it has become. */
export function announceLength() {
  const events = SportsCubit.instance.prematchEvents.peek().flat();
  announce(SportsbookLocale.current.resultsFound(events.length));
}
