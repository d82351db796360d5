import {
  boolFields,
  intFields,
  type Json,
  parseJsonToBool,
  parseJsonToDouble,
  parseJsonToInt,
  parseJsonToRecords,
  parseJsonToString,
  textFields,
} from "#/core";
import { haveSameItems, keyedBy } from "../../lists";
import { type OddValueChange, Price } from "../../odds/price";
import { compareSpecialValues } from "../../odds/special-values";
import type { LiveBet } from "./catalogue";

/**
 * One selectable outcome, the same object for as long as its market lists it. `mboOddValue`, `mboActive` and
 * `oddValueChange` follow the feed: read them in the button alone, so that only it redraws.
 */
export class LiveMatchBetOutcome {
  static readonly initial = /* @__PURE__ */ LiveMatchBetOutcome.fromJson({});

  static fromJson(this: void, json: Json) {
    return new LiveMatchBetOutcome(json);
  }

  readonly idMbo: string;
  readonly idBo: string;
  readonly mboType: string;
  readonly mboPosition: number;
  readonly mboDisplayName: string;
  readonly mboShortDisplayName: string;
  readonly price: Price;

  private constructor(json: Json) {
    this.idMbo = parseJsonToString(json, "idMbo");
    this.idBo = parseJsonToString(json, "idBo");
    this.mboType = parseJsonToString(json, "mboType");
    this.mboPosition = parseJsonToInt(json, "mboPosition");
    this.mboDisplayName = parseJsonToString(json, "mboDisplayName");
    this.mboShortDisplayName = parseJsonToString(json, "mboShortDisplayName");
    this.price = new Price(parseJsonToDouble(json, "mboOddValue"), parseJsonToBool(json, "mboActive"));
  }

  get mboOddValue() {
    return this.price.quote.odd;
  }

  get mboActive() {
    return this.price.quote.active;
  }

  /** The marker to show: a rise or a fall for three seconds, "locked" while the outcome is not active. */
  get oddValueChange() {
    return this.price.oddValueChange;
  }

  /** The same outcome with the price of `held`, which buttons and slips may be following. */
  inPlaceOf(held: LiveMatchBetOutcome): LiveMatchBetOutcome {
    const fields = ["idBo", "mboType", "mboPosition", "mboDisplayName", "mboShortDisplayName"] as const;
    return fields.every((field) => held[field] === this[field]) ? held : Object.assign(this, { price: held.price });
  }
}

/** An outcome without a name of its own takes that of its definition in `liveBets`. */
export function getOutcomeName(outcome: LiveMatchBetOutcome, liveBets: readonly LiveBet[], useTypeFor1x2: boolean) {
  if (useTypeFor1x2 && ["1", "x", "2"].includes(outcome.mboType)) return outcome.mboType;
  if (outcome.mboShortDisplayName) return outcome.mboShortDisplayName;
  const definition = liveBets.flatMap((bet) => bet.betOutcomes).find((each) => each.idBetOutcome === outcome.idBo);
  return definition?.betOutcomeShortName || (definition?.betOutcomeName ?? outcome.mboDisplayName) || outcome.mboType;
}

/** What a message did to one outcome. */
export interface LiveOddValueChangeData {
  readonly oddValueChange: OddValueChange;
  /** The outcome itself, which stays current. */
  readonly newOutcome: LiveMatchBetOutcome;
}

const readMatchBet = (json: Json) => ({
  ...textFields(json, "idMb", "idBet", "mbSpecialValue"),
  ...intFields(json, "mbPosition"),
  ...boolFields(json, "mbActive", "mbChanged", "mostBalanced"),
  mbOutcomes: keyedBy(
    parseJsonToRecords(json, "mbOutcomes", LiveMatchBetOutcome.fromJson),
    (outcome) => outcome.idMbo,
  ) as ReadonlyMap<string, LiveMatchBetOutcome>,
});

/** One market of a match. It stays the same object while only its odds move. */
export type LiveMatchBet = Readonly<ReturnType<typeof readMatchBet>>;
export const LiveMatchBet = {
  initial: readMatchBet({}),
  /** The list under `key`, by `idMb`. */
  mapFromJson: (json: Json, key: string): ReadonlyMap<string, LiveMatchBet> =>
    keyedBy(parseJsonToRecords(json, key, readMatchBet), (bet) => bet.idMb),
  comparator: (a: LiveMatchBet, b: LiveMatchBet) =>
    a.mbPosition - b.mbPosition || compareSpecialValues(a.mbSpecialValue, b.mbSpecialValue),

  /** Puts `next` in the place of `held`, moving the held prices; `changes` gets what happened to each. */
  replace(held: LiveMatchBet, next: LiveMatchBet, changes: Map<string, LiveOddValueChangeData>): LiveMatchBet {
    const outcomes = [...next.mbOutcomes.values()].map((fresh) => {
      const before = held.mbOutcomes.get(fresh.idMbo);
      if (!before) return fresh;
      const oddValueChange = before.price.move(fresh.mboOddValue, fresh.mboActive);
      const newOutcome = fresh.inPlaceOf(before);
      changes.set(fresh.idMbo, { oddValueChange, newOutcome });
      return newOutcome;
    });
    const fields = ["idBet", "mbSpecialValue", "mbPosition", "mbActive"] as const;
    const isAlike = fields.every((field) => held[field] === next[field]);
    if (isAlike && haveSameItems(outcomes, [...held.mbOutcomes.values()])) return held;
    return { ...next, mbOutcomes: keyedBy(outcomes, (outcome) => outcome.idMbo) };
  },
};
