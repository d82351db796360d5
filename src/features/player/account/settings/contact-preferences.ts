import { signal } from "@preact/signals";
import { BaseModel } from "#/core";
import { PushNotificationService } from "#/features/player/inbox";
import { type AppLifecycleState, notificationPermission } from "#/platform";
import { UserConsent, type UserConsentType, UserModel } from "#/session";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { buildSnackBar } from "#/ui";

/** The channels on which the operator may reach the player, for one opening of their tab. */
export class ContactPreferences extends BaseModel {
  readonly #isPushOn = signal(PushNotificationService.instance.status === true);
  /** The push box then shows the saved consent whatever this device can do, so that the next tap withdraws it. */
  readonly #isPushJustSaved = signal(false);
  #wasPermitted = PushNotificationService.instance.isPermissionGranted;

  /** Fails when the consents are not known at all: empty boxes would tell the player that nothing is sent. */
  async load() {
    const user = UserModel.instance;
    await user.getContactPreferences();
    if (user.consent.peek() === UserConsent.initial) throw new Error("The contact preferences did not come");
  }

  /** Push messages need the account's consent and this device's switch. */
  isOn(type: UserConsentType) {
    const isShown = type !== "popupInbox" || this.#isPushOn.value || this.#isPushJustSaved.value;
    return isShown && UserConsent.allows(UserModel.instance.consent.value, type);
  }

  /** The account agrees to push messages, but this device's box is empty: a tap on it would agree once more. */
  get isPushConsentHidden() {
    return UserConsent.allows(UserModel.instance.consent.value, "popupInbox") && !this.isOn("popupInbox");
  }

  /** Why push messages do not reach this browser; "" when nothing is in their way. */
  get pushObstacle() {
    const texts = UtilsLocale.current;
    if (!notificationPermission.exists()) return texts.notificationsUnavailable;
    const isRefused = this.isOn("popupInbox") && !this.#isPushOn.value && !notificationPermission.isGranted();
    return isRefused ? texts.allowNotificationsInSettings : "";
  }

  /** One save at a time: each carries every channel, so a late one would undo the next. */
  async set(type: UserConsentType, value: boolean) {
    if (this.isBusy.peek()) return;
    if (!(await this.whileBusy(() => UserModel.instance.saveUserProfile(type, value)))) return;
    if (type === "popupInbox") {
      this.#isPushJustSaved.value = true;
      await this.#changeNotificationStatus(value);
    }
    buildSnackBar(LumoraLocale.current.personalInfoScreenNotificationsCheckFieldSuccessfullyChangedMessage, "success");
  }

  /** Applies a permission that was given or taken while the app was away. An unchanged one overrides no choice. */
  async followPermission(state: AppLifecycleState) {
    const isPermitted = PushNotificationService.instance.isPermissionGranted;
    const hasChanged = isPermitted !== this.#wasPermitted;
    this.#wasPermitted = isPermitted;
    if (state !== "resumed" || !hasChanged) return;
    if (!isPermitted) this.#isPushJustSaved.value = false;
    await this.#changeNotificationStatus(isPermitted);
  }

  async #changeNotificationStatus(isOn: boolean) {
    const push = PushNotificationService.instance;
    // Off holds at once, however long the push service takes to forget the device.
    if (!isOn) this.#isPushOn.value = false;
    await push.setPushNotificationStatus(isOn, true);
    this.#isPushOn.value = push.status === true;
  }
}
