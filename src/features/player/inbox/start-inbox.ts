/*
 * Starts the unread polling and the push service on their shared instances.
 */
import { NotificationModel } from "./messages/notification-model";
import { PushNotificationService } from "./push/push-notification-service";

export default function startInbox() {
  NotificationModel.instance.start();
  PushNotificationService.instance.start();
}
