import { log } from "#/platform";
import { UserModel } from "#/session";
import { PaymentModel } from "./methods/payment-model";

/** Has the payment methods ready before the player asks for them. */
export default function startCashier() {
  UserModel.instance.authenticationSubject.subscribe((isLoggedIn) => {
    if (!isLoggedIn) return;
    PaymentModel.instance.getPaymentProviders().catch((error: unknown) => log.warn("No payment methods", error));
  });
}
