import { type Event, LiveCubit, type LiveMatch } from "#/features/sports/offer";
import { Flag } from "#/ui";
import { sportOf } from "../sport-of";
import css from "./cards.module.css";

function CategoryLine(props: { isoCode: string; flagSize: number; category: string; tournament: string }) {
  return (
    <span class={css.category}>
      <Flag code={props.isoCode} size={props.flagSize} />
      {`${props.category} - ${props.tournament}`}
    </span>
  );
}

/** The flag, category and tournament of an event, for the header of its group. */
export function EventCategoryLine({ event }: { event: Event }) {
  const isoCode = event.getCategoryIsoCode(sportOf(event).categories);
  return (
    <CategoryLine isoCode={isoCode} flagSize={14} category={event.categoryName} tournament={event.tournamentName} />
  );
}

/** The same for a live match. */
export function MatchCategoryLine({ match }: { match: LiveMatch }) {
  const state = LiveCubit.instance.liveFullState.value;
  const { categoryIsoName, categoryName } = state.getCategoryById(match.idCategory);
  const { tournamentName } = state.getTournamentById(match.idTournament);
  return <CategoryLine isoCode={categoryIsoName} flagSize={24} category={categoryName} tournament={tournamentName} />;
}
