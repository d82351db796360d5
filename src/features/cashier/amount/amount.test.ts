import { expect, test, vi } from "vitest";
import { RemoteConfig } from "#/config";
import { AmountEntry } from "./amount-entry";
import { calculateTax } from "./tax";

test.each([
  ["deposit", 100, 2],
  ["deposit", 10.35, 0.21],
  ["deposit", 30.25, 0.6],
  ["withdrawal", 50, 2],
  ["withdrawal", 150, 5],
  ["withdrawal", 10_000, 300],
  ["withdrawal", 20_000, 2300],
  ["withdrawal", 66_750, 11_650],
  ["withdrawal", 100_000, 24_950],
] as const)("a %s of %d lei pays %d", (flowType, amount, tax) => {
  expect(calculateTax(flowType, amount)).toBe(tax);
});

test("the remote percentage moves the first band only", () => {
  vi.spyOn(RemoteConfig.instance, "withdrawalTaxPercent", "get").mockReturnValue(5);
  expect([20_000, 100_000].map((amount) => calculateTax("withdrawal", amount))).toEqual([2500, 25_150]);
});

const outOfRange = "Suma trebuie să fie între 20.00 LEI și 45 000.00 LEI.";

test.each([
  ["", "", "0.00"],
  ["0.0", "", "0.00"],
  ["19.99", outOfRange, "0.00"],
  ["20", "", "19.60"],
  ["45000.00 LEI", "", "44 100.00"],
  ["45000.01", outOfRange, "0.00"],
  ["77", "not that one", "0.00"],
])("the text %j, typed after a valid amount, says %j and nets %s", (text, message, net) => {
  const amount = new AmountEntry({
    flowType: "deposit",
    provider: () => ({ id: 1, title: "Card", minAmount: 20, maxAmount: 45_000 }),
    check: (lei) => (lei === 77 ? "not that one" : ""),
  });
  amount.text.value = "100";
  expect(amount.isAmountValid.value).toBe(true);
  amount.text.value = text;
  expect([amount.amountErrorText.value, amount.taxInformation.value.net]).toEqual([message, net]);
  expect(amount.isAmountValid.value).toBe(net !== "0.00");
});
