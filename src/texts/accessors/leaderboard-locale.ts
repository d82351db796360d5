import ro from "../catalogues/leaderboard.ro";
import { textAccessor } from "../lookup";

export const LeaderboardLocale = textAccessor("leaderboard", ro);
