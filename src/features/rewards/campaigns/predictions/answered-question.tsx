/*
 * Shows a question that can no longer be answered, in the open round as well as in the past
 * results. The verdict is worked out from the record at each render, and a question without one
 * gets no icon.
 */
import { VaticorLocale } from "#/texts";
import { SvgIcon } from "#/ui";
import type { Choice, Question, Round } from "./records";
import css from "./vaticor.module.css";

export const matchName = ({ participants: { home, away }, gameName }: Round) =>
  home && away ? `${home} – ${away}` : gameName;

const listed = (choices: readonly Choice[]) => choices.map(({ text }) => text).join(", ");

/** A question with the player's recorded answer and, once it is judged, the verdict. */
export function AnsweredQuestion({ question: { text, userChoices, correctChoices } }: { question: Question }) {
  const texts = VaticorLocale.current;
  // One right pick is enough. A choice's own verdict wins, even when it is false; the ids are
  // compared just when it has none.
  const isRight = userChoices.some(({ id, isCorrect }) => isCorrect ?? correctChoices.some((right) => right.id === id));
  const isWrong = !isRight && correctChoices.length > 0;
  return (
    <div class={css.answered}>
      <div>
        <p class={css.soft}>{text}</p>
        <p class="strong">{listed(userChoices) || texts.noAnswer}</p>
        {isWrong && <p class={css.soft}>{texts.rightAnswer(listed(correctChoices))}</p>}
      </div>
      {isRight && <SvgIcon name="ui/check_circle" color="var(--success)" label={texts.right} />}
      {isWrong && <SvgIcon name="ui/close" color="var(--declined)" label={texts.wrong} />}
    </div>
  );
}
