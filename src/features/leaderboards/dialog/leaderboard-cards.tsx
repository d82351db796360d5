import { Fragment } from "preact";
import { useEffect, useRef, useState } from "preact/hooks";
import { formatDate } from "#/core";
import { LeaderboardLocale } from "#/texts";
import { classes } from "#/ui";
import { LeaderboardItem } from "../client/records";
import css from "./leaderboard-cards.module.css";

interface Props {
  leaderboards: readonly LeaderboardItem[];
  current: LeaderboardItem;
  onChosen: (board: LeaderboardItem) => unknown;
}

export function LeaderboardCards({ leaderboards, current, onChosen }: Props) {
  const strip = useRef<HTMLDivElement>(null!);
  useEffect(() => {
    const card = strip.current.querySelector<HTMLElement>("[aria-pressed=true]");
    if (card) strip.current.scrollTo({ left: card.offsetLeft - (strip.current.clientWidth - card.offsetWidth) / 2 });
  }, [current]);
  const texts = LeaderboardLocale.current;

  return (
    <div ref={strip} class={css.strip}>
      {leaderboards.map((board) => {
        const phase = LeaderboardItem.phaseOf(board);
        return (
          <button
            key={board.id}
            type="button"
            class={classes(css.card, phase === "active" && css.active)}
            aria-pressed={board === current}
            onClick={() => onChosen(board)}
          >
            <span class={classes("cut", css.title)}>{board.title}</span>
            {phase === "active" ? (
              <Countdown endDate={board.endDate} />
            ) : (
              <>
                <strong>{phase === "terminated" ? texts.ldTerminatedText : texts.ldStartingSoonText}</strong>
                {[board.startDate, board.endDate].map((date) => formatDate(date, "MM.dd.yyyy")).join(" - ")}
              </>
            )}
          </button>
        );
      })}
    </div>
  );
}

/** Stops at zero. */
function Countdown({ endDate }: { endDate: Date }) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);
  const left = Math.max(0, (endDate.getTime() - now) / 1000);
  const texts = LeaderboardLocale.current;
  const pairs = [
    [left / 86_400, texts.ldDaysText],
    [(left / 3600) % 24, texts.ldHoursText],
    [(left / 60) % 60, texts.ldMinutesText],
    [left % 60, texts.ldSecondsText],
  ] as const;

  return (
    <>
      {texts.ldTerminatesInText}
      <span class={css.countdown} role="timer">
        {pairs.map(([value, label], at) => (
          <Fragment key={label}>
            {at > 0 && ":"}
            <span>
              {String(Math.floor(value)).padStart(2, "0")}
              <small>{label}</small>
            </span>
          </Fragment>
        ))}
      </span>
    </>
  );
}
