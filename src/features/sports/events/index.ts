export { EventCategoryLine, MatchCategoryLine } from "./cards/category-line";
export { EventCard } from "./cards/event-card";
export { MatchCardWidget } from "./cards/match-card-widget";
export { openEventDetails, openMatchDetails } from "./details/open-details";
export { maxFittingColumns } from "./odds/arrangement";
export { BetButtonsWidget } from "./odds/bet-buttons-widget";
export { pickOutcome } from "./odds/prematch-choices";
export { MatchScoreDetailsWidget } from "./score/match-score-details-widget";
export { LiveStreamingOverlay } from "./streams/live-streaming-overlay";
