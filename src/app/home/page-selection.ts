import { RemoteConfig } from "#/config";
import { MainScreenPage, NavigatorService } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";

/** Each is also a deep link to its page, so that a reload stays there. */
const addresses: Partial<Record<MainScreenPage, string>> = {
  sport: "/pariuri-sportive",
  liveSport: "/pariuri-live",
  tickets: "/bilete",
  lottery: "/loterii",
  casino: "/casino",
  liveCasino: "/casino-live",
  promotions: "/promo",
};

export const addressOfPage = (page: MainScreenPage) => (page === MainScreenPage.first ? "/" : (addresses[page] ?? "/"));

export function startPageSelection() {
  const navigator = NavigatorService.instance;
  navigator.selectedPageSubject.subscribe((page) => {
    const exists = page !== "lottery" || RemoteConfig.instance.isAndroidLotteryEnabled;
    navigator.currentPage.value = exists ? page : "casino";
  });
}

/** The back button's last steps: out of the main page's own screens, towards the casino, then out of the app. */
export function goBackFromPage() {
  const navigator = NavigatorService.instance;
  const page = navigator.currentPage.peek();
  if (MainScreenPage.isSportsbookPage(page) && navigator.pageStack.peek()?.back()) return;
  if (page === "tickets" || page === "liveSport") return navigator.selectPage("sport");
  if (page !== "casino") return navigator.selectPage("casino");
  const texts = LumoraLocale.current;
  void showCustomDialog("closeApplicationDialogButtonKey", texts.exitAppConfirmationDialogText, "confirmation", {
    animation: "10_door_exit",
    continueButtonText: texts.exit,
    onContinue: () => navigator.finishApp(),
  });
}
