import { batch, signal } from "@preact/signals";
import { toDoubleValue } from "#/core";
import { type Agency, AgencyListModel, brandsForAgencyList } from "#/features/agencies";
import { BalanceModel, type Checkout, PendingWithdrawalsModel } from "#/features/wallet";
import { showErrorDialog, showPlatformFailure, UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { buildSnackBar } from "#/ui";
import { AmountEntry } from "../amount/amount-entry";
import type { WithdrawalPaymentProviderData } from "../methods/payment-provider";
import { type Ending, isPaid } from "../provider-page/online-payments";
import { confirmBonusLoss } from "./outcome/bonus-loss-warning";
import { OwedWithdrawals, tellCashWithdrawal, tellOnlineWithdrawal } from "./outcome/outcome-dialogs";
import { WithdrawalGate } from "./withdrawal-gate";
import { AgencyRefusal, WithdrawalRequests } from "./withdrawal-requests";

/** The page that is shown, with all that has been chosen on the way to it. */
export type WithdrawalStep =
  | { readonly mode: "provider"; readonly provider?: undefined }
  | { readonly mode: "agencies"; readonly provider: WithdrawalPaymentProviderData }
  | { readonly mode: "payment"; readonly provider: WithdrawalPaymentProviderData; readonly agency?: Agency }
  | { readonly mode: "webview"; readonly provider: WithdrawalPaymentProviderData; readonly checkout: Checkout };

function checkBalance(amount: number) {
  const withdrawable = toDoubleValue(BalanceModel.instance.userBalance.value.withdrawable);
  return amount > withdrawable ? LumoraLocale.current.withdrawalScreenBalanceExceededSnackbarText : "";
}

/** After a request whose fate is not known, the balance and the pending list tell what it did. */
function refreshMoney() {
  void BalanceModel.instance.getUserBalance();
  void PendingWithdrawalsModel.instance.getPendingWithdrawals();
}

/** One opening of the withdrawal screen. */
export class WithdrawalScreenModel {
  readonly step = signal<WithdrawalStep>({ mode: "provider" });
  readonly isMapVisible = signal(false);
  readonly gate = new WithdrawalGate();
  readonly amount = new AmountEntry({
    flowType: "withdrawal",
    provider: () => this.step.value.provider,
    check: checkBalance,
  });
  #agencies: readonly Agency[] = [];

  constructor(readonly close: () => void) {}

  /** The agencies that pay out for this brand, asked for once. */
  async agencyInit() {
    if (this.#agencies.length > 0) return this.#agencies;
    const brands = brandsForAgencyList({ isForCash: true });
    return (this.#agencies = await AgencyListModel.instance.getAgencyListForWithdrawal(brands));
  }

  async chooseProvider(provider: WithdrawalPaymentProviderData) {
    const reason = this.gate.disabledReason(provider);
    if (reason) return buildSnackBar(reason, "error");
    if (!this.gate.isEligible(provider.type)) return this.#fail(LumoraLocale.current.withdrawalNotEligibleText);
    const bonuses = this.gate.preWithdrawalBonuses.peek();
    if (!bonuses || !(await confirmBonusLoss(bonuses))) return;
    this.step.value = { mode: provider.type === "cash" ? "agencies" : "payment", provider };
  }

  chooseAgency(agency: Agency) {
    const { provider } = this.step.peek();
    if (!provider) return;
    batch(() => {
      this.isMapVisible.value = false;
      this.step.value = { mode: "payment", provider, agency };
    });
  }

  /** Every way back leads to the methods, except that an open map only hides. */
  goBack() {
    if (this.isMapVisible.peek()) this.isMapVisible.value = false;
    else if (this.step.peek().mode === "provider") this.close();
    else this.#startOver();
  }

  async submit() {
    const step = this.step.peek();
    if (step.mode !== "payment" || !this.amount.isAmountValid.peek() || WithdrawalRequests.instance.isBusy.peek())
      return;
    const amount = this.amount.value.peek();
    await (step.agency ? this.#withdrawCash(step.agency, amount) : this.#withdrawOnline(step.provider, amount));
  }

  /** Tells what became of an online withdrawal, and goes on from there. */
  async tell(ending: Ending) {
    const texts = LumoraLocale.current;
    const { payment, verdict } = ending;
    // The page of another withdrawal stays: that one is still to be confirmed.
    const isOther = payment.isLeft && this.step.peek().mode === "webview";
    if (verdict.kind === "cancelled") this.#startOver();
    if (isPaid(ending)) await tellOnlineWithdrawal(ending, isOther ? undefined : this.close);
    if (verdict.kind !== "refused") return;
    const { rule } = verdict;
    await this.#fail(
      rule ? texts.withdrawalScreenErrorDialogTextWithErrorCode(rule) : texts.withdrawalScreenErrorDialogText,
    );
  }

  async #withdrawOnline(provider: WithdrawalPaymentProviderData, amount: number) {
    const [step, isSamePlayer] = [this.step.peek(), UserModel.instance.watchPlayer()];
    // After a failure the page stays.
    const answer = await WithdrawalRequests.instance
      .onlineWithdrawal(provider.id, amount)
      .catch((failure: unknown) => void (isSamePlayer() && showPlatformFailure(failure)));
    if (!isSamePlayer()) return;
    if (answer && step === this.step.peek()) this.step.value = { mode: "webview", provider, checkout: answer };
    else void BalanceModel.instance.getUserBalance();
  }

  /** The outcome is told even if the screen has been closed meanwhile: it may hold the code. */
  async #withdrawCash({ marketingSourceId }: Agency, amount: number) {
    const isSamePlayer = UserModel.instance.watchPlayer();
    const done = await WithdrawalRequests.instance.withdrawFromAgency(marketingSourceId, amount);
    // He may have come back in the meantime.
    if (!isSamePlayer()) return OwedWithdrawals.instance.tell();
    if (!(done instanceof AgencyRefusal)) return tellCashWithdrawal(done, this.close);
    const closed = showPlatformFailure(done.failure, LumoraLocale.current.withdrawalScreenErrorDialogText);
    refreshMoney();
    await closed;
    this.#startOver();
  }

  async #fail(message: string) {
    await showErrorDialog(message);
    this.close();
  }

  #startOver() {
    batch(() => {
      this.step.value = { mode: "provider" };
      this.amount.clear();
    });
  }
}
