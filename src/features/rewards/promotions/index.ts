export { PromoWidgetList } from "./page/promo-widget-list";
