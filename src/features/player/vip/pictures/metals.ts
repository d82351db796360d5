import type { VipLevel } from "../vip-level";

/** Silver, gold, diamond and platinum. Without a level there is plain steel. */
export const metals: Record<VipLevel, { shine: string; body: string; shade: string }> = {
  none: { shine: "#e4e7eb", body: "#9aa3ad", shade: "#5c646e" },
  vip3: { shine: "#f7f9fb", body: "#bcc5cf", shade: "#737e8b" },
  vip2: { shine: "#fff3b0", body: "#e6b93c", shade: "#9c6b12" },
  vip1: { shine: "#e3f8ff", body: "#6fcbf2", shade: "#2575b0" },
  vip4: { shine: "#f5f0ff", body: "#b3a9d6", shade: "#574d80" },
};
