import { Cashier } from "./drivers/cashier";
import { Ear } from "./drivers/ear";
import { test } from "./drivers/journey";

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
