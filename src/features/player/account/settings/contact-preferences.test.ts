/*
 * Checks the contact preferences model against a sandboxed server, with the browser's notification
 * support stubbed where a test needs it. Each test logs in before it uses a model, because the
 * consents belong to the player's account. The tests then read the boxes through the model and
 * count or inspect the recorded PUT calls to see what was really saved.
 */
import { expect, test, vi } from "vitest";
import { NavigatorService } from "#/navigation";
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
  // Pausing makes the model note the permission of that moment, so the resume compares the new one
  // with it.
  async function isOnAfterReturnWith(permission: string) {
    await model.followPermission("paused");
    browser.permission = permission;
    await model.followPermission("resumed");
    return model.isOn("popupInbox");
  }

  // Granted before and after is no change, so the switch stays off despite the permission.
  expect(await isOnAfterReturnWith("granted")).toBe(false);
  await model.set("popupInbox", true);
  expect(model.isOn("popupInbox")).toBe(true);
  expect(await isOnAfterReturnWith("denied")).toBe(false);
  expect(await isOnAfterReturnWith("granted")).toBe(true);
});

test.each([
  ["are refused", { permission: "denied", requestPermission: () => Promise.resolve("denied") }, /blocate/],
  ["do not exist", undefined, /nu poate primi/],
])("where notifications %s the player is told, and the next tap withdraws the consent", async (_how, browser, why) => {
  if (browser) vi.stubGlobal("Notification", browser);
  await logIn();
  const model = new ContactPreferences();
  await model.load();
  const tap = () => model.set("popupInbox", !model.isOn("popupInbox"));

  // Not awaited yet: in the refused case the save ends only after the dialog is closed below.
  const given = tap();
  if (browser) {
    await expect.poll(() => NavigatorService.instance.top.value?.kind).toBe("dialog");
    NavigatorService.instance.top.value?.close();
  }
  await given;
  expect(model.pushObstacle).toMatch(why);
  await tap();
  expect(await sandbox.calls("PUT pgapi/api/portal/v1/player/contact-preferences")).toMatchObject(
    [true, false].map((popupInbox) => ({ body: { contactPrefChannels: { popupInbox } } })),
  );
});

test("a change during a save is dropped: it would carry the old consents", async () => {
  await logIn();
  const model = new ContactPreferences();
  await model.load();
  // The second call finds the model busy and returns, so sms keeps its consent.
  await Promise.all([model.set("email", false), model.set("sms", false)]);
  expect(await sandbox.calls("PUT pgapi/api/portal/v1/player/contact-preferences")).toHaveLength(1);
  expect([model.isOn("email"), model.isOn("sms")]).toEqual([false, true]);
});

test("consents that never came are an error, not four empty boxes", async () => {
  await sandbox.rule({ match: "contact-preferences", status: 500, times: 10 });
  await logIn();
  await expect(new ContactPreferences().load()).rejects.toThrow();
});
