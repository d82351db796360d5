import type { LiveMatchCurrentStatus } from "#/features/sports/offer";
import { SportsbookLocale } from "#/texts";
import { SvgIcon } from "#/ui";
import css from "./score.module.css";
import { extraInfoOf } from "./scoreboard";

/** The corners and cards of a match. */
export function FootballExtraInfoRowWidget({ status }: { status: LiveMatchCurrentStatus }) {
  return (
    <p class={css.extraInfo}>
      {extraInfoOf(status).map(({ kind, home, away }) => (
        <span key={kind} data-testid={kind}>
          <span class="hidden-text">{SportsbookLocale.current[kind]}</span>
          {kind === "corners" ? <SvgIcon name="widget_icons/corner_kick" size={12} /> : <i class={css[kind]} />}
          {` | ${home}:${away}`}
        </span>
      ))}
    </p>
  );
}
