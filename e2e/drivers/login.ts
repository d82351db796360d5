import { expect } from "@playwright/test";
import type { App } from "./app";

export const guestBar = ({ page }: App) => page.getByTestId("homePage").getByRole("button", { name: "Autentificare" });

/** The registry is asked last. */
export async function logInAndBeRemembered(app: App, userName?: string) {
  await app.logIn(userName);
  await expect.poll(() => app.sandbox.calls("online-clients/validate")).toHaveLength(1);
  await expect.poll(() => storedSecrets(app)).toContain("automaticLoginPassword");
}

export const storedSecrets = (app: App) => app.storedKeys("secureStorage");

export async function logOut(app: App) {
  await (await app.menu()).getByRole("button", { name: "Deconectare" }).click();
  const told = app.page.waitForResponse(/player\/logout/);
  await app.page.getByTestId("logoutDialogButtonKey").click();
  await told;
}
