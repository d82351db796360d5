/*
 * Sends the inbox's requests through the handler that the `api` getter supplies, wrapped in
 * `handleCall`, and hands back decoded values. The two lists share a helper that unpacks the
 * response into its messages, and the two counts share one that picks a number out of the answer.
 * Confirming a pop-up goes to the user provider instead.
 */
import { encodedPath, instanceOf, parseJsonToInt, type RequestOptions } from "#/core";
import {
  ComtradeDataProvider,
  ExpiryAwareRequestHandler,
  NotificationsResponse,
  UserRestApiDataProvider,
} from "#/session";

/** The messages and pop-ups of the player-account platform. Every failure is silent, and thrown. */
export class NotificationRestApiDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  protected override get api() {
    return ExpiryAwareRequestHandler.instance;
  }

  /** The first page. */
  getNotifications() {
    return this.#list("/messages", { PageSize: "20", PageNumber: "1" });
  }

  getPopUpMessages(skipDynamic: boolean) {
    return this.#list("/message/popups", { SkipDynamic: skipDynamic });
  }

  getUnreadCount() {
    return this.handleCall(() => this.#count("unreadCount"));
  }

  getPopupUnreadCount() {
    return this.handleCall(() => this.#count("unreadPopupCount"));
  }

  confirmPopup(actionId: number) {
    return UserRestApiDataProvider.instance.confirmPopup(actionId);
  }

  async setMessageToRead(id: number) {
    // Marking a message twice leaves the same state as marking it once, hence the repeatable flag.
    const options = { queryParams: { Type: "Read" }, isRepeatable: true };
    await this.handleCall(() => this.api.send("put", encodedPath`/message/${id}`, options));
  }

  async deleteMessage(id: number) {
    await this.handleCall(() => this.api.send("delete", encodedPath`/message/${id}`, { isRepeatable: true }));
  }

  /**
   * Both counts come from the same path, and `key` picks one of them out of the answer.
   */
  async #count(key: string) {
    return parseJsonToInt(await this.api.send("get", "/message/unread-count"), key);
  }

  #list(path: string, queryParams: RequestOptions["queryParams"]) {
    return this.handleCall(
      async () => NotificationsResponse.fromJson(await this.api.send("get", path, { queryParams })).messages,
    );
  }
}
