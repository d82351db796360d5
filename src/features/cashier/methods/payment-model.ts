import { computed } from "@preact/signals";
import { instanceOf, oneInFlight } from "#/core";
import { type PaymentInstrumentItem, PaymentRestApiDataProvider } from "#/features/wallet";
import { currentPlayer, playerSignal, UserModel } from "#/session";
import { buildProviderLists } from "./provider-lists";

/** The payment methods of the logged-in player. */
export class PaymentModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #instruments = playerSignal<readonly PaymentInstrumentItem[]>([]);
  /** They follow the remote configuration, which may come after the login. */
  readonly providers = computed(() => buildProviderLists(this.#instruments.value));

  /** Asks only while a list is empty. A failure is thrown, and the screen shows that there are none. */
  readonly getPaymentProviders = oneInFlight(async () => {
    const { depositProviders, onlineWithdrawalProviders, cashWithdrawalProviders } = this.providers.peek();
    if (depositProviders.length && onlineWithdrawalProviders.length && cashWithdrawalProviders.length) return;
    const isSamePlayer = UserModel.instance.watchPlayer();
    const instruments = await PaymentRestApiDataProvider.instance.getPaymentInstruments();
    if (isSamePlayer()) this.#instruments.value = instruments;
  }, currentPlayer);
}
