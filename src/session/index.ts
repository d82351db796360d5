export { ComtradeDataProvider, ExpiryAwareRequestHandler } from "./account/comtrade-data-provider";
export { UserRestApiDataProvider } from "./account/user-rest-api-data-provider";
export { UserRestApiRequestHandler } from "./account/user-rest-api-request-handler";
export { AutoExclusionRestApiDataProvider, UserCnpStatus } from "./eligibility/exclusion-registry";
export { ComtradeErrorMessage, ComtradeRestApiExceptionHandler } from "./errors/comtrade-rest-api-exception-handler";
export { showErrorDialog, showErrorRetryDialog, showPlatformError } from "./errors/error-dialog";
export { NativeApiErrorMessages } from "./errors/native-api-error-messages";
export {
  CtGameRestApiDataProvider,
  type GameLaunchParams,
  type GetGameUrlResponse,
} from "./games/ct-game-rest-api-data-provider";
export { StoredLogin } from "./login/stored-login";
export { ExclusionType } from "./records/exclusion-type";
export { type ActionResponse, NotificationItem, NotificationsResponse } from "./records/notification-item";
export { TermsAndConditionsResponse } from "./records/terms-and-conditions-response";
export { UserConsent, type UserConsentType } from "./records/user-consent";
export { type Gender, UserProfile } from "./records/user-profile";
export { ValidatePlayerResponse, ValidationNeededField } from "./records/validate-player-response";
export { currentLogin, UserModel } from "./user-model";
