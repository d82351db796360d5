import { useLayoutEffect, useRef } from "preact/hooks";
import { formatDouble } from "#/core";
import { classes } from "#/ui";
import css from "./animated-jackpot-amount.module.css";
import { type OdometerColumn, odometerColumns, rollTiming } from "./odometer";

/** The strip holds 0 to 9 and another 0. */
const stripAt = (digit: number) => `translateY(${(-100 * digit) / 11}%)`;

const shouldRoll = (strip: HTMLElement) =>
  !matchMedia("(prefers-reduced-motion: reduce)").matches &&
  (strip.checkVisibility?.({ contentVisibilityAuto: true, visibilityProperty: true }) ?? true);

function DigitColumn({ value, duration, isFaded, separator }: Omit<OdometerColumn, "key">) {
  const strip = useRef<HTMLSpanElement>(null!);
  const roll = useRef<{ from: number; to: number; duration: number; animation?: Animation }>(undefined);

  useLayoutEffect(() => {
    const last = roll.current;
    let from = last?.to ?? value;
    if (last?.animation?.playState === "running") {
      from = last.from + ((last.to - last.from) * Number(last.animation.currentTime)) / last.duration;
      last.animation.cancel();
    }
    const animation =
      from !== value && shouldRoll(strip.current)
        ? strip.current.animate({ transform: [stripAt(0), stripAt(10)] }, rollTiming(from, value, duration))
        : undefined;
    roll.current = { from, to: value, duration, animation };
  }, [value, duration]);

  return (
    <>
      {separator && <span class={css.separator} data-sign={separator} />}
      <span class={classes(css.cell, isFaded && css.faded)}>
        <span ref={strip} class={css.strip} style={{ transform: stripAt(value % 10) }} />
      </span>
    </>
  );
}

/** An amount in lei whose digits roll to each new value, in the font and colour around it. It rests while unseen. */
export function AnimatedJackpotAmount({
  amount,
  hasDigitBackground,
}: {
  amount: number;
  hasDigitBackground?: boolean;
}) {
  return (
    <span class={classes(css.amount, hasDigitBackground && css.tiled)}>
      <span class="hidden-text">{formatDouble(amount)}</span>
      <span class={classes(css.minus, Math.round(amount * 100) < 0 && css.negative)} />
      {odometerColumns(amount).map(({ key, ...column }) => (
        <DigitColumn key={key} {...column} />
      ))}
    </span>
  );
}
