/*
 * Draws the active round from the model's signals, whose reading during render makes the tab
 * redraw when they change. A pick goes to the model's choose, which updates chosenChoices before
 * it writes to the box, so the radio button moves without waiting for storage. Loading and failure
 * are not told apart here: an undefined round gives the no-round message.
 */
import { formatDate, isDefaultDate } from "#/core";
import { VaticorLocale } from "#/texts";
import { Card, EmptyPlaceHolderWidget, RadioButtonGroup, SvgIcon } from "#/ui";
import { AnsweredQuestion, matchName } from "./answered-question";
import { OriginalVaticorModel } from "./original-vaticor-model";
import type { Question } from "./records";
import css from "./vaticor.module.css";

function OpenQuestion({ question: { id, text, pointsValue, choices } }: { question: Question }) {
  const model = OriginalVaticorModel.instance;
  const texts = VaticorLocale.current;
  // Undefined until something is picked, and then no button is marked. The radio group knows texts
  // while the model keeps ids, so the texts within a question must differ for the way back to find
  // the right id.
  const picked = choices.find((choice) => choice.id === model.chosenChoices.value[id]);
  return (
    <fieldset class={css.question}>
      <legend>
        {text} <small>{texts.points(pointsValue)}</small>
      </legend>
      <RadioButtonGroup
        labels={choices.map((choice) => choice.text)}
        picked={picked?.text}
        onChanged={(label) => model.choose(id, choices.find((choice) => choice.text === label)!.id)}
      />
      {choices.length === 0 && <p class={css.soft}>{texts.noChoices}</p>}
    </fieldset>
  );
}

/** The open round: its questions with the player's picks, or the answers that the service has recorded. */
export function PredictorTab() {
  const model = OriginalVaticorModel.instance;
  const texts = VaticorLocale.current;
  // Both decide how a question looks: it takes picks when the round is open and the service has no
  // answer for it. With hasOpenQuestions false, an unanswered question is drawn as answered, with
  // the noAnswer text.
  const [round, hasOpenQuestions] = [model.activeRound.value, model.hasOpenQuestions.value];
  if (!round) return <EmptyPlaceHolderWidget message={texts.noRound} />;
  return (
    <>
      <header class={css.round}>
        <SvgIcon name="webp/predictor" size={56} />
        <div>
          <p>{[model.event.value?.name, round.name].filter(Boolean).join(" · ")}</p>
          <h2>{matchName(round)}</h2>
          {!isDefaultDate(round.closeDate) && <p>{texts.closesAt(formatDate(round.closeDate, "dd.MM.yyyy, HH:mm"))}</p>}
        </div>
      </header>
      {round.list.map((question) => (
        <Card key={question.id} class={css.card}>
          {hasOpenQuestions && question.userChoices.length === 0 ? (
            <OpenQuestion question={question} />
          ) : (
            <AnsweredQuestion question={question} />
          )}
        </Card>
      ))}
      {round.list.length === 0 ? (
        <EmptyPlaceHolderWidget message={texts.noQuestions} />
      ) : (
        hasOpenQuestions && <p class={css.soft}>{texts.picksStayHere}</p>
      )}
    </>
  );
}
