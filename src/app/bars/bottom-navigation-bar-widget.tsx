import { Brand } from "#/config";
import { MainScreenPage, NavigatorService } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { classes, SvgIcon, usePageName } from "#/ui";
import css from "./bars.module.css";

const labels = {
  sport: "bottomNavbarSportText",
  liveSport: "bottomNavbarLiveText",
  lottery: "bottomNavbarLotteryText",
  tickets: "bottomNavbarTicketsText",
  casino: "bottomNavbarCasinoText",
  liveCasino: "bottomNavbarLiveCasinoText",
  promotions: "bottomNavbarPromotionsText",
  jackpot: "bottomNavbarJackpotText",
} as const satisfies Record<MainScreenPage, string>;

/** Marleth and Pelvora draw lines in the bar's colour; the others have colour pictures. */
const iconOf = (page: MainScreenPage) =>
  (Brand.fromEnvironment().is("MRL", "PLV") ? "" : "webp/bottom_navbar_icons/") + page.toLowerCase();

/** The casino's pages and the sport's, in two rows that slide past each other. */
export function BottomNavigationBarWidget() {
  const page = NavigatorService.instance.currentPage.value;
  const showsSportPages = MainScreenPage.isSportPage(page);
  usePageName(LumoraLocale.current[labels[page]]);
  return (
    <nav class={css.navBar}>
      <PageRow class={css.casinoRow} pages={MainScreenPage.casinoPages} togglePage="sport" isShown={!showsSportPages} />
      <PageRow class={css.sportRow} pages={MainScreenPage.sportPages} togglePage="casino" isShown={showsSportPages} />
    </nav>
  );
}

interface RowProps {
  class?: string;
  pages: readonly MainScreenPage[];
  togglePage: MainScreenPage;
  isShown: boolean;
}

function PageRow({ pages, togglePage, isShown, ...props }: RowProps) {
  const navigator = NavigatorService.instance;
  const texts = LumoraLocale.current;
  return (
    <div class={classes(css.row, props.class)} inert={!isShown} aria-hidden={!isShown}>
      {pages.map((page) => (
        <button
          key={page}
          type="button"
          class={css.item}
          aria-current={page === navigator.currentPage.value ? "page" : undefined}
          onClick={() => navigator.selectPage(page)}
        >
          <SvgIcon name={iconOf(page)} />
          {texts[labels[page]]}
        </button>
      ))}
      <button
        type="button"
        class={css.toggle}
        aria-label={texts[labels[togglePage]]}
        onClick={() => navigator.selectPage(togglePage)}
      >
        <SvgIcon name={iconOf(togglePage)} />
      </button>
    </div>
  );
}
