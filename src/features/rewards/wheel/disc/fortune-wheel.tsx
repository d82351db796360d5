import type { ComponentChildren } from "preact";
import { useLayoutEffect, useRef } from "preact/hooks";
import { viewport } from "#/platform";
import { classes } from "#/ui";
import css from "./fortune-wheel.module.css";
import { type Curve, play, pointsOf } from "./motion";
import { useRimDrag } from "./use-rim-drag";
import { dragAngle, endAngle, restAngle } from "./wheel-geometry";

/** Standing still, turning steadily while a result is awaited, or running out onto the selected slice. */
export type WheelPhase = "rest" | "idle" | "spin";

interface Props {
  size: number;
  sliceCount: number;
  selected: number;
  phase: WheelPhase;
  /** The half-turns of a spin. Its sign is the direction, also of the idle turning. */
  rotationCount: number;
  duration: number;
  curve: Curve;
  rotatingChild: ComponentChildren;
  indicator: ComponentChildren;
  staticBackground?: ComponentChildren;
  staticForeground?: ComponentChildren;
  /** Lets a finger turn the wheel. The distance is positive for a clockwise drag. */
  onDragEnd?: (distance: number, wasFlung: boolean) => void;
}

const idleTurnTime = 560;
const returnTime = 1200;
const turned = (degrees: number) => ({ transform: `rotate(${degrees}deg)` });

function angleOf(element: Element) {
  const { a, b } = new DOMMatrix(getComputedStyle(element).transform);
  return (Math.atan2(b, a) * 180) / Math.PI;
}

/** A wheel of equal slices under a pointer at its top. Each motion begins where the last one has left it. */
export function FortuneWheel({ size, phase, rotationCount, duration, curve, onDragEnd, ...props }: Props) {
  const disc = useRef<HTMLDivElement>(null!);
  const stopMotion = useRef<() => void>(undefined);
  const grippedAt = useRef(0);
  const isReturning = useRef(false);
  const rest = restAngle(props.selected, props.sliceCount);

  /** The disc's own style is always the end state, so no motion can leave it beside its slice. */
  function settle(angle: number, motion?: [Keyframe[], KeyframeAnimationOptions]) {
    stopMotion.current?.();
    Object.assign(disc.current.style, turned(angle));
    stopMotion.current = motion && play(disc.current, ...motion);
  }

  useLayoutEffect(() => {
    const from = angleOf(disc.current);
    // A drag that has only changed the direction still glides back.
    if (phase === "rest") return isReturning.current ? undefined : settle(rest);
    isReturning.current = false;
    if (phase === "idle") {
      const keyframes = [turned(from), turned(from + 360 * Math.sign(rotationCount))];
      return settle(from, [keyframes, { duration: idleTurnTime, iterations: Infinity }]);
    }
    const way = endAngle(from, rest, rotationCount) - from;
    const keyframes = pointsOf(curve, 200).map(([offset, value]) => ({ offset, ...turned(from + way * value) }));
    return settle(rest, [keyframes, { duration }]);
  }, [phase, rest, rotationCount, curve, duration]);

  const drag = useRimDrag({
    onStart: () => settle((grippedAt.current = angleOf(disc.current))),
    onMove: (distance) => settle(grippedAt.current + dragAngle(distance, viewport.peek())),
    onEnd(distance, wasFlung) {
      const from = angleOf(disc.current);
      settle(rest, [[turned(from), turned(endAngle(from, rest, 0))], { duration: returnTime, easing: "ease-out" }]);
      isReturning.current = true;
      onDragEnd?.(distance, wasFlung);
    },
  });

  return (
    <div
      class={classes(css.wheel, onDragEnd && css.draggable)}
      style={{ width: `${size}px`, height: `${size}px` }}
      {...(onDragEnd && drag)}
    >
      {props.staticBackground}
      <div ref={disc} class={css.disc} data-testid="fortuneWheelDisc" data-phase={phase}>
        {props.rotatingChild}
      </div>
      {props.staticForeground}
      <div class={css.indicator}>{props.indicator}</div>
    </div>
  );
}
