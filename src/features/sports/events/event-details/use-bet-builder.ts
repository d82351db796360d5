import { useEffect } from "preact/hooks";
import { PrematchBetBuilderCubit } from "#/features/sports/betslip";
import type { Event } from "#/features/sports/offer";
import { useIsOnTop } from "#/navigation";
import type { EventDetailsCubit } from "./event-details-cubit";

/** Puts the event's unfinished picks aside, for its next opening. */
export function releaseBetBuilder({ id }: Event) {
  const builder = PrematchBetBuilderCubit.instance;
  if (builder.currentEvent.id !== id) return;
  builder.saveUnfinishedBetBuilder();
  builder.clearOutcomes();
}

/** There is one builder, and several tabs can have an event open: it goes to the page in front. */
export function useBetBuilder(details: EventDetailsCubit, isBuilderTab: boolean) {
  const isInFront = useIsOnTop() && Boolean(details.betBuilderOutcomeIds.value?.size);
  useEffect(() => {
    if (!isInFront) return;
    const [builder, event] = [PrematchBetBuilderCubit.instance, details.event.peek()];
    if (builder.currentEvent.id !== event.id) releaseBetBuilder(builder.currentEvent);
    builder.restoreUnfinishedBetBuilder(event, details.sport.peek());
    if (isBuilderTab) builder.showBottomSheetWidget();
    else builder.hideBottomSheetWidget();
  }, [details, isInFront, isBuilderTab]);
}
