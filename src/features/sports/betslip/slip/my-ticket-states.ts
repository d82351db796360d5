/** Those at which a panel may open. */
const newsTags = [
  "createTicketLoading",
  "createTicketLoaded",
  "createTicketError",
  "reOffered",
  "ticketCanceled",
] as const;

const values = [
  "initial",
  "update",
  "betAdded",
  "betRemoved",
  "betRemovedAll",
  "ruleUpdate",
  "calculateTicketError",
  "hideBottomWidget",
  "showBottomWidget",
  ...newsTags,
] as const;

/** Names the last change of a slip. Tags are events: one edit emits several, so hear them on `states$`. */
export type MyTicketStates = (typeof values)[number];
export type NewsTag = (typeof newsTags)[number];

export const MyTicketStates = {
  fromText: (text: string): MyTicketStates => values.find((tag) => tag === text) ?? "initial",
  isNews: (tag: MyTicketStates): tag is NewsTag => newsTags.some((each) => each === tag),
};
