/** The points of an easing, as [time, value], for a parameter from 0 to 1. */
export type Curve = (parameter: number) => readonly [number, number];

/** The cubic curve through (0, 0) and (0.58, 1). */
export const easeOut: Curve = (u) => [3 * (1 - u) * u ** 2 * 0.58 + u ** 3, 3 * (1 - u) * u ** 2 + u ** 3];

export const elasticOut: Curve = (t) => [t, t === 1 ? 1 : 2 ** (-10 * t) * Math.sin((t - 0.1) * 5 * Math.PI) + 1];

export const elasticIn: Curve = (t) => [t, 1 - elasticOut(1 - t)[1]];

export const pointsOf = (curve: Curve, steps: number) =>
  Array.from({ length: steps + 1 }, (_, at) => curve(at / steps));

/** The player's device asks for less motion. */
export const wantsCalm = () => matchMedia("(prefers-reduced-motion: reduce)").matches;

/** Hands a motion to the compositor, where a busy page cannot make it stutter. Gives the way to stop it. */
export function play(element: Element, keyframes: Keyframe[], timing: KeyframeAnimationOptions) {
  const animation = wantsCalm() ? undefined : element.animate(keyframes, timing);
  return () => animation?.cancel();
}
