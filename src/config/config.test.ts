/*
 * Checks how remote values are read and kept between runs, and how a brand is chosen and
 * recognises its own addresses. The sandbox plays the configuration service, and `resetInstances`
 * stands for a new start of the app.
 */
import { firstValueFrom } from "rxjs";
import { expect, test, vi } from "vitest";
import { resetInstances } from "#/core";
import { withSandbox } from "#test";
import { Brand } from "./brand";
import { RemoteConfig } from "./remote-config/remote-config";

const sandbox = withSandbox();

test("an absent key reads as its default, an unreadable one as 0 or false", async () => {
  // "3.5" is no whole number, so the tax reads as 0 and not as its default 3. "yes" is neither
  // "true" nor "1", so it turns off a flag whose default is on.
  const values = { withdrawalTaxPercent: "3.5", forceUpdate: "TRUE", useTurnstile: "yes", cardMinDeposit: "12.5" };
  await sandbox.rule({ match: "v1/config", body: { values } });
  await RemoteConfig.instance.initialise();
  expect(RemoteConfig.instance).toMatchObject({
    withdrawalTaxPercent: 0,
    forceUpdate: true,
    useTurnstile: false,
    cardMinDeposit: 12.5,
    isCashDeskEnabled: true,
    kycMaxFileSizeInBytes: 15 * 1_048_576,
  });
});

test("while the service does not answer, the last run's values hold, but nothing that kept the player out", async () => {
  await sandbox.rule({ match: "v1/config", status: 503, times: 1 });
  await expect(RemoteConfig.instance.initialise()).rejects.toThrow("503");
  resetInstances();
  await sandbox.flag("appIsUnderMaintenance", true);
  await sandbox.flag("isAutomaticLoginEnabled", true);
  await RemoteConfig.instance.initialise();
  expect(RemoteConfig.instance.maintenanceSubject.value).toBe(true);

  resetInstances();
  await sandbox.rule({ match: "v1/config", status: 503 });
  // Faked before `initialise`, so that the pause before the next attempt is a timer the test can
  // advance.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const remote = RemoteConfig.instance;
  await remote.initialise();
  // Both flags were true when the values were saved, but `initialise` drops the maintenance flag
  // from the kept copy.
  expect([remote.isAutomaticLoginEnabled, remote.maintenanceSubject.value]).toEqual([true, false]);
  await sandbox.flag("isAutomaticLoginEnabled", false);
  const answered = firstValueFrom(remote.answered);
  vi.advanceTimersByTime(5000);
  await answered;
  expect([remote.isAutomaticLoginEnabled, remote.maintenanceSubject.value]).toEqual([false, true]);
});

test("an unknown cage code builds the first brand", () => {
  // Codes are compared exactly, so lower case counts as unknown.
  vi.stubGlobal("BRAND", "mrl");
  expect(Brand.fromEnvironment()).toBe(Brand.corbello);
});

// The refused addresses hold the domain without a dot before it, with more labels after it, or
// only in the query.
test.each([
  ["https://marleth.example/promo", true],
  ["https://www.marleth.example", true],
  ["https://notmarleth.example", false],
  ["https://marleth.example.evil.example", false],
  ["https://evil.example/?next=https://marleth.example", false],
])("%s is the brand's own: %s", (address, isOwn) => {
  expect(Brand.marleth.owns(new URL(address))).toBe(isOwn);
});
