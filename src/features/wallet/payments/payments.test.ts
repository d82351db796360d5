/*
 * Runs the payment requests against a sandbox platform. It covers what is read from the answers,
 * what is sent, and what happens when the platform refuses or sends nonsense. Tests set up
 * payments or failing answers first, then call the client, and some finally look at the requests
 * that the sandbox recorded.
 */
import { expect, test } from "vitest";
import { RemoteConfig } from "#/config";
import { DetailedException, isDefaultDate } from "#/core";
import { StoredLogin } from "#/session";
import { logIn, withSandbox } from "#test";
import { hasUserDeposited } from "./has-user-deposited";
import { PaymentRestApiDataProvider } from "./payment-rest-api-data-provider";

const sandbox = withSandbox();
const client = () => PaymentRestApiDataProvider.instance;
/**
 * The sandbox answers with the ids of what it booked; there is one here, and it serves as the
 * transaction id to cancel.
 */
const pendingWithdrawal = async () =>
  (await sandbox.run<string[]>("payment", { direction: "withdrawal", status: "Pending" }))[0]!;

test("instruments carry the names that players know", async () => {
  await logIn();
  const names = Object.fromEntries((await client().getPaymentInstruments()).map(({ id, name }) => [id, name]));
  expect(names).toMatchObject({ 7: "Skrill", 11: "OktoCash", 14: "Abon", 15: "Aircash" });
});

test("an account counts as used after an approved deposit, and a failed list is no empty one", async () => {
  await logIn("novice");
  await sandbox.run("payment", { player: "novice", method: "skrill", status: "Declined" });
  await sandbox.run("payment", { player: "novice", method: "neteller" });
  const accounts = await client().getPaymentAccounts();
  // Only the approved payment counts: Skrill's account 7 keeps the default date after the declined
  // one, while account 12 gets a real date.
  const used = accounts.map(({ paymentInstrumentId, lastUsedTime }) => [
    paymentInstrumentId,
    !isDefaultDate(lastUsedTime),
  ]);
  expect(used).toEqual([
    [7, false],
    [12, true],
  ]);
  await sandbox.rule({ match: "payment/accounts", status: 500 });
  await expect(client().getPaymentAccounts()).rejects.toThrow("500");
});

test("a deposit and a withdrawal send their bodies, and a withdrawal needs a real address", async () => {
  await logIn();
  // Both requests are answered with a number for the address. The deposit still goes through, but
  // the withdrawal throws for an address that is not a string.
  await sandbox.rule({ match: "POST pgapi/api/portal/v1/payment/", body: { redirectURL: 7 }, times: 2 });
  await client().deposit({ amount: 20.5, paymentInstrumentId: 1, paymentInstrumentType: "CreditCard" });
  await expect(client().withdraw({ amount: 50, paymentInstrumentId: 7 })).rejects.toBeInstanceOf(DetailedException);
  expect((await sandbox.calls("POST pgapi/api/portal/v1/payment/")).map(({ body }) => body)).toEqual([
    { amount: 20.5, currency: "RON", paymentInstrumentId: 1, paymentInstrumentType: "CreditCard", paymentAccountId: 1 },
    { amount: 50, paymentInstrumentId: 7 },
  ]);
});

test.each([
  ["deposit", () => client().deposit({ amount: 50, paymentInstrumentId: 1, paymentInstrumentType: "CreditCard" })],
  ["withdrawal", () => client().withdraw({ amount: 50, paymentInstrumentId: 1 })],
  ["withdrawal/cancel", async () => client().cancelPendingWithdrawal(await pendingWithdrawal())],
])("a %s that was refused for its session goes through after the renewal", async (path, send) => {
  await RemoteConfig.instance.initialise();
  const { password } = await logIn();
  await StoredLogin.saveCredentials({ username: "demo", password });
  await sandbox.rule({ match: `payment/${path}`, status: 401 });
  await send();
  // One call is the refused one, the other its repetition after the renewal.
  expect(await sandbox.calls(`payment/${path}`)).toHaveLength(2);
});

// The last column lists the queries in their order. A card deposit is found by the first, so the
// agency is not asked about. Cash needs both, and a declined deposit is found by neither.
test.each([
  [{ method: "visa" }, true, ["Deposit"]],
  [{ method: "cash" }, true, ["Deposit", "CICO"]],
  [{ method: "visa", status: "Declined" }, false, ["Deposit", "CICO"]],
])("after the deposit %j, hasUserDeposited is %s", async (payment, expected, asked) => {
  await logIn("novice");
  await sandbox.run("payment", { player: "novice", ...payment });
  expect(await hasUserDeposited()).toBe(expected);
  // Arrays must agree in length here, so a query too many fails the test as well.
  expect(await sandbox.calls("transactions-extended")).toMatchObject(
    asked.map((TransactionType) => ({ query: { TransactionType, Status: "Approved", CreditedPayments: "true" } })),
  );
});
