import { RemoteConfig } from "#/config";
import { formatDouble } from "#/core";

export type MoneyFlowType = "deposit" | "withdrawal";

function withdrawalTax(amount: number) {
  const rate = RemoteConfig.instance.withdrawalTaxPercent / 100;
  if (amount <= 10_000) return amount * rate;
  if (amount <= 66_750) return rate * 10_000 + (amount - 10_000) * 0.2;
  return rate * 10_000 + 11_350 + (amount - 66_750) * 0.4;
}

/** In lei: of a deposit to the ban, of a withdrawal to the leu. */
export const calculateTax = (flowType: MoneyFlowType, amount: number) =>
  flowType === "deposit" ? Number((amount * 0.02).toFixed(2)) : Math.round(withdrawalTax(amount));

export const calculateNet = (flowType: MoneyFlowType, amount: number) => amount - calculateTax(flowType, amount);

/** An amount as the player sees it before confirming. */
export interface TaxInformation {
  readonly gross: string;
  readonly net: string;
  readonly tax: string;
  readonly isDeposit: boolean;
}

export const TaxInformation = {
  of: (flowType: MoneyFlowType, amount: number): TaxInformation => ({
    gross: amount.toFixed(2),
    net: formatDouble(calculateNet(flowType, amount)),
    tax: formatDouble(calculateTax(flowType, amount)),
    isDeposit: flowType === "deposit",
  }),
};
