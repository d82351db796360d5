import { expect, test, vi } from "vitest";
import { withSandbox } from "#test";
import { Brand } from "./brand";
import { RemoteConfig } from "./remote-config/remote-config";

const sandbox = withSandbox();

test("an absent key reads as its default, an unreadable one as 0 or false", async () => {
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

test("an unknown cage code builds the first brand", () => {
  vi.stubGlobal("BRAND", "mrl");
  expect(Brand.fromEnvironment()).toBe(Brand.corbello);
});

test.each([
  ["https://marleth.example/promo", true],
  ["https://www.marleth.example", true],
  ["https://notmarleth.example", false],
  ["https://marleth.example.evil.example", false],
  ["https://evil.example/?next=https://marleth.example", false],
])("%s is the brand's own: %s", (address, isOwn) => {
  expect(Brand.marleth.owns(new URL(address))).toBe(isOwn);
});
