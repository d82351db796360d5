import { expect, test, vi } from "vitest";
import { StorageService } from "#/platform";
import { StoredLogin } from "#/session";
import { logIn, withSandbox } from "#test";
import { BiometricModel } from "./biometric-model";

withSandbox();

test.each([
  ["goes on", { username: "demo", password: "Demo1234!" }],
  ["has ended", { username: "", password: "" }],
])("two seconds into a session that %s, the device remembers %j", async (course, credentials) => {
  const user = await logIn();
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  BiometricModel.instance.followSessions();
  await vi.advanceTimersByTimeAsync(1999);
  expect((await StoredLogin.credentials()).password).toBe("");
  if (course === "has ended") await user.logout({ callLogout: false });
  await vi.advanceTimersByTimeAsync(1);
  vi.useRealTimers();
  await expect.poll(StoredLogin.credentials).toEqual(credentials);
});

test.each([
  ["demo", true, ["autoExclusion"]],
  ["demo", false, []],
  ["novice", true, []],
])("demo's switches, for %s on a device with biometrics %s: %j", async (userName, isEnrolled, switchedOn) => {
  vi.stubGlobal("PublicKeyCredential", { isUserVerifyingPlatformAuthenticatorAvailable: async () => isEnrolled });
  await StoredLogin.saveCredentials({ username: "demo", password: "Demo1234!" });
  StorageService.instance.save("biometric_auto_exclusion", true);
  await BiometricModel.instance.loadInitialBiometricSettings(userName);
  expect(BiometricModel.instance.biometricSettings.value).toEqual(switchedOn);
  expect(StorageService.instance.getBoolean("biometric_auto_exclusion")).toBe(userName === "demo" || undefined);
});

test("a password that no login can use any more is dropped at the start", async () => {
  await StoredLogin.saveCredentials({ username: "demo", password: "Demo1234!" });
  BiometricModel.instance.followSessions();
  expect(await StoredLogin.credentials()).toEqual({ username: "demo", password: "" });
});
