import { useLoad } from "#/core";
import { BalanceModel } from "#/features/wallet";
import { UserModel } from "#/session";
import { useRenewal } from "#/ui";
import { BonusRestApiDataProvider } from "../client/bonus-rest-api-data-provider";

/** Loads the bonus history, and hands the bonus balance that comes with it to the wallet. */
export async function getPlayerBonuses() {
  const isSamePlayer = UserModel.instance.watchPlayer();
  const bonuses = await BonusRestApiDataProvider.instance.getBonusHistory();
  if (!bonuses || !isSamePlayer()) return undefined;
  BalanceModel.instance.setBonusBalance(bonuses.bonusBalance);
  return bonuses.bonusHistory;
}

async function requirePlayerBonuses() {
  const bonuses = await getPlayerBonuses();
  if (!bonuses) throw new Error("The bonus history did not load");
  return bonuses;
}

/** For views, which offer another try. */
export function usePlayerBonuses() {
  const [state, reload, renew] = useLoad(requirePlayerBonuses);
  useRenewal(renew, BalanceModel.instance.moves$);
  return [state, reload] as const;
}
