import type { OddChanges } from "./records/event";
import type { Market } from "./records/market";
import type { WsEvent } from "./records/ws-event";

/** News for listeners such as the slip. Views read the holder's signals and the records instead. */
export type SportsState =
  | { kind: "MetaSportsInitial" | "MetaSportsLoading" | "MetaSportsLoaded" | "MetaSportSelected" }
  | { kind: "TournamentFavoriteToggledState" | "DateUpdatedState" | "TimeUpdatedState" }
  /** `eventId` has left the offer, or is 0; `storedEventId` has entered it, perhaps again after a suspension. */
  | { kind: "EventsSportLoaded"; eventId: number; storedEventId?: number }
  | { kind: "EventMarketsUpdated"; id: number; markets: ReadonlyMap<number, Market> }
  | { kind: "UpdateEventDetails"; pushedEvent: WsEvent }
  /** Also sent when markers come off, with "none" for those outcomes alone. */
  | { kind: "BetChangedOddsState"; changes: OddChanges };
