import { AnalyticsService, FacebookSDKService } from "#/features/marketing";
import { VipModel } from "#/features/player/vip";
import { BonusPopupModel } from "#/features/rewards/bonuses";
import { BalanceModel } from "#/features/wallet";
import { NavigatorService } from "#/navigation";
import { showErrorDialog, UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { buildSnackBar, showCustomDialog } from "#/ui";
import type { Verdict } from "../../provider-page/address-rules";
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
async function handleSuccess(screen: DepositScreenModel, url: string) {
  const { userName } = UserModel.instance;
  const [payer, paid, { net }] = [userName.peek(), screen.amount.value.peek(), screen.amount.taxInformation.peek()];
  const isSamePlayer = UserModel.instance.watchPlayer();
  screen.isPaid = true;
  void VipModel.instance.getLoyalty();

  const credited = await getDepositedAmountFromDepositHistory(url);
  AnalyticsService.instance.logDeposit(credited ?? paid);
  FacebookSDKService.instance.logDeposit(payer, credited ?? paid);
  if (!isSamePlayer()) return;
  await showSuccessDialog(credited?.toFixed(2) ?? net);

  void BalanceModel.instance.getUserBalance({ isDelayed: true });
  if (screen.isQuickDeposit) {
    screen.close();
    void BalanceModel.instance.getUserBalance();
    buildSnackBar(LumoraLocale.current.quickDepositSnackBarSuccessText, "success");
  } else if (screen.isOpen) NavigatorService.instance.showHome({ selectedPage: "casino" });
}

async function handleRefusal(screen: DepositScreenModel, rule?: string) {
  const texts = LumoraLocale.current;
  await showErrorDialog(
    rule ? texts.depositScreenErrorDialogTextWithErrorCode(rule) : texts.depositScreenErrorDialogText,
  );
  screen.resetScreen();
  if (screen.isQuickDeposit) buildSnackBar(texts.quickDepositSnackBarFailureText, "error");
}

/** Ends a deposit as the provider's last address says. */
export async function handleDepositVerdict(screen: DepositScreenModel, verdict: Verdict, url: string) {
  screen.dropQuestion();
  if (verdict.kind === "cancelled") return screen.setRedirectUrl(undefined);
  if (verdict.kind === "paid") await handleSuccess(screen, url);
  if (verdict.kind === "refused") await handleRefusal(screen, verdict.rule);
  // Only now: the way home would close a pop-up unanswered.
  if (url.includes("ppp_status=")) void BonusPopupModel.instance.handlePopups();
}
