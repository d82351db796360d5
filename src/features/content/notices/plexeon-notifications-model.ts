import { signal } from "@preact/signals";
import { instanceOf, parseDateTime, untilAnswered } from "#/core";
import { PlexeonRestApiDataProvider } from "../client/plexeon-rest-api-data-provider";
import { PlexeonNotificationPages, PlexeonNotificationsResponse } from "./plexeon-notifications-response";

function isInItsWindow({ startDate, endDate }: PlexeonNotificationsResponse) {
  const [start, now, end] = [parseDateTime(startDate), new Date(), parseDateTime(endDate)];
  return start !== undefined && end !== undefined && start <= now && now <= end;
}

/** The operator's one banner. It is loaded once a run, and dismissed page by page until the next. */
export class PlexeonNotificationsModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly notification = signal(PlexeonNotificationsResponse.initial);
  /** The platform's page names, in lower case. */
  readonly #affectedPages = signal<readonly string[]>([]);

  async getNotifications() {
    const notification = await untilAnswered(() => PlexeonRestApiDataProvider.instance.getNotifications());
    if (!notification) return;
    this.notification.value = notification;
    this.#affectedPages.value = isInItsWindow(notification) ? notification.pages.map((page) => page.toLowerCase()) : [];
  }

  isNotificationNeeded(page: PlexeonNotificationPages) {
    return this.#affectedPages.value.includes(PlexeonNotificationPages[page].toLowerCase());
  }

  dismissPage(page: PlexeonNotificationPages) {
    const dismissed = PlexeonNotificationPages[page].toLowerCase();
    this.#affectedPages.value = this.#affectedPages.peek().filter((name) => name !== dismissed);
  }
}
