import { instanceOf, parseDateTime, toLocalIsoString } from "#/core";
import { PlayerDataModel } from "#/features/content";
import { StorageService } from "#/platform";
import { UserModel } from "#/session";
import { PersonalOffersModel } from "./personal-offers-model";

const restingTime = 86_400_000;

const refusalKey = () => `${UserModel.instance.userName.peek()}_welcomeBonus`;
const dateKey = () => `${refusalKey()}_date`;

/** A new player is offered a choice of two freebies once in a run, once in a day, and never after a refusal. */
export class WelcomeOffer {
  static get instance() {
    return instanceOf(this);
  }

  #wasShown = false;

  /** Whether the offer is to be shown now; a yes counts as having shown it. Inside an effect it follows what it reads. */
  takeTurn() {
    const deposits = PlayerDataModel.instance.plexeonPlayerData.value?.warehouseData.totalDepositAmount;
    if (deposits === undefined || deposits > 0 || PersonalOffersModel.instance.freebies.value.length < 2) return false;
    if (this.#wasShown || UserModel.instance.isBiometricOfferOpen.value) return false;

    const storage = StorageService.instance;
    const lastShown = parseDateTime(storage.getString(dateKey()) ?? "");
    if (storage.getBoolean(refusalKey()) || (lastShown && Date.now() - lastShown.getTime() < restingTime)) return false;
    this.#wasShown = true;
    storage.save(dateKey(), toLocalIsoString(new Date()));
    return true;
  }

  refuse() {
    StorageService.instance.save(refusalKey(), true);
  }
}
