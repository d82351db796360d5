export { LimitsModel } from "./limits/limits-model";
export { startRealityCheck } from "./reality-check/reality-check-service";

export const loadCloseAccountScreen = () => import("./closing/close-account-screen");
export const loadLimitScreen = () => import("./limit-screen");
export const loadReopenAccountFormScreen = () => import("./reopening/reopen-account-form-screen");
