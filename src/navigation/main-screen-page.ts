import { byBrand, RemoteConfig } from "#/config";

export type MainScreenPage =
  | "sport"
  | "liveSport"
  | "lottery"
  | "tickets"
  | "casino"
  | "liveCasino"
  | "promotions"
  | "jackpot";

export const MainScreenPage = {
  /** Where the app opens, and where the logo and a finished errand lead. */
  get first(): MainScreenPage {
    return byBrand<MainScreenPage>({ PLV: "sport", other: "casino" });
  },
  get sportPages(): MainScreenPage[] {
    return RemoteConfig.instance.isAndroidLotteryEnabled
      ? ["sport", "liveSport", "lottery", "tickets"]
      : ["sport", "liveSport", "tickets"];
  },
  casinoPages: ["casino", "liveCasino", "promotions", "jackpot"] as readonly MainScreenPage[],
  isSportPage: (page: MainScreenPage) => MainScreenPage.sportPages.includes(page),
  /** The three tabs of the sportsbook. */
  isSportsbookPage: (page: MainScreenPage) => page === "sport" || page === "liveSport" || page === "tickets",
};
