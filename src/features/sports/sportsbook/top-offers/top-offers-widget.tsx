import { useEffect } from "preact/hooks";
import { getTopOfferCardColor, ListViewTitleHeaderWidget } from "#/features/sports/kit";
import { MetaTournament, SportsCubit, type TopOffer } from "#/features/sports/offer";
import { SportsbookLocale } from "#/texts";
import { Flag, Spinner, SvgIcon } from "#/ui";
import { openTournament } from "../competitions/tournament-detail-screen";
import { pushSportRoute } from "../root/routes";
import { AllTopOffersTournamentScreen } from "./all-top-offers-tournament-screen";
import { TopOffersCubit } from "./top-offers-cubit";
import css from "./top-offers.module.css";

const allTournaments = () =>
  [...SportsCubit.instance.meta.peek().sports.values()]
    .flatMap((sport) => sport.categories)
    .flatMap((category) => category.tournaments);

/** The strip of one sport's top competitions. With no sport (-1) it offers only the way to all of them. */
export function TopOffersWidget({ sportId }: { sportId: number }) {
  useEffect(() => void TopOffersCubit.instance.fetchTopOffers(), []);
  const response = TopOffersCubit.instance.response.value;
  if (!response) {
    return (
      <div class={css.waiting}>
        <Spinner />
      </div>
    );
  }

  const { topOffers, sports } = response;
  if (!topOffers.some((offer) => sportId === -1 || offer.sportId === sportId)) return null;
  return (
    <section data-testid="topOffers">
      <ListViewTitleHeaderWidget title={SportsbookLocale.current.topOffersTitle} />
      <div class={css.strip}>
        <AllCompetitionsCard sportIds={sports.map(({ id }) => id)} />
        {topOffers.map(
          (offer, at) =>
            offer.sportId === sportId && <TopOfferCard key={offer.id} offer={offer} color={getTopOfferCardColor(at)} />,
        )}
      </div>
    </section>
  );
}

function AllCompetitionsCard({ sportIds }: { sportIds: number[] }) {
  function open() {
    const tournamentIds = allTournaments().map(({ id }) => id);
    const screen = <AllTopOffersTournamentScreen sportIds={sportIds} tournamentIds={tournamentIds} />;
    pushSportRoute("allTopOfferTournamentScreen", screen);
  }
  return (
    <button type="button" class={css.all} onClick={open}>
      <SvgIcon name="ui/all_offers" />
      {SportsbookLocale.current.all}
    </button>
  );
}

function TopOfferCard({ offer, color }: { offer: TopOffer; color: string }) {
  function open() {
    const { categoryId } = allTournaments().find(({ id }) => id === offer.id) ?? MetaTournament.initial;
    openTournament({ sportId: offer.sportId, categoryId, tournamentId: offer.id });
  }
  return (
    <button type="button" class={css.offer} style={{ background: color }} onClick={open}>
      <span class={css.sport}>
        <Flag code={offer.isoCode} />
        {offer.sportName}
      </span>
      <span class="cut">{offer.name}</span>
    </button>
  );
}
