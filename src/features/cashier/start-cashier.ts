import { asapScheduler, merge, observeOn } from "rxjs";
import { untilAnswered } from "#/core";
import { appLifecycleSubject } from "#/platform";
import { UserModel } from "#/session";
import { tellDeposit } from "./deposit/payment/deposit-outcome";
import { PaymentModel } from "./methods/payment-model";
import { isPaid, OnlinePayments } from "./provider-page/online-payments";
import { OwedWithdrawals, tellOnlineWithdrawal } from "./withdrawal/outcome/outcome-dialogs";

/** Has the payment methods ready before the player asks for them, and tells what became of payments he has left. */
export default function startCashier() {
  const payments = OnlinePayments.instance;
  payments.tellers = { deposit: tellDeposit, withdrawal: (ending) => isPaid(ending) && tellOnlineWithdrawal(ending) };
  if (payments.areOwed) payments.hearReturns();
  // At a return, the page first notes what has just been seen.
  const returns = appLifecycleSubject.pipe(observeOn(asapScheduler));
  merge(UserModel.instance.playerIdSubject, returns).subscribe(() => void OwedWithdrawals.instance.tell());
  UserModel.instance.authenticationSubject.subscribe((isLoggedIn) => {
    if (!isLoggedIn) return;
    const isSamePlayer = UserModel.instance.watchPlayer();
    void untilAnswered(() => PaymentModel.instance.getPaymentProviders().then(() => true), isSamePlayer);
  });
}
