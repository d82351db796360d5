import { BackButton, SportPage } from "#/features/sports/kit";
import { SportsCubit } from "#/features/sports/offer";
import { SportsbookLocale } from "#/texts";
import { Flag } from "#/ui";
import { EventList, PrematchScroller } from "../lists/offer-lists";
import { NoItems } from "../lists/no-items";
import { TopOffersCubit } from "./top-offers-cubit";
import css from "./top-offers.module.css";

interface AllTopOffersScreenArguments {
  sportIds: readonly number[];
  tournamentIds: readonly number[];
}

/** The coming events of every top competition, by sport. */
export function AllTopOffersTournamentScreen({ sportIds, tournamentIds }: AllTopOffersScreenArguments) {
  const byDay = SportsCubit.instance.getAllTournamentDetailEvents(sportIds, tournamentIds);
  const events = [...byDay.values()].flat().filter((event) => !event.hasStarted);
  const groups = [...TopOffersCubit.instance.groupedBySport].flatMap(([sportName, offers]) =>
    offers.map(({ id, isoCode, categoryName, name }, at) => ({
      key: id,
      header: (
        <>
          {at === 0 && <h2 class={css.sportName}>{sportName}</h2>}
          <h3 class={css.competition}>
            <Flag code={isoCode} />
            {`${categoryName} - ${name}`}
          </h3>
        </>
      ),
      items: events.filter((event) => event.tournamentId === id),
    })),
  );

  return (
    <SportPage testId="allTopOffersScreen" title={SportsbookLocale.current.topOffersTitle} leading={<BackButton />}>
      <PrematchScroller>{groups.length ? <EventList groups={groups} /> : <NoItems />}</PrematchScroller>
    </SportPage>
  );
}
