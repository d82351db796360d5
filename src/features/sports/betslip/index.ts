export { LiveBetBuilderCubit, type LiveBetBuilderState } from "./builder/live-bet-builder-cubit";
export { PrematchBetBuilderCubit, type PrematchBetBuilderState } from "./builder/prematch-bet-builder-cubit";
export { LiveTicketCubit } from "./live/live-ticket-cubit";
export { TicketCubit } from "./prematch/ticket-cubit";
export { showOverrideBetsDialog } from "./sheet/slip-dialogs";
export type { MyTicketStates } from "./slip/my-ticket-states";
export type { ScrollDirection } from "./slip/slip-values";

export const loadBetslipStart = () => import("./start-betslip");
