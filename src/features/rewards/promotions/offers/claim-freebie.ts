import { delay } from "#/core";
import { htmlToText, type PlexeonFreebie } from "#/features/content";
import type { BonusItem } from "#/features/rewards/bonuses";
import { NavigatorService } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";
import { PersonalOffersModel } from "./personal-offers-model";

/** How long the casino page shows before the freebie's link opens over it. */
const linkWait = 500;

/**
 * Claims a freebie, confirms that, and leads to its link or back to the promotions. A failure is thrown, for the caller
 * to tell. Nothing follows a logout.
 */
export async function claimFreebie({ exterior, interior }: PlexeonFreebie, promotion: BonusItem) {
  const navigator = NavigatorService.instance;
  const [isSamePlayer, opener] = [UserModel.instance.watchPlayer(), navigator.top.peek()];
  await PersonalOffersModel.instance.claim(promotion).catch((failure: unknown) => {
    if (isSamePlayer()) throw failure;
  });
  if (!isSamePlayer()) return;

  const texts = LumoraLocale.current;
  const message = interior.confirmationDescription || texts.welcomeBonusPopUpSuccessText;
  const goesOn = await showCustomDialog("freebieConfirmationDialogButtonKey", message, "custom", {
    animation: "02_withdraw_piggy_bank",
    title: htmlToText(exterior.title),
    continueButtonText: interior.confirmationButtonText || texts.promoDetailsScreenFreebieDialogAcceptButtonText,
  });
  if (!isSamePlayer()) return;
  void PersonalOffersModel.instance.reloadBonusesAndFreebies();
  // The player, or a link, has gone elsewhere since the claim.
  if (!goesOn && !navigator.open.peek().some((layer) => layer === opener)) return;
  navigator.showHome({ selectedPage: goesOn ? "casino" : "promotions" });
  if (goesOn && interior.confirmationButtonLink) {
    await delay(linkWait);
    if (isSamePlayer()) navigator.openLink(interior.confirmationButtonLink);
  }
}
