import { Brand } from "#/config";
import {
  type Json,
  parseJsonToBool,
  parseJsonToDateTime,
  parseJsonToDouble,
  parseJsonToInt,
  parseJsonToIntList,
  parseJsonToList,
  parseJsonToMap,
  parseJsonToString,
} from "#/core";
import { SportsbookLocale } from "#/texts";
import { IndependentBets } from "../calculation/calculate-ticket-result";
import { dates, decimals, flags, integers, many, one, type Read, recordOf, texts, under } from "../wire/record-of";
import { Bet, statusField } from "./bet";
import { TicketHistoryItemStatus, type TicketHistoryItemType } from "./statuses";

/** One system of a prematch or prepared ticket. */
const Unit = recordOf({
  ...integers("id", "numberOfCombinations"),
  resolutionStatus: statusField,
  selectedSystems: parseJsonToIntList,
  independentBets: one(IndependentBets),
  ...texts("paymentAmount", "stakeAmount", "oddMin", "oddMax", "winningAmountMin", "winningAmountMax"),
  unitBets: many(recordOf(integers("id", "ticketUnitId", "ticketBetId", "banker", "ways"))),
});
export type Unit = Read<typeof Unit>;

/** One system of a live ticket. */
const TicketCombinationGroup = recordOf({
  resolutionStatus: (json, key) => TicketHistoryItemStatus.fromCode(parseJsonToInt(json, key)),
  ...texts("displayType"),
  ...integers("numberOfCombinations"),
});

const TicketBonusEligible = recordOf({
  ...integers("id", "ticketBonusId", "type", "eligible"),
  bonus: one(recordOf(texts("name"))),
});

const gatewayTicket = recordOf({
  ...integers("ticketId", "paidOutStatus", "isWays"),
  ...texts("normalTicketHash", "type", "resolutionStatus"),
  ...dates("createdAt", "paidOutDatetime"),
  status: statusField,
  ...decimals("oddMin", "oddMax", "stake", "winnings", "minWinnings", "maxWinnings"),
  ...decimals("minBonus", "maxBonus", "bonusWonAmount", "minBonusPercentage", "maxBonusPercentage"),
  ...decimals("payoutTax", "payout", "paidOutBonus", "paidOutOdd", "payoutTaxAmountMin", "payoutTaxAmountMax"),
  ...decimals("payoutAmountMin", "payoutAmountMax", "paymentAmount", "paymentTaxAmount", "paymentTax", "cashBack"),
  ...flags("cashouted", "hasBonus"),
  bets: many(Bet),
  units: many(Unit),
  ticketBonusEligibles: many(TicketBonusEligible),
});

// A field that one of the next two tables lacks keeps its default in such tickets, and no compiler notices.

const liveTicket = recordOf({
  normalTicketHash: under("id", parseJsonToString),
  createdAt: under("ticketDateTimeUTC", parseJsonToDateTime),
  type: under("ticketType.title", parseJsonToString),
  status: (json) => (parseJsonToBool(json, "cashouted") ? "cashouted" : under("status.value", statusField)(json)),
  oddMax: under("totalOdd", parseJsonToDouble),
  stake: under("bet", parseJsonToDouble),
  ...decimals("winnings", "payout"),
  minWinnings(json) {
    const gains = parseJsonToList(json, "ticketCombinationGroups").map((group) => parseJsonToDouble(group, "minGain"));
    return gains.length ? Math.min(...gains) : 0;
  },
  maxWinnings: under("maxPossibleWin", parseJsonToDouble),
  ...flags("cashouted"),
  bets: many({ fromJson: Bet.fromLiveJson }),
  ticketCombinationGroups: many(TicketCombinationGroup),
});

const preparedTicket = recordOf({
  normalTicketHash: under("ticketHashes", parseJsonToString),
  createdAt: under("createdAtMs", parseJsonToDateTime),
  ...texts("type"),
  ...decimals("oddMax"),
  stake: under("stakeAmount", parseJsonToDouble),
  minWinnings: under("winningAmountMin", parseJsonToDouble),
  maxWinnings: under("winningAmountMax", parseJsonToDouble),
  bets: under("ticketBets", many({ fromJson: Bet.fromPreparedJson })),
  units: under("ticketUnits", many(Unit)),
});

/**
 * A ticket of any list, or one looked up by its code, which is `normalTicketHash`. `ticketId` is -1 for "no ticket"
 * and for live tickets; for prepared and retail tickets it is the id by which they are deleted.
 */
export interface TicketHistoryItem extends Read<typeof gatewayTicket> {
  readonly ticketCombinationGroups: readonly Read<typeof TicketCombinationGroup>[];
  readonly ticketHistoryItemType: TicketHistoryItemType;
}

/** One system line of a ticket, such as "2F+3/5". */
export interface SystemTicketInfo {
  readonly status: TicketHistoryItemStatus;
  readonly systemText: string;
  readonly numberOfCombinations: number;
}

const fromJson = (json: Json): TicketHistoryItem => ({
  ...gatewayTicket.fromJson(json),
  ticketCombinationGroups: [],
  ticketHistoryItemType: "prematch",
});

const initial = fromJson({ paidOutStatus: 0, isWays: 0 });

const isSystemTicket = ({ type }: TicketHistoryItem) => ["system", "sistem"].includes(type.toLowerCase());
const isBankerUsed = ({ units }: TicketHistoryItem) => (units[0]?.independentBets.banker ?? 0) >= 1;

function systemLines(ticket: TicketHistoryItem): SystemTicketInfo[] {
  if (ticket.ticketHistoryItemType === "live") {
    return ticket.ticketCombinationGroups.map(({ resolutionStatus, displayType, numberOfCombinations }) => ({
      status: resolutionStatus,
      systemText: displayType,
      numberOfCombinations,
    }));
  }
  return ticket.units.map(({ resolutionStatus, selectedSystems, independentBets, numberOfCombinations }) => {
    const bankers = isBankerUsed(ticket) ? `${independentBets.banker}F+` : "";
    const systemText = `${bankers}${selectedSystems[0] ?? 0}/${independentBets.nonBanker}`;
    return { status: resolutionStatus, systemText, numberOfCombinations };
  });
}

export const TicketHistoryItem = {
  initial,
  fromJson,

  fromLiveJson: (json: Json): TicketHistoryItem => ({
    ...initial,
    ...liveTicket.fromJson(json),
    ticketHistoryItemType: "live",
  }),

  fromPreparedJson: (ticket: Json, ticketId: number): TicketHistoryItem => ({
    ...initial,
    ...preparedTicket.fromJson(ticket),
    ticketId,
    status: "prepared",
    ticketHistoryItemType: "prepared",
  }),

  fromRetailJson: (entry: Json): TicketHistoryItem => ({
    ...fromJson(parseJsonToMap(entry, "details")),
    ticketId: parseJsonToInt(entry, "id"),
    ticketHistoryItemType: "retail",
  }),

  isSystemTicket,

  typeFormatted: (ticket: TicketHistoryItem) =>
    isSystemTicket(ticket)
      ? SportsbookLocale.current.systemTicketTypeText
      : SportsbookLocale.current.simpleTicketTypeText,

  systemTicketInfos: (ticket: TicketHistoryItem) => (isSystemTicket(ticket) ? systemLines(ticket) : []),

  totalCombinations: (ticket: TicketHistoryItem) =>
    systemLines(ticket).reduce((sum, line) => sum + line.numberOfCombinations, 0),

  /** An event stands where its first bet does. */
  betsGroupedByEventId({ bets }: TicketHistoryItem): ReadonlyMap<number, readonly Bet[]> {
    return new Map(bets.map(({ eventId }) => [eventId, bets.filter((bet) => bet.eventId === eventId)]));
  },

  /** Unless it holds bonus money. */
  isCashoutable: ({ ticketHistoryItemType, status }: TicketHistoryItem) =>
    ["prematch", "live"].includes(ticketHistoryItemType) && status === "open",

  /** The link that opens this ticket in the app. */
  shareUrl: (ticket: TicketHistoryItem) =>
    `${Brand.fromEnvironment().webUrl}/${SportsbookLocale.current.simpleTicketText}/${encodeURIComponent(ticket.normalTicketHash)}`,
};
