/*
 * Narrows the platform's free texts to closed unions, so that other code can compare them by
 * literal. Each union is inferred from the parser's own list, so a text added there reaches the
 * type as well, while an unlisted one turns into the fallback.
 */
import { Brand } from "#/config";

/** The platform's states are kept as its own texts, in which letter case counts. */
const oneOf =
  <const Text extends string>(texts: readonly Text[], fallback: NoInfer<Text>) =>
  (text: string) =>
    texts.find((each) => each === text) ?? fallback;

export const statusOf = oneOf(
  [
    "Declined",
    "Active",
    "Pending",
    "Expired",
    "Frozen",
    "Lost",
    "Redeemed",
    "Waiting",
    "WaitingManual",
    "AwardedExternal",
    "AwardWaiting",
    "FinancialApproval",
    "WaitingExternal",
    "UnsuccessfulExternalAwarding",
    "RedeemWaiting",
    "WaitingEligibility",
    "None",
  ],
  "None",
);
export type Status = ReturnType<typeof statusOf>;

/**
 * Statuses such as "Frozen" or "Waiting" are in neither of these two lists, so not running does
 * not mean closed.
 */
export const runningStatuses: readonly Status[] = ["Active", "AwardedExternal", "Pending"];
export const closedStatuses: readonly Status[] = ["Expired", "Declined", "Lost", "Redeemed"];

export const promotionStatusOf = oneOf(["NotYetOptedin", "OptedIn", "OptedOut", "NoOptinRequired", "Other"], "Other");
export type PromotionStatus = ReturnType<typeof promotionStatusOf>;

export const aggregatedStatusOf = oneOf(["Available", "Active", "Success", "Failed", "Other"], "Other");
export type ICoreAggregatedBonusStatus = ReturnType<typeof aggregatedStatusOf>;

/** `external` is free spins. */
export type BonusType = "casino" | "sportsbook" | "external" | "all";

export const BonusType = {
  get enabledValues(): BonusType[] {
    return Brand.fromEnvironment().is("KSV")
      ? ["casino", "external", "all"]
      : ["casino", "sportsbook", "external", "all"];
  },
  // Lower-cased first, unlike the statuses: "Sportsbook" gives "sportsbook", but "all" on KSV,
  // where that type is not enabled.
  fromString: (text: string) => oneOf(BonusType.enabledValues, "all")(text.toLowerCase()),
};
