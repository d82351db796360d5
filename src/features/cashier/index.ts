export const loadCashierStart = () => import("./start-cashier");
export const loadDepositScreen = () => import("./deposit/deposit-screen");
export const loadQuickDepositSheet = () => import("./deposit/quick-deposit-sheet");
export const loadWithdrawalScreen = () => import("./withdrawal/withdrawal-screen");
export const loadWithdrawalSheet = () => import("./withdrawal/withdrawal-sheet");
