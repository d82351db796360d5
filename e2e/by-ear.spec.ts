import { Cashier } from "./drivers/cashier";
import { Ear } from "./drivers/ear";
import { expect, test } from "./drivers/journey";
import { Slip } from "./drivers/slip";
import { TicketHistory } from "./drivers/ticket-history";

for (const product of ["prematch", "live"] as const) {
  test(`by ear: the odd of a ${product} ticket changes before the press`, async ({ app, sandbox }) => {
    const [ear, slip] = [await Ear.of(app), new Slip(app, product)];
    await slip.start();
    const event = await slip.pick(0);
    await ear.goTo(/^bilet 1 /i, { within: 80 });
    await ear.press("Enter");
    await ear.goTo(/^plasează/i);

    await sandbox.run("odd", { event, odd: 7.77 });
    await ear.hears("7.77");
    await ear.press("Enter");
    await ear.hears(/pariu plasat/i);
    expect(await slip.tickets()).toMatchObject([{ bets: [{ odd: 7.77 }] }]);
    await ear.goTo(/^închide/i);
  });
}

test("by ear: a ticket is cashed out, and the player goes on from there", async ({ app }) => {
  const [ear, history] = [await Ear.of(app), new TicketHistory(app)];
  await history.open();
  await history.show("Activ", "LIVE");
  const { code, cashOut } = await history.find({ player: "demo", state: "open", payment: 15 });
  await ear.goTo(/^cash out \d/i);
  await ear.press("Enter");
  await ear.hears(cashOut.toFixed(2));
  await ear.goTo(/^confirmă/i, { within: 2 });
  await ear.press("Enter");
  await ear.hears(/cash out reușit/i);
  expect(await history.find({ code })).toMatchObject({ state: "cashedOut", paidOut: cashOut });
  await ear.goTo(/^finalizat/i);
});

test("by ear: a withdrawal tells its tax, and no step loses the focus", async ({ app }) => {
  const [ear, cashier] = [await Ear.of(app), new Cashier(app)];
  await app.open("/withdrawalAppRoute");
  await app.screen("loginRoute").waitFor();
  await ear.goTo(/utilizator/i);
  await ear.type("demo");
  await ear.goTo(/^parolă/i);
  await ear.type("Demo1234!");
  await ear.press("Enter");
  await cashier.withdrawalScreen.waitFor();
  await ear.goTo(/^card/i);
  await ear.press("Enter");

  await ear.goTo(/suma/i);
  await ear.type("200");
  await ear.hears("194.00");
  await ear.hears(/\b6\.00/);
  await ear.goTo(/^retrage/i);
  await ear.press("Enter");
  await cashier.answerProvider("confirm");
  await ear.hears(/retragere/i);
  await ear.goTo(/^retrageri în așteptare/i);
  await ear.press("Enter");
  expect(await cashier.sent("payment/withdrawal")).toEqual([{ amount: 200, paymentInstrumentId: 1 }]);
  await ear.goTo(/^anulare/i);
});
