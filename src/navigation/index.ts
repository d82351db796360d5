export { Guarded, lazyView, viewStates } from "./lazy-view";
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
export { type LoginScreenArguments, type RouteArgs, type RouteName, RoutePath, routeNamed } from "./routes";
export { type Closable, type Content, type Layer, Stack, type StackChange } from "./stack";
export { KeptPage, StackView, useBack, useIsOnTop, useLayer, useLayerTitleId } from "./stack-view";
