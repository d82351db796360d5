import { useLayoutEffect } from "preact/hooks";
import { useIsOnTop } from "#/navigation";
import type { LiveTicketCubit } from "../live/live-ticket-cubit";
import type { TicketCubit } from "../prematch/ticket-cubit";

/**
 * For a list that puts the slip's bar away while the player scrolls on. When the list gives way to another page, or to
 * another `tab` of its own, the bar returns: there may be nothing to scroll back.
 */
export function useBarReturn(slip: TicketCubit | LiveTicketCubit, tab?: string) {
  const isOnTop = useIsOnTop();
  useLayoutEffect(() => () => slip.showHideBottomWidgetDependingOnScroll("forward"), [slip, isOnTop, tab]);
}
