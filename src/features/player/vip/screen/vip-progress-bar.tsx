import css from "./vip-progress-bar.module.css";

/** In radians from the top, to either end of the dial. */
const sweep = 2.08;
const ticks = Array.from({ length: 21 }, (_, at) => ((at / 10 - 1) * sweep * 180) / Math.PI);
const arc = "M-76.8 42.9A88 88 0 1 1 76.8 42.9";

/** A dial whose arc and needle sweep from the left end to `progress`, which runs from 0 to 1. */
export function VipProgressBar({ progress }: { progress: number }) {
  const style = { "--progress": progress, "--start": `${-sweep}rad`, "--angle": `${(progress * 2 - 1) * sweep}rad` };
  return (
    <svg viewBox="-100 -100 200 200" class={css.dial} style={style} data-testid="progressIndicator" aria-hidden>
      <circle r="100" fill="#3a3f49" />
      <circle r="97" fill="#15171c" />
      <path d={arc} class={css.track} />
      {progress > 0 && <path d={arc} pathLength={1} class={css.earned} />}
      {ticks.map((angle, at) => (
        <path key={at} d={at % 5 ? "M0-76v5" : "M0-76v11"} transform={`rotate(${angle})`} class={css.tick} />
      ))}
      <path d="M-97 0A97 97 0 0 1 68.6-68.6Q-30-60-97 0Z" fill="white" opacity=".08" />
      <path d="M-5 0 0-70 5 0Z" class={css.needle} />
      <circle r="10" fill="#e4e7eb" />
      <circle r="4" fill="#3a3f49" />
    </svg>
  );
}
