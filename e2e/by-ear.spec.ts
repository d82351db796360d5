import { Cashier } from "./drivers/cashier";
import { Ear } from "./drivers/ear";
import { expect, test } from "./drivers/journey";
import { Slip } from "./drivers/slip";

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

test("by ear: a login leads on to the withdrawal", async ({ app }) => {
  const ear = await Ear.of(app);
  await app.open("/withdrawalAppRoute");
  await app.screen("loginRoute").waitFor();
  await ear.goTo(/utilizator/i);
  await ear.type("demo");
  await ear.goTo(/^parolă/i);
  await ear.type("Demo1234!");
  await ear.press("Enter");
  await new Cashier(app).withdrawalScreen.waitFor();
  await ear.goTo(/^card/i);
});
