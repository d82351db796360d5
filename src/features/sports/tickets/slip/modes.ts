export type TicketMode = "single" | "system" | "combo";

/** The "type" of a prematch ticket body. */
export const ticketModeString = { single: "Single", system: "System", combo: "Combo" } as const;

/** Online: paid from the player's account. Agency: the player gets a code to pay in a shop. */
export type BetPlacementMode = "online" | "agency";
