export { PlexeonAgencyPromo, type PlexeonTolvariInfo } from "./agency-page/plexeon-agency-page";
export { PlexeonRestApiDataProvider } from "./client/plexeon-rest-api-data-provider";
export { PlexeonRestApiRequestHandler } from "./client/plexeon-rest-api-request-handler";
export type { ServerClock } from "./client/server-clock";
export { checkConditionBonuses } from "./display-rules/check-conditions";
export { byPriority, checkSchedule } from "./display-rules/schedule";
export type { PlexeonNotificationPages } from "./notices/plexeon-notifications-response";
export { PlexeonSystemNotificationWidget } from "./notices/plexeon-system-notification-widget";
export { PlayerDataModel } from "./player-data/player-data-model";
export { PlexeonModel } from "./plexeon-model";
export type { PlexeonBonus } from "./promos/plexeon-bonus";
export type { PlexeonCategory } from "./promos/plexeon-category";
export type { PlexeonFreebie } from "./promos/plexeon-freebie";
export type { PlexeonLabel } from "./promos/plexeon-label";
export type { Accordion, PlexeonPromo, PlexeonPromoCTAButton, Step } from "./promos/plexeon-promo";
export type { PromoDetailsScreenArguments } from "./promos/promo-details-screen-arguments";
export { onSliderCTAButtonTap } from "./sliders/on-slider-cta-button-tap";
export {
  type MarketOutcome,
  PlexeonSlider,
  type PlexeonSliderPage,
  type PlexeonSliderType,
} from "./sliders/plexeon-slider";
export { getButtonText } from "./sliders/slider-button";
export { SliderListWidget } from "./sliders/slider-list-widget";
export { startContent } from "./start-content";
export { htmlToText } from "./static-pages/html-to-text";
export type { PlexeonStaticPage, StaticPageEnum } from "./static-pages/plexeon-static-page";
export { PlexeonStaticPageModel } from "./static-pages/plexeon-static-page-model";

export const loadTermsAndConditionWidget = () => import("./static-pages/terms-and-condition-widget");
