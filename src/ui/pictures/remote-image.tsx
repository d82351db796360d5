import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import css from "./pictures.module.css";

interface Props {
  src: string;
  alt?: string;
  /** The box: pixels, a CSS ratio such as "2 / 3", or a class. With none of them it fills its parent. */
  width?: number;
  height?: number;
  ratio?: string;
  class?: string;
  fit?: "cover" | "contain";
  /** A CSS object position, such as "top". */
  position?: string;
  /** For the pictures that lead the first screen: fetched at once and first. */
  eager?: boolean;
  /** Shown when there is no address or the picture fails; a quiet box when absent. */
  fallback?: ComponentChildren;
  testId?: string;
}

const pixels = (length?: number) => (length === undefined ? undefined : `${length}px`);

/** A server's picture, in a box that has its size before the picture arrives. */
export function RemoteImage(props: Props) {
  const { src, alt = "", width, height, ratio, fit = "cover", position, eager, fallback } = props;
  const [outcome, setOutcome] = useState<{ src: string; state: "loaded" | "failed" }>();
  const state = src ? (outcome?.src === src ? outcome.state : "loading") : "failed";
  return (
    <span
      class={`${css.remote} ${props.class ?? ""}`}
      style={{ width: pixels(width), height: pixels(height) ?? (ratio && "auto"), aspectRatio: ratio }}
      data-state={state === "failed" && fallback ? "replaced" : state}
      data-testid={props.testId}
    >
      {state === "failed" ? (
        (fallback ?? <span class="hidden-text">{alt}</span>)
      ) : (
        <img
          loading={eager ? "eager" : "lazy"}
          fetchpriority={eager ? "high" : undefined}
          decoding="async"
          draggable={false}
          src={src}
          alt={alt}
          style={{ objectFit: fit, objectPosition: position }}
          onLoad={() => setOutcome({ src, state: "loaded" })}
          onError={() => setOutcome({ src, state: "failed" })}
        />
      )}
    </span>
  );
}
