import { computed } from "@preact/signals";
import { useMemo } from "preact/hooks";
import { LiveCubit, type LiveMatch, type LiveMatchBet } from "#/features/sports/offer";
import { type Stack, useWhileOnTop } from "#/navigation";
import { SportsbookLocale } from "#/texts";
import { classes } from "#/ui";
import { openMatchDetails } from "../details/open-details";
import { LiveBetButtonsWidget } from "../odds/live-bet-buttons-widget";
import { BettingClosed } from "../odds/odds-buttons";
import { MatchScoreDetailsWidget } from "../score/match-score-details-widget";
import css from "./cards.module.css";

interface Props {
  matchId: string;
  /** Where a tap opens the details, if not on the current tab. */
  stack?: Stack;
  class?: string;
}

/** Other matches come and go without a redraw of this one. */
function followMatch(matchId: string) {
  const { liveFullState } = LiveCubit.instance;
  const match = computed(() => liveFullState.value.matches.get(matchId));
  const path = computed(() => {
    const state = liveFullState.value;
    const { idSport, idCategory, idTournament } = state.getMatchById(matchId);
    return [
      state.getSportById(idSport).sportName,
      state.getCategoryById(idCategory).categoryName,
      state.getTournamentById(idTournament).tournamentShortName,
    ].join(" • ");
  });
  return { match, path };
}

/** A live match in a list. It has no margin, and costs no layout while it is out of sight. */
export function MatchCardWidget({ matchId, stack, class: name }: Props) {
  const followed = useMemo(() => followMatch(matchId), [matchId]);
  const match = followed.match.value;
  if (!match) return <p class={classes(css.card, css.gone, name)}>{SportsbookLocale.current.matchNoLongerExists}</p>;
  return (
    <article class={classes(css.card, css.live, name)} data-match={matchId}>
      <button type="button" class={css.open} onClick={() => void openMatchDetails(match, stack)}>
        <span class={css.path}>{followed.path.value}</span>
        <MatchScoreDetailsWidget match={match} location="liveScreen" />
      </button>
      <div class={css.bets}>
        <FirstMarket match={match} />
      </div>
    </article>
  );
}

/** Of markets with one position, the later. */
const firstMarketOf = (match: LiveMatch) =>
  [...match.matchBets.values()].reduce<LiveMatchBet | undefined>(
    (first, market) => (first && first.mbPosition < market.mbPosition ? first : market),
    undefined,
  );

function FirstMarket({ match }: { match: LiveMatch }) {
  const { market, activeBets } = useWhileOnTop(() => ({
    market: match.active ? firstMarketOf(match) : undefined,
    activeBets: match.activeBets,
  }));
  if (!market?.mbOutcomes.size || activeBets === 0) return <BettingClosed />;
  return <LiveBetButtonsWidget market={market} match={match} moreMarketsCount={activeBets} useOutcomeType />;
}
