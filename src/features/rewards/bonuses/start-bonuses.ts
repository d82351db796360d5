import { BonusPopupModel } from "./popups/bonus-popup-model";

/** From now on the pop-ups follow the login. */
export default function startBonuses() {
  return BonusPopupModel.instance;
}
