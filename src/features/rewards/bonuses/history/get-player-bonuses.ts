import { BalanceModel } from "#/features/wallet";
import { UserModel } from "#/session";
import { BonusRestApiDataProvider } from "../client/bonus-rest-api-data-provider";
import { PlayerBonuses } from "../records/bonus-history";

/** Loads the bonus history, and hands the bonus balance that comes with it to the wallet. */
export async function getPlayerBonuses() {
  const isSamePlayer = UserModel.instance.watchPlayer();
  const bonuses = await BonusRestApiDataProvider.instance.getBonusHistory();
  if (!isSamePlayer()) return PlayerBonuses.initial;
  BalanceModel.instance.setBonusBalance(bonuses.bonusBalance);
  return bonuses;
}

/** For views, which must not show a history that failed as one without bonuses. */
export async function requirePlayerBonuses() {
  const bonuses = await getPlayerBonuses();
  if (bonuses === PlayerBonuses.initial) throw new Error("The bonus history did not load");
  return bonuses.bonusHistory;
}
