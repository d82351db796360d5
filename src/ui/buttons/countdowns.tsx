import { useEffect, useState } from "preact/hooks";
import { MainScreenPage, NavigatorService, useLayer } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { useAnnouncement } from "../announcements/announcements";
import { SvgIcon } from "../pictures/svg-icon";
import css from "./countdowns.module.css";

function useSecondsLeft(seconds: number) {
  const [left, setLeft] = useState(seconds);
  const isRunning = left > 0;
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => setLeft((before) => Math.max(before - 1, 0)), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return left;
}

/** Confirms a break or a self-exclusion, but only after eleven seconds to think it over. */
export function CountdownButton({ isPause, onPressed }: { isPause: boolean; onPressed: () => unknown }) {
  const left = useSecondsLeft(11);
  const texts = LumoraLocale.current;
  const label = isPause ? texts.takeABreakScreenDialogPauseButtonText : texts.takeABreakScreenDialogExclusionButtonText;
  // Until then the keyboard does not find it.
  useAnnouncement(left > 0 ? "" : label);
  return (
    <button type="button" class={css.button} disabled={left > 0} onClick={() => onPressed()}>
      {label}
      {left > 0 && ` (${Math.min(left, 10)})`}
    </button>
  );
}

/** Counts down inside a dialog, then closes it and takes the player home. */
export function CustomCountdownAnimation({ seconds }: { seconds: number }) {
  const left = useSecondsLeft(seconds);
  const { close } = useLayer();
  useEffect(() => {
    if (left > 0) return undefined;
    const timer = setTimeout(() => {
      close();
      NavigatorService.instance.showHome({ selectedPage: MainScreenPage.first });
    }, 500);
    return () => clearTimeout(timer);
  }, [left, close]);
  return (
    <div class={css.circle} role="timer">
      <span key={left}>{left > 0 ? left : <SvgIcon name="ui/check" size={64} />}</span>
    </div>
  );
}
