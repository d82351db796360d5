const statuses = [
  "accepted",
  "afterClosed",
  "cancelled",
  "cashouted",
  "closed",
  "lost",
  "open",
  "paidout",
  "payedout",
  "pending",
  "prepared",
  "rejected",
  "won",
  "undefined",
] as const;

/** The state of a ticket, a unit or a bet. */
export type TicketHistoryItemStatus = (typeof statuses)[number];

export const TicketHistoryItemStatus = {
  fromText: (text: string): TicketHistoryItemStatus =>
    statuses.find((status) => status.toLowerCase() === text.toLowerCase()) ?? "undefined",

  /** The groups of a live system carry a number instead. */
  fromCode: (code: number): TicketHistoryItemStatus => (code === 10 ? "won" : code === 15 ? "lost" : "undefined"),

  toQueryParamString: (list: readonly TicketHistoryItemStatus[]) => list.join(",").toUpperCase(),
};

const resolutions = ["won", "lost", "canceled", "open", "voided"] as const;

/** The state of one part of a custom bet. */
export type SelectionResolution = (typeof resolutions)[number];

export const SelectionResolution = {
  fromText: (text: string): SelectionResolution => resolutions.find((each) => each === text.toLowerCase()) ?? "open",
};

/** Where a ticket came from. */
export type TicketHistoryItemType = "prematch" | "live" | "prepared" | "retail";

export const TicketHistoryItemType = { canRecreatePrematchTicket: (type: TicketHistoryItemType) => type !== "live" };
