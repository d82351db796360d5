export { showTicketHistoryItemModalBottomSheet } from "./details/open-ticket";

/**
 * Imported on call, so each screen's code stays out of the first load.
 */
export const loadTicketScreen = () => import("./lists/ticket-screen");
export const loadTicketHistoryStart = () => import("./start-ticket-history");
