export const loadEventDetailsScreen = () => import("../event-details/event-details-screen");
export const loadMatchDetailsScreen = () => import("../match-details/match-details-screen");
