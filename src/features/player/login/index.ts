export { BiometricModel } from "./biometrics/biometric-model";
export { askForPasswordDialog } from "./passwords/ask-for-password-dialog";
export { checkPassword } from "./passwords/check-password";

export const loadLoginStart = () => import("./start-login");
export const loadLoginScreen = () => import("./sign-in/login-screen");
/** Needs `UserModel.passwordToken`. */
export const loadForgotPasswordScreen = () => import("./passwords/forgot-password-screen");
export const loadChangePasswordWidget = () => import("./passwords/change-password-widget");
export const loadBiometricSettingsScreen = () => import("./biometrics/biometric-settings-screen");
