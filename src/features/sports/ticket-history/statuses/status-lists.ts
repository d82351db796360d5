import type { TicketHistoryItemStatus } from "#/features/sports/tickets";

type Statuses = readonly TicketHistoryItemStatus[];

export const activePrematchTicketHistoryItemStatuses: Statuses = ["accepted"];

/** Also the resolution of an active prematch ticket. */
export const activeLiveTicketHistoryItemStatuses: Statuses = ["open"];

export const finalizedLiveTicketHistoryItemStatuses: Statuses = [
  "closed",
  "afterClosed",
  "rejected",
  "lost",
  "payedout",
  "won",
];

/** A ticket that was cashed out or cancelled may still have the resolution "open". */
export const finalizedPrematchTicketHistoryItemResolutionStatuses: Statuses = ["open", "won", "lost"];
