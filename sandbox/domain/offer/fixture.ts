import { chanceOf, type Endings, oddFor, setEndings, timedEndings } from "./chances";
import type { Team, Tournament } from "./competitions";
import { isOfferedLive, type MarketType, marketTypesOf, type OutcomeType, type Score } from "./market-types";
import { clockOf, type Play, scoreOf } from "./play";
import { wording } from "./sports";

const usualMargin = 0.065;

/** One event, from the calendar over the live feed to its result. */
export interface Fixture {
  id: number;
  displayId: number;
  name: string;
  tournament: Tournament;
  /** Home and away; of an outright, all who may win. */
  teams: Team[];
  startsAt: number;
  phase: "prematch" | "live" | "finished";
  isSuspended: boolean;
  /** What each side is expected to score; in sets, its chance to win one. */
  strength: Score;
  /** The ids of the daily-bonus market types that it offers. */
  bonuses: number[];
  hasStream: boolean;
  /** The calendar's overview leaves it out; other queries still find it. */
  isUnlisted?: boolean;
  play?: Play;
  result?: { final: Score; firstPeriod: Score };
  /** Priced when first asked for: read them through `marketsOf`. */
  markets?: Market[];
}

export interface Market {
  /** The fixture's id and two more digits. */
  id: number;
  type: MarketType;
  /** The total or the handicap, where the type has several markets. */
  line?: number;
  position: number;
  outcomes: Outcome[];
}

export interface Outcome extends OutcomeType {
  /** The market's id and two more digits. */
  id: number;
  /** Its number within the market, from 1. */
  typeId: number;
  odd: number;
  isSuspended: boolean;
  /** As good as won or lost already: no longer taken. */
  isDecided: boolean;
}

export interface Selection {
  fixture: Fixture;
  market: Market;
  outcome: Outcome;
}

function endingsOf({ tournament, teams, strength, play }: Fixture, isFirstPeriod = false): Endings {
  const { rules } = tournament.sport;
  if (rules.kind === "outright") return teams.map((_, at) => [at, 0, strength[0] ** at]);
  const score: Score = play ? scoreOf(play, rules) : [0, 0];
  if (rules.kind === "sets") {
    const [home, away] = play?.periods.at(-1) ?? [0, 0];
    return setEndings(rules, score, strength[0], home - away);
  }
  const shareLeft = play ? clockOf(play, rules).shareLeft : 1;
  return timedEndings(rules, score, strength, isFirstPeriod ? 1 / rules.periods : shareLeft);
}

/** Sets the odds from the state of the match. `mood` moves each chance a little, as the bets of the public do. */
export function price(fixture: Fixture, markets: Market[], mood = () => 1) {
  const ofMatch = endingsOf(fixture);
  for (const { type, outcomes } of markets) {
    const endings = type.isFirstPeriod ? endingsOf(fixture, true) : ofMatch;
    for (const outcome of outcomes) {
      const chance = chanceOf(endings, outcome.wins);
      outcome.odd = oddFor(chance * mood(), type.margin ?? usualMargin);
      outcome.isDecided = fixture.phase === "live" && (chance < 0.002 || chance > 0.998);
    }
  }
}

function openMarkets(fixture: Fixture) {
  const { sport } = fixture.tournament;
  const [home, away] = fixture.strength;
  const contenders = () =>
    fixture.teams.map((team, at): OutcomeType => ({ name: wording(team.name), wins: (winner) => winner === at }));
  const markets = marketTypesOf(sport)
    .filter((type) => !type.group.isSpecial || fixture.bonuses.includes(type.id))
    .flatMap((type) => (type.lines?.(home + away, home - away) ?? [undefined]).map((line) => ({ type, line })))
    .map(({ type, line }, at): Market => {
      const id = fixture.id * 100 + at + 1;
      const kinds: OutcomeType[] = sport.rules.kind === "outright" ? contenders() : type.outcomes(line ?? 0);
      const outcomes = kinds.map(({ name, description, side, wins }, place) => {
        const typeId = place + 1;
        return {
          name,
          description,
          side,
          wins,
          id: id * 100 + typeId,
          typeId,
          odd: 0,
          isSuspended: false,
          isDecided: false,
        };
      });
      return { id, type, line, position: at + 1, outcomes };
    });
  price(fixture, markets);
  return markets;
}

/** Every market that the fixture has ever had; the first is the main one. */
export const marketsOf = (fixture: Fixture) => (fixture.markets ??= openMarkets(fixture));

/** The markets on offer in its present phase. */
export const offeredMarketsOf = (fixture: Fixture) =>
  fixture.phase === "prematch" ? marketsOf(fixture) : marketsOf(fixture).filter((market) => isOfferedLive(market.type));

/** Whether a bet on the outcome is taken now. Prematch or live: see the fixture's `phase`. */
export const isOpen = (fixture: Fixture, outcome: Outcome) =>
  fixture.phase !== "finished" && !fixture.isSuspended && !outcome.isSuspended && !outcome.isDecided;

export function settle({ fixture, market, outcome }: Selection): "open" | "won" | "lost" | "void" {
  if (!fixture.result) return "open";
  const won = outcome.wins(...(market.type.isFirstPeriod ? fixture.result.firstPeriod : fixture.result.final));
  return won === undefined ? "void" : won ? "won" : "lost";
}

/** The ids of a market on the live feed. From the first "/" on, `idMb` is the same in every match of the sport. */
export function liveMarketIds(fixture: Fixture, { type, line }: Market) {
  const idBet = liveTypeId(fixture.tournament.sport.id, type);
  return { idMatch: String(fixture.id), idBet, idMb: `sr:match:${fixture.id}/${idBet}/${line ?? "*"}` };
}

export const liveTypeId = (sportId: number, type: MarketType) => `lb:${sportId}/market/${type.id}`;

export function liveIds({ fixture, market, outcome }: Selection) {
  const ids = liveMarketIds(fixture, market);
  return { ...ids, idBo: `${ids.idBet}/${outcome.typeId}`, idMbo: `${ids.idMb}/${outcome.typeId}` };
}
