import { expect, test, vi } from "vitest";
import { NavigatorService } from "#/navigation";
import { UserModel } from "#/session";
import { SnackBars } from "#/ui";
import { logIn, withSandbox } from "#test";
import { PaymentModel } from "../methods/payment-model";
import { successWording } from "./outcome/outcome-dialogs";
import { WithdrawalScreenModel } from "./withdrawal-screen-model";

const sandbox = withSandbox();

/** An opened screen. Every dialog is closed with the back button at once, and its title is noted. */
async function open() {
  await logIn();
  const dialogs: unknown[] = [];
  NavigatorService.instance.changes$.subscribe(({ action, layer }) => {
    if (action !== "push") return;
    dialogs.push(layer.label);
    queueMicrotask(() => layer.close());
  });
  const close = vi.fn<() => void>();
  const screen = new WithdrawalScreenModel(close);
  await screen.gate.load();
  const lists = PaymentModel.instance.providers.value;
  const methods = [...lists.onlineWithdrawalProviders, ...lists.cashWithdrawalProviders];
  const choose = (id: number) => screen.chooseProvider(methods.find((each) => each.id === id)!);
  return { screen, close, dialogs, choose };
}

async function cashPage(lei: number) {
  const opened = await open();
  await opened.choose(8);
  opened.screen.chooseAgency((await opened.screen.agencyInit())[0]!);
  opened.screen.amount.text.value = String(lei);
  return opened;
}

const typesSent = async () =>
  (await sandbox.calls("clubs/withdraw")).map(({ body }) => (body as { withdrawalType: string }).withdrawalType);

test("a greyed method says why; one that the player is not eligible for ends the screen", async () => {
  await sandbox.run("withdrawal-eligibility", { online: false, cash: false });
  const { screen, choose, close } = await open();
  for (const [id, word] of [
    [12, "Neteller"],
    [1, "card"],
    [8, "Marleth"],
  ] as const) {
    await choose(id);
    expect(SnackBars.instance.current.value?.text).toContain(word);
  }
  expect(close).not.toHaveBeenCalled();
  await choose(7);
  expect(close).toHaveBeenCalledOnce();
  expect(screen.step.value.mode).toBe("provider");
});

test("only the first account of a method counts, and only if it was used", async () => {
  const account = { enabledForWithdrawal: true, lastUsedTime: "2026-01-01T10:00:00" };
  const items = [
    { paymentInstrumentId: 7, enabledForWithdrawal: true },
    { ...account, paymentInstrumentId: 7 },
    { ...account, paymentInstrumentId: 6, enabledForWithdrawal: false },
    { ...account, paymentInstrumentId: 12 },
  ];
  await sandbox.rule({ match: "payment/accounts", body: { items } });
  const { screen } = await open();
  const online = PaymentModel.instance.providers.value.onlineWithdrawalProviders;
  expect(online.filter((each) => !screen.gate.disabledReason(each)).map(({ id }) => id)).toEqual([1, 12]);
});

test("all that is withdrawable can be taken, once, and back on the success closes the screen", async () => {
  const { screen, close } = await cashPage(1000.01);
  expect(screen.amount.amountErrorText.value).toBe("Suma nu poate fi mai mare decât soldul actual.");
  await screen.submit();
  screen.amount.text.value = "1000";
  await Promise.all([screen.submit(), screen.submit()]);
  expect([await typesSent(), await sandbox.balance()]).toEqual([["INSTANT"], 0]);
  expect(close).toHaveBeenCalledOnce();
});

test("a cash withdrawal that still waits for the server's time is not taken from the next player", async () => {
  const { screen } = await cashPage(100);
  await sandbox.rule({ match: "server-time", delay: 3_600_000 });
  const asked = (await sandbox.calls("server-time")).length;
  const pressed = screen.submit();
  await vi.waitFor(async () => expect(await sandbox.calls("server-time")).toHaveLength(asked + 1), 20_000);
  await UserModel.instance.logout({ callLogout: false });
  await logIn("collector");
  await sandbox.run("advance", { ms: 3_600_000 });
  await pressed;
  expect(await typesSent()).toEqual([]);
});

test.each([
  ["a lost answer", { cut: true }, ["INSTANT"], 500],
  ["a server error", { status: 500 }, ["INSTANT"], 1000],
  ["two refusals", { status: 400, times: 2 }, ["INSTANT", "REGULAR"], 1000],
])("after %s the money is looked up and the flow starts over", async (_name, rule, types, balance) => {
  const { screen, close } = await cashPage(500);
  await sandbox.rule({ match: "clubs/withdraw", ...rule });
  const asked = (await sandbox.calls("transactions-extended")).length;
  await screen.submit();
  expect([await typesSent(), await sandbox.balance()]).toEqual([types, balance]);
  expect([screen.step.value.mode, screen.amount.text.value]).toEqual(["provider", ""]);
  expect(close).not.toHaveBeenCalled();
  await vi.waitFor(async () => expect(await sandbox.calls("transactions-extended")).toHaveLength(asked + 2), 20_000);
});

test.each([
  ["instant", 2000, "Prezintă codul 4711 în agenție"],
  ["instant", 2000.01, "După aprobare"],
  ["regular", 50, "După aprobare"],
] as const)("a %s cash withdrawal of %d lei says %j", (withdrawalType, amount, text) => {
  expect(successWording({ withdrawalType, amount, transactionCode: "4711" }).message).toContain(text);
});
