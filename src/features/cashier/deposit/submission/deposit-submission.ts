import { BaseModel, isRefusal, succeeds } from "#/core";
import { KycModel } from "#/features/player/documents";
import { LimitsModel } from "#/features/player/safer-gambling";
import { BonusRestApiDataProvider, DepositBonusModel, showOngoingBonusDialog } from "#/features/rewards/bonuses";
import { PaymentRestApiDataProvider } from "#/features/wallet";
import { showPlatformError, showPlatformFailure, UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import type { DepositPaymentProviderData } from "../../methods/payment-provider";
import { waitBriefly } from "../../wait-briefly";
import { voucherPresets } from "../amount/presets";
import { getDepositedAmountFromHistory } from "../deposit-history";
import type { DepositScreenModel } from "../deposit-screen-model";
import { showBonusCodeAcceptedDialog, showIdentityCapDialog, showLimitReachedDialog } from "./deposit-dialogs";
import { checkDepositAmountWithinUserLimits } from "./own-limits";

/** The most that a player may deposit in all before their identity is verified, in lei. */
const identityCap = 900;

function getErrorReason(amount: number) {
  const texts = LumoraLocale.current;
  if (!KycModel.instance.isKnownUnverified || amount <= identityCap) return texts.depositScreenErrorDialogText;
  return texts.depositScreenErrorDialogUnderReviewLimitText(identityCap.toFixed(2), identityCap.toFixed(2));
}

/** What a press of the deposit button does, during one visit of the amount page. Each step says whether to go on. */
export class DepositSubmission extends BaseModel {
  readonly #isSamePlayer = UserModel.instance.watchPlayer();
  #isAbandoned = false;

  constructor(
    private readonly screen: DepositScreenModel,
    private readonly provider: DepositPaymentProviderData,
  ) {
    super();
  }

  async submit() {
    const { isAmountValid, value } = this.screen.amount;
    if (this.isBusy.peek() || !isAmountValid.peek()) return;
    const amount = value.peek();
    const steps = [
      () => this.#checkOwnLimits(amount),
      () => this.#checkIdentityCap(amount),
      () => (this.screen.bonusCode.peek().trim() ? this.#handleBonusCode() : this.#handleBonusOptIn()),
    ];
    await this.whileBusy(async () => {
      for (const step of steps) if (!(await step()) || this.#hasPlayerLeft) return;
      await this.#handleDeposit(amount);
    });
  }

  /** The player has left the page: no further step is taken, and no answer brings them back. */
  abandon() {
    this.#isAbandoned = true;
  }

  get #hasPlayerLeft() {
    return this.#isAbandoned || !this.screen.isOpen || !this.#isSamePlayer();
  }

  async #checkOwnLimits(amount: number) {
    const check = () => checkDepositAmountWithinUserLimits(amount, this.provider.minAmount);
    // The limits are those of the screen's opening, and a new day may have begun since.
    if (check()) await succeeds(waitBriefly(LimitsModel.instance.getLimits()));
    if (this.#hasPlayerLeft) return false;
    const refusal = check();
    if (!refusal) return true;
    this.screen.amount.text.value = voucherPresets[this.provider.id] ? "" : refusal.amountLeft;
    await showLimitReachedDialog(refusal.message);
    return false;
  }

  async #checkIdentityCap(amount: number) {
    const kyc = KycModel.instance;
    if (!kyc.kycEligibility.peek()) await waitBriefly(kyc.getKycStatus());
    if (!kyc.isKnownUnverified) return true;
    const deposited = await getDepositedAmountFromHistory().catch(
      (failure: unknown) => void (this.#hasPlayerLeft || showPlatformFailure(failure)),
    );
    if (deposited === undefined || this.#hasPlayerLeft) return false;
    if (Math.round((deposited + amount) * 100) <= identityCap * 100) return true;
    await showIdentityCapDialog();
    return false;
  }

  async #handleBonusCode() {
    const code = this.screen.bonusCode.peek();
    try {
      await BonusRestApiDataProvider.instance.bonusOptIn(code.trim());
    } catch (failure) {
      if (!this.#isSamePlayer()) return false;
      // The code may be a good one.
      if (isRefusal(failure)) this.screen.refusedBonusCode.value = code;
      else await showPlatformError("");
      return false;
    }
    if (!this.#isSamePlayer()) return false;
    await showBonusCodeAcceptedDialog();
    return true;
  }

  async #handleBonusOptIn() {
    const bonuses = DepositBonusModel.instance;
    if (!bonuses.selectedBonus.peek()) return true;
    if (bonuses.activeBonuses.peek().length > 0) {
      const key = "depositScreenOngoingDepositBonusDialogButtonKe2y";
      const takesNewBonus = await showOngoingBonusDialog(key, { canPopWithBack: false });
      if (!takesNewBonus) {
        bonuses.clearSelectedBonuses();
        // Without an answer, a link or a logout has closed the dialog.
        return takesNewBonus === false;
      }
    }
    return bonuses.optInSelectedBonus();
  }

  async #handleDeposit(amount: number) {
    const { id: paymentInstrumentId, paymentInstrumentType } = this.provider.paymentInstrument;
    try {
      const request = { amount, paymentInstrumentId, paymentInstrumentType };
      const answer = await PaymentRestApiDataProvider.instance.deposit(request);
      if (!this.#hasPlayerLeft) this.screen.setCheckout(answer);
    } catch (failure) {
      if (this.#hasPlayerLeft) return;
      await showPlatformFailure(failure, getErrorReason(amount));
      this.screen.resetScreen();
    }
  }
}
