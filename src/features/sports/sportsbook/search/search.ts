import { toSearchable } from "#/core";
import { type Event, type LiveFullState, Meta } from "#/features/sports/offer";

const isFootball = (sportName: string) => Number(["soccer", "fotbal"].includes(sportName.toLowerCase()));

function holds(text: string) {
  const query = toSearchable(text);
  return (...names: string[]) => query !== "" && names.some((name) => toSearchable(name).includes(query));
}

/** Football first, then by the sport's id. */
export function searchEvents(text: string, events: Iterable<Event>, meta: Meta) {
  const isFound = holds(text);
  const rank = ({ sportId }: Event) => isFootball(Meta.getSportById(meta, sportId).name);
  return [...events]
    .filter((event) => isFound(event.name, event.categoryName, event.tournamentName))
    .sort((a, b) => rank(b) - rank(a) || a.sportId - b.sportId);
}

/** Football first, then by the sport's id, which in the live offer is a text. */
export function searchMatches(text: string, state: LiveFullState) {
  const isFound = holds(text);
  const rank = (idSport: string) => isFootball(state.getSportById(idSport).sportName);
  return [...state.matches.values()]
    .filter(({ team1Name, team2Name, idCategory, idTournament }) =>
      isFound(
        team1Name,
        team2Name,
        state.getCategoryById(idCategory).categoryName,
        state.getTournamentById(idTournament).tournamentName,
      ),
    )
    .sort(({ idSport: a }, { idSport: b }) => rank(b) - rank(a) || (a < b ? -1 : Number(a > b)));
}
