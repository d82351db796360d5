import { days, hours, minutes } from "../../core";
import { type Tournament, tournaments } from "./competitions";
import type { Fixture } from "./fixture";
import type { Score } from "./market-types";
import { type Sport, sports } from "./sports";

const firstId = 100_001;

type List = "prematch" | "live";

/** The sports take turns, football most often, so that even a small world has several. */
const turns = (
  "football football tennis football basketball football handball hockey football volleyball " +
  "tennis football tableTennis basketball football futsal football badminton"
)
  .split(" ")
  .map((key) => sports[key as keyof typeof sports]);

const tournamentsOf = (sport: Sport) => tournaments.filter((each) => each.sport === sport);

/** Makes up fixtures, numbered in the order of their making. */
export class Schedule {
  #made = 0;
  readonly #turn = { prematch: 0, live: 0 };
  readonly #rounds = new Map<string, number>();
  readonly #random: () => number;

  constructor(random: () => number) {
    this.#random = random;
  }

  /** `count` events over 60 days, the nearest first and most of them soon. None starts within the half hour. */
  calendar(count: number, now: number) {
    const outrights = tournamentsOf(sports.outrights).slice(0, Math.floor(count / 20));
    const matches = count - outrights.length;
    return [
      ...Array.from({ length: matches }, (_, at) => this.match("prematch", now + ahead(at / matches))),
      ...outrights.map((tournament) => this.#fixture("prematch", tournament, now + days(58))),
    ];
  }

  /** One more for the calendar, in place of one that has begun. */
  later(now: number) {
    return this.match("prematch", now + ahead(this.#random()));
  }

  match(list: List, startsAt: number) {
    const sport = turns[this.#turn[list]++ % turns.length]!;
    const choice = tournamentsOf(sport);
    // Two matches of a tournament follow each other, as on a match day.
    const tournament = choice[Math.floor(this.#next(`${list} ${sport.id}`) / 2) % choice.length]!;
    return this.#fixture(
      list,
      tournament,
      list === "live" ? startsAt : Math.ceil(startsAt / minutes(15)) * minutes(15),
    );
  }

  #next(counter: string) {
    const round = this.#rounds.get(counter) ?? 0;
    this.#rounds.set(counter, round + 1);
    return round;
  }

  #fixture(list: List, tournament: Tournament, startsAt: number): Fixture {
    const number = this.#made++;
    const { sport } = tournament;
    const half = tournament.teams.length / 2;
    const all = list === "live" ? tournament.teams.slice(half).reverse() : tournament.teams.slice(0, half);
    const round = this.#next(`${list} tournament ${tournament.id}`);
    const home = (round * 2) % all.length;
    const away = (home + 1 + 2 * (Math.floor((round * 2) / all.length) % Math.floor(all.length / 2))) % all.length;
    const isOutright = sport.rules.kind === "outright";
    const teams = isOutright ? all : [all[home]!, all[away]!];
    return {
      id: firstId + number,
      displayId: 1001 + (number % 9000),
      name: isOutright ? `${tournament.name} - Câștigătoare` : teams.map((team) => team.name).join(" - "),
      tournament,
      teams,
      startsAt,
      phase: "prematch",
      isSuspended: false,
      strength: this.#strength(sport),
      bonuses: sport === sports.football && tournament.isTop && number % 4 < 3 ? [91 + (number % 3)] : [],
      hasStream: false,
    };
  }

  #strength({ rules }: Sport): Score {
    const edge = this.#random() * 2 - 0.85;
    if (rules.kind === "outright") return [0.7 + edge / 20, 0];
    if (rules.kind === "sets") return [0.5 + edge * 0.18, 0.5 - edge * 0.18];
    const sway = Math.sqrt(rules.usualScore) * 0.42;
    const usual = rules.usualScore + (this.#random() - 0.5) * sway;
    return [usual + edge * sway, usual - edge * sway];
  }
}

/** A fifth of the calendar lies in the next eight hours, half of it in the next three days. */
function ahead(share: number) {
  if (share < 0.2) return minutes(30) + (share / 0.2) * hours(8);
  if (share < 0.5) return hours(9) + ((share - 0.2) / 0.3) * hours(63);
  return days(3) + ((share - 0.5) / 0.5) ** 2 * days(56);
}
