import { expect, test, vi } from "vitest";
import { RemoteConfig } from "#/config";
import { logIn, withSandbox } from "#test";
import { PaymentModel } from "./payment-model";
import type { PaymentProviderData } from "./payment-provider";

const sandbox = withSandbox();
const rows = (providers: readonly PaymentProviderData[]) =>
  providers.map(({ id, minAmount, maxAmount }) => `${id}: ${minAmount}-${maxAmount}`);

async function load() {
  await PaymentModel.instance.getPaymentProviders();
  return PaymentModel.instance.providers.value;
}

test("what the configuration allows after the login is offered in its place, and all cards are one withdrawal", async () => {
  await logIn();
  expect((await load()).depositProviders.map(({ id }) => id)).toEqual([1, 6, 7, 11, 12]);
  for (const flag of ["isAircashEnabled", "isAbonEnabled", "enableGooglePay"]) await sandbox.flag(flag, true);
  await RemoteConfig.instance.initialise();
  const lists = PaymentModel.instance.providers.value;
  expect(lists.depositProviders.map(({ id }) => id)).toEqual([1, 15, 14, 6, 7, 11, 12, 17]);
  expect(rows(lists.depositProviders).slice(0, 3)).toEqual(["1: 20-45000", "15: 20-5000", "14: 25-300"]);
  expect(lists.onlineWithdrawalProviders.map(({ title }) => title)).toEqual([
    "Card bancar",
    "Paysafecard",
    "Skrill",
    "Neteller",
  ]);
  expect(rows([lists.cashWithdrawalProviders[0]!, lists.aircashWithdrawalProvider!])).toEqual([
    "8: 50-100000",
    "15: 50-5000",
  ]);
});

test("what is not switched on is offered nowhere", async () => {
  vi.spyOn(RemoteConfig.instance, "isCashDeskEnabled", "get").mockReturnValue(false);
  await logIn();
  const lists = await load();
  expect(lists.depositProviders.map(({ id }) => id)).toEqual([1, 6, 7, 11, 12]);
  expect(lists).toMatchObject({ cashWithdrawalProviders: [], aircashWithdrawalProvider: undefined });
});

test("the methods are asked for until they have come, and leave with the player", async () => {
  const user = await logIn();
  await sandbox.rule({ match: "payment/instruments", status: 503 });
  await expect(load()).rejects.toThrow("503");
  await load();
  await load();
  expect(await sandbox.calls("payment/instruments")).toHaveLength(2);
  await user.logout();
  expect(PaymentModel.instance.providers.value.depositProviders).toEqual([]);
});
