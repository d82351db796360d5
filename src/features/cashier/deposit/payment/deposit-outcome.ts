import { AnalyticsService, FacebookSDKService } from "#/features/marketing";
import { VipModel } from "#/features/player/vip";
import { BonusPopupModel } from "#/features/rewards/bonuses";
import { BalanceModel } from "#/features/wallet";
import { NavigatorService } from "#/navigation";
import { showErrorDialog, UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { buildSnackBar, showCustomDialog } from "#/ui";
import { TaxInformation } from "../../amount/tax";
import { type Ending, OnlinePayments } from "../../provider-page/online-payments";
import { getDepositedAmountFromDepositHistory } from "../deposit-history";
import type { DepositScreenModel } from "../deposit-screen-model";

function showSuccessDialog(amountText: string) {
  const texts = LumoraLocale.current;
  const message = texts.depositScreenSuccessDialogMessageText(amountText);
  return showCustomDialog("depositScreenDepositSuccessDialogButtonKey", message, "success", {
    title: texts.depositScreenSuccessDialogTitle,
    animation: "01_money_bag",
    continueButtonText: texts.depositScreenSuccessfulDepositButtonText,
  });
}

/** The player is told even if they have closed the screen meanwhile. */
async function handleSuccess(ending: Ending, screen?: DepositScreenModel) {
  const { userName } = UserModel.instance;
  const { payment, address } = ending;
  const isSamePlayer = UserModel.instance.watchPlayer();
  if (screen) screen.isPaid = true;
  void VipModel.instance.getLoyalty();

  const payer = userName.peek();
  const credited = ending.moved ?? (await getDepositedAmountFromDepositHistory(address));
  if (!isSamePlayer()) return;
  OnlinePayments.instance.setTold(ending);
  BalanceModel.instance.moneyMoved("deposit");
  AnalyticsService.instance.logDeposit(credited ?? payment.amount);
  FacebookSDKService.instance.logDeposit(payer, credited ?? payment.amount);
  await showSuccessDialog(credited?.toFixed(2) ?? TaxInformation.of("deposit", payment.amount).net);

  if (!screen?.isOpen || !isSamePlayer()) return;
  if (!screen.isQuickDeposit) return NavigatorService.instance.showHome({ selectedPage: "casino" });
  screen.close();
  buildSnackBar(LumoraLocale.current.quickDepositSnackBarSuccessText, "success");
}

async function handleRefusal(screen?: DepositScreenModel, rule?: string) {
  const [texts, isSamePlayer] = [LumoraLocale.current, UserModel.instance.watchPlayer()];
  await showErrorDialog(
    rule ? texts.depositScreenErrorDialogTextWithErrorCode(rule) : texts.depositScreenErrorDialogText,
  );
  screen?.resetScreen();
  if (screen?.isQuickDeposit && isSamePlayer()) buildSnackBar(texts.quickDepositSnackBarFailureText, "error");
}

/** Tells what became of a deposit, and goes on from there. */
export async function tellDeposit(ending: Ending, openScreen?: DepositScreenModel) {
  const { payment, verdict, address } = ending;
  // The page of another payment stays: that one is still to be paid.
  const screen = payment.isLeft && openScreen?.checkout.peek() ? undefined : openScreen;
  screen?.dropQuestion();
  if (verdict.kind === "cancelled") return screen?.setCheckout(undefined);
  if (verdict.kind === "paid") await handleSuccess(ending, screen);
  if (verdict.kind === "refused") await handleRefusal(screen, verdict.rule);
  // Only now: the way home would close a pop-up unanswered.
  if (verdict.kind === "paid" || address.includes("ppp_status=")) void BonusPopupModel.instance.handlePopups();
}
