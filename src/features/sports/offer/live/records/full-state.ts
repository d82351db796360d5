import type { Json } from "#/core";
import { keyedBy } from "../../lists";
import { LiveBet, LiveBetGroup, LiveCategory, LiveSport, LiveTournament, valuesOf } from "./catalogue";
import { LiveMatch } from "./match";

/** The whole live offer. A look-up that finds nothing gives the empty record, whose id is "". */
export class LiveFullState {
  static readonly initial = /* @__PURE__ */ LiveFullState.fromJson({});

  static fromJson(json: Json) {
    return new LiveFullState(json);
  }

  readonly sports: ReadonlyMap<string, LiveSport>;
  readonly categories: ReadonlyMap<string, LiveCategory>;
  readonly tournaments: ReadonlyMap<string, LiveTournament>;
  readonly matches: ReadonlyMap<string, LiveMatch>;
  /** The market types. */
  readonly bets: readonly LiveBet[];
  /** By position. */
  readonly betGroups: readonly LiveBetGroup[];

  private constructor(json: Json) {
    this.sports = keyedBy(valuesOf(json.sports, LiveSport.fromJson), (each) => each.idSport);
    this.categories = keyedBy(valuesOf(json.categories, LiveCategory.fromJson), (each) => each.idCategory);
    this.tournaments = keyedBy(valuesOf(json.tournaments, LiveTournament.fromJson), (each) => each.idTournament);
    this.matches = keyedBy(valuesOf(json.matches, LiveMatch.fromJson), (each) => each.idMatch);
    this.bets = valuesOf(json.bets, (ofSport) => valuesOf(ofSport, LiveBet.fromJson)).flat();
    this.betGroups = valuesOf(json.betGroups, LiveBetGroup.fromJson).sort(
      (a, b) => a.betGroupPosition - b.betGroupPosition,
    );
  }

  with(changed: Partial<Pick<LiveFullState, "categories" | "tournaments" | "matches" | "bets">>): LiveFullState {
    return Object.assign(new LiveFullState({}), this, changed);
  }

  getMatchById(id: string) {
    return this.matches.get(id) ?? LiveMatch.initial;
  }

  getSportById(id: string) {
    return this.sports.get(id) ?? LiveSport.initial;
  }

  getCategoryById(id: string) {
    return this.categories.get(id) ?? LiveCategory.initial;
  }

  getTournamentById(id: string) {
    return this.tournaments.get(id) ?? LiveTournament.initial;
  }
}
