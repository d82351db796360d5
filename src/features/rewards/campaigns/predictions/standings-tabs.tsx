/*
 * Draws the past results and the ranking, which the model requests after the round has loaded.
 * Both tabs tell three states apart: undefined is still awaited or has failed, an empty list gets
 * a message, and anything else becomes rows.
 */
import { UserModel } from "#/session";
import { VaticorLocale } from "#/texts";
import { Card, CenteredSpinner, EmptyPlaceHolderWidget, ErrorState, ListRow, ListViewWithSeparator } from "#/ui";
import { hideUsername } from "../participation/hide-username";
import { AnsweredQuestion, matchName } from "./answered-question";
import { OriginalVaticorModel } from "./original-vaticor-model";
import css from "./vaticor.module.css";

/**
 * One flag covers both requests, but a tab asks for this after finding its own data undefined, so
 * a ranking that did arrive shows even when the results failed. The retry starts the whole visit
 * over, the round included.
 */
function Awaited() {
  const model = OriginalVaticorModel.instance;
  return model.haveStandingsFailed.value ? <ErrorState onRetry={() => model.initModel()} /> : <CenteredSpinner />;
}

export function ResultsTab() {
  const model = OriginalVaticorModel.instance;
  const texts = VaticorLocale.current;
  const results = model.results.value;
  if (!results) return <Awaited />;
  if (results.list.length === 0) return <EmptyPlaceHolderWidget message={texts.noResults} />;
  // A negative total, score or number of points is left out, while 0 is shown. The home side alone
  // decides whether the score appears.
  return (
    <>
      {results.totalPoints >= 0 && <p class={css.total}>{texts.total(texts.points(results.totalPoints))}</p>}
      {results.list.map((round) => (
        <Card key={round.id} class={css.card}>
          <header class={css.played}>
            <h2>{matchName(round)}</h2>
            {round.result.home >= 0 && <b>{`${round.result.home} : ${round.result.away}`}</b>}
            <p class={css.soft}>{round.name}</p>
            {round.roundPoints >= 0 && <p class={css.soft}>{texts.points(round.roundPoints)}</p>}
          </header>
          {round.list.map((question) => (
            <AnsweredQuestion key={question.id} question={question} />
          ))}
        </Card>
      ))}
    </>
  );
}

export function RankingTab() {
  const texts = VaticorLocale.current;
  const rows = OriginalVaticorModel.instance.leaderboard.value;
  // Compared with the full name, before masking: another player's "player12" shows as "*****r12",
  // the player's own name in full.
  const ownName = UserModel.instance.userName.value;
  if (!rows) return <Awaited />;
  if (rows.length === 0) return <EmptyPlaceHolderWidget message={texts.noRanking} />;
  return (
    <ListViewWithSeparator testId="vaticorLeaderboard">
      {rows.map(({ userName, position, points }) => (
        <ListRow
          key={userName}
          class={userName === ownName ? css.own : undefined}
          leading={<b class={css.position}>{position}.</b>}
          title={hideUsername(userName, userName === ownName)}
          trailing={<b>{texts.points(points)}</b>}
        />
      ))}
    </ListViewWithSeparator>
  );
}
