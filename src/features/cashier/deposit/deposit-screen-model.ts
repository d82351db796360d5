import { batch, computed, signal } from "@preact/signals";
import { KycModel } from "#/features/player/documents";
import { LimitsModel } from "#/features/player/safer-gambling";
import { DepositBonusModel } from "#/features/rewards/bonuses";
import { BalanceModel, type Checkout } from "#/features/wallet";
import { type Layer, NavigatorService } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";
import { AmountEntry } from "../amount/amount-entry";
import { PaymentModel } from "../methods/payment-model";
import { type DepositPaymentProviderData, methodIds } from "../methods/payment-provider";
import { waitBriefly } from "../wait-briefly";

function checkBonusMinimum(amount: number) {
  const minimum = DepositBonusModel.instance.selectedBonus.value?.minDepositAmount ?? 0;
  if (amount >= minimum) return "";
  return LumoraLocale.current.depositScreenValueBonusRequirementsErrorMessage(minimum.toFixed(2));
}

function showQuitConfirmationDialog() {
  const texts = LumoraLocale.current;
  return showCustomDialog("cancelDepositDialogButtonKey", texts.depositScreenCancelDepositDialogText, "confirmation", {
    title: texts.depositScreenCancelDepositDialogTitle,
    animation: "01_money_bag",
    continueButtonText: texts.depositScreenCancelDepositContinueButtonText.toUpperCase(),
    cancelButtonText: texts.depositScreenCancelDepositDialogCancelButtonText.toUpperCase(),
  });
}

/** One opening of the deposit screen, so nothing of one deposit can reach the next. */
export class DepositScreenModel {
  readonly depositProvider = signal<DepositPaymentProviderData | undefined>(undefined);
  /** While the provider's page is shown. */
  readonly checkout = signal<Checkout | undefined>(undefined);
  readonly page = computed(() => {
    if (!this.depositProvider.value) return "provider";
    return this.checkout.value ? "webview" : "amount";
  });

  readonly amount = new AmountEntry({
    flowType: "deposit",
    provider: () => this.depositProvider.value,
    check: checkBonusMinimum,
  });
  readonly bonusCode = signal("");
  /** The code that the platform refused last. */
  readonly refusedBonusCode = signal<string | undefined>(undefined);
  /** The provider has reported a success: leaving cancels nothing any more. */
  isPaid = false;
  isOpen = true;
  #question?: Layer;

  constructor(
    readonly isQuickDeposit: boolean,
    private readonly closeScreen: (hasDeposited?: boolean) => void,
  ) {}

  get providerName() {
    const provider = this.depositProvider.value;
    return provider?.id === methodIds.card ? LumoraLocale.current.newDepositFlowCard : (provider?.title ?? "");
  }

  /** Each load reports its own failure, and the screen goes on with what there is. */
  async init() {
    DepositBonusModel.instance.clearSelectedBonuses();
    await Promise.allSettled([
      PaymentModel.instance.getPaymentProviders(),
      waitBriefly(LimitsModel.instance.getLimits()),
      waitBriefly(KycModel.instance.getKycStatus()),
    ]);
  }

  setDepositProvider(provider: DepositPaymentProviderData) {
    this.depositProvider.value = provider;
  }

  /** Without one, back to the amount. */
  setCheckout(checkout?: Checkout) {
    this.isPaid = false;
    batch(() => {
      this.checkout.value = checkout;
      this.bonusCode.value = "";
      DepositBonusModel.instance.clearSelectedBonuses();
    });
  }

  resetScreen() {
    batch(() => {
      this.setCheckout(undefined);
      this.depositProvider.value = undefined;
      this.amount.clear();
    });
  }

  goBack() {
    const page = this.page.peek();
    if (page === "provider" || this.isPaid) void this.quit();
    else if (page === "amount") this.resetScreen();
    else this.setCheckout(undefined);
  }

  async quit() {
    if (!this.isPaid) {
      const answer = showQuitConfirmationDialog();
      this.#question = NavigatorService.instance.open.peek().findLast((layer) => !layer.pinned);
      if (!(await answer)) return;
    }
    if (this.isPaid) void BalanceModel.instance.getUserBalance();
    this.close();
  }

  /** A verdict can come from another window while the player is being asked whether to cancel. */
  dropQuestion() {
    this.#question?.close();
  }

  close() {
    this.isOpen = false;
    this.closeScreen(this.isPaid || undefined);
  }

  dispose() {
    this.isOpen = false;
  }
}
