/*
 * Frames the main pages with the app bar, the bottom bars and the drawer, and decides what going
 * back closes first. The drawer's state lives in the navigator, while the balance banner's comes
 * from its hook. The two are kept from being open together by openDrawer.
 */
import { useSubscription } from "#/core";
import { useBalanceBanner } from "#/features/wallet";
import { NavigatorService, OnceSeen, useBack } from "#/navigation";
import { AppBarS } from "../bars/app-bar-s";
import { BottomAuthenticationBar } from "../bars/bottom-authentication-bar";
import { BottomNavigationBarWidget } from "../bars/bottom-navigation-bar-widget";
import { DrawerHost } from "../drawer/drawer-host";
import css from "./home-page.module.css";
import { MainPages } from "./main-pages";
import { goBackFromPage } from "./page-selection";

export function HomePage() {
  const navigator = NavigatorService.instance;
  const isDrawerOpen = navigator.isDrawerOpen.value;
  const banner = useBalanceBanner();

  // Selecting a page closes the banner, which would otherwise stay above the new page.
  useSubscription(navigator.selectedPageSubject, banner.close);
  // One step at a time: the drawer, then the banner, then the page. A close() that reports success
  // ends the step there.
  useBack(() => {
    if (isDrawerOpen) navigator.isDrawerOpen.value = false;
    else if (!banner.close()) goBackFromPage();
    return true;
  });

  // The banner lies inside the part that turns inert beneath the drawer, where it could no longer
  // be tapped.
  function openDrawer() {
    banner.close();
    navigator.isDrawerOpen.value = true;
  }

  return (
    <>
      <div class={css.home} data-testid="homePage" inert={isDrawerOpen} aria-hidden={isDrawerOpen}>
        <AppBarS isBalanceBannerShown={banner.isOpen} onBalanceTap={banner.toggle} onMenuTap={openDrawer} />
        <main class={css.body}>
          {banner.layer}
          <OnceSeen>
            <MainPages />
          </OnceSeen>
        </main>
        <BottomAuthenticationBar />
        <BottomNavigationBarWidget />
      </div>
      <DrawerHost />
    </>
  );
}
