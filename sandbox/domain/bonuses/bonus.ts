/*
 * Describes a granted bonus and derives from its plan and status what the bonus engine decides by.
 */
import type { Plan } from "./catalogue";

export type BonusStatus =
  | "Waiting"
  | "Pending"
  | "Active"
  | "AwardedExternal"
  | "Frozen"
  | "Redeemed"
  | "Lost"
  | "Expired"
  | "Declined";

/** A plan in one player's hands. Amounts are in bani. */
export interface Bonus {
  readonly id: number;
  readonly plan: Plan;
  readonly origin: "promotion" | "opt-in" | "coupon" | "gift";
  status: BonusStatus;
  expiresAt: number;
  awarded: number;
  wagered: number;
  redeemed: number;
}

/**
 * An award of 5000 bani with a turnover of 10 needs stakes of 50000 bani.
 */
export const requirementOf = ({ awarded, plan }: Bonus) => awarded * plan.turnover;

/**
 * "External" also falls to the casino account, though its award books nothing there.
 */
export const accountOf = ({ type }: Plan) => (type === "Sportsbook" ? "sportBonus" : "casinoBonus");

export const isRunning = ({ status }: Bonus) => ["Active", "AwardedExternal", "Pending"].includes(status);

export const isOpen = (bonus: Bonus) => isRunning(bonus) || bonus.status === "Waiting";
