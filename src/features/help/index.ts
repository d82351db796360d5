export const loadMaintenanceScreen = () => import("./maintenance/maintenance-screen");
export const loadTermsAndConditionsScreen = () => import("./terms/terms-and-conditions-screen");
