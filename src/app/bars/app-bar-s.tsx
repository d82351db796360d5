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
  const isLoggedIn = UserModel.instance.isLoggedIn.value;
  const search = () =>
    MainScreenPage.isSportsbookPage(page) ? openSearchModalBottomSheet() : openRoute("searchRoute");

  return (
    <header class={css.appBar} data-testid="mainScreenAppBar">
      <IconButton icon="menu" label={UtilsLocale.current.menu} onPressed={props.onMenuTap} />
      <button
        type="button"
        class={classes(css.logo, !isLoggedIn && css.centred)}
        onClick={() => navigator.showHome({ selectedPage: MainScreenPage.first })}
      >
        <BrandLogo variant={isLoggedIn ? "sign" : "word"} on="bar" />
      </button>
      {isLoggedIn && (
        <BalanceField isBannerOpen={props.isBalanceBannerShown} showDepositButton onTap={props.onBalanceTap} />
      )}
      {page === "tickets" ? (
        <span class={isLoggedIn ? css.edge : css.noSearch} />
      ) : (
        <IconButton icon="search" label={UtilsLocale.current.search} onPressed={search} />
      )}
    </header>
  );
}
