// Live matches in the spellings of the live feed.
import {
  type Fixture,
  isOpen,
  liveIds,
  liveMarketIds,
  liveTypeId,
  type Market,
  offeredMarketsOf,
} from "../../domain/offer/fixture";
import { groupIdOf, isOfferedLive, marketGroupsOf, marketTypesOf } from "../../domain/offer/market-types";
import { rulesOf } from "../../domain/offer/offer";
import { clockOf, type Play, scoreOf } from "../../domain/offer/play";
import { type Language, type SetRules, type Sport, sports, type TimedRules } from "../../domain/offer/sports";

/**
 * Items with the same key collapse into one, the last. Keys that look like whole numbers are
 * iterated in ascending order, not in list order, so a client has to sort by the position fields.
 */
const keyed = <Item>(items: Item[], key: keyof Item) =>
  Object.fromEntries(items.map((item) => [String(item[key]), item]));
/**
 * Indexed by `side`: 0 is home and 1 is away, as in the corner and card counts of `statusOf`.
 */
const sideNames = ["home", "away"];
const liveSports = Object.values(sports).filter((sport) => sport !== sports.outrights);

/**
 * Describes one market with its outcomes for one language. Whether an outcome can be played
 * depends on the fixture too, so the same market can change its active flags without a change of
 * odds.
 */
export function betOf(fixture: Fixture, market: Market, language: Language) {
  const { idMb, idBet } = liveMarketIds(fixture, market);
  const mbOutcomes = market.outcomes.map((outcome) => {
    const { idMbo, idBo } = liveIds({ fixture, market, outcome });
    // An outcome without a side is named by its type id, so type 7 gives `o7`.
    return {
      idMbo,
      idBo,
      mboType: outcome.side ?? `o${outcome.typeId}`,
      mboOddValue: outcome.odd,
      mboActive: isOpen(fixture, outcome),
      mboPosition: outcome.typeId,
      mboDisplayName: outcome.name[language],
      mboShortDisplayName: outcome.name[language],
    };
  });
  // One open outcome is enough to keep the whole market active.
  const mbActive = mbOutcomes.some((outcome) => outcome.mboActive);
  // A market without a line gets an empty text, while a line of 0 stays "0", because `??` replaces
  // only null and undefined.
  return { idMb, idBet, mbSpecialValue: String(market.line ?? ""), mbPosition: market.position, mbActive, mbOutcomes };
}

/** A suspended match keeps its count, so that its card shows locks and does not fold up. */
export const bettingOf = (fixture: Fixture) => ({
  idMatch: String(fixture.id),
  active: true,
  activeBets: offeredMarketsOf(fixture).filter(({ outcomes }) =>
    outcomes.some((each) => !each.isDecided && !each.isSuspended),
  ).length,
});

/**
 * Status for sports played against a clock. During a break the period number gives way to `paused`
 * and `matchtime` is -1. With 125 seconds left, the remaining time reads 2:05; the padding keeps
 * it from becoming 2:5.
 */
function timedStatus(play: Play, rules: TimedRules, language: Language) {
  const { period, isBreak, minute, secondsLeftInPeriod: left } = clockOf(play, rules);
  const status = isBreak ? "paused" : `${period}${rules.periodLetter}`;
  const translation = isBreak ? { ro: "Pauză", en: "Break" }[language] : `${rules.period[language]} ${period}`;
  return {
    statusDetails: { status, translation },
    matchtime: isBreak ? -1 : minute,
    periodRemainingTime: `${Math.floor(left / 60)}:${String(left % 60).padStart(2, "0")}`,
  };
}

/**
 * Status for sports played in sets. The length of `periods` serves as the number of the current
 * set, so two entries give `2S`. There is no match clock, hence the fixed -1. Without games
 * `pointsDetails` is undefined, and JSON then leaves the key out.
 */
function setStatus({ periods, game, server }: Play, rules: SetRules, language: Language) {
  // Turns a raw count of points into the tennis call, where 50 stands for advantage. Counts of 3
  // and 3 give 40:40, 4 and 3 give 50:40, and 4 and 4 fall back to 40:40, because neither side is
  // ahead.
  const callOf = (own: number, other: number) => (own > 3 && own > other ? 50 : [0, 15, 30, 40][Math.min(own, 3)]);
  const points = `${callOf(game[0], game[1])}:${callOf(game[1], game[0])}`;
  return {
    statusDetails: {
      status: `${periods.length}S`,
      translation: `${{ ro: "Setul", en: "Set" }[language]} ${periods.length}`,
    },
    matchtime: -1,
    server: server + 1,
    pointsDetails: rules.hasGames ? { name: "P", points } : undefined,
  };
}

/**
 * The fixture must have a play; without one this throws. The kind of rules picks the clock part,
 * and its fields are spread in last without touching those above. `status` repeats the value
 * inside `statusDetails`. Periods are numbered from 1, so a first set won 6 to 4 becomes `1S` with
 * 6:4.
 */
export function statusOf(fixture: Fixture, language: Language) {
  const [play, rules] = [fixture.play!, rulesOf(fixture)];
  const letter = rules.kind === "timed" ? rules.periodLetter : "S";
  const cards = (side: number, colour: string) =>
    play.cards.filter((card) => card.side === side && card.colour === colour).length;
  const clock = rules.kind === "timed" ? timedStatus(play, rules, language) : setStatus(play, rules, language);
  return {
    idMatch: String(fixture.id),
    active: true,
    betstatus: fixture.isSuspended ? "stopped" : "started",
    status: clock.statusDetails.status,
    score: scoreOf(play, rules).join(":"),
    setScoreDetails: play.periods.map((score, at) => ({ period: `${at + 1}${letter}`, score: score.join(":") })),
    corners1: play.corners[0],
    corners2: play.corners[1],
    yellowCards1: cards(0, "yellow"),
    yellowCards2: cards(1, "yellow"),
    redCards1: cards(0, "red"),
    redCards2: cards(1, "red"),
    ...clock,
  };
}

/**
 * The id is built from the goal's index, so it stays the same only while goals are appended and
 * never reordered. The feed relies on the same order when it skips the goals already told.
 */
export const scoresOf = ({ id, play }: Fixture) =>
  play!.goals.map(({ side, minute, score }, at) => ({
    idMatch: String(id),
    id: `${id}-${at}`,
    scoreHome: score[0],
    scoreAway: score[1],
    scoringTeam: sideNames[side],
    time: minute,
    type: "live",
  }));

/**
 * Card ids follow the index in the same way, which lets a client match the entries when the full
 * list is sent again.
 */
export const cardsOf = ({ id, play }: Fixture) =>
  play!.cards.map(({ side, minute, colour }, at) => ({
    idCard: `${id}-${at}`,
    matchtime: minute,
    cardTeam: sideNames[side],
    cardType: colour,
  }));

/**
 * Needs both teams and a play; a fixture that lacks one of them throws here.
 */
function matchOf(fixture: Fixture, betCount: number, language: Language) {
  const {
    tournament,
    teams: [home, away],
  } = fixture;
  // `activeBets` counts over all offered markets, while `matchBets` stops at `betCount`, so the
  // count may exceed the markets sent. A `betCount` of Infinity sends them all.
  return {
    ...bettingOf(fixture),
    matchDisplayId: String(fixture.displayId),
    matchDateTime: new Date(fixture.startsAt).toISOString(),
    idSport: String(tournament.sport.id),
    idCategory: String(tournament.category.id),
    idTournament: String(tournament.id),
    idTeam1: String(home!.id),
    idTeam2: String(away!.id),
    team1Name: home!.name,
    team2Name: away!.name,
    matchActive: true,
    bettingStatus: !fixture.isSuspended,
    position: fixture.id,
    extraInfo: { surface: tournament.surface },
    currentStatus: statusOf(fixture, language),
    matchScores: scoresOf(fixture),
    matchCards: cardsOf(fixture),
    matchBets: offeredMarketsOf(fixture)
      .slice(0, betCount)
      .map((market) => betOf(fixture, market, language)),
  };
}

/** The matches with their first markets, their categories and their tournaments. */
export function matchesOf(fixtures: Fixture[], betCount: number, language: Language) {
  // Built once for each fixture, so a category shared by several matches repeats here. `keyed`
  // then merges the repeats, as it does for the tournaments.
  const categories = fixtures.map(({ tournament: { category } }) => ({
    idCategory: String(category.id),
    categoryName: category.name[language],
    categoryIsoName: category.isoCode,
    categoryActive: true,
  }));
  const tournaments = fixtures.map(({ tournament: { id, name, position } }) => ({
    idTournament: String(id),
    tournamentName: name,
    tournamentShortName: name,
    tournamentPosition: position,
    tournamentActive: true,
  }));
  return {
    matches: keyed(
      fixtures.map((fixture) => matchOf(fixture, betCount, language)),
      "idMatch",
    ),
    categories: keyed(categories, "idCategory"),
    tournaments: keyed(tournaments, "idTournament"),
  };
}

/**
 * Positions are given after the filter, so the types offered live are numbered from 1 without
 * gaps.
 */
export function betTypesOf(sport: Sport, language: Language) {
  const types = marketTypesOf(sport)
    .filter(isOfferedLive)
    .map((type, at) => ({
      idBet: liveTypeId(sport.id, type),
      idSport: String(sport.id),
      betName: type.name[language],
      betActive: true,
      betPosition: at + 1,
      // The lines of one type stand under one heading: their outcomes name them.
      betGroupingEnabled: Boolean(type.lines),
      betOutcomes: {},
    }));
  // Wrapped under the sport's id so that `catalogueOf` can join the results of several sports into
  // one object.
  return { [sport.id]: keyed(types, "idBet") };
}

/**
 * Lists the groups of a sport with the ids of their live types. A group without any live type
 * gives an empty list, which flatMap removes, so no empty group reaches the client.
 */
const betGroupsOf = (sport: Sport, language: Language) =>
  marketGroupsOf(sport).flatMap((group) => {
    const types = marketTypesOf(sport).filter((type) => type.group === group && isOfferedLive(type));
    const bets = types.map((type) => liveTypeId(sport.id, type));
    const idBetGroup = String(groupIdOf(sport, group));
    return bets.length
      ? [
          {
            idBetGroup,
            idSport: sport.id,
            betGroupName: group.name[language],
            betGroupPosition: group.id,
            betGroupActive: true,
            bets,
          },
        ]
      : [];
  });

/**
 * Depends on the language alone, not on the matches being played. The feed spreads it together
 * with the result of `matchesOf`; the two share no keys, so neither overwrites the other.
 */
export const catalogueOf = (language: Language) => ({
  sports: keyed(
    liveSports.map(({ id, name, position }) => ({
      idSport: String(id),
      sportName: name[language],
      sportPosition: position,
      sportActive: true,
    })),
    "idSport",
  ),
  bets: Object.fromEntries(liveSports.flatMap((sport) => Object.entries(betTypesOf(sport, language)))),
  betGroups: keyed(
    liveSports.flatMap((sport) => betGroupsOf(sport, language)),
    "idBetGroup",
  ),
});
