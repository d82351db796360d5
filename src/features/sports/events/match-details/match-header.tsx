import { LiveCubit, type LiveMatch } from "#/features/sports/offer";
import { CollapsedHeader, HeaderStrip } from "../details/header-parts";
import { FootballExtraInfoRowWidget } from "../score/football-extra-info-row-widget";
import { MatchScoreDetailsWidget } from "../score/match-score-details-widget";
import { extraInfoOf } from "../score/scoreboard";
import { LiveStreamButton } from "../streams/live-stream-button";
import css from "./match-details.module.css";

export function ExpandedMatchHeader({ match }: { match: LiveMatch }) {
  const state = LiveCubit.instance.liveFullState.value;
  return (
    <>
      <HeaderStrip
        isoCode={state.getCategoryById(match.idCategory).categoryIsoName}
        texts={[
          state.getSportById(match.idSport).sportName,
          state.getTournamentById(match.idTournament).tournamentShortName,
        ]}
      >
        {match.hasStream && <LiveStreamButton match={match} />}
      </HeaderStrip>
      <MatchScoreDetailsWidget match={match} location="matchDetails" class={css.score} />
      {extraInfoOf(match.currentStatus).length > 0 && <FootballExtraInfoRowWidget status={match.currentStatus} />}
    </>
  );
}

export function CollapsedMatchHeader({ match }: { match: LiveMatch }) {
  const { matchTimeExtended, statusDetails, score } = match.currentStatus;
  return (
    <CollapsedHeader
      label={matchTimeExtended || statusDetails.translation}
      home={match.team1ShortName || match.team1Name}
      score={score}
      away={match.team2ShortName || match.team2Name}
    />
  );
}
