import { Subject } from "rxjs";

export type TicketList =
  | "activePrematch"
  | "finalizedPrematch"
  | "activeLive"
  | "finalizedLive"
  | "prepared"
  | "retail";

/** Names a list of the history that is out of date. The slips tell it; the list reloads if it is showing. */
export const ticketListChanged = new Subject<TicketList>();
