import { Brand } from "#/config";
import { instanceOf, oneInFlight } from "#/core";
import { BalanceModel, CashWithdrawals } from "#/features/wallet";
import { openRoute } from "#/navigation";
import { claimForPage, isForeground } from "#/platform";
import { currentPlayer, UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";
import { OnlinePayments, type PaidEnding } from "../../provider-page/online-payments";
import { RateUsModel } from "../../rate-us/rate-us-model";
import {
  type AgencyWithdrawal,
  type CashOutcome,
  findCashOutcome,
  isPaidAtOnce,
  WithdrawalRequests,
} from "../withdrawal-requests";

const openHistory = () => openRoute("transactionHistoryInfoRoute", { tab: 1, isCash: true });
const openPending = (isCash: boolean) => openRoute("pendingWithdrawalsRoute", { isCash });

/** What the player reads, and where the dialog's button leads: to where this withdrawal is listed. */
export function successWording(cash?: AgencyWithdrawal) {
  const texts = LumoraLocale.current;
  const { cageCode } = Brand.fromEnvironment();
  const title = texts.withdrawalScreenSuccessDialogTitle;
  const pending = { button: texts.balanceDetailsPendingWithdrawals, open: () => openPending(cash !== undefined) };
  if (!cash) return { title, message: texts.newWithdrawalScreenSuccessDialogText, ...pending };
  const { transactionCode: code, amount } = cash;
  if (!isPaidAtOnce(cash))
    return {
      title: texts.withdrawalScreenCashInProgressDialogTitle,
      message: texts.withdrawalScreenCashInProgressDialogText(cageCode),
      ...pending,
    };
  if (!code)
    return {
      title,
      message: texts.withdrawalCodeLostText(cageCode, amount.toFixed(2)),
      button: texts.withdrawalAskForCodeText,
      open: () => openRoute("chatRoute"),
    };
  return {
    title,
    message: texts.withdrawalScreenCashSuccessDialogText(cageCode, code),
    code,
    button: texts.transactionHistoryWithdrawalTitle,
    open: openHistory,
  };
}

/** However the dialog is closed, the screen goes with it: the same amount must not stand ready again. */
async function showWithdrawalSuccess(closeScreen: () => void, cash?: AgencyWithdrawal) {
  const { title, message, code, button, open } = successWording(cash);
  BalanceModel.instance.moneyMoved("withdrawal");
  const goesOn = await showCustomDialog("withdrawalSuccessDialogButtonKey", message, "success", {
    title,
    animation: "01_money_bag",
    continueButtonText: button,
    richTexts: code ? [code] : [],
  });
  closeScreen();
  if (goesOn) void open();
  void RateUsModel.instance.successfulWithdrawal();
}

/** Neither the answer nor the history tells what became of it. The screen closes, as a second request could take the money twice. */
async function showUnknownWithdrawal(closeScreen: () => void) {
  const texts = LumoraLocale.current;
  const wantsHistory = await showCustomDialog(
    "withdrawalUnknownDialogButtonKey",
    texts.withdrawalUnknownText,
    "error",
    { title: texts.withdrawalUnknownTitle, continueButtonText: texts.transactionHistoryWithdrawalTitle },
  );
  closeScreen();
  if (wantsHistory) void openHistory();
  BalanceModel.instance.moneyMoved("withdrawal");
}

/** Without a screen when the player has left it. */
export function tellCashWithdrawal({ asked, booked }: CashOutcome, closeScreen: () => void = () => undefined) {
  CashWithdrawals.instance.setTold(asked);
  return booked ? showWithdrawalSuccess(closeScreen, booked) : showUnknownWithdrawal(closeScreen);
}

/** The cash withdrawals whose page or session ended before the player had heard of them. */
export class OwedWithdrawals {
  static get instance() {
    return instanceOf(this);
  }

  readonly tell = oneInFlight(async () => {
    // What is being asked for now is told by its own screen.
    if (!isForeground() || WithdrawalRequests.instance.isBusy.peek()) return;
    const isSamePlayer = UserModel.instance.watchPlayer();
    for (const asked of CashWithdrawals.instance.owed) {
      if (!(await claimForPage(asked.id))) continue;
      const outcome = await findCashOutcome(asked);
      if (!isSamePlayer()) return;
      await tellCashWithdrawal(outcome);
    }
  }, currentPlayer);
}

export function tellOnlineWithdrawal(ending: PaidEnding, closeScreen: () => void = () => undefined) {
  OnlinePayments.instance.setTold(ending);
  return showWithdrawalSuccess(closeScreen);
}
