import { effect } from "@preact/signals";
import { NavigationCubit } from "#/features/sports/kit";
import { type MainScreenPage, NavigatorService } from "#/navigation";

/** In the order of `sportsbookTabIndex`. */
export const tabs = ["sports", "live", "ticket"] as const;
export type Tab = (typeof tabs)[number];

const tabsByPage: Partial<Record<MainScreenPage, Tab>> = { sport: "sports", liveSport: "live", tickets: "ticket" };

/** Keeps the current tab equal to the home page's selection, and lends the home page that tab's history. */
export function followHomePage() {
  const [home, navigation] = [NavigatorService.instance, NavigationCubit.instance];
  let shownPage: MainScreenPage | undefined;

  function show(page: MainScreenPage) {
    const tab = tabsByPage[page];
    // A return from the casino is no second tap on the tab: its history stays.
    if (tab && (tab !== navigation.currentScreen.peek() || page === shownPage)) navigation.navigateToScreen(tab);
    shownPage = page;
  }

  const selections = home.selectedPageSubject.subscribe(show);
  if (!shownPage) show(home.currentPage.peek());
  selections.add(
    effect(() => {
      home.pageStack.value = navigation.sportsbookTabIndex < 0 ? undefined : navigation.currentStack;
    }),
  );
  return selections;
}
