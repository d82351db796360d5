import { BalanceModel } from "#/features/wallet";
import { currentLogin } from "#/session";
import { BonusRestApiDataProvider } from "../client/bonus-rest-api-data-provider";
import { PlayerBonuses } from "../records/bonus-history";

/** Loads the bonus history, and hands the bonus balance that comes with it to the wallet. */
export async function getPlayerBonuses() {
  const login = currentLogin();
  const bonuses = await BonusRestApiDataProvider.instance.getBonusHistory();
  if (login !== currentLogin()) return PlayerBonuses.initial;
  BalanceModel.instance.setBonusBalance(bonuses.bonusBalance);
  return bonuses;
}
