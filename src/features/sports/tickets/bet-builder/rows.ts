import { parseJsonToInt, parseJsonToString } from "#/core";
import { decimals, integers, type Read, recordOf, texts, under } from "../wire/record-of";

const toStringUI = (row: { marketName: string; outcomeName: string }) => `• ${row.marketName}: ${row.outcomeName}`;

const stored = recordOf({
  outcomeId: under("eventMarketOutcomeId", parseJsonToInt),
  ...integers("marketId"),
  outcomeName: under("betOutcomeName", parseJsonToString),
  ...texts("marketName"),
  ...decimals("odd"),
});

/** One prematch outcome chosen in the bet builder. `marketId` is the market's type. */
export type BetBuilderRowData = Read<typeof stored>;

export const BetBuilderRowData = {
  fromJson: stored.fromJson,
  toStringUI,
  toMap: (row: BetBuilderRowData) => ({ eventMarketOutcomeId: row.outcomeId, odd: row.odd }),
  toMapState: (row: BetBuilderRowData) => ({
    eventMarketOutcomeId: row.outcomeId,
    odd: row.odd,
    marketId: row.marketId,
    betOutcomeName: row.outcomeName,
    marketName: row.marketName,
  }),
};

/** One live outcome chosen in the bet builder, by its `idMbo` and its market's `idMb`. */
export interface LiveBetBuilderRowData {
  readonly outcomeId: string;
  readonly marketId: string;
  readonly outcomeName: string;
  readonly marketName: string;
  readonly odd: number;
  /** Whether the match still offers it. */
  readonly isAvailable: boolean;
}

export const LiveBetBuilderRowData = {
  toStringUI,
  toMap: (row: LiveBetBuilderRowData) => ({ idMatchBetOutcome: row.outcomeId, mboOddValue: row.odd }),
};
