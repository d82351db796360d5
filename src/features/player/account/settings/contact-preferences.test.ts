import { expect, test, vi } from "vitest";
import { logIn, withSandbox } from "#test";
import { ContactPreferences } from "./contact-preferences";

const sandbox = withSandbox();

test("a return to the app moves the push switch only when the permission has changed", async () => {
  const browser = { permission: "granted" };
  vi.stubGlobal("Notification", browser);
  vi.stubGlobal(
    "EventSource",
    class extends EventTarget {
      close() {}
    },
  );
  await logIn();
  const model = new ContactPreferences();
  await model.load();
  async function isOnAfterReturnWith(permission: string) {
    await model.followPermission("paused");
    browser.permission = permission;
    await model.followPermission("resumed");
    return model.isOn("popupInbox");
  }

  expect(await isOnAfterReturnWith("granted")).toBe(false);
  await model.set("popupInbox", true);
  expect(model.isOn("popupInbox")).toBe(true);
  expect(await isOnAfterReturnWith("denied")).toBe(false);
  expect(await isOnAfterReturnWith("granted")).toBe(true);
});

test("consents that never came are an error, not four empty boxes", async () => {
  await sandbox.rule({ match: "contact-preferences", status: 500, times: 10 });
  await logIn();
  await expect(new ContactPreferences().load()).rejects.toThrow();
});
