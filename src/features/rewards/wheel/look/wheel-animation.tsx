/*
 * Plays a Lottie file in a box, with a shower in its place until the animation is ready. The
 * library and the data are loaded together, and the animation runs only while its screen is on
 * top. One abort signal covers a whole load, so a change of kind or an unmount ends the request
 * and destroys the animation. Users who want calm get nothing at all.
 */
import type { AnimationItem } from "lottie-web";
import { useEffect, useRef, useState } from "preact/hooks";
import { useIsOnTop } from "#/navigation";
import { log } from "#/platform";
import { wantsCalm } from "../disc/motion";
import { Shower } from "./shower";
import css from "./wheel-animation.module.css";
import { type AnimationKind, wheelAnimationFile } from "./wheel-pictures";

async function load(kind: AnimationKind, container: Element, signal: AbortSignal) {
  const [{ default: lottie }, response] = await Promise.all([
    // The light build runs no expressions, so a file cannot bring script with it.
    import("lottie-web/build/player/lottie_light"),
    fetch(wheelAnimationFile(kind), { signal }),
  ]);
  const animationData = await response.json();
  // `fetch` does not reject on an error status, so a JSON error body is caught here by its lack of
  // layers; the shower then stays.
  if (!Array.isArray(animationData?.layers)) throw new Error(`No animation came with the status ${response.status}`);
  // An abort may have come during the awaits, and a listener added after it would never run,
  // leaving the animation undestroyed.
  signal.throwIfAborted();
  const rendererSettings = { preserveAspectRatio: kind === "coins" ? "xMidYMid slice" : "none" };
  const animation = lottie.loadAnimation({ container, animationData, rendererSettings, autoplay: false });
  signal.addEventListener("abort", () => animation.destroy());
  return animation;
}

function Player({ kind }: { kind: AnimationKind }) {
  const box = useRef<HTMLDivElement>(null);
  const [animation, setAnimation] = useState<AnimationItem>();
  const isOnTop = useIsOnTop();
  useEffect(() => {
    const life = new AbortController();
    load(kind, box.current!, life.signal).then(
      setAnimation,
      (error: unknown) => life.signal.aborted || log.warn("The wheel's animation could not be played", error),
    );
    return () => life.abort();
  }, [kind]);
  useEffect(() => (isOnTop ? animation?.play() : animation?.pause()), [animation, isOnTop]);

  return (
    <div class={css.stage} data-testid={`wheelAnimation-${kind}`} aria-hidden>
      <div ref={box} class={css[kind]} />
      {!animation && <Shower kind={kind} />}
    </div>
  );
}

/** One of the brand's animations, over the positioned ancestor. A shower stands in while its file has not come. */
export const WheelAnimation = ({ kind }: { kind: AnimationKind }) => (wantsCalm() ? null : <Player kind={kind} />);
