export { buildBetButtonGrid, Button, CornerIndicator, SimpleButton } from "./buttons/button";
export { ChipListWidget } from "./buttons/chip-list-widget";
export { FavoriteWidget } from "./buttons/favorite-widget";
export { CustomInputField } from "./fields/custom-input-field";
export { formatSportDate } from "./format-sport-date";
export { CardFrameWidget, getTopOfferCardColor, ListViewTitleHeaderWidget, StatusIcon } from "./lists/cards";
export { InformationPairContainer } from "./lists/information-pair-container";
export { CustomListViewItem, OpenableListViewItemWidget } from "./lists/openable-list-view-item-widget";
export { PaginatedList } from "./lists/paginated-list";
export { useScrollDirection } from "./lists/use-scroll-direction";
export { showSimpleDialog } from "./messages/simple-dialog";
export { copyToClipBoard, SnackBarBuilder } from "./messages/snack-bar-builder";
export { IsShown } from "./pages/shown";
export { BackButton, SportPage } from "./pages/sport-page";
export { SwipePages } from "./pages/swipe-pages";
export {
  type AppScreen,
  type DeepLinkNavigation,
  NavigationCubit,
  type NavigationState,
} from "./tabs/navigation-cubit";
