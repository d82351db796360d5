import type { LiveBet, LiveBetGroup } from "./records/catalogue";
import type { LiveMatch, LiveOddChanges } from "./records/match";
import type { LiveMatchBettingStatus, LiveRecords } from "./records/messages";

/** News for listeners such as the slip. Views read the holder's signals and the records instead. */
export type LiveState =
  | { kind: "LiveMetaLoadingState" | "LiveMetaLoadedState" | "TournamentFavoriteToggledState" }
  | { kind: "LiveBetChangeState" | "LiveNewBetAddedState"; details: LiveRecords["betchange"] }
  | { kind: "LiveBetUpdatedState"; details: LiveRecords["updateBet"] }
  | { kind: "LiveCategoryUpdatedState"; details: LiveRecords["updateCategory"] }
  | { kind: "LiveCategoryRemovedState"; details: LiveRecords["removeCategory"] }
  | { kind: "LiveTournamentUpdatedState"; details: LiveRecords["updateTournament"] }
  | { kind: "LiveTournamentRemovedState"; details: LiveRecords["removeTournament"] }
  /** Without details: a held match has got a stream. */
  | { kind: "LiveMatchAddedState"; details?: LiveRecords["addMatches"] }
  | { kind: "LiveMatchRemovedState"; details: LiveRecords["removeMatches"] }
  | { kind: "LiveMatchScoreUpdatedState"; details: LiveRecords["score"] }
  | { kind: "LiveMatchCardsUpdatedState"; details: LiveRecords["setCards"] }
  | { kind: "LiveMatchCurrentStatusUpdatedState"; details: LiveRecords["currentMatches"] }
  | { kind: "LiveMatchBettingStatusChangeState"; bettingStatus: LiveMatchBettingStatus }
  /** Also sent for what moved while the feed was away, and with "none" for outcomes whose marker has come off. */
  | { kind: "LiveBetChangedOddsState"; oddChanges: LiveOddChanges }
  /** The held match now has all its markets; `bets` are their types. */
  | {
      kind: "LiveMatchUpdatedState";
      match: LiveMatch;
      bets: ReadonlyMap<string, LiveBet>;
      betGroups: readonly LiveBetGroup[];
    };
