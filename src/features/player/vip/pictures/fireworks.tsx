import css from "./fireworks.module.css";

const sparks = Array.from({ length: 12 }, (_, at) => at * 30);

/** Three bursts over their parent. Touches pass through. */
export function Fireworks() {
  return (
    <div class={css.sky} aria-hidden>
      {[css.first, css.second, css.third].map((burst) => (
        <div key={burst} class={`${css.burst} ${burst}`}>
          {sparks.map((angle) => (
            <i key={angle} style={{ transform: `rotate(${angle}deg) translateX(48px)` }} />
          ))}
        </div>
      ))}
    </div>
  );
}
