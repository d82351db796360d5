export { ZendeskRestApiDataProvider } from "./assistance/zendesk-rest-api-data-provider";
export { ChatModel, showChatDialog } from "./chat/chat-model";
export { DrawerLicenseInformationWidget } from "./licence/drawer-license-information-widget";
export { ResponsibleGamingIcons } from "./licence/responsible-gaming-icons";
export { loadStaticPage } from "./pages/load-static-page";

export const loadAssistantScreen = () => import("./assistance/assistant-screen");
export const loadChatScreen = () => import("./chat/chat-screen");
export const loadFaqScreen = () => import("./faq/faq-screen");
export const loadLicenseScreen = () => import("./licence/license-screen");
export const loadMaintenanceScreen = () => import("./maintenance/maintenance-screen");
export const loadRulesScreen = () => import("./rules/rules-screen");
export const loadSimpleWebViewScreen = () => import("./pages/simple-web-view-screen");
export const loadTermsAndConditionsScreen = () => import("./terms/terms-and-conditions-screen");
