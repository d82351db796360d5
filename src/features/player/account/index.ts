export { UserInfoHeaderWidget } from "./hub/user-info-header-widget";
export { phoneVerifyNumber } from "./phone/phone-verification";

export const loadAccountStart = () => import("./start-account");
export const loadConsentManagementScreen = () => import("./consent/consent-management-screen");
export const loadMyAccountScreen = () => import("./hub/my-account-screen");
export const loadPersonalInfoScreen = () => import("./personal-data/personal-info-screen");
export const loadSettingsScreen = () => import("./settings/settings-screen");
export const loadUnsubscribeScreen = () => import("./unsubscribe/unsubscribe-screen");
