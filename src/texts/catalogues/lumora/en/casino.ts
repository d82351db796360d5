/*
 * Holds the English texts for game lists, search, game launch, top-10 rankings and lottery draws.
 * Fixed wording is stored as plain strings, while wording that depends on a value is a function
 * returning the finished sentence. Those functions go through select for variants by cage code and
 * plural for counts. The Romanian group supplies only the type, which also gives the unannotated
 * parameters their types.
 */
import { plural, select, type Catalogue } from "../../catalogue";
import type { casino as ro } from "../ro/casino";

/**
 * The top-10 tooltips open with the same words as their tab labels, such as "Hourly Hot", so
 * renaming a label means editing its tooltip as well.
 */
export const casino: Catalogue<typeof ro> = {
  // Lobby game lists
  casinoScreenNoGamesText: "Currently there are no games.\nTry later.",
  // The space belongs to the selected part, not to the template: the default "SEE " gives "SEE
  // ALL". Moving it into the template would double it.
  mainScreenGameListSeeAllButtonText: (cageCode) => `${select(cageCode, { CRB: " ", TNL: " ", other: "SEE " })}ALL`,
  // Follows the same cage-code choice with mixed case and adds the count, so by default 25 games
  // read "See All (25)".
  mainScreenGameListSeeAllButtonTextWithNrOfGames: (cageCode, count) =>
    `${select(cageCode, { CRB: " ", TNL: " ", other: "See " })}All (${count})`,
  personalFavoritesTitle: "Your favorites",
  promoFindOutMoreText: "Find out more",

  // Games screen and its filters
  gamesScreenAppBarTitle: "Game group",
  gamesScreenAllGamesButtonText: "All games",
  gamesScreenFilterNoSearchResults: "There are no results matching your search.",
  favoritesGamesNoFavoritesText: "You didn't mark any of the games as your favorite.",
  gamesFilterScreenAppBarTitleText: "Filter games",
  gamesFilterScreenApplyButtonText: "Apply",
  gamesFilterScreenCancelButtonText: "Cancel",
  searchScreenSearchOptionSortingTitleText: "Sort",
  searchScreenSearchOptionThemeTitleText: "Theme",
  searchScreenSearchOptionProviderTitleText: "Provider",

  // Game search
  searchScreenFieldLabel: "Search for a game",
  searchScreenRemoveLabel: (name: string) => `Remove ${name}`,
  searchScreenResultsTitleText: "Search results",
  searchScreenRecentSearchTitleText: "Recent searches",
  searchScreenPopularSearchTitleText: "Popular searches",
  searchScreenNoResult: "No results found",

  // Game launch
  mainScreenGameItemPlayNowButtonText: "Play now",
  mainScreenGameItemDemoButtonText: "Demo",
  preGameBonusWarningDialogMessage: "Playing this game will not contribute to any active bonuses.",
  preGameBonusWarningDialogContinueButtonText: "Yes, I want to play",
  preGameBonusWarningDialogCancelButtonText: "Cancel",

  // Game play screen
  playGameScreenPleaseWaitText: "Please wait while the game is loading.",
  playGameScreenPlayWithRealMoneyButtonText: "Play with real money",
  playGameScreenDepositText: "Deposit",
  nativeApiErrorMessageGameAvailability:
    "An error occurred and we couldn't open the page. For more information, please contact Support.",
  restrictedAccessMessage: "Accessing this page is limited. For more info please contact Support Team.",

  // Virtual games screen
  virtualGamesScreen: "Virtual Games",
  virtualGamesNotAvailableText: "Virtual games are not available at the moment",

  // Top-10 lists
  top10GamesCategoryHot1HLabel: "Hourly Hot",
  top10GamesCategoryHot1DLabel: "Daily Hot",
  top10GamesCategoryCold1HLabel: "Hourly Cold",
  top10GamesCategoryCold1DLabel: "Daily Cold",
  top10GamesCategoryWinningsDailyLabel: "Daily Winners",
  top10GamesCategoryWinningsMultiplierLabel: "WOW Wins!",
  top10GamesCategoryWinningsGamesPlayer: "Top 10 Games",
  top10GamesTooltipHot1H: "Hourly Hot – Top 10 games with the highest RTP in the last hour.",
  top10GamesTooltipHot1D: "Daily Hot – Top 10 games with the highest RTP of the last day.",
  top10GamesTooltipCold1H: "Hourly Cold – Top 10 games with the lowest RTP in the last hour.",
  top10GamesTooltipCold1D: "Daily Cold – Top 10 games with the loves RTP of the last day.",
  top10GamesTooltipLabel: (name: string) => `About ${name}`,
  top10GamesMultiplier: "Multiplier",
  // The count appears only in the general form; zero and one are written out in full. With 5 it
  // reads "5 seconds ago", with 1 "1 second ago".
  top10WinningTimeAgoSecondsText: (count) =>
    plural(count, { zero: "0 seconds ago", one: "1 second ago", other: `${count} seconds ago` }),
  top10WinningTimeAgoMinutesText: (count) =>
    plural(count, { zero: "0 minutes ago", one: "1 minute ago", other: `${count} minutes ago` }),
  top10WinningTimeAgoHoursText: (count) =>
    plural(count, { zero: "0 hours ago", one: "1 hour ago", other: `${count} hours ago` }),
  top10WinningTimeAgoDaysText: (count) =>
    plural(count, { zero: "0 days ago", one: "1 day ago", other: `${count} days ago` }),

  // Lottery draws on the home page
  homeScreenTopLotteryTitle: "Top Lottery",
  // Puts the number in as passed, so 5 gives "At 5 minutes".
  homeScreenTopLotteryDrawPeriodText: (minutes) => `At ${minutes} minutes`,
};
