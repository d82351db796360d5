import { LiveCubit, type LiveMatch } from "#/features/sports/offer";
import { classes } from "#/ui";
import { MatchScoreDetailsWidget } from "../score/match-score-details-widget";
import css from "./cards.module.css";
import { MatchCategoryLine } from "./category-line";

/** The live matches of one sport by tournament, with their scores and without odds. */
export function MatchCardList({ idSport, onTap }: { idSport: string; onTap: (match: LiveMatch) => unknown }) {
  return LiveCubit.instance.getLiveMatches({ idSport }).map((matches) => (
    <section key={matches[0]!.idTournament} class={css.tournament}>
      <h3>
        <MatchCategoryLine match={matches[0]!} />
      </h3>
      {matches.map((match) => (
        <button key={match.idMatch} type="button" class={classes(css.card, css.compact)} onClick={() => onTap(match)}>
          <MatchScoreDetailsWidget match={match} location="matchDetails" />
        </button>
      ))}
    </section>
  ));
}
