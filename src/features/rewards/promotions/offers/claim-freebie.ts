import { firstValueFrom, filter } from "rxjs";
import { delay } from "#/core";
import { htmlToText, type PlexeonFreebie } from "#/features/content";
import type { BonusItem } from "#/features/rewards/bonuses";
import { NavigatorService } from "#/navigation";
import { currentLogin } from "#/session";
import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";
import { PersonalOffersModel } from "./personal-offers-model";

/** How long the casino page shows before the freebie's link opens over it. */
const linkWait = 500;

/**
 * Claims a freebie, confirms that, and leads to its link or back to the promotions.
 * False when the platform refused, once the player has closed its dialog. Nothing follows a session that has ended.
 */
export async function claimFreebie({ exterior, interior }: PlexeonFreebie, promotion: BonusItem) {
  const navigator = NavigatorService.instance;
  const [login, opener] = [currentLogin(), navigator.top.peek()];
  const hasSessionEnded = () => login !== currentLogin();
  const isClaimed = await PersonalOffersModel.instance.claim(promotion);
  if (hasSessionEnded()) return true;
  if (!isClaimed) {
    const top = navigator.top.peek();
    if (top !== opener && top?.kind === "dialog")
      await firstValueFrom(navigator.changes$.pipe(filter(({ layer }) => layer === top)));
    return hasSessionEnded();
  }

  const texts = LumoraLocale.current;
  const message = interior.confirmationDescription || texts.welcomeBonusPopUpSuccessText;
  const goesOn = await showCustomDialog("freebieConfirmationDialogButtonKey", message, "custom", {
    animation: "02_withdraw_piggy_bank",
    title: htmlToText(exterior.title),
    continueButtonText: interior.confirmationButtonText || texts.promoDetailsScreenFreebieDialogAcceptButtonText,
  });
  if (hasSessionEnded()) return true;
  void PersonalOffersModel.instance.reloadBonusesAndFreebies();
  // The player, or a link, has gone elsewhere since the claim.
  if (!goesOn && !navigator.open.peek().some((layer) => layer === opener)) return true;
  navigator.showHome({ selectedPage: goesOn ? "casino" : "promotions" });
  if (goesOn && interior.confirmationButtonLink) {
    await delay(linkWait);
    if (!hasSessionEnded()) navigator.openLink(interior.confirmationButtonLink);
  }
  return true;
}
