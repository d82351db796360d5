export { BonusRestApiDataProvider, type PreWithdrawalBonus } from "./client/bonus-rest-api-data-provider";
export { DepositNewSelectableBonusWidget } from "./deposit/bonus-cards";
export { DepositBonusModel } from "./deposit/deposit-bonus-model";
export { showOngoingBonusDialog } from "./deposit/ongoing-bonus-dialog";
export { SelectableBonusItem } from "./deposit/selectable-bonus-item";
export { BonusPopupModel } from "./popups/bonus-popup-model";
export { BonusItem } from "./records/bonus-item";

export const loadBalanceBonusSection = () => import("./history/balance-bonus-section");
export const loadBonusHistoryScreen = () => import("./history/bonus-history-screen");
export const loadBonusesStart = () => import("./start-bonuses");
export const loadCashDepositBonusScreen = () => import("./deposit/cash-deposit-bonus-screen");
