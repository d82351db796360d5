import type { VipLevel } from "../vip-level";
import { metals } from "./metals";

const leafAngles = [14, 32, 50, 68];

/** A level's ring with its laurel, empty inside for the player's initials. */
export function VipRing({ level, size = 70, class: name }: { level: VipLevel; size?: number; class?: string }) {
  if (level === "none") return null;
  const { shine, body, shade } = metals[level];
  return (
    <svg viewBox="-35 -35 70 70" width={size} height={size} class={name} data-level={level} aria-hidden>
      <circle r="25" fill="none" stroke={shade} stroke-width="5" />
      <circle r="25" fill="none" stroke={body} stroke-width="3" />
      <path d="M-25 0A25 25 0 0 1 0-25" fill="none" stroke={shine} stroke-width="2" stroke-linecap="round" />
      {[1, -1].flatMap((side) =>
        leafAngles.map((angle) => (
          <path
            key={side * angle}
            d="M4 28Q-4 26-7 33 1 35 4 28Z"
            transform={`scale(${side} 1) rotate(${angle})`}
            fill={body}
            stroke={shade}
            stroke-width=".7"
          />
        )),
      )}
    </svg>
  );
}
