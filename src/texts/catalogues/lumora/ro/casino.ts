/*
 * Holds the Romanian wording for the casino side: lobby lists, game search, launch and play,
 * top-10 rankings and the lottery draws on the home page. Callers read fixed strings by key and
 * call functions where a value is part of the text. Some functions only insert that value, some
 * let select choose by cage code, and the time labels let plural choose by count. Both helpers run
 * when an entry is called, not while the object is built, and no call affects another.
 */
import { plural, select } from "../../catalogue";

/**
 * The object has no annotation, so its type is inferred from the literal: texts become plain
 * string, and functions keep the parameter types written here. Adding "as const" would make the
 * exact Romanian words part of that type.
 */
export const casino = {
  // Lobby game lists
  casinoScreenNoGamesText: "Momentan nu sunt jocuri.\nÎncearcă mai târziu",
  // The space after "VEZI" belongs to the map entry, so the word and its separator come or go
  // together. CRB and TNL yield " TOATE", with one leading space; other codes yield "VEZI TOATE".
  mainScreenGameListSeeAllButtonText: (cageCode: string) =>
    `${select(cageCode, { CRB: " ", TNL: " ", other: "VEZI " })}TOATE`,
  // The same choice in mixed case, with the number of games appended: 42 gives "Vezi Toate (42)"
  // for a code without its own entry.
  mainScreenGameListSeeAllButtonTextWithNrOfGames: (cageCode: string, count: number) =>
    `${select(cageCode, { CRB: " ", TNL: " ", other: "Vezi " })}Toate (${count})`,
  personalFavoritesTitle: "Preferatele tale",
  promoFindOutMoreText: "Află mai multe",

  // Games screen and its filters
  gamesScreenAppBarTitle: "Grup de jocuri",
  gamesScreenAllGamesButtonText: "Toate jocurile",
  gamesScreenFilterNoSearchResults: "Căutarea nu a avut niciun rezultat.",
  favoritesGamesNoFavoritesText: "Nu ai niciun joc preferat.",
  gamesFilterScreenAppBarTitleText: "Filtrează jocurile",
  gamesFilterScreenApplyButtonText: "Aplică",
  gamesFilterScreenCancelButtonText: "Anulare",
  searchScreenSearchOptionSortingTitleText: "Sortare",
  searchScreenSearchOptionThemeTitleText: "Tematică",
  searchScreenSearchOptionProviderTitleText: "Furnizori",

  // Game search
  searchScreenFieldLabel: "Caută un joc",
  // The name is inserted as given, without quotes or a change of case.
  searchScreenRemoveLabel: (name: string) => `Șterge ${name}`,
  searchScreenResultsTitleText: "Rezultatele căutării",
  searchScreenRecentSearchTitleText: "Căutări recente",
  searchScreenPopularSearchTitleText: "Cele mai căutate jocuri",
  searchScreenNoResult: "Nu am găsit nimic",

  // Game launch
  mainScreenGameItemPlayNowButtonText: "Joacă acum",
  mainScreenGameItemDemoButtonText: "Demo",
  preGameBonusWarningDialogMessage: "Jucarea acestui joc nu va contribui la niciun bonus activ.",
  preGameBonusWarningDialogContinueButtonText: "Da, vreau să joc",
  preGameBonusWarningDialogCancelButtonText: "Anulare",

  // Game play screen
  playGameScreenPleaseWaitText: "Te rog așteaptă până încărcăm jocul.",
  playGameScreenPlayWithRealMoneyButtonText: "Joacă folosind bani reali",
  playGameScreenDepositText: "Depune",
  nativeApiErrorMessageGameAvailability:
    "A apărut o eroare și nu am putut deschide pagina. Pentru mai multe informații te rugăm să contactezi echipa Suport.",
  restrictedAccessMessage:
    "Accesarea acestei pagini este limitată. Pentru mai multe informații, te rugăm să contactezi departamentul Suport Clienți.",

  // Virtual games screen
  virtualGamesScreen: "Virtuale",
  virtualGamesNotAvailableText: "Jocurile virtuale nu sunt disponibile momentan",

  // Top-10 lists
  top10GamesCategoryHot1HLabel: "Hourly Hot",
  top10GamesCategoryHot1DLabel: "Daily Hot",
  top10GamesCategoryCold1HLabel: "Hourly Cold",
  top10GamesCategoryCold1DLabel: "Daily Cold",
  top10GamesCategoryWinningsDailyLabel: "Câștigătorii Zilei",
  top10GamesCategoryWinningsMultiplierLabel: "Câștiguri WOW!",
  top10GamesCategoryWinningsGamesPlayer: "Top 10 jocuri",
  top10GamesTooltipHot1H: "Hourly Hot – Primele 10 jocuri cu cel mai mare RTP din ultima oră.",
  top10GamesTooltipHot1D: "Daily Hot - Primele 10 jocuri cu cel mai mare RTP din ultima zi.",
  top10GamesTooltipCold1H: "Hourly Cold – Primele 10 jocuri cu cel mai mic RTP din ultima oră.",
  top10GamesTooltipCold1D: "Daily Cold – Primele 10 jocuri cu cel mai mic RTP din ultima zi.",
  // Heads the explanation of a list, so it takes the list's visible label: "Daily Hot" gives
  // "Despre Daily Hot".
  top10GamesTooltipLabel: (name: string) => `Despre ${name}`,
  top10GamesMultiplier: "Multiplicator",
  // plural picks the form from the count: 0 and 1 have wording of their own, and 5 gives "acum 5
  // secunde". All three strings are built before plural is called.
  top10WinningTimeAgoSecondsText: (count: number) =>
    plural(count, { zero: "acum 0 secunde", one: "acum o secundă", other: `acum ${count} secunde` }),
  // The caller chooses the unit and passes whole minutes; nothing here converts 90 seconds into
  // minutes.
  top10WinningTimeAgoMinutesText: (count: number) =>
    plural(count, { zero: "acum 0 minute", one: "acum un minut", other: `acum ${count} minute` }),
  // "one" needs its own wording because the article follows the noun's gender: "o oră" here, "un
  // minut" above.
  top10WinningTimeAgoHoursText: (count: number) =>
    plural(count, { zero: "acum 0 ore", one: "acum o oră", other: `acum ${count} ore` }),
  // The largest unit on offer, so older wins simply show a higher count of days.
  top10WinningTimeAgoDaysText: (count: number) =>
    plural(count, { zero: "acum 0 zile", one: "acum o zi", other: `acum ${count} zile` }),

  // Lottery draws on the home page
  homeScreenTopLotteryTitle: "Loterie de top",
  // The number appears twice because Romanian expresses an interval that way: 5 gives "Din 5 în 5
  // minute", every five minutes.
  homeScreenTopLotteryDrawPeriodText: (minutes: number) => `Din ${minutes} în ${minutes} minute`,
};
