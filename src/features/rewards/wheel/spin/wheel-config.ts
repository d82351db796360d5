import type { WheelPlayer } from "../service/wheel-player";

export type WheelResult = "chests" | "specialBonus" | "jackpot" | "loss";

/** How the wheel speaks to the player. Each answers when it has been closed. */
export interface WheelDialogs {
  showResult: (result: WheelResult) => Promise<unknown>;
  showNoMoreSpinChance: () => Promise<unknown>;
  showRegisterInProgress: () => Promise<unknown>;
  showServerError: () => Promise<unknown>;
  openDeposit: () => Promise<unknown>;
}

export interface WheelConfig extends WheelPlayer {
  /** The player has followed an invitation to deposit: without a chance, the deposit opens at once. */
  readonly openDepositWhenNoChance: boolean;
  /** The service may not have heard of it yet, so the player is not asked for another. */
  readonly isAfterDeposit?: boolean;
  readonly dialogs: WheelDialogs;
}
