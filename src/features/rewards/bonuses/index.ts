export { BonusRestApiDataProvider, type PreWithdrawalBonus } from "./client/bonus-rest-api-data-provider";
export { DepositNewSelectableBonusWidget } from "./deposit/bonus-cards";
export { DepositBonusModel } from "./deposit/deposit-bonus-model";
export { showOngoingBonusDialog } from "./deposit/ongoing-bonus-dialog";
export { SelectableBonusItem } from "./deposit/selectable-bonus-item";
export { BonusItem } from "./records/bonus-item";
