import { Brand, RemoteConfig } from "#/config";
import { doublePrettified } from "#/core";
import { AppLanguageModel, AppLocale, FortuneWheelLocale } from "#/texts";
import type { Named } from "../service/prizes";
import type { SpinDetails } from "../service/spins";

/** Marleth's wheel speaks Romanian, whatever the app around it does. */
export const wheelLocale = (): AppLocale =>
  Brand.fromEnvironment().is("MRL") ? AppLocale.ro : AppLanguageModel.instance.appLocale.value;

export const wheelTexts = () => FortuneWheelLocale.of(wheelLocale());

export const inWheelLanguage = (ro: string, en: string) => (wheelLocale() === AppLocale.ro ? ro : en);
export const nameOf = (prize: Named) => inWheelLanguage(prize.nameRo, prize.nameEn);
export const descriptionOf = (prize: Named) => inWheelLanguage(prize.descriptionRo, prize.descriptionEn);

/** What to deposit for the next chance: never less than the smallest deposit that can be made. */
export function amountForNextChance({ depositNeededForNewSpinChance }: SpinDetails) {
  const remote = RemoteConfig.instance;
  const minDepositAmount = Brand.fromEnvironment().is("CRB") ? remote.cashMinDeposit : remote.cardMinDeposit;
  return doublePrettified(Math.max(depositNeededForNewSpinChance, minDepositAmount));
}
