/*
 * Shows the main page that the navigator has selected and keeps those visited before. MainPages
 * reads currentPage, adds the page to a map on its first visit and renders the whole map with one
 * entry shown. Pages behind lazyView are therefore not needed until somebody goes there.
 */
import type { ComponentChildren, FunctionComponent } from "preact";
import { useRef } from "preact/hooks";
import { CasinoScreen, GameGroupType, loadJackpotsPage, loadLotteryPage } from "#/features/casino";
import { type PlexeonNotificationPages, PlexeonSystemNotificationWidget } from "#/features/content";
import { loadSportsbookMainScreen } from "#/features/sports/sportsbook";
import { loadPromotionsPage } from "#/features/rewards/promotions";
import { KeptPage, lazyView, MainScreenPage, NavigatorService } from "#/navigation";
import css from "./home-page.module.css";

/**
 * The two names left out have no entry of their own: they are tabs of "sport".
 */
type PageName = Exclude<MainScreenPage, "liveSport" | "tickets">;

/** The sportsbook is one page with three tabs: it follows `currentPage` itself. */
const pages: Record<PageName, { notices?: PlexeonNotificationPages; View: FunctionComponent }> = {
  sport: { notices: "sport", View: lazyView(loadSportsbookMainScreen) },
  lottery: { notices: "lotto", View: lazyView(loadLotteryPage) },
  casino: { notices: "casino", View: () => <CasinoScreen groupType={GameGroupType.casino} /> },
  liveCasino: { notices: "liveCasino", View: () => <CasinoScreen groupType={GameGroupType.liveCasino} /> },
  promotions: { notices: "promos", View: lazyView(loadPromotionsPage) },
  jackpot: { View: lazyView(loadJackpotsPage) },
};

/** Each main page is built when it is first selected, and then kept. */
export function MainPages() {
  const page = NavigatorService.instance.currentPage.value;
  // For example, "tickets" becomes "sport", so moving between the sportsbook's tabs keeps the same
  // entry. The cast is needed because the check doesn't narrow the type.
  const current = (MainScreenPage.isSportsbookPage(page) ? "sport" : page) as PageName;
  // A ref is enough, although the map changes during rendering: the change of currentPage has
  // already caused this render.
  const opened = useRef(new Map<PageName, ComponentChildren>()).current;
  // The stored element stays the same object, so Preact can skip it when MainPages renders again.
  if (!opened.has(current)) opened.set(current, <MainPage name={current} />);

  // A map keeps the order of insertion, so a new page is added at the end and the others keep
  // their places.
  return [...opened].map(([name, view]) => (
    <KeptPage key={name} shown={name === current}>
      {view}
    </KeptPage>
  ));
}

/**
 * Without notices, as for the jackpot, no notification widget is mounted.
 */
function MainPage({ name }: { name: PageName }) {
  const { notices, View } = pages[name];
  return (
    <>
      {notices && <PlexeonSystemNotificationWidget page={notices} />}
      <div class={css.page} data-page={name}>
        <View />
      </div>
    </>
  );
}
