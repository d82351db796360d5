import { BalanceModel } from "#/features/wallet";
import { UserModel } from "#/session";
import { PlayerDataModel } from "../player-data/player-data-model";

/** What the display rules know of whoever is looking. */
export interface Audience {
  readonly isLoggedIn: boolean;
  readonly isBonusAbuser: boolean;
  /** Undefined while it is not known. */
  readonly depositCount: number | undefined;
  /** Empty until the balances have loaded. */
  readonly loyaltyLevel: string;
}

/** Reads signals, so that a view which applies a rule follows the login. */
export function currentAudience(): Audience {
  const isLoggedIn = UserModel.instance.visitor.value !== "guest";
  return {
    isLoggedIn,
    isBonusAbuser: UserModel.instance.isBonusAbuser.value,
    depositCount: isLoggedIn ? PlayerDataModel.instance.plexeonPlayerData.value?.warehouseData.depositCount : 0,
    loyaltyLevel: BalanceModel.instance.userBalance.value.vipLevel,
  };
}
