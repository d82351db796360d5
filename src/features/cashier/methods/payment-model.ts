import { instanceOf, oneInFlight } from "#/core";
import { PaymentRestApiDataProvider } from "#/features/wallet";
import { currentPlayer, playerSignal, UserModel } from "#/session";
import { buildProviderLists } from "./provider-lists";

/** The payment methods of the logged-in player. */
export class PaymentModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly providers = playerSignal(buildProviderLists([]));

  /** Asks only while a list is empty. A failure is thrown, and the screen shows that there are none. */
  readonly getPaymentProviders = oneInFlight(async () => {
    const { depositProviders, onlineWithdrawalProviders, cashWithdrawalProviders } = this.providers.peek();
    if (depositProviders.length && onlineWithdrawalProviders.length && cashWithdrawalProviders.length) return;
    const isSamePlayer = UserModel.instance.watchPlayer();
    const instruments = await PaymentRestApiDataProvider.instance.getPaymentInstruments();
    if (isSamePlayer()) this.providers.value = buildProviderLists(instruments);
  }, currentPlayer);
}
