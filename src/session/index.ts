export { ComtradeDataProvider, ExpiryAwareRequestHandler } from "./account/comtrade-data-provider";
export { bearer, UserRestApiRequestHandler } from "./account/user-rest-api-request-handler";
export { UserRestApiDataProvider } from "./account/user-rest-api-data-provider";
export { AutoExclusionRestApiDataProvider } from "./eligibility/exclusion-registry";
export {
  ComtradeErrorMessage,
  isForAccountState,
  LoginEndedException,
  platformReason,
  showPlatformFailure,
  withPlatformReason,
} from "./errors/comtrade-rest-api-exception-handler";
export { showErrorDialog, showErrorRetryDialog, showPlatformError } from "./errors/error-dialog";
export { CtGameRestApiDataProvider } from "./games/ct-game-rest-api-data-provider";
export { StoredLogin } from "./login/stored-login";
export { playerSignal } from "./player-signal";
export { ExclusionType } from "./records/exclusion-type";
export { type ActionResponse, NotificationItem, NotificationsResponse } from "./records/notification-item";
export { UserConsent, type UserConsentType } from "./records/user-consent";
export { UserProfile } from "./records/user-profile";
export { ValidationNeededField } from "./records/validate-player-response";
export { currentPlayer, UserModel } from "./user-model";
