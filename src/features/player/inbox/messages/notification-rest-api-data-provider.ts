import { encodedPath, instanceOf, parseJsonToInt, type RequestOptions } from "#/core";
import {
  ComtradeDataProvider,
  ExpiryAwareRequestHandler,
  type NotificationItem,
  NotificationsResponse,
  UserRestApiDataProvider,
} from "#/session";

const reported = { callExceptionHandler: true };

/** The messages and pop-ups of the player-account platform. */
export class NotificationRestApiDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  protected override get api() {
    return ExpiryAwareRequestHandler.instance;
  }

  /** The first page. A failure shows its dialog and gives none. */
  getNotifications() {
    return this.#list("/messages", { PageSize: "20", PageNumber: "1" });
  }

  /** A failure shows its dialog and gives none. */
  getPopUpMessages(skipDynamic: boolean) {
    return this.#list("/message/popups", { SkipDynamic: skipDynamic });
  }

  /** A failure is silent, and thrown. */
  getUnreadCount() {
    return this.handleCall(() => this.#count("unreadCount"));
  }

  /** A failure is silent, and gives 0. */
  async getPopupUnreadCount() {
    return (await this.handleCall(() => this.#count("unreadPopupCount"), { ignoreErrors: true })) ?? 0;
  }

  confirmPopup(actionId: number) {
    return UserRestApiDataProvider.instance.confirmPopup(actionId);
  }

  async setMessageToRead(id: number) {
    const options = { queryParams: { Type: "Read" }, isRepeatable: true };
    await this.handleCall(() => this.api.send("put", encodedPath`/message/${id}`, options), reported);
  }

  async deleteMessage(id: number) {
    await this.handleCall(() => this.api.send("delete", encodedPath`/message/${id}`, { isRepeatable: true }), reported);
  }

  async #count(key: string) {
    return parseJsonToInt(await this.api.send("get", "/message/unread-count"), key);
  }

  async #list(path: string, queryParams: RequestOptions["queryParams"]): Promise<readonly NotificationItem[]> {
    const ask = async () => NotificationsResponse.fromJson(await this.api.send("get", path, { queryParams })).messages;
    return (await this.handleCall(ask, { ...reported, ignoreErrors: true })) ?? [];
  }
}
