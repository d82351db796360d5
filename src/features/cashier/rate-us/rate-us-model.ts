import { RemoteConfig, settings } from "#/config";
import { delay, instanceOf } from "#/core";
import { openExternally, StorageService } from "#/platform";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";

const countKey = "rateUsDialogCount";
const withdrawalsBetween = 4;

export class RateUsModel {
  static get instance() {
    return instanceOf(this);
  }

  /** Asks for a review after the first withdrawal, and then after every fifth. */
  async successfulWithdrawal() {
    if (!RemoteConfig.instance.appAndroidIsAvailableInStore) return;
    const storage = StorageService.instance;
    const count = storage.getNumber(countKey) ?? withdrawalsBetween;
    if (count < withdrawalsBetween) return storage.save(countKey, count + 1);
    storage.save(countKey, 0);
    const isSamePlayer = UserModel.instance.watchPlayer();
    await delay(2000);
    if (!isSamePlayer()) return;
    const texts = LumoraLocale.current;
    await showCustomDialog("rateUsDialogButtonKey", texts.rateUsDialogText, "confirmation", {
      title: texts.rateUsDialogTitle,
      animation: "question",
      continueButtonText: texts.rateUsDialogButtonText,
      cancelButtonText: texts.rateUsDialogLaterText,
      onContinue: () => openExternally(settings.appStoreUrl),
    });
  }
}
