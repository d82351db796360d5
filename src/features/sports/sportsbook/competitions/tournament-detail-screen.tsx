import { BackButton, FavoriteWidget, formatSportDate, SportPage } from "#/features/sports/kit";
import { Meta, MetaCategory, SportsCubit } from "#/features/sports/offer";
import { Flag } from "#/ui";
import { EventList, PrematchScroller } from "../lists/offer-lists";
import { NoItems } from "../lists/no-items";
import { pushSportRoute } from "../root/routes";
import css from "./competitions.module.css";

interface TournamentDetailScreenArguments {
  sportId: number;
  categoryId: number;
  tournamentId: number;
}

export const openTournament = (ids: TournamentDetailScreenArguments) =>
  pushSportRoute("tournamentDetailScreen", <TournamentDetailScreen {...ids} />);

const dayText = (day: number, dateTemplate?: string) =>
  formatSportDate(new Date(day), { dateTemplate, includeTime: false, convertToYesterdayTodayTomorrow: false });

function dateRangeText(days: number[]) {
  const ends = days.length > 1 ? [days[0]!, days.at(-1)!] : days;
  return ends.length ? ` • ${ends.map((day) => dayText(day)).join(" - ")}` : "";
}

/** The loaded events of one tournament, day by day. */
function TournamentDetailScreen({ sportId, categoryId, tournamentId }: TournamentDetailScreenArguments) {
  const offer = SportsCubit.instance;
  const category = Meta.getCategoryByEvent(offer.meta.value, { sportId, categoryId });
  const tournament = MetaCategory.getTournamentById(category, tournamentId);
  const eventsByDay = offer.getTournamentDetailEvents(category.id, sportId, tournament.id);
  const groups = [...eventsByDay].map(([day, items]) => ({
    key: day,
    header: <h2 class={css.day}>{dayText(day, "EEEE, d MMM y")}</h2>,
    items,
  }));

  return (
    <SportPage
      testId="tournamentDetailScreen"
      title={tournament.name}
      leading={<BackButton />}
      action={
        <FavoriteWidget
          color="var(--on-brand)"
          isFavorite={tournament.isFavourite}
          onTap={() => offer.toggleFavoriteTournament(tournament)}
        />
      }
      bottom={
        <p class={css.range}>
          <Flag code={category.isoCode} />
          {category.name + dateRangeText([...eventsByDay.keys()])}
        </p>
      }
    >
      <PrematchScroller class={css.days}>
        {groups.length ? <EventList groups={groups} /> : <NoItems />}
      </PrematchScroller>
    </SportPage>
  );
}
