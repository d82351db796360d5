export type VipLevel = "none" | "vip1" | "vip2" | "vip3" | "vip4";

/** From the entry level up. "vip4", the platinum level, lies outside it. */
export const ladder: readonly VipLevel[] = ["vip3", "vip2", "vip1"];

export const VipLevel = {
  /** The platform writes levels in capitals; any other text is no level. */
  fromString: (text: string): VipLevel =>
    [...ladder, "vip4" as const].find((level) => level.toUpperCase() === text) ?? "none",

  nextLevel: (level: VipLevel): VipLevel => (level === "vip4" ? "none" : (ladder[ladder.indexOf(level) + 1] ?? "none")),

  isReached: (level: VipLevel, current: VipLevel) =>
    level === "vip4" ? current === "vip4" : ladder.indexOf(level) <= ladder.indexOf(current),
};
