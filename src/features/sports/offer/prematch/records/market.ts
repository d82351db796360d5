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
}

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
  /** False once other markets of the type were merged into this one: its outcomes then keep their order. */
  sortOutcomes = true;
  readonly #face;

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

  /** Takes in the outcomes of a later market of the same type. */
  absorb(other: Market) {
    this.sortOutcomes = false;
    this.#append([...other.outcomes.values()]);
  }

  /** A merged market also takes the pushes of the markets that it absorbed. */
  isMeantBy(pushed: WsMarket) {
    return pushed.id === this.id || (!this.sortOutcomes && pushed.marketId === this.marketId);
  }

  updateWithWsData(pushed: WsMarket): OddValueChangeData[] {
    const { name, active, position } = pushed;
    const isAbsorbed = pushed.id !== this.id;
    if (!isAbsorbed && (name !== this.name || active !== this.active || position !== this.position)) {
      this.#face.value = { ...this.#face.peek(), name, active, position };
    }
    this.marketId = pushed.marketId;
    // An absorbed market has no flag of its own left: its outcomes carry its suspension.
    const outcomes = isAbsorbed && !active ? pushed.outcomes.map((each) => ({ ...each, active })) : pushed.outcomes;
    const changes = [...this.outcomes.values()].flatMap((newOutcome) => {
      const update = outcomes.find((each) => each.id === newOutcome.id);
      return update ? [changeOf(this, newOutcome, newOutcome.updateWithWsData(update))] : [];
    });
    if (!this.sortOutcomes || this.outcomes.size < outcomes.length) {
      const added = outcomes.filter(({ id, odd }) => !this.outcomes.has(id) && !Number.isNaN(odd));
      this.#append(added.map((each) => Outcome.fromJson({ ...each, outcomeId: each.marketOutcomeId })));
    }
    return changes;
  }

  /** Locks the open outcomes whose ids are not among `offered`. */
  lockAllBut(offered: ReadonlySet<number>) {
    return [...this.outcomes.values()]
      .filter(({ id, active }) => active && !offered.has(id))
      .map((outcome) => changeOf(this, outcome, outcome.price.move(outcome.odd, false)));
  }

  #append(added: Outcome[]) {
    if (!added.length) return;
    const outcomes = new Map([...this.outcomes, ...firstById(added)]);
    this.#face.value = { ...this.#face.peek(), outcomes };
  }
}
