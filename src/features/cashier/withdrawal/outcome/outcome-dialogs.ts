import { Brand, RemoteConfig } from "#/config";
import { BalanceModel } from "#/features/wallet";
import { openRoute } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";
import { type Ending, OnlinePayments } from "../../provider-page/online-payments";
import { RateUsModel } from "../../rate-us/rate-us-model";
import { type AgencyWithdrawal, WithdrawalRequests } from "../withdrawal-requests";

type CashOutcome = AgencyWithdrawal & { readonly amount: number };

/** `isCodeLost`: the player has to ask for it. */
export function successWording(cash?: CashOutcome) {
  const texts = LumoraLocale.current;
  const { cageCode } = Brand.fromEnvironment();
  const title = texts.withdrawalScreenSuccessDialogTitle;
  if (!cash) return { title, message: texts.newWithdrawalScreenSuccessDialogText };
  const { transactionCode: code, withdrawalType, amount } = cash;
  if (withdrawalType === "instant" && amount <= RemoteConfig.instance.cashMaxWithdrawalWithoutApproval)
    return code
      ? { title, message: texts.withdrawalScreenCashSuccessDialogText(cageCode, code) }
      : { title, message: texts.withdrawalCodeLostText(cageCode, amount.toFixed(2)), isCodeLost: true };
  return {
    title: texts.withdrawalScreenCashInProgressDialogTitle,
    message: texts.withdrawalScreenCashInProgressDialogText(cageCode),
  };
}

/** However the dialog is closed, the screen goes with it: the same amount must not stand ready again. */
export async function showWithdrawalSuccess(closeScreen: () => void, cash?: CashOutcome) {
  const { title, message, isCodeLost } = successWording(cash);
  const texts = LumoraLocale.current;
  const goesOn = await showCustomDialog("withdrawalSuccessDialogButtonKey", message, "success", {
    title,
    animation: "01_money_bag",
    continueButtonText: isCodeLost ? texts.withdrawalAskForCodeText : texts.balanceDetailsPendingWithdrawals,
    richTexts: cash?.transactionCode && message.includes(cash.transactionCode) ? [cash.transactionCode] : [],
  });
  closeScreen();
  if (goesOn) void openRoute(isCodeLost ? "chatRoute" : "pendingWithdrawalsRoute");
  BalanceModel.instance.moneyMoved("withdrawal");
  void RateUsModel.instance.successfulWithdrawal();
}

/** Neither the answer nor the history tells what became of it. The screen closes, as a second request could take the money twice. */
export async function showUnknownWithdrawal(closeScreen: () => void) {
  const texts = LumoraLocale.current;
  const wantsHistory = await showCustomDialog(
    "withdrawalUnknownDialogButtonKey",
    texts.withdrawalUnknownText,
    "error",
    { title: texts.withdrawalUnknownTitle, continueButtonText: texts.transactionHistoryWithdrawalTitle },
  );
  closeScreen();
  if (wantsHistory) void openRoute("transactionHistoryInfoRoute", { tab: 1, isCash: true });
  BalanceModel.instance.moneyMoved("withdrawal");
}

/** At a start: a cash withdrawal whose answer was lost with the page that waited for it. */
export async function tellOwedWithdrawal() {
  const isSamePlayer = UserModel.instance.watchPlayer();
  const owed = await WithdrawalRequests.instance.findOwed();
  if (!owed || !isSamePlayer()) return;
  WithdrawalRequests.instance.setTold();
  const closeScreen = () => undefined;
  const { booked, amount } = owed;
  await (booked ? showWithdrawalSuccess(closeScreen, { ...booked, amount }) : showUnknownWithdrawal(closeScreen));
}

/** Without a screen when the player has left it. */
export function tellOnlineWithdrawal(ending: Ending, closeScreen: () => void = () => undefined) {
  OnlinePayments.instance.setTold(ending, "paid");
  return showWithdrawalSuccess(closeScreen);
}
