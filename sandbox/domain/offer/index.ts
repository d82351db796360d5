// What the bookmaker and other topics need of the offer.
export {
  type Fixture,
  isOpen,
  liveIds,
  liveMarketIds,
  type Market,
  marketsOf,
  offeredMarketsOf,
  type Outcome,
  type Selection,
  settle,
} from "./fixture";
export {
  calendarOf,
  findLiveSelection,
  findSelection,
  finished,
  kickedOff,
  oddsChanged,
  offerOf,
  selectionsOf,
} from "./offer";
export {
  isCompany,
  isLiveCpv,
  launchSportsbook,
  playerOfAccessToken,
  playerOfLaunchToken,
  punterOf,
  punterUuidOf,
  punterWithUuid,
  requireCompany,
} from "./punters";
export { type Language, languageOf, sports, type Wording, wording } from "./sports";
