/*
 * Keeps the push switch in storage, listens for messages while the switch and the browser's
 * permission allow it, and links the device's token with the CRM. `start` ties this work to
 * logins, ready sessions and returns to the foreground, and collects kept messages after short
 * delays. Live and kept messages end in the same display step, which remembers the last id so that
 * one message is not shown twice in a row.
 */
import { filter, mergeMap, skip, Subscription, timer } from "rxjs";
import { settings } from "#/config";
import { instanceOf } from "#/core";
import { FastTrackService } from "#/features/marketing";
import {
  appLifecycleSubject,
  eventStreamPush,
  firebasePush,
  keptPushMessages,
  log,
  notificationPermission,
  type PushMessage,
  StorageService,
} from "#/platform";
import { currentPlayer, UserConsent, UserModel } from "#/session";
import { showNotificationMessageBox, showNotificationSettingsHelp } from "./push-dialogs";

const statusKey = "push_notification_status";

/**
 * Returning undefined lets a failed token call go on as "no token" instead of rejecting.
 */
function warn(failure: unknown) {
  log.warn("The push service failed", failure);
  return undefined;
}

/** The player's push switch, the messages that come, and this device's link with the CRM. */
export class PushNotificationService {
  static get instance() {
    return instanceOf(this);
  }

  readonly #transport = settings.firebase ? firebasePush(settings.firebase) : eventStreamPush(settings.pushHost);
  readonly #listeners = new Subscription();
  #messages?: Subscription;
  #lastShownId = "";

  /** The stored switch; undefined before the first decision. */
  get status() {
    return StorageService.instance.getBoolean(statusKey);
  }

  get isPermissionGranted() {
    return notificationPermission.isGranted();
  }

  start() {
    const { authenticationSubject, sessionReady } = UserModel.instance;
    const logins = authenticationSubject.pipe(filter(Boolean));
    const returns = appLifecycleSubject.pipe(
      skip(1),
      filter((state) => state === "resumed"),
    );
    // A stored false keeps later logins from initialising, so switching off outlasts them.
    // Otherwise a login stores the permission as it stands at that moment.
    for (const listener of [
      logins.subscribe(() => this.status === false || this.#initialise()),
      returns.subscribe(() => this.#startNotificationListeners()),
      sessionReady.subscribe(() => void this.#subscribeToFastTrack()),
      timer(1000).subscribe(() => void this.#showKept("launch")),
      logins.pipe(mergeMap(() => timer(1000))).subscribe(() => void this.#showKept("background")),
      returns.pipe(mergeMap(() => timer(2000))).subscribe(() => void this.#showKept("background")),
    ])
      this.#listeners.add(listener);
  }

  dispose() {
    this.#listeners.unsubscribe();
    // The message stream is not among `#listeners`, so it has to be cancelled separately.
    this.#cancelNotificationListeners();
  }

  /** The player's own decision. Browsers ask for the permission only straight after a tap. */
  async setPushNotificationStatus(enable: boolean, openSettingsWhenDenied: boolean) {
    if (!enable) return this.#disable();
    if (await notificationPermission.request()) {
      this.#initialise();
      void this.#subscribeToFastTrack();
    } else if (openSettingsWhenDenied && notificationPermission.exists()) await showNotificationSettingsHelp();
  }

  #initialise() {
    StorageService.instance.save(statusKey, this.isPermissionGranted);
    this.#startNotificationListeners();
  }

  async #disable() {
    // The player and the old switch are read first: the player may change during the awaits below,
    // and the save overwrites the switch.
    const playerId = UserModel.instance.playerId.peek();
    const wasOn = this.status;
    this.#cancelNotificationListeners();
    StorageService.instance.save(statusKey, false);
    if (!wasOn) return;
    // Fetched before the deletion, because the CRM is told which token to unlink.
    const token = await this.#transport.getToken().catch(warn);
    await this.#transport.deleteToken().catch(warn);
    void FastTrackService.instance.unsubscribeFromFastTrackPushNotification(playerId, token);
  }

  #startNotificationListeners() {
    // An undecided switch passes; only a stored false or a missing permission stops the stream.
    if (this.status === false || !this.isPermissionGranted) return this.#cancelNotificationListeners();
    // A live stream is kept, so a return to the page does not open a second one. After an error,
    // an end or a cancellation it counts as closed, and is replaced.
    if (this.#messages?.closed === false) return;
    this.#messages = this.#transport.messages.subscribe({ next: (message) => void this.#show(message), error: warn });
  }

  #cancelNotificationListeners() {
    this.#messages?.unsubscribe();
  }

  async #subscribeToFastTrack() {
    const [user, login] = [UserModel.instance, currentPlayer()];
    if (!this.status || !user.playerId.peek()) return;
    await user.getContactPreferences();
    // Another login may have taken over while the preferences loaded, and the token must not be
    // linked on its behalf here.
    if (login !== currentPlayer() || !UserConsent.allows(user.consent.peek(), "popupInbox")) return;
    const getToken = () => this.#transport.getToken().catch(warn);
    await FastTrackService.instance.subscribeToFastTrackPushNotification(user.playerId.peek(), getToken);
  }

  async #showKept(kind: "launch" | "background") {
    const message = await keptPushMessages.take(kind);
    if (message) await this.#show(message);
  }

  async #show(message: PushMessage) {
    // The message that launched the app is also the last one of the background.
    const isShownAlready = message.id !== "" && message.id === this.#lastShownId;
    // Messages with an empty id cannot be told apart, so they are not taken for repeats.
    if (isShownAlready || !message.title || !message.body) return;
    // Set before the await: if "7" is shown at launch and then turns up among the background
    // messages, the second one is skipped.
    this.#lastShownId = message.id;
    void showNotificationMessageBox(message);
    await keptPushMessages.take("background", message.id);
  }
}
