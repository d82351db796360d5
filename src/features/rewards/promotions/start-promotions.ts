import { effect, untracked } from "@preact/signals";
import { asapScheduler, debounceTime, filter, merge, observeOn } from "rxjs";
import { BalanceModel } from "#/features/wallet";
import { lazyView, NavigatorService } from "#/navigation";
import { UserModel } from "#/session";
import { AppLanguageModel, LumoraLocale } from "#/texts";
import { DialogManager } from "#/ui";
import { isBarredFromPromotions, showBonusAbuserDialog } from "./offers/bonus-abuser-dialog";
import { PersonalOffersModel } from "./offers/personal-offers-model";
import { WelcomeOffer } from "./offers/welcome-offer";

const WelcomeBonusWidget = lazyView(() => import("./offers/welcome-bonus-widget"));

export default function startPromotions() {
  const navigator = NavigatorService.instance;
  const { authenticationSubject, sessionEnded } = UserModel.instance;
  const uses = BalanceModel.instance.moves$.pipe(filter((cause) => cause === "deposit" || cause === "reward"));
  merge(authenticationSubject, sessionEnded, AppLanguageModel.instance.appLocaleSubject, uses).subscribe(
    () => void PersonalOffersModel.instance.reloadBonusesAndFreebies(),
  );

  effect(() => {
    if (!WelcomeOffer.instance.takeTurn()) return;
    untracked(() => void DialogManager.show(LumoraLocale.current.welcomeBonusPopUpHeaderText, WelcomeBonusWidget));
  });

  // Not within the selection itself: `showHome` closes whatever is open right after it.
  const selected = navigator.selectedPageSubject.pipe(observeOn(asapScheduler));
  const returned = merge(navigator.changes$, authenticationSubject).pipe(
    debounceTime(1000),
    filter(() => navigator.open.peek().length === 1),
  );
  merge(selected, returned).subscribe(() => {
    if (navigator.currentPage.peek() === "promotions" && isBarredFromPromotions()) showBonusAbuserDialog();
  });
}
