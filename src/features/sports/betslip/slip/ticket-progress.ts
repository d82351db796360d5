import type { BetPlacementMode, ReOfferTicket, TicketPlacementResult } from "#/features/sports/tickets";
import type { MyTicketStates } from "./my-ticket-states";

/** What has become of the last ticket. All but the last are also what the result panel shows. */
export type TicketProgress =
  /** It is on its way, or the request for its agency code is. */
  | { readonly mode: "loading"; readonly betMode: BetPlacementMode }
  | { readonly mode: "error"; readonly errorMessage: string }
  /** The platform has taken it, and may yet refuse it. */
  | { readonly mode: "pending" }
  | { readonly mode: "loaded"; readonly ticketSerial: string; readonly ticketPlacementResult: TicketPlacementResult }
  | { readonly mode: "reOffer"; readonly reOfferTicket: ReOfferTicket }
  /** The platform is being told that the player does not want its re-offer. */
  | { readonly mode: "declining" };

/** The tag with which a slip announces each. */
export const progressTags: Readonly<Record<TicketProgress["mode"], MyTicketStates>> = {
  loading: "createTicketLoading",
  error: "createTicketError",
  pending: "createTicketLoaded",
  loaded: "createTicketLoaded",
  reOffer: "reOffered",
  declining: "initial",
};
