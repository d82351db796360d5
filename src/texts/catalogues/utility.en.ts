import type { Catalogue } from "./catalogue";
import type ro from "./utility.ro";

const en: Catalogue<typeof ro> = {
  emptyPlaceholderWidgetMessage: "There are no elements to show.",
  menu: "Menu",
  search: "Search",
  language: "Language",
  close: "Close",
  open: "Open",
  opensInNewTab: "This page opens in a new tab.",
  back: "Back",
  clear: "Clear the text",
  delete: "Delete",
  share: "Share",
  reveal: "Show",
  conceal: "Hide",
  favorite: "Favourite",
  loading: "Loading",
  loadFailed: "We could not load this.\nCheck your internet connection.",
  tryAgain: "Try again",
  copyFailed: "The text could not be copied.",
  noThousandsSeparator: "Enter the amount without a thousands separator, for example 5000.",
  zoomIn: "Zoom in",
  zoomOut: "Zoom out",
  map: "Map",
  myLocation: "My location",
  cameraShutter: "Take the picture",
  cameraFlash: "Flash",
  cameraSwitch: "Switch the camera",
  cameraUnavailable: "The camera could not be started.",
  allowCameraInSettings: "Allow this site to use the camera in the browser’s settings.",
  allowNotificationsInSettings:
    "Notifications are blocked. You can allow them for this site in the browser’s settings.",
  pushConsentStands: "You have agreed to push notifications, but they are off on this device.",
  withdrawPushConsent: "Withdraw the push consent",
  notificationsUnavailable:
    "This browser cannot receive push notifications. On an iPhone, first add the app to the home screen.",
  allowLocationInSettings: "Allow this site to use your location in the browser’s settings.",
};

export default en;
