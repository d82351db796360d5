import {
  demandObject,
  type Json,
  parseJsonToDouble,
  parseJsonToIntList,
  parseJsonToList,
  parseJsonToMap,
  parseJsonToString,
} from "#/core";
import { TicketUnitBet } from "../slip/prematch-ticket";
import { decimals, flags, integers, many, one, type Read, recordOf, texts, under } from "../wire/record-of";

/** How many legs of a unit are bankers, how many are not, and how many there are in all. */
export const IndependentBets = recordOf(integers("banker", "nonBanker", "total"));

const AvailableSelectedSystems = recordOf({
  selectedSystems: parseJsonToIntList,
  ...integers("numberOfCombinations"),
  ...flags("selected"),
});

const TicketUnitResponse = recordOf({
  ...integers("numberOfCombinations", "stakeAmount", "paymentAmount", "stakePerCombination"),
  ...decimals("oddMin", "oddMax", "winningAmountMin", "winningAmountMax"),
  selectedSystems: parseJsonToIntList,
  independentBets: one(IndependentBets),
  ticketUnitBets: many(TicketUnitBet),
  availableSelectedSystems: many(AvailableSelectedSystems),
});

const TicketBetResponse = recordOf({
  ...integers("eventMarketOutcomeId", "eventId", "eventMarketId"),
  ...decimals("odd"),
});

const messages = (json: unknown, key: string) =>
  parseJsonToList(json, key).flatMap((rule) => {
    const { message } = demandObject(rule);
    return typeof message === "string" ? [message] : [];
  });

const RiskManagement = recordOf({
  restrictions: under("restriction.rules", messages),
  authorizations: under("authorization.rules", messages),
});

/** A step of the accumulator bonus that the ticket can still reach. */
const PotentialAccumulatorBonus = recordOf({
  ...decimals("bonusPercent"),
  ...integers("maxBetCount", "minBetCount", "numOfValidBets"),
  minOddValue: under("minOdd", parseJsonToDouble),
});

const TicketAppliedBonus = recordOf({
  ...decimals("amountMin", "amountMax", "minPercentage", "maxPercentage"),
  percentageSummary: many(recordOf({ ...decimals("percentage"), ...integers("numberOfCombinations") })),
});

/** The sums of a whole ticket, spelled alike in a price and in a booked ticket. */
export const ticketAmounts = {
  ...integers("numberOfCombinations"),
  ...decimals("paymentAmount", "paymentTaxAmount", "stakeAmount", "oddMin", "oddMax"),
  ...decimals("winningAmountMin", "winningAmountMax", "payoutTaxAmountMin", "payoutTaxAmountMax"),
  ...decimals("payoutAmountMin", "payoutAmountMax"),
};

const Price = recordOf({
  ...ticketAmounts,
  requestUuid: under("ticketRequest.requestUuid", parseJsonToString),
  ticketUnits: many(TicketUnitResponse),
  ticketBets: many(TicketBetResponse),
  riskManagement: one(RiskManagement),
  nextPotentialAccumulatorBonuses: many(PotentialAccumulatorBonus),
  ticketAppliedBonus: one(TicketAppliedBonus),
});

const CalculateTicketError = recordOf({ ...integers("code"), ...texts("detail") });

export const CalculateTicketResult = {
  fromJson: (json: Json) => ({ ...one(Price)(json, "data"), errors: many(CalculateTicketError)(json, "errors") }),
};
export type CalculateTicketResult = Read<typeof CalculateTicketResult>;

export interface TicketMarketResponse {
  /** For a market type, the market types that may be played together with it on one event. */
  readonly allowedCombiningMarkets: ReadonlyMap<number, ReadonlySet<number>>;
}

export const TicketMarketResponse = {
  fromJson(json: Json): TicketMarketResponse {
    const table = parseJsonToMap(json, "allowedCombiningMarkets");
    const rows = Object.keys(table).map((key) => {
      if (!/^-?\d+$/.test(key)) throw new TypeError("A market id is not a whole number");
      return [Number(key), new Set(parseJsonToIntList(table, key))] as const;
    });
    return { allowedCombiningMarkets: new Map(rows) };
  },
};
