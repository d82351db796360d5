import { computed, signal } from "@preact/signals";
import { formatDouble, toDoubleValue } from "#/core";
import { LumoraLocale } from "#/texts";
import type { PaymentProviderData } from "../methods/payment-provider";
import { type MoneyFlowType, TaxInformation } from "./tax";

interface Rules {
  readonly flowType: MoneyFlowType;
  readonly provider: () => PaymentProviderData | undefined;
  /** What else is wrong with an amount that the method allows; "" for nothing. */
  readonly check: (amount: number) => string;
}

/** The amount that is being entered. All follows from the field's text, so no verdict can outlive it. */
export class AmountEntry {
  readonly text = signal("");
  /** In lei; 0 for none. */
  readonly value = computed(() => toDoubleValue(this.text.value) || 0);

  constructor(private readonly rules: Rules) {}

  readonly amountErrorText = computed(() => {
    const [amount, provider] = [this.value.value, this.rules.provider()];
    if (amount === 0 || !provider) return "";
    const { minAmount, maxAmount } = provider;
    if (amount >= minAmount && amount <= maxAmount) return this.rules.check(amount);
    return LumoraLocale.current.snackBarWrongAmountDepositScreenText(formatDouble(minAmount), formatDouble(maxAmount));
  });

  readonly isAmountValid = computed(
    () => this.rules.provider() !== undefined && this.value.value > 0 && this.amountErrorText.value === "",
  );

  readonly taxInformation = computed(() =>
    TaxInformation.of(this.rules.flowType, this.isAmountValid.value ? this.value.value : 0),
  );

  clear() {
    this.text.value = "";
  }
}
