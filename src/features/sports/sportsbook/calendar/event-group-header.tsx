import { EventCategoryLine } from "#/features/sports/events";
import { type Event, type MetaTournament, SportsCubit } from "#/features/sports/offer";
import { SportsbookLocale } from "#/texts";
import { TournamentHeader } from "../lists/tournament-header";
import css from "./calendar.module.css";

const inclusivePlayOffCategories = ["Anteposturi Romania Liga 1", "Antepost Belgia"];

/** `event` is any of the tournament's. */
export function EventGroupHeader({ event, tournament }: { event: Event; tournament: MetaTournament }) {
  const offer = SportsCubit.instance;
  return (
    <>
      <TournamentHeader
        isFavourite={tournament.isFavourite}
        onToggle={() => offer.toggleFavoriteTournament(tournament)}
      >
        <EventCategoryLine event={event} />
      </TournamentHeader>
      <TournamentNote tournament={tournament} />
    </>
  );
}

function TournamentNote({ tournament: { name, description } }: { tournament: MetaTournament }) {
  const texts = SportsbookLocale.current;
  if (description) return <p class={css.note}>{`${texts.extraInformation} ${description}`}</p>;
  if (!inclusivePlayOffCategories.some((category) => name.includes(category))) return null;
  return (
    <p class={css.note}>
      <sup>*</sup>
      {texts.inclusivePlayOffTag}
    </p>
  );
}
