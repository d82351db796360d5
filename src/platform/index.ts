export {
  connectivitySubject,
  isForeground,
  nextSeen,
  appLifecycleSubject,
  otherTabWrites,
  watchLifecycle,
  type AppLifecycleState,
} from "./lifecycle";
export {
  getDeviceID,
  isLandscape,
  isLargeScreen,
  isPhone,
  leaveFullScreen,
  lockOrientation,
  nextPaint,
  setDeviceOrientations,
  viewport,
  widestApp,
} from "./device";
export { awaitReturn } from "./frames/await-return";
export { frameActivity } from "./frames/frame-activity";
export { PlatformWebView } from "./frames/platform-web-view";
export { handOverReturn, mayBeReturn } from "./frames/returns";
export { callService, feedEndpoint, setGateway, viaGateway } from "./gateway";
export { log } from "./log";
export { oneTabAtATime } from "./one-tab-at-a-time";
export { blockedAddresses, openExternally, parseAddress } from "./outgoing";
export { claimForPage } from "./page-claim";
export { type Box, openBox } from "./storage/boxes";
export { SecureStorageService } from "./storage/secure-storage-service";
export { StorageService } from "./storage/storage-service";
export { firebaseTelemetry, httpTelemetry } from "./telemetry/transports";
export { reportError, telemetry } from "./telemetry/telemetry";
export { type FirebaseSettings, firebaseApp } from "./firebase";
export { uuid } from "./uuid";
export { Camera, type CameraFacing, captureFrame, requestCameraPermission, watchDeviceTurn } from "./camera";
export { pickFile, pictureSize } from "./files";
export { keepAppOnDevice, restartWithNewestRelease } from "./installation";
export { type BiometricAuthResponse, biometrics } from "./biometrics";
export { type Coordinates, distanceBetween, getPosition, type PositionFailure } from "./position";
export { keepScreenAwake } from "./wake-lock";
export { notificationPermission } from "./push/notification-permission";
export { keptPushMessages, type PushMessage } from "./push/push-message";
export { eventStreamPush, firebasePush } from "./push/transports";
