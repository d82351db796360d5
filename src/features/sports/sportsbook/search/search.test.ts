import { expect, test } from "vitest";
import { Event, LiveFullState, Meta } from "#/features/sports/offer";
import { searchEvents, searchMatches } from "./search";

const offer = [
  { sportId: 20, name: "Popa - Ion", categoryName: "România", tournamentName: "Masters" },
  { sportId: 5, name: "Ene - Marin", categoryName: "Spania", tournamentName: "Open" },
  { sportId: 7, name: "Real - Unión", categoryName: "Spania", tournamentName: "Copa" },
];

const events = offer.map((json) => Event.fromJson(json));
const meta = Meta.fromJson({ sports: [{ id: 7, name: "Fotbal" }] });

const live = LiveFullState.fromJson({
  sports: [{ idSport: "7", sportName: "Soccer" }],
  categories: offer.map(({ categoryName }) => ({ idCategory: categoryName, categoryName })),
  tournaments: offer.map(({ tournamentName }) => ({ idTournament: tournamentName, tournamentName })),
  matches: offer.map(({ sportId, name, categoryName: idCategory, tournamentName: idTournament }) => {
    const [team1Name, team2Name] = name.split(" - ");
    return { idMatch: name, idSport: String(sportId), team1Name, team2Name, idCategory, idTournament };
  }),
});

test.each([
  { text: "", prematch: "", inPlay: "" },
  { text: "MAR", prematch: "5", inPlay: "5" },
  { text: "spania", prematch: "7 5", inPlay: "7 5" },
  { text: "Romania ", prematch: "20", inPlay: "20" },
  { text: "opa", prematch: "7 20", inPlay: "7 20" },
  { text: "a", prematch: "7 5 20", inPlay: "7 20 5" },
])('"$text" finds the sports $prematch', ({ text, prematch, inPlay }) => {
  expect(
    searchEvents(text, events, meta)
      .map(({ sportId }) => sportId)
      .join(" "),
  ).toBe(prematch);
  expect(
    searchMatches(text, live)
      .map(({ idSport }) => idSport)
      .join(" "),
  ).toBe(inPlay);
});
