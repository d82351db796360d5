import { computed } from "@preact/signals";
import { EMPTY, filter, interval, merge, of, skip, Subscription, switchMap } from "rxjs";
import { BaseModel, instanceOf, isRefusal, latestWins, succeeds } from "#/core";
import { appLifecycleSubject, isForeground, log } from "#/platform";
import { currentPlayer, type NotificationItem, playerSignal, showPlatformFailure, UserModel } from "#/session";
import { NotificationRestApiDataProvider } from "./notification-rest-api-data-provider";

const pollPeriod = 10_000;
const provider = () => NotificationRestApiDataProvider.instance;

/** The player's newest messages, and how many are unread. */
export class NotificationModel extends BaseModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #messages = playerSignal<readonly NotificationItem[]>([]);
  /** Deleted or about to be: a reload does not bring them back. */
  readonly #hiddenIds = playerSignal<readonly number[]>([]);
  readonly #newestList = latestWins(currentPlayer);
  readonly #newestCount = latestWins(currentPlayer);
  readonly #listeners = new Subscription();
  /** The server's last count, less what has been read here since. It includes messages beyond the first page. */
  readonly #serverCount = playerSignal(0);

  /** Newest first. */
  readonly notificationList = computed(() =>
    this.#messages.value.filter(({ id }) => !this.#hiddenIds.value.includes(id)),
  );
  readonly nrOfUnreadNotifications = playerSignal(0);
  /** Whether the last attempt to load the list succeeded. */
  readonly isListKnown = playerSignal(false);

  start() {
    const { authenticationSubject, accountActivated } = UserModel.instance;
    const moments = merge(of(0), interval(pollPeriod), appLifecycleSubject.pipe(skip(1))).pipe(filter(isForeground));
    const polls = authenticationSubject.pipe(switchMap((isLoggedIn) => (isLoggedIn ? moments : EMPTY)));
    this.#listeners.add(polls.subscribe(() => void this.getNrOfUnreadNotifications()));
    this.#listeners.add(accountActivated.subscribe(() => void this.refresh()));
  }

  dispose() {
    this.#listeners.unsubscribe();
  }

  /** A failure is thrown, and leaves the list as it was. */
  async getNotificationList() {
    if (UserModel.instance.visitor.peek() !== "player") return;
    await this.whileBusy(() =>
      this.#newestList(provider().getNotifications(), (messages) => {
        this.#messages.value = messages.toSorted((a, b) => b.createdDate.getTime() - a.createdDate.getTime());
        this.#recount();
        this.isListKnown.value = true;
      }).catch((failure: unknown) => {
        this.isListKnown.value = false;
        throw failure;
      }),
    );
  }

  /** The same, but silent: nobody waits for it. */
  async refresh() {
    await this.getNotificationList().catch((error: unknown) => log.warn("The messages were not loaded", error));
  }

  async getNrOfUnreadNotifications() {
    if (UserModel.instance.visitor.peek() !== "player") return;
    await this.#newestCount(provider().getUnreadCount(), (count) => {
      if (count > Math.max(this.#serverCount.peek(), this.nrOfUnreadNotifications.peek())) void this.refresh();
      this.nrOfUnreadNotifications.value = this.#serverCount.value = count;
    }).catch(() => undefined);
  }

  async setReadNotification({ id, isRead }: NotificationItem) {
    if (isRead) return;
    const isSamePlayer = UserModel.instance.watchPlayer();
    this.#mark(id, true);
    const saving = provider().setMessageToRead(id);
    const isSaved = await succeeds(saving);
    if (!isSamePlayer()) return;
    if (isSaved) this.#serverCount.value--;
    else {
      this.#mark(id, false);
      void saving.catch(showPlatformFailure);
    }
    this.#recount();
  }

  /** Takes a message out of the list, until it is either deleted or restored to its place. */
  setAside(message: NotificationItem) {
    const isSamePlayer = UserModel.instance.watchPlayer();
    this.#hiddenIds.value = [...this.#hiddenIds.peek(), message.id];
    const restore = () => {
      this.#hiddenIds.value = this.#hiddenIds.peek().filter((id) => id !== message.id);
      this.#recount();
    };
    return {
      restore,
      delete: async () => {
        if (isSamePlayer() && !(await this.#delete(message))) restore();
      },
    };
  }

  /** Stops at the first message that cannot be deleted. */
  deleteAll() {
    const isSamePlayer = UserModel.instance.watchPlayer();
    return this.whileBusy(async () => {
      for (const message of this.notificationList.peek()) if (!isSamePlayer() || !(await this.#delete(message))) break;
      await this.refresh();
    });
  }

  async #delete({ id, isRead }: NotificationItem) {
    try {
      await provider().deleteMessage(id);
    } catch (failure) {
      // After a lost answer, the list tells.
      const isKnown = !isRefusal(failure) && (await succeeds(this.getNotificationList()));
      if (!isKnown || this.#messages.peek().some((message) => message.id === id)) {
        void showPlatformFailure(failure);
        return false;
      }
    }
    if (!isRead) this.#serverCount.value--;
    this.#messages.value = this.#messages.peek().filter((message) => message.id !== id);
    this.#recount();
    return true;
  }

  #mark(id: number, isRead: boolean) {
    this.#messages.value = this.#messages
      .peek()
      .map((message) => (message.id === id ? { ...message, isRead } : message));
  }

  #recount() {
    this.nrOfUnreadNotifications.value = this.notificationList.peek().filter(({ isRead }) => !isRead).length;
  }
}
