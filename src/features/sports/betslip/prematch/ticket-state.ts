import {
  boolFields,
  demandRecords,
  demandTexts,
  doubleFields,
  fieldsOf,
  intFields,
  type Json,
  parseJsonToInt,
  parseJsonToIntList,
  parseJsonToMap,
} from "#/core";
import { RuleGroups, TicketBet, TicketUnit } from "#/features/sports/tickets";
import { readIdSet, SlipState } from "../slip/slip-state";
import { usualStake } from "../slip/slip-values";

/** By event id, in the order in which the events were added. No list is empty. */
export type TicketBets = ReadonlyMap<string, readonly TicketBet[]>;

export interface TicketState extends SlipState {
  readonly ticketBets: TicketBets;
  /** The stake of the whole ticket. */
  readonly paymentValue: number;
  readonly taxValue: number;
  /** Of the last price request. */
  readonly ticketUnits: readonly TicketUnit[];
  readonly selectedSystem: readonly number[];
  readonly violatedRules: ReadonlySet<RuleGroups>;
  readonly backendValidationErrors: readonly string[];
  /** Of the last calculation. */
  readonly errorMessage: string;

  /** The accumulator bonus that applies, in per cent and in lei. */
  readonly activeBonusValue: number;
  readonly bonusWinValue: number;
  readonly showProgressBar: boolean;
  readonly showBonusWidget: boolean;
  /** The next step of that bonus. */
  readonly bonusValidBetsCount: number;
  readonly bonusPercent: number;
  readonly maxBetCount: number;
  readonly minBetCount: number;
  readonly minOddValue: number;
  readonly minimumOddForBonus: number;

  /** Event ids. */
  readonly startedBets: ReadonlySet<number>;
  readonly blockedEvents: ReadonlySet<number>;
  /** By `eventMarketId`: a suspension concerns one event's market, not its type. */
  readonly blockedMarkets: ReadonlySet<number>;
  readonly blockedOutcomes: ReadonlySet<number>;
}

export const allBets = (ticketBets: TicketBets) => [...ticketBets.values()].flat();

export const mapBets = (ticketBets: TicketBets, change: (bet: TicketBet) => TicketBet): TicketBets =>
  new Map([...ticketBets].map(([eventId, bets]) => [eventId, bets.map(change)]));

export const pickKey = (outcomeId: number, eventId: number | string) => `${eventId}/${outcomeId}`;

/** A built bet has no outcome of its own, so its parts join the key. */
export const betKey = ({ eventMarketOutcomeId, eventId, selections }: TicketBet) =>
  [pickKey(eventMarketOutcomeId, eventId), ...selections.map((row) => row.outcomeId)].join("/");

// An object sorts keys that are numbers, so each stored bet carries its event's place on the slip.
function readBets(json: Json): TicketBets {
  const stored = parseJsonToMap(json, "ticketBets");
  const events = Object.entries(stored).map(([eventId, list]) => {
    if (!Array.isArray(list) || !list.length) throw new TypeError("A stored event has no bets");
    const bets = demandRecords(stored, eventId, TicketBet.fromJson);
    return { eventId, bets, position: parseJsonToInt(list[0], "position") };
  });
  return new Map(events.sort((a, b) => a.position - b.position).map(({ eventId, bets }) => [eventId, bets]));
}

const writeBets = (ticketBets: TicketBets) =>
  Object.fromEntries(
    [...ticketBets].map(([eventId, bets], position) => [
      eventId,
      bets.map((bet) => ({ ...TicketBet.toMapState(bet), position })),
    ]),
  );

const storedRule = (group: RuleGroups) => `RuleGroups.${group}`;

function fromJson(json: Json): TicketState {
  const rules = demandTexts(json, "violatedRules");
  return {
    ...SlipState.fromJson(json),
    ticketBets: readBets(json),
    ticketUnits: demandRecords(json, "ticketUnits", TicketUnit.fromJson),
    selectedSystem: parseJsonToIntList(json, "selectedSystems"),
    violatedRules: new Set(RuleGroups.values.filter((group) => rules.includes(storedRule(group)))),
    backendValidationErrors: demandTexts(json, "backendValidationErrors"),
    errorMessage: "",
    ...doubleFields(json, "paymentValue", "taxValue", "activeBonusValue", "bonusWinValue"),
    ...doubleFields(json, "bonusPercent", "minOddValue", "minimumOddForBonus"),
    ...intFields(json, "bonusValidBetsCount", "maxBetCount", "minBetCount"),
    ...boolFields(json, "showProgressBar", "showBonusWidget"),
    ...fieldsOf(readIdSet)(json, "startedBets", "blockedEvents", "blockedMarkets", "blockedOutcomes"),
  };
}

const initial: TicketState = {
  ...fromJson({ bonusValidBetsCount: 0, maxBetCount: 0, minBetCount: 0 }),
  ...SlipState.initial,
  paymentValue: usualStake,
  minimumOddForBonus: 1.25,
};

export const TicketState = {
  initial,
  fromJson,

  toJson: ({ selectedSystem, ...state }: TicketState) => ({
    ...SlipState.toJson(state),
    // The stored form has these keys, which nothing reads.
    ticketSerial: "",
    isAgencyTicketPlacementFinished: true,
    selectedSystems: selectedSystem,
    ticketBets: writeBets(state.ticketBets),
    violatedRules: [...state.violatedRules].map(storedRule),
    startedBets: [...state.startedBets],
    blockedEvents: [...state.blockedEvents],
    blockedMarkets: [...state.blockedMarkets],
    blockedOutcomes: [...state.blockedOutcomes],
  }),

  picksOf: ({ ticketBets }: TicketState) => allBets(ticketBets).map(betKey),
};
