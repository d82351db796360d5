export { PromoWidgetList } from "./page/promo-widget-list";
export { findLinkedPromo, selectLinkedCategory } from "./promo-links";

/**
 * The loaders below import a module only when called, so an import of this index does not pull in
 * the screens through them. Each resolves to the whole module, not to its component.
 */
export const loadAffiliateLandingPageScreen = () => import("./landing/affiliate-landing-page-screen");
export const loadPromoDetailsScreen = () => import("./details/promo-details-screen");
export const loadPromoTcScreen = () => import("./details/promo-tc-screen");
export const loadPromotionsPage = () => import("./page/promotions-page");
export const loadPromotionsScreen = () => import("./page/promotions-screen");
export const loadPromotionsStart = () => import("./start-promotions");
export const loadTNLBonusScreen = () => import("./landing/tnl-bonus-screen");
