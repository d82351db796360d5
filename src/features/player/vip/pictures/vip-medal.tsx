import type { VipLevel } from "../vip-level";
import { metals } from "./metals";

const star = "m50 38 6.5 14.5L72 54 60.5 64.5 64 80l-14-8-14 8 3.5-15.5L28 54l15.5-1.5Z";

const emblems = {
  vip3: star,
  vip2: star,
  vip1: "M38 44h24l10 12-22 25-22-25Z",
  vip4: "m29 48 11 10 10-17 10 17 11-10-5 27H34Z",
};

/** A level's medal on its ribbon. */
export function VipMedal({ level, size }: { level: VipLevel; size: number }) {
  if (level === "none") return null;
  const { shine, body, shade } = metals[level];
  return (
    <svg viewBox="0 0 100 100" width={size} height={size} style={{ flex: "none" }} data-level={level} aria-hidden>
      <path d="M58 2h22L60 36H38Z" fill="var(--brand-deep)" />
      <path d="M20 2h22l20 34H40Z" fill="var(--main)" />
      <circle cx="50" cy="61" r="37" fill={shade} />
      <circle cx="49" cy="60" r="35" fill={shine} />
      <circle cx="50" cy="61" r="33" fill={body} />
      <circle cx="50" cy="61" r="28" fill={shade} opacity=".55" />
      <path d={emblems[level]} fill={shade} transform="translate(1.5 2)" />
      <path d={emblems[level]} fill={shine} />
    </svg>
  );
}
