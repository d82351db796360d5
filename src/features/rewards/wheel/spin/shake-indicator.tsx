import { useLayoutEffect, useRef } from "preact/hooks";
import { classes } from "#/ui";
import type { WheelPhase } from "../disc/fortune-wheel";
import { play } from "../disc/motion";
import { emptyIfMissing } from "../look/wheel-pictures";
import { spinDuration } from "./spin-control";
import css from "./wheel-of-fortune.module.css";

const steadyFlapTime = 30_000 / 280;
const slowingFlaps = 42;

/** The share of the spin at which a flap begins: by the share v, 70 v (1 - 0.4 v) of them have passed. */
const startOfFlap = (flap: number) => Math.min((1 - Math.sqrt(1 - (1.6 * flap) / 70)) / 0.8, 1);

interface Props {
  src: string;
  phase: WheelPhase;
  direction: 1 | -1;
  isGreyed: boolean;
}

/** The pointer. It snaps aside and eases back while the wheel turns, ever slower as the wheel runs out. */
export function ShakeIndicator({ src, phase, direction, isGreyed }: Props) {
  const pointer = useRef<HTMLImageElement>(null!);

  useLayoutEffect(() => {
    if (phase === "rest") return undefined;
    const flap = (from: number, to: number) => [
      { offset: from, transform: `rotate(${-direction / 4}rad)` },
      { offset: to, transform: "rotate(0)" },
    ];
    if (phase === "idle") return play(pointer.current, flap(0, 1), { duration: steadyFlapTime, iterations: Infinity });
    const flaps = Array.from({ length: slowingFlaps }, (_, at) => flap(startOfFlap(at), startOfFlap(at + 1)));
    return play(pointer.current, flaps.flat(), { duration: spinDuration });
  }, [phase, direction]);

  return (
    <img ref={pointer} src={src} alt="" class={classes(css.pointer, isGreyed && css.greyed)} {...emptyIfMissing} />
  );
}
