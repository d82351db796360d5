import { signal } from "@preact/signals";
import { instanceOf, oneInFlight } from "#/core";
import { PaymentRestApiDataProvider } from "#/features/wallet";
import { currentPlayer, UserModel } from "#/session";
import { buildProviderLists } from "./provider-lists";

/** The payment methods of the logged-in player. */
export class PaymentModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly providers = signal(buildProviderLists([]));
  readonly #subscription = UserModel.instance.sessionEnded.subscribe(() => {
    this.providers.value = buildProviderLists([]);
  });

  /** Asks only while a list is empty. A failure is thrown, and the screen shows that there are none. */
  readonly getPaymentProviders = oneInFlight(async () => {
    const { depositProviders, onlineWithdrawalProviders, cashWithdrawalProviders } = this.providers.peek();
    if (depositProviders.length && onlineWithdrawalProviders.length && cashWithdrawalProviders.length) return;
    const isSamePlayer = UserModel.instance.watchPlayer();
    const instruments = await PaymentRestApiDataProvider.instance.getPaymentInstruments();
    if (isSamePlayer()) this.providers.value = buildProviderLists(instruments);
  }, currentPlayer);

  dispose() {
    this.#subscription.unsubscribe();
  }
}
