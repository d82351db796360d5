export { dropStrayTaps, forgetTap } from "./double-taps";
export { FirstScreen } from "./first-screen";
export { DownloadFailed, lazyView, viewStates } from "./lazy-view";
export { loadView } from "./loaded-views";
export { MainScreenPage } from "./main-screen-page";
export {
  NavigatorService,
  openRoute,
  openRouteNamed,
  route,
  routeAt,
  type ScreenProps,
  type Screens,
} from "./navigator-service";
export { type RouteArgs, type RouteName, RoutePath } from "./routes";
export { type Closable, type Content, type Layer, Stack } from "./stack";
export {
  KeptPage,
  OnceSeen,
  StackView,
  useBack,
  useIsInPage,
  useIsOnTop,
  useReturn,
  useWhenOnTop,
  useWhileOnTop,
  useLayer,
  useLayerTextId,
  useLayerTitleId,
} from "./stack-view";
