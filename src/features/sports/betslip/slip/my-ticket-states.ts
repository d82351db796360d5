const placementTags = ["createTicketLoading", "createTicketLoaded", "createTicketError", "reOffered"] as const;

const values = [
  "initial",
  "update",
  "betAdded",
  "betRemoved",
  "betRemovedAll",
  "ruleUpdate",
  "calculateTicketError",
  "ticketCanceled",
  "hideBottomWidget",
  "showBottomWidget",
  ...placementTags,
] as const;

/** Names the last change of a slip. Tags are events: one edit emits several, so hear them on `states$`. */
export type MyTicketStates = (typeof values)[number];
export type PlacementTag = (typeof placementTags)[number];

export const MyTicketStates = {
  fromText: (text: string): MyTicketStates => values.find((tag) => tag === text) ?? "initial",
  isPlacement: (tag: MyTicketStates): tag is PlacementTag => placementTags.some((each) => each === tag),
  /** Those at which a screen opens a panel. */
  isNews: (tag: MyTicketStates): boolean => MyTicketStates.isPlacement(tag) || tag === "ticketCanceled",
};
