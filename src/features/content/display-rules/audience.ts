import { BalanceModel } from "#/features/wallet";
import { UserModel } from "#/session";
import { PlayerDataModel } from "../player-data/player-data-model";

/** What the display rules know of whoever is looking. */
export interface Audience {
  readonly isLoggedIn: boolean;
  readonly isBonusAbuser: boolean;
  readonly depositCount: number;
  /** Empty until the balances have loaded. */
  readonly loyaltyLevel: string;
}

/** Reads signals, so that a view which applies a rule follows the login. */
export const currentAudience = (): Audience => ({
  isLoggedIn: UserModel.instance.visitor.value !== "guest",
  isBonusAbuser: UserModel.instance.isBonusAbuser.value,
  depositCount: PlayerDataModel.instance.plexeonPlayerData.value.warehouseData.depositCount,
  loyaltyLevel: BalanceModel.instance.userBalance.value.vipLevel,
});
