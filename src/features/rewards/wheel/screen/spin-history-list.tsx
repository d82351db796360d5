/*
 * Renders the recent spins as a section that folds and unfolds. The list is in the document in
 * both states, and data-open only tells the style sheet which one holds. Undefined spins show a
 * spinner and an empty list shows a text, so the caller has to keep "not known" apart from "none".
 */
import { useState } from "preact/hooks";
import { formatDate } from "#/core";
import { Spinner } from "#/ui";
import { inWheelLanguage, wheelTexts } from "../look/wheel-texts";
import type { SpinHistory } from "../service/spins";
import css from "./wheel-screen.module.css";

/** The spins of the last two days, folded until it is tapped anywhere. */
export function SpinHistoryList({ spins }: { spins: readonly SpinHistory[] | undefined }) {
  // Local to the component, so the list is folded again whenever the screen is mounted anew or
  // restarted.
  const [isExpanded, setExpanded] = useState(false);
  const texts = wheelTexts();
  return (
    <section class={css.history} data-testid="spinHistory" data-open={isExpanded}>
      <button type="button" aria-expanded={isExpanded} onClick={() => setExpanded(!isExpanded)}>
        {`${texts.luckyWheelWinningHistoryText} / 48h`.toUpperCase()}
      </button>
      <div class={css.fold}>
        <ul>
          {!spins && <Spinner />}
          {spins?.length === 0 && <li class={css.noSpins}>{texts.luckyWheelEmptyHistoryText}</li>}
          {spins?.map(({ dateTimeOfSpin, rewardNameRo, rewardNameEn }, at) => (
            <li key={at}>
              <time>{formatDate(dateTimeOfSpin, inWheelLanguage("dd.MM.yyyy HH:mm ", "M/d/yyyy HH:mm "))}</time>
              <span class="cut">{inWheelLanguage(rewardNameRo, rewardNameEn)}</span>
            </li>
          ))}
        </ul>
      </div>
      <span class={css.arrow} />
    </section>
  );
}
