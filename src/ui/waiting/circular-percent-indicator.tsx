import type { ComponentChildren } from "preact";
import { useId } from "preact/hooks";
import { classes } from "../classes";
import css from "./circular-percent-indicator.module.css";

interface Props {
  /** From 0 to 1. */
  percent: number;
  radius: number;
  animation?: boolean;
  animateFromLastPercent?: boolean;
  arcType?: "half";
  arcBackgroundColor?: string;
  backgroundColor?: string;
  progressColor?: string;
  /** Colours from left to right, in place of `progressColor`. */
  linearGradient?: readonly string[];
  center?: ComponentChildren;
}

const lineWidth = 5;

function check({ percent, linearGradient, progressColor, arcBackgroundColor, arcType }: Props) {
  if (linearGradient && progressColor) throw new TypeError("Cannot provide both linearGradient and progressColor");
  if (percent < 0 || percent > 1) {
    throw new RangeError(`Percent value must be a double between 0.0 and 1.0, but it's ${percent}`);
  }
  if (arcBackgroundColor && !arcType) throw new TypeError("arcType is required when you arcBackgroundColor");
}

export function CircularPercentIndicator(props: Props) {
  check(props);
  const { percent, radius, linearGradient, backgroundColor = "white", progressColor = "var(--main)" } = props;
  const gradientId = useId();
  const r = radius - lineWidth / 2;
  const arc = `A ${r} ${r} 0 0 1`;
  const path = props.arcType ? `M ${-r} 0 ${arc} ${r} 0` : `M 0 ${-r} ${arc} 0 ${r} ${arc} 0 ${-r}`;
  return (
    <div class={css.indicator} style={{ width: `${2 * radius}px`, height: `${2 * radius}px` }}>
      <svg viewBox={`${-radius} ${-radius} ${2 * radius} ${2 * radius}`} stroke-width={lineWidth} aria-hidden>
        <linearGradient id={gradientId} gradientUnits="userSpaceOnUse" x1={-r} x2={r}>
          {linearGradient?.map((color, at) => (
            <stop key={at} offset={at / Math.max(linearGradient.length - 1, 1)} style={{ stopColor: color }} />
          ))}
        </linearGradient>
        <path d={path} style={{ stroke: props.arcType ? props.arcBackgroundColor : backgroundColor }} />
        <path
          key={props.animateFromLastPercent ? "kept" : percent}
          d={path}
          pathLength={1}
          class={classes(css.progress, props.animation && css.animated)}
          style={{ "--left": 1 - percent, stroke: linearGradient ? `url(#${gradientId})` : progressColor }}
        />
      </svg>
      {props.center}
    </div>
  );
}
