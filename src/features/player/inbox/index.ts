export { NotificationModel } from "./messages/notification-model";
export { NotificationRestApiDataProvider } from "./messages/notification-rest-api-data-provider";
export { PushNotificationService } from "./push/push-notification-service";

export const loadInboxStart = () => import("./start-inbox");
export const loadNotificationScreen = () => import("./messages/notification-screen");
