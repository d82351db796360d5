export { MarketingAssistantDataProvider } from "./assistant/marketing-assistant-data-provider";
export { AnalyticsService } from "./events/analytics-service";
export { FacebookSDKService } from "./events/facebook-sdk-service";
export { IncomeAccessService } from "./events/income-access-service";
export { FastTrackService } from "./fast-track-service";
export { startMarketing } from "./start-marketing";
