import { signal } from "@preact/signals";
import {
  type Json,
  parseJsonToBool,
  parseJsonToDouble,
  parseJsonToInt,
  parseJsonToIntList,
  parseJsonToRecords,
  parseJsonToString,
  parseJsonToStringList,
} from "#/core";
import { FavoriteMarketDataProvider } from "../../favourites/favourites";
import { firstById } from "../../lists";
import { type OddValueChange, Price } from "../../odds/price";
import { keyMapper } from "./key-mapper";
import type { WsMarket, WsOutcome } from "./ws-event";

export interface Competitor {
  readonly id: number;
  readonly teamId: number;
  readonly type: number;
  readonly name: string;
  readonly shortName: string;
}

export const Competitor = {
  fromJson(json: Json, mapping: Json): Competitor {
    const key = keyMapper(mapping, "competitor");
    return {
      id: parseJsonToInt(json, key("id")),
      teamId: parseJsonToInt(json, key("teamId")),
      type: parseJsonToInt(json, key("type")),
      name: parseJsonToString(json, key("name")),
      shortName: parseJsonToString(json, key("shortName")),
    };
  },
};

/** What a push did to one outcome. */
export interface OddValueChangeData {
  readonly oddValueChange: OddValueChange;
  /** The outcome itself, which stays current. */
  readonly newOutcome: Outcome;
  readonly isMarketActive: boolean;
}

const changeOf = (market: Market, newOutcome: Outcome, oddValueChange: OddValueChange): OddValueChangeData => ({
  oddValueChange,
  newOutcome,
  // Read late: a change is told again when its marker comes off, and the market may have been suspended since.
  get isMarketActive() {
    return market.active;
  },
});

/** `odd`, `active` and `oddValueChange` follow the feed: read them in the button alone, so that only it redraws. */
export class Outcome {
  static readonly initial = /* @__PURE__ */ Outcome.fromJson({ odd: -1 });

  static fromJson(json: Json, mapping: Json = {}) {
    return new Outcome(json, mapping);
  }

  readonly id: number;
  readonly name: string;
  readonly description: string;
  readonly price: Price;
  outcomeId: number;
  position: number;
  shortcut: string;

  private constructor(json: Json, mapping: Json) {
    const key = keyMapper(mapping, "outcome");
    this.id = parseJsonToInt(json, key("id"));
    this.name = parseJsonToString(json, key("name"));
    this.description = parseJsonToString(json, key("description"));
    this.price = new Price(parseJsonToDouble(json, key("odd")), parseJsonToBool(json, key("active")));
    this.outcomeId = parseJsonToInt(json, key("outcomeId"));
    this.position = parseJsonToInt(json, key("position"));
    this.shortcut = parseJsonToString(json, key("shortcut"));
  }

  get odd() {
    return this.price.quote.odd;
  }

  get active() {
    return this.price.quote.active;
  }

  /** The marker to show: a rise or a fall for five seconds, "locked" while the outcome is not active. */
  get oddValueChange() {
    return this.price.oddValueChange;
  }

  /** Without a readable odd the old one stays, but is not offered again. */
  updateWithWsData(pushed: WsOutcome) {
    this.outcomeId = pushed.marketOutcomeId;
    this.shortcut = pushed.shortcut;
    this.position = pushed.position;
    if (Number.isNaN(pushed.odd)) return this.price.move(this.odd, pushed.active && this.active);
    return this.price.move(pushed.odd, pushed.active);
  }

  toWsOutcome(): WsOutcome {
    const { id, outcomeId, position, name, shortcut, active, odd } = this;
    return { id, marketOutcomeId: outcomeId, position, name, shortcut, active, odd };
  }
}

/** One of the markets that were merged into one, such as "over or under 2.5" among the totals. */
interface Line {
  readonly active: boolean;
  readonly outcomeIds: ReadonlySet<number>;
}

const lineOf = ({ active, outcomes }: Market): Line => ({ active, outcomeIds: new Set(outcomes.keys()) });

/** Its getters follow the feed, and none of them changes when only an odd does. */
export class Market {
  static readonly initial = /* @__PURE__ */ Market.fromJson({});

  static fromJson(json: Json, mapping: Json = {}) {
    return new Market(json, mapping);
  }

  /** Favourites first, then by position. */
  static comparator(this: void, a: Market, b: Market) {
    return Number(b.favourite) - Number(a.favourite) || a.position - b.position;
  }

  /** The id within the event. */
  readonly id: number;
  readonly specialValues: readonly string[];
  readonly competitors: readonly Competitor[];
  readonly marketGroups: readonly number[];
  /** The market type. */
  marketId: number;
  /** Set on an event's page, where a market is also known by its type and outcomes. */
  standsForType = false;
  /** The id of its last push: the next may suspend it without listing an outcome. */
  #pushedId: number | undefined;
  readonly #face;
  /** By their ids, its own among them; only once other markets of the type were merged into this one. */
  #lines: Map<number, Line> | undefined;

  private constructor(json: Json, mapping: Json) {
    const key = keyMapper(mapping, "market");
    this.id = parseJsonToInt(json, key("id"));
    this.specialValues = parseJsonToStringList(json, key("specialValues"));
    this.competitors = parseJsonToRecords(json, key("competitors"), (each) => Competitor.fromJson(each, mapping));
    this.marketGroups = parseJsonToIntList(json, key("marketGroups"));
    this.marketId = parseJsonToInt(json, key("marketId"));
    this.#face = signal({
      name: parseJsonToString(json, key("name")),
      active: parseJsonToBool(json, key("active")),
      position: parseJsonToInt(json, key("position")),
      outcomes: firstById(parseJsonToRecords(json, key("outcomes"), (each) => Outcome.fromJson(each, mapping))),
    });
  }

  get name() {
    return this.#face.value.name;
  }

  /** A merged market is active while any of its lines is. */
  get active() {
    return this.#face.value.active;
  }

  get position() {
    return this.#face.value.position;
  }

  get outcomes(): ReadonlyMap<number, Outcome> {
    return this.#face.value.outcomes;
  }

  get favourite() {
    return FavoriteMarketDataProvider.instance.isFavoritePrematchMarket(this.marketId);
  }

  /** The outcomes of a merged market keep their order. */
  get sortOutcomes() {
    return !this.#lines;
  }

  get lineIds() {
    return [...(this.#lines?.keys() ?? [this.id])];
  }

  /** The id under which the platform knows the market of this outcome. */
  lineIdOf(outcome: Outcome) {
    return [...(this.#lines ?? [])].find(([, line]) => line.outcomeIds.has(outcome.id))?.[0] ?? this.id;
  }

  /** Takes in the outcomes of a later market of the same type. */
  absorb(other: Market) {
    this.#lines ??= new Map([[this.id, lineOf(this)]]);
    this.#lines.set(other.id, lineOf(other));
    this.#append([...other.outcomes.values()]);
    this.#face.value = { ...this.#face.peek(), active: this.active || other.active };
    for (const id of [this.id, other.id]) this.#lockIfSuspended(id);
  }

  /** A merged market also takes the pushes of the markets that it absorbed. */
  isMeantBy(pushed: WsMarket) {
    if (pushed.id === this.id || pushed.id === this.#pushedId) return true;
    if (pushed.marketId !== this.marketId) return false;
    return !this.sortOutcomes || (this.standsForType && pushed.outcomes.some(({ id }) => this.outcomes.has(id)));
  }

  updateWithWsData(pushed: WsMarket): OddValueChangeData[] {
    const lines = this.#lines;
    this.#pushedId = pushed.id;
    lines?.set(pushed.id, {
      active: pushed.active,
      outcomeIds: new Set([...(lines.get(pushed.id)?.outcomeIds ?? []), ...pushed.outcomes.map(({ id }) => id)]),
    });
    const { name = this.name, position } = !lines || pushed.id === this.id ? pushed : this;
    const active = lines ? [...lines.values()].some((line) => line.active) : pushed.active;
    if (name !== this.name || active !== this.active || position !== this.position) {
      this.#face.value = { ...this.#face.peek(), name, active, position };
    }
    this.marketId = pushed.marketId;
    const changes = [...this.outcomes.values()].flatMap((newOutcome) => {
      const update = pushed.outcomes.find((each) => each.id === newOutcome.id);
      return update ? [changeOf(this, newOutcome, newOutcome.updateWithWsData(update))] : [];
    });
    if (lines || this.outcomes.size < pushed.outcomes.length) {
      const added = pushed.outcomes.filter(({ id, odd }) => !this.outcomes.has(id) && !Number.isNaN(odd));
      this.#append(added.map((each) => Outcome.fromJson({ ...each, outcomeId: each.marketOutcomeId })));
    }
    return [...changes, ...this.#lockIfSuspended(pushed.id)];
  }

  /** As the socket would push it: a merged market line by line. */
  toWsMarkets(): WsMarket[] {
    const { marketId, name, position } = this;
    return [...(this.#lines ?? [[this.id, lineOf(this)] as const])].map(([id, line]) => ({
      id,
      marketId,
      name,
      position,
      active: line.active,
      outcomes: this.#outcomesOf(line).map((outcome) => outcome.toWsOutcome()),
    }));
  }

  /** Locks the open outcomes whose ids are not among `offered`. */
  lockAllBut(offered: ReadonlySet<number>) {
    return this.#lock([...this.outcomes.values()].filter(({ id }) => !offered.has(id)));
  }

  /** A line shows no flag of its own: its outcomes carry its suspension. */
  #lockIfSuspended(lineId: number) {
    const line = this.#lines?.get(lineId);
    return line && !line.active ? this.#lock(this.#outcomesOf(line)) : [];
  }

  #lock(outcomes: Outcome[]) {
    return outcomes
      .filter(({ active }) => active)
      .map((outcome) => changeOf(this, outcome, outcome.price.move(outcome.odd, false)));
  }

  #outcomesOf({ outcomeIds }: Line) {
    return [...outcomeIds].flatMap((id) => this.outcomes.get(id) ?? []);
  }

  #append(added: Outcome[]) {
    if (!added.length) return;
    const outcomes = new Map([...this.outcomes, ...firstById(added)]);
    this.#face.value = { ...this.#face.peek(), outcomes };
  }
}
