// Fixtures in the spellings of the distribution service.
import { type Fixture, isOpen, type Market, marketsOf } from "../../domain/offer/fixture";
import { groupIdOf } from "../../domain/offer/market-types";
import type { Language } from "../../domain/offer/sports";

/**
 * Both conditions must hold: a fixture in any phase but "prematch" is inactive here, even when
 * nothing suspended it.
 */
const isActive = (fixture: Fixture) => fixture.phase === "prematch" && !fixture.isSuspended;

/**
 * The part that eventOf and pushOf share, so a change here reaches both shapes. The start goes out
 * as ISO text in UTC, whatever form the fixture keeps it in.
 */
const headOf = (fixture: Fixture) => ({
  id: fixture.id,
  displayId: fixture.displayId,
  rootEventId: String(fixture.id),
  name: fixture.name,
  sportId: fixture.tournament.sport.id,
  categoryId: fixture.tournament.category.id,
  tournamentId: fixture.tournament.id,
  startsAt: new Date(fixture.startsAt).toISOString(),
  active: isActive(fixture),
});

/**
 * The category name is fixed to Romanian. Only pushOf spreads these names into its result; eventOf
 * leaves them out.
 */
export const namesOf = ({ tournament }: Fixture) => ({
  categoryName: tournament.category.name.ro,
  tournamentName: tournament.name,
});

/** An outright is known by its name, not by all who take part. */
const teamsOf = ({ teams, name, id }: Fixture) =>
  (teams.length === 2 ? teams : [{ id, name }]).map((team, at) => ({ ...team, type: at + 1, shortName: team.name }));

/**
 * Text follows the language given, while ids, odds and flags do not depend on it.
 */
function marketOf(fixture: Fixture, market: Market, language: Language) {
  const { id, type, line, position } = market;
  // The suspension of a whole market is told by the market's flag alone.
  const isSuspended = market.outcomes.every((outcome) => outcome.isSuspended);
  // When all outcomes are suspended, each goes out as active and the market alone as inactive.
  // With one of three suspended, the market stays active and isOpen decides for each outcome. A
  // market without outcomes counts as suspended, because every() is true of an empty list.
  const outcomes = market.outcomes.map((outcome) => ({
    id: outcome.id,
    outcomeId: outcome.typeId,
    name: outcome.name[language],
    description: outcome.description?.[language],
    position: outcome.typeId,
    odd: outcome.odd,
    active: isSuspended || isOpen(fixture, outcome),
  }));
  // The test against undefined keeps a line of 0, which yields [0]; a market without a line yields
  // an empty list.
  return {
    id,
    marketId: type.id,
    name: type.name[language],
    position,
    active: !isSuspended,
    specialValues: line === undefined ? [] : [line],
    marketGroups: [groupIdOf(fixture.tournament.sport, type.group)],
    outcomes,
  };
}

/**
 * The id after the spread replaces the team's own, which moves to teamId: fixture 123 gives
 * competitors 1231 and 1232. The total counts what marketsOf finds for the fixture, so it can
 * differ from the number of markets passed in.
 */
export const eventOf = (fixture: Fixture, markets: Market[], language: Language) => ({
  ...headOf(fixture),
  tournamentPosition: fixture.tournament.position,
  totalMarkets: marketsOf(fixture).length,
  competitors: teamsOf(fixture).map((team) => ({ ...team, id: fixture.id * 10 + team.type, teamId: team.id })),
  markets: markets.map((market) => marketOf(fixture, market, language)),
});

/** The socket is told no language. */
export const pushOf = (fixture: Fixture, markets: Market[]) => ({
  ...headOf(fixture),
  ...namesOf(fixture),
  teams: teamsOf(fixture),
  markets: markets.map((each) => {
    const market = marketOf(fixture, each, "ro");
    // Here outcomeId becomes marketOutcomeId, and the odd becomes text with two decimals: 1.5 is
    // sent as "1.50".
    const outcomes = market.outcomes.map(({ outcomeId, odd, ...outcome }) => ({
      ...outcome,
      marketOutcomeId: outcomeId,
      odd: odd.toFixed(2),
    }));
    return { ...market, outcomes };
  }),
});

/**
 * Letters follow position, from "a" at 97, so reordering or inserting a name changes the keys
 * after it. The longest list below has 15 names and ends at "o"; past 26 the keys would no longer
 * be letters.
 */
const shortKeysFor = (names: string) =>
  Object.fromEntries(names.split(" ").map((name, at) => [name, String.fromCharCode(97 + at)]));

/**
 * A letter has meaning only within its kind: id is "a" in an event, "b" in a market and "c" in an
 * outcome. The space that ends the first half of the event names keeps two names from running
 * together.
 */
export const mapping = {
  event: shortKeysFor(
    "id displayId rootEventId name sportId categoryId tournamentId startsAt active categoryName tournamentName " +
      "tournamentPosition totalMarkets competitors markets",
  ),
  market: shortKeysFor("marketId id position name active specialValues marketGroups outcomes"),
  outcome: shortKeysFor("odd outcomeId id name position active description"),
  competitor: shortKeysFor("type name id teamId shortName"),
};

/**
 * Properties whose value is a list of objects to be shortened in turn, with the kind whose letters
 * apply to them.
 */
const nestedKinds: Record<string, keyof typeof mapping> = {
  markets: "market",
  outcomes: "outcome",
  competitors: "competitor",
};

/**
 * Builds a new object and leaves the record as it was. It calls itself for nested lists, so one
 * call on an event also shortens its markets and their outcomes.
 */
export function shortened(record: object, kind: keyof typeof mapping): object {
  const short: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(record)) {
    const nested = nestedKinds[name];
    // A name without a letter keeps its full spelling. Lists not named in nestedKinds, such as
    // specialValues, are passed on as they are.
    short[mapping[kind][name] ?? name] = nested ? (value as object[]).map((each) => shortened(each, nested)) : value;
  }
  return short;
}
