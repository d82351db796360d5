import { BalanceModel } from "#/features/wallet";
import { UserModel } from "#/session";
import { BonusRestApiDataProvider } from "../client/bonus-rest-api-data-provider";

/** Loads the bonus history, and hands the bonus balance that comes with it to the wallet. */
export async function getPlayerBonuses() {
  const isSamePlayer = UserModel.instance.watchPlayer();
  const bonuses = await BonusRestApiDataProvider.instance.getBonusHistory();
  if (!bonuses || !isSamePlayer()) return undefined;
  BalanceModel.instance.setBonusBalance(bonuses.bonusBalance);
  return bonuses.bonusHistory;
}

/** For views, which offer another try. */
export async function requirePlayerBonuses() {
  const bonuses = await getPlayerBonuses();
  if (!bonuses) throw new Error("The bonus history did not load");
  return bonuses;
}
