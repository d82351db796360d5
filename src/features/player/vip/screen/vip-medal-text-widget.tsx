import { VipMedal } from "../pictures/vip-medal";
import type { VipLevel } from "../vip-level";
import { VipModel } from "../vip-model";
import css from "./vip-screen.module.css";

/** A level's small medal and its name; empty for no level. */
export function VipMedalTextWidget({ level }: { level: VipLevel }) {
  return (
    <span class={css.medalText}>
      <VipMedal level={level} size={20} />
      {VipModel.instance.getVipLevelDisplay(level)}
    </span>
  );
}
