export const loadLeaderboardButton = () => import("./standings/leaderboard-button");
