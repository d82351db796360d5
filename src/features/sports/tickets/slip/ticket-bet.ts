import { demandTexts, toLocalIsoString } from "#/core";
import { SportsbookLocale } from "#/texts";
import type { PreMatchCustomBet } from "../bet-builder/custom-bets";
import { BetBuilderRowData } from "../bet-builder/rows";
import { dates, decimals, flags, integers, many, type Read, recordOf, texts } from "../wire/record-of";

const stored = recordOf({
  ...integers("eventMarketOutcomeId", "eventId", "eventMarketId", "marketId", "marketOutcomeId"),
  ...decimals("odd"),
  headerItems: demandTexts,
  competitors: demandTexts,
  ...flags("isFix", "isWays"),
  ...texts("marketName", "betOutcomeName"),
  ...dates("startAt"),
  ...integers("sportId", "tournamentId"),
  ...texts("tournamentName"),
  selections: many(BetBuilderRowData),
  ...flags("isCustomBet"),
});

/** One prematch selection: the slip's entry and the bet of a request. `isFix` marks a banker. */
export type TicketBet = Read<typeof stored>;

const initial: TicketBet = {
  ...stored.fromJson({}),
  eventMarketOutcomeId: 0,
  eventId: 0,
  eventMarketId: 0,
  marketId: 0,
  marketOutcomeId: 0,
};

const type = "CUSTOM_BET";
const selectionsOf = (bet: TicketBet) => bet.selections.map(BetBuilderRowData.toMap);

export const TicketBet = {
  initial,

  /** Reads the stored form; throws when one of its lists is damaged. */
  fromJson: stored.fromJson,

  /** Undefined when the sport has no custom-bet market with an outcome: such a bet cannot be placed. */
  fromCustomBet({ event, sport, selections, odd, eventMarketOutcomeId }: PreMatchCustomBet): TicketBet | undefined {
    const market = sport.markets.find((each) => each.isCustomBet);
    const outcome = market?.outcomes[0];
    if (!market || !outcome) return undefined;
    return {
      ...initial,
      isCustomBet: true,
      selections,
      eventMarketOutcomeId,
      odd,
      eventId: event.id,
      sportId: sport.id,
      startAt: event.startsAt,
      headerItems: [sport.name, event.categoryName, event.tournamentName],
      competitors: event.competitors.map((competitor) => competitor.name),
      marketName: SportsbookLocale.current.betBuilder,
      marketId: market.id,
      marketOutcomeId: outcome.id,
    };
  },

  isBetFootball: (bet: TicketBet) => bet.sportId === 4,

  toMap(bet: TicketBet) {
    const { eventMarketOutcomeId, eventId, eventMarketId, marketId, odd } = bet;
    const custom = bet.isCustomBet && { marketOutcomeId: bet.marketOutcomeId, type, selections: selectionsOf(bet) };
    return { eventMarketOutcomeId, eventId, eventMarketId, marketId, odd, specialValue: [], ...custom };
  },

  toAgencyMap: (bet: TicketBet) => ({
    eventMarketOutcomeId: bet.eventMarketOutcomeId,
    odd: bet.odd,
    ...(bet.isCustomBet && { type, marketOutcomeId: bet.marketOutcomeId, selections: selectionsOf(bet) }),
  }),

  toMapState: (bet: TicketBet) => ({
    ...bet,
    specialValue: [],
    startAt: toLocalIsoString(bet.startAt),
    selections: bet.selections.map(BetBuilderRowData.toMapState),
  }),
};
