// A ticket as the history shows it. The bet slips have records of their own, some of the same names.
import {
  doubleFields,
  type Json,
  parseJsonToDouble,
  parseJsonToInt,
  parseJsonToList,
  parseJsonToRecords,
  parseJsonToString,
  parseJsonToStringList,
} from "#/core";

interface EventResult {
  readonly value: string;
  /** "HT" at half time, "FT" at full time. */
  readonly resultTypeShortName: string;
}

export interface TicketBet {
  readonly odd: number;
  readonly tournamentName: string;
  readonly combineResolutionStatus: string;
  /** In milliseconds since 1970. */
  readonly startsAt: number;
  readonly eventName: string;
  readonly marketName: string;
  readonly marketOutcomeName: string;
  readonly eventResults: readonly EventResult[];
}

/** One line of a system ticket. */
export interface TicketUnit {
  readonly selectedSystems: readonly string[];
  readonly numberOfCombinations: number;
  readonly stakeAmount: number;
  readonly winningAmountMin: number;
  readonly winningAmountMax: number;
  readonly ticketUnitBets: readonly unknown[];
}

interface TicketAppliedBonus {
  readonly maxPercentage: number;
  readonly amountMax: number;
}

const numberKeys = [
  "stakeAmount",
  "paidOutAmount",
  "paymentAmount",
  "paymentTaxAmount",
  "paidOutTaxAmount",
  "paidOutWinningAmount",
  "numberOfCombinations",
  "oddMax",
  "winningAmountMin",
  "winningAmountMax",
] as const;

export interface SportTicket extends Readonly<Record<(typeof numberKeys)[number], number>> {
  readonly id: string;
  readonly type: string;
  readonly status: string;
  readonly createdAt: string;
  readonly ticketAppliedBonuses: readonly TicketAppliedBonus[];
  readonly ticketBets: readonly TicketBet[];
  readonly ticketUnits: readonly TicketUnit[];
}

const readResult = (json: Json): EventResult => ({
  value: parseJsonToString(json, "value"),
  resultTypeShortName: parseJsonToString(json.resultType, "shortName"),
});

const readBet = (json: Json): TicketBet => ({
  odd: parseJsonToDouble(json, "odd"),
  tournamentName: parseJsonToString(json.tournament, "name"),
  combineResolutionStatus: parseJsonToString(json.combineResolutionStatus, "id"),
  startsAt: json.event ? parseJsonToInt(json.event, "startsAt") : 0,
  eventName: parseJsonToString(json.event, "name"),
  marketName: parseJsonToString(json.market, "name"),
  marketOutcomeName: parseJsonToString(json.marketOutcome, "name"),
  eventResults: parseJsonToRecords(json, "eventResults", readResult),
});

const readUnit = (json: Json): TicketUnit => ({
  ...doubleFields(json, "numberOfCombinations", "stakeAmount", "winningAmountMin", "winningAmountMax"),
  selectedSystems: parseJsonToStringList(json, "selectedSystems"),
  ticketUnitBets: parseJsonToList(json, "ticketUnitBets"),
});

const readBonus = (json: Json): TicketAppliedBonus => doubleFields(json, "maxPercentage", "amountMax");

export const SportTicket = {
  /** Nothing for a ticket of another product, such as a live or a virtual one. */
  fromJson(json: Json): SportTicket | undefined {
    if (json.product !== "SportsbookSM") return undefined;
    return {
      ...doubleFields(json, ...numberKeys),
      id: parseJsonToString(json, "id"),
      type: parseJsonToString(json, "type"),
      status: parseJsonToString(json.status, "id"),
      createdAt: parseJsonToString(json, "createdAt"),
      ticketAppliedBonuses: parseJsonToRecords(json, "ticketAppliedBonuses", readBonus),
      ticketBets: parseJsonToRecords(json, "ticketBets", readBet),
      ticketUnits: parseJsonToRecords(json, "ticketUnits", readUnit),
    };
  },
};
