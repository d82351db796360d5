import { signal } from "@preact/signals";
import { Brand } from "#/config";
import { isDefaultDate } from "#/core";
import { KycModel } from "#/features/player/documents";
import { BonusRestApiDataProvider, type PreWithdrawalBonus } from "#/features/rewards/bonuses";
import { BalanceModel, PaymentRestApiDataProvider } from "#/features/wallet";
import { LumoraLocale } from "#/texts";
import { PaymentModel } from "../methods/payment-model";
import { methodIds, type PaymentProviderType, type WithdrawalPaymentProviderData } from "../methods/payment-provider";
import { waitBriefly } from "../wait-briefly";

/** These pay out only to an account that the player has used. */
const accountMessages = {
  [methodIds.paysafecard]: "withdrawalScreenPaysafeWithdrawalInfoMessageText",
  [methodIds.skrill]: "withdrawalScreenSkrillWithdrawalInfoMessageText",
  [methodIds.neteller]: "withdrawalScreenNetellerWithdrawalInfoMessageText",
  [methodIds.aircash]: "withdrawalScreenAircashWithdrawalInfoMessageText",
} as const;

const needsUsedAccount = (id: number): id is keyof typeof accountMessages => id in accountMessages;

/** Which methods are open to the player, and what a withdrawal would cost them. */
export class WithdrawalGate {
  /** Undefined while they are not known. */
  readonly preWithdrawalBonuses = signal<readonly PreWithdrawalBonus[] | undefined>(undefined);
  /** While they are not known, the platform says at the request whether it pays to the method. */
  readonly #supportedIds = signal<readonly number[] | undefined>(undefined);

  /** Ends when all loads have. What failed is asked for again by the next. */
  async load() {
    await Promise.allSettled([
      waitBriefly(this.#loadAccounts()),
      this.#loadBonuses(),
      KycModel.instance.getKycStatus(),
      PaymentModel.instance.getPaymentProviders(),
      BalanceModel.instance.getUserBalance(),
    ]);
  }

  /**
   * No method opens before: a withdrawal could cancel bonuses without a question, and any amount would be more than a
   * balance that is not known.
   */
  get isKnown() {
    const isEligibilityKnown = KycModel.instance.kycEligibility.value !== undefined;
    return (
      isEligibilityKnown && this.preWithdrawalBonuses.value !== undefined && BalanceModel.instance.isBalanceLoaded.value
    );
  }

  isEligible(type: PaymentProviderType) {
    const eligibility = KycModel.instance.kycEligibility.value;
    return Boolean(type === "cash" ? eligibility?.eligibleForCicoWithdrawal : eligibility?.eligibleForOnlineWithdrawal);
  }

  /** Why a method is greyed; "" when it is not. */
  disabledReason({ id, type }: WithdrawalPaymentProviderData) {
    const texts = LumoraLocale.current;
    if (needsUsedAccount(id)) return this.#supportedIds.value?.includes(id) === false ? texts[accountMessages[id]] : "";
    if (this.isEligible(type)) return "";
    const { cageCode, displayName } = Brand.fromEnvironment();
    if (type === "cash") return texts.withdrawalScreenCashWithdrawalInfoMessageText(cageCode, displayName);
    return id === methodIds.card ? texts.withdrawalScreenOnlineWithdrawalInfoMessageText : "";
  }

  async #loadAccounts() {
    const accounts = await PaymentRestApiDataProvider.instance.getPaymentAccounts();
    this.#supportedIds.value = Object.keys(accountMessages)
      .map(Number)
      .filter((id) => {
        const first = accounts.find(({ paymentInstrumentId }) => paymentInstrumentId === id);
        return first?.enabledForWithdrawal && !isDefaultDate(first.lastUsedTime);
      });
  }

  async #loadBonuses() {
    this.preWithdrawalBonuses.value = await BonusRestApiDataProvider.instance.getPreWithdrawalBonuses();
  }
}
