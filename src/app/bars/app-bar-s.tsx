import { openSearchModalBottomSheet } from "#/features/sports/sportsbook";
import { BalanceField } from "#/features/wallet";
import { MainScreenPage, NavigatorService, openRoute } from "#/navigation";
import { UserModel } from "#/session";
import { UtilsLocale } from "#/texts";
import { BrandLogo, classes, IconButton } from "#/ui";
import css from "./bars.module.css";

interface Props {
  isBalanceBannerShown: boolean;
  onBalanceTap: () => void;
  onMenuTap: () => void;
}

export function AppBarS(props: Props) {
  const navigator = NavigatorService.instance;
  const page = navigator.currentPage.value;
  const isGuest = UserModel.instance.visitor.value === "guest";
  const search = () =>
    MainScreenPage.isSportsbookPage(page) ? openSearchModalBottomSheet() : openRoute("searchRoute");

  return (
    <header class={css.appBar} data-testid="mainScreenAppBar">
      <IconButton icon="menu" label={UtilsLocale.current.menu} onPressed={props.onMenuTap} />
      <button
        type="button"
        class={classes(css.logo, isGuest && css.centred)}
        onClick={() => navigator.showHome({ selectedPage: MainScreenPage.first })}
      >
        <BrandLogo variant={isGuest ? "word" : "sign"} on="bar" />
      </button>
      {!isGuest && (
        <BalanceField isBannerOpen={props.isBalanceBannerShown} showDepositButton onTap={props.onBalanceTap} />
      )}
      {page === "tickets" ? (
        <span class={isGuest ? css.noSearch : css.edge} />
      ) : (
        <IconButton icon="search" label={UtilsLocale.current.search} onPressed={search} />
      )}
    </header>
  );
}
