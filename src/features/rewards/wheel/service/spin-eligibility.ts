/*
 * Translates the codes of the wheel's service into the reasons the app works with. A reason is
 * read either from its own field in an eligibility answer, by exact match, or out of the whole
 * text of a refusal. Both ways go through firstReason, which falls back to unknownError when no
 * code fits.
 */
import { type Json, parseJsonToBool, parseJsonToString } from "#/core";

/** In the order in which the body of a refusal is searched. */
const wireCodes = {
  allGood: "ALL_GOOD",
  hasUnclaimedReward: "HAS_UNCLAIMED_REWARD",
  spunToday: "SPUN_TODAY",
  noChanceAvailable: "NO_CHANCE_AVAILABLE",
  clientValidationFailed: "CLIENT_FLAG_VALIDATION_FAILED",
  phoneNotVerified: "PHONE_NOT_VERIFIED",
  bonusAbuser: "BONUS_ABUSER",
  kycNotPassed: "KYC_NOT_PASSED",
  pendingRegistration: "PENDING_REGISTRATION",
  spinInProgress: "SPIN_IN_PROGRESS",
  claimInProgress: "CLAIM_IN_PROGRESS",
  noDepositInLast7Days: "NO_DEPOSIT_IN_LAST_7_DAYS",
  depositLimitNotReachedInLast7Days: "DEPOSIT_LIMIT_NOT_REACHED_IN_LAST_7_DAYS",
  unknownError: "UNKNOWN_ERROR",
};

export type EligibilityReason = keyof typeof wireCodes;

/**
 * Object.keys keeps the order in which the entries are written, so where several codes fit, the
 * upper one wins.
 */
const firstReason = (fits: (code: string) => boolean) =>
  (Object.keys(wireCodes) as EligibilityReason[]).find((reason) => fits(wireCodes[reason])) ?? "unknownError";

export const EligibilityReason = {
  fromString: (text: string) => firstReason((code) => code === text),
  // Looks for the code anywhere in the text, so the body needs no parsing and may have any shape.
  // A body that held both KYC_NOT_PASSED and SPUN_TODAY would give spunToday, which stands higher
  // in the table.
  foundIn: (body: string) => firstReason((code) => body.includes(code)),
};

export interface SpinEligibility {
  readonly isClientEligibleForSpin: boolean;
  readonly reason: EligibilityReason;
}

export const SpinEligibility = {
  refused: (reason: EligibilityReason = "unknownError"): SpinEligibility => ({
    isClientEligibleForSpin: false,
    reason,
  }),
  fromJson: (json: Json): SpinEligibility => ({
    isClientEligibleForSpin: parseJsonToBool(json, "isClientEligibleForSpin"),
    reason: EligibilityReason.fromString(parseJsonToString(json, "reason")),
  }),
};
