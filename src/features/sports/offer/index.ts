export { FavoriteMarketDataProvider } from "./favourites/favourites";
export { LanguageCubit } from "./language-cubit";
export { LiveCubit } from "./live/live-cubit";
export type { LiveState } from "./live/live-state";
export {
  LiveBet,
  LiveBetGroup,
  type LiveCategory,
  LiveSpecialValueDisplayRules,
  type LiveSport,
  type LiveTournament,
} from "./live/records/catalogue";
export { LiveFullState } from "./live/records/full-state";
export { LiveMatch, type LiveOddChanges } from "./live/records/match";
export { getOutcomeName, LiveMatchBet, LiveMatchBetOutcome } from "./live/records/match-bet";
export type { LiveMatchBettingStatus } from "./live/records/messages";
export { LiveMatchCurrentStatus } from "./live/records/status";
export { AuthenticationCubit } from "./login/authentication-cubit";
export { AuthenticationDataProvider } from "./login/authentication-data-provider";
export type { OddValueChange } from "./odds/price";
export { insertMbSpecialValues, insertMbSpecialValuesForTicket } from "./odds/special-values";
export { DateTimeInterval, HourFilterItem } from "./prematch/calendar";
export { DailyBonusEvents, DailyBonusTypes, dailyBonusTypesOf } from "./prematch/daily-bonuses";
export { DistributionApiDataProvider } from "./prematch/distribution-api";
export { Event, type OddChanges } from "./prematch/records/event";
export { Market, Outcome } from "./prematch/records/market";
export { Meta, MetaCategory, MetaMarketGroup, MetaSport, MetaTournament } from "./prematch/records/meta";
export { type TopOffer, TopOfferResponse } from "./prematch/records/top-offers";
export type { WsEvent } from "./prematch/records/ws-event";
export { SportsCubit } from "./prematch/sports-cubit";
export type { SportsState } from "./prematch/sports-state";
export { getSurfaceName, isBasketBall } from "./sport-names";
export { liveMatchStatsURL } from "./statistics-pages";
export { LiveStreamingService } from "./streams/live-streaming-service";

export const loadOfferStart = () => import("./start-offer");
