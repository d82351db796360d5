import { Brand } from "#/config";
import { wheelLocale } from "../look/wheel-texts";
import { PrizeCard, type WheelPrizeType } from "../service/prizes";
import type { Destination } from "./leave-wheel";

/** A prize's name as its amount and the rest: "50 lei" over "bonus cash". A name without an amount is all rest. */
export function splitRewardText(name: string) {
  const head = /^\d+(?:[.,]\d+)*(?: lei\b|%)?/i.exec(name)?.[0] ?? "";
  return [head, name.slice(head.length).trim()] as const;
}

/** Where a prize is used. The slice is unknown for the reward of an earlier visit. */
export function placeOfUse(card: PrizeCard, slice?: WheelPrizeType): [Destination, externalGameId?: string] {
  const named = PrizeCard.navigateTo(card);
  if (named) return [named];
  if (slice === "freeSpins" || !slice) return ["casino", card.externalGameId];
  const isSport = slice === "bonusSport" || (slice === "bonusCasino" && Brand.fromEnvironment().is("CRB", "TNL"));
  return [isSport ? "sport" : "casino"];
}

export function jackpotAmount({ prizeCardValue }: PrizeCard) {
  const amount = Number(prizeCardValue.trim() || NaN);
  if (!Number.isFinite(amount)) return prizeCardValue;
  return amount.toLocaleString(wheelLocale().languageTag, { maximumFractionDigits: 0 });
}
