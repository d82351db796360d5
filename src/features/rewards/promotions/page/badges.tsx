/*
 * Draws the small badges on a promo's picture: the time left and a label. Either renders nothing
 * when it has no text to show.
 */
import { useEffect, useState } from "preact/hooks";
import type { PlexeonLabel } from "#/features/content";
import css from "./cards.module.css";
import { countdownText } from "./countdown";

export function PlexeonCountDownWidget({ endDate }: { endDate: Date }) {
  const [now, setNow] = useState(Date.now);
  // Once a minute is enough, as minutes are the smallest unit shown. The cleanup stops the timer
  // when the badge goes.
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 60_000);
    return () => clearInterval(timer);
  }, []);
  const text = countdownText(endDate, now);
  return text ? <span class={css.countdown}>{text}</span> : null;
}

/**
 * Only the first label is shown, and an empty list is allowed.
 */
export function PlexeonLabelWidget({ labels: [label] }: { labels: readonly PlexeonLabel[] }) {
  if (!label?.text) return null;
  return (
    <span class={css.label} style={{ color: label.textColor, background: label.backgroundColor }}>
      {label.text}
    </span>
  );
}
