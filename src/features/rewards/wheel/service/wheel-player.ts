import { KycModel } from "#/features/player/documents";
import { UserModel } from "#/session";

/** What the wheel knows of the player. */
export interface WheelPlayer {
  readonly clientId: string;
  readonly isLoggedIn: boolean;
  readonly isKycPassed: boolean;
  readonly isPhoneVerified: boolean;
  readonly isBonusAbuser: boolean;
}

export const WheelPlayer = {
  guest: { clientId: "", isLoggedIn: false, isKycPassed: false, isPhoneVerified: false, isBonusAbuser: false },

  /** Asks anew, since the player may just have verified their phone or documents. */
  async load(): Promise<WheelPlayer> {
    const [user, kyc] = [UserModel.instance, KycModel.instance];
    const isPlayer = await user.whenKnown();
    if (isPlayer) await Promise.all([user.getPlayerData(false), kyc.getKycStatus()]);
    const clientId = user.playerId.peek();
    return {
      clientId,
      isLoggedIn: user.visitor.peek() === "player",
      isKycPassed: !kyc.isKnownUnverified,
      // Of a player whose profile has not come nothing is known: the service checks again.
      isPhoneVerified: clientId === "" || user.profile.peek().properties.mobilePhoneVerified,
      isBonusAbuser: user.isBonusAbuser.peek(),
    };
  },

  /** Why the player's own account bars them, if it does. */
  barredBy({ isBonusAbuser, isKycPassed, isPhoneVerified }: WheelPlayer) {
    if (isBonusAbuser) return "bonusAbuser";
    if (!isKycPassed) return "kycNotPassed";
    return isPhoneVerified ? undefined : "phoneNotVerified";
  },
};
