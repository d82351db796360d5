import type { ComponentProps } from "preact";
import { LiveTicketCubit, TicketCubit, useBarReturn } from "#/features/sports/betslip";
import { EventCard, MatchCardWidget } from "#/features/sports/events";
import type { Event, LiveMatch } from "#/features/sports/offer";
import type { Stack } from "#/navigation";
import { type Group, GroupedList } from "./grouped-list";
import { ListScroller } from "./list-scroller";
import css from "./lists.module.css";

type ScrollerProps = Omit<ComponentProps<typeof ListScroller>, "onDirection">;

/** The slip's bar gives way while the player scrolls on, and returns when they scroll back. */
function SlipScroller({ slip, ...props }: ScrollerProps & { slip: TicketCubit | LiveTicketCubit }) {
  useBarReturn(slip);
  return <ListScroller {...props} onDirection={(to) => slip.showHideBottomWidgetDependingOnScroll(to)} />;
}

export const PrematchScroller = (props: ScrollerProps) => <SlipScroller {...props} slip={TicketCubit.instance} />;
export const LiveScroller = (props: ScrollerProps) => <SlipScroller {...props} slip={LiveTicketCubit.instance} />;

/** `stack` is where the cards open their details, if not on the current tab. */
interface ListProps<Item> {
  groups: readonly Group<Item>[];
  stack?: Stack;
}

export const EventList = ({ groups, stack }: ListProps<Event>) => (
  <GroupedList groups={groups} keyOf={({ id }) => id} card={(event) => <EventCard event={event} stack={stack} />} />
);

export const MatchList = ({ groups, stack }: ListProps<LiveMatch>) => (
  <GroupedList
    class={css.matches}
    groups={groups}
    keyOf={({ idMatch }) => idMatch}
    card={({ idMatch }) => <MatchCardWidget matchId={idMatch} stack={stack} />}
  />
);
