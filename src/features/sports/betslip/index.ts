export { announceCount } from "./bars/announce-count";
export { SlipBars } from "./bars/slip-bars";
export { useBarReturn } from "./bars/use-bar-return";
export { LiveBetBuilderCubit } from "./builder/live-bet-builder-cubit";
export { PrematchBetBuilderCubit } from "./builder/prematch-bet-builder-cubit";
export { LiveTicketCubit } from "./live/live-ticket-cubit";
export { TicketCubit } from "./prematch/ticket-cubit";
export { LocateAgencyButton } from "./result/locate-agency-button";
export { openLiveTicketBottomSheet } from "./sheet/live-ticket-bottom-screen";
export { showOverrideBetsDialog } from "./sheet/slip-dialogs";
export { openTicketBottomSheet } from "./sheet/ticket-bottom-screen";

/**
 * The start module is fetched through this call instead of a static export, so importing this
 * index does not ask for it. The promise is rejected if loading fails; after success, later calls
 * give the same module.
 */
export const loadBetslipStart = () => import("./start-betslip");
