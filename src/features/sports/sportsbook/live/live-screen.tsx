import { useEffect, useState } from "preact/hooks";
import { MatchCategoryLine } from "#/features/sports/events";
import { SportPage, SwipePages } from "#/features/sports/kit";
import { getSurfaceName, LiveCubit, type LiveMatch } from "#/features/sports/offer";
import { SportsbookLocale } from "#/texts";
import { CenteredSpinner, ErrorState, Tabs } from "#/ui";
import { NoItems } from "../lists/no-items";
import { TournamentHeader } from "../lists/tournament-header";
import { LiveScroller, MatchList } from "../lists/offer-lists";

function livePages() {
  const [live, texts] = [LiveCubit.instance, SportsbookLocale.current];
  const sports = live.listOfSportsWithActiveMatches.value;
  if (!sports.length) return [];
  const streams = { key: "streams", label: texts.streaming, view: <LiveScreenBody isForStreams /> };
  return [
    { key: "all", label: texts.allSportsText, view: <LiveScreenBody /> },
    ...(live.areMatchesWithStreamPresent() ? [streams] : []),
    ...sports.map(({ idSport, sportName }) => ({
      key: idSport,
      label: sportName,
      view: <LiveScreenBody idSport={idSport} />,
    })),
  ];
}

const patience = 20_000;

/** The feed goes on trying by itself, but the player is told when it takes this long. */
function AwaitedFeed() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (isLate) return undefined;
    const timer = setTimeout(() => setLate(true), patience);
    return () => clearTimeout(timer);
  }, [isLate]);
  function retry() {
    setLate(false);
    LiveCubit.instance.resetConnection();
  }
  return isLate ? <ErrorState onRetry={retry} /> : <CenteredSpinner />;
}

/** The first page of the live tab. */
export function LiveScreen() {
  const pages = livePages();
  // By key: sports come and go, and the player stays on theirs for as long as it has a match.
  const [chosen, setChosen] = useState("all");
  const found = pages.findIndex(({ key }) => key === chosen);
  if (found < 0 && chosen !== "all") setChosen("all");
  const index = Math.max(0, found);
  const choose = (at: number) => setChosen(pages[at]!.key);

  return (
    <SportPage
      testId="liveScreen"
      title={SportsbookLocale.current.live}
      bottom={
        pages.length > 0 && (
          <Tabs isOnBar labels={pages.map(({ label }) => label)} selectedIndex={index} onSelected={choose} />
        )
      }
    >
      {LiveCubit.instance.isLoading.value ? (
        <AwaitedFeed />
      ) : pages.length ? (
        <SwipePages pages={pages} index={index} onChange={choose} />
      ) : (
        <NoItems />
      )}
    </SportPage>
  );
}

function LiveScreenBody({ idSport, isForStreams }: { idSport?: string; isForStreams?: boolean }) {
  const matches = LiveCubit.instance.getLiveMatches(idSport === undefined ? undefined : { idSport }, { isForStreams });
  const groups = matches.map((items) => {
    const first = items[0]!;
    return { key: first.idTournament, header: <MatchGroupHeader match={first} />, items };
  });
  return (
    <LiveScroller>
      <MatchList groups={groups} />
    </LiveScroller>
  );
}

function MatchGroupHeader({ match }: { match: LiveMatch }) {
  const live = LiveCubit.instance;
  const tournament = live.liveFullState.value.getTournamentById(match.idTournament);
  const surface = getSurfaceName(match.extraInfo.surface);
  return (
    <TournamentHeader
      detail={surface && `${SportsbookLocale.current.extraInformation} ${surface}`}
      isFavourite={tournament.isFavourite}
      onToggle={() => live.toggleFavoriteTournament(tournament)}
    >
      <MatchCategoryLine match={match} />
    </TournamentHeader>
  );
}
