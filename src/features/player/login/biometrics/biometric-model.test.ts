/*
 * Checks what the device keeps of a login: the credentials during a session, the user name alone
 * after a logout, and the biometric switches only for the player they belong to. `followSessions`
 * remembers in the background, so the first test polls and the second waits before looking.
 */
import { expect, test, vi } from "vitest";
import { delay } from "#/core";
import { StorageService } from "#/platform";
import { StoredLogin, UserModel } from "#/session";
import { logIn, withSandbox } from "#test";
import { BiometricModel } from "./biometric-model";

withSandbox();

test("the credentials are remembered while new terms still wait, and a logout drops the password", async () => {
  const user = UserModel.instance;
  BiometricModel.instance.followSessions();
  await user.login("newterms", "Demo1234!");
  await expect.poll(StoredLogin.credentials).toEqual({ username: "newterms", password: "Demo1234!" });
  // Play is still barred here, so the storing cannot have waited for that.
  expect(user.mayPlay.value).toBe(false);
  await user.logout({ callLogout: false });
  expect(await StoredLogin.credentials()).toEqual({ username: "newterms", password: "" });
});

test("a logout that comes first leaves nothing to remember", async () => {
  const user = await logIn();
  BiometricModel.instance.followSessions();
  await user.logout({ callLogout: false });
  // Gives any remembering begun before the logout time to finish, as it could still store
  // something late.
  await delay(100);
  expect(await StoredLogin.credentials()).toEqual({ username: "", password: "" });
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
  // A removed switch reads undefined, not false: "novice" is not the stored "demo", so the key is
  // deleted. For "demo" without enrolled biometrics the key stays true, although no option is
  // listed.
  expect(StorageService.instance.getBoolean("biometric_auto_exclusion")).toBe(userName === "demo" || undefined);
});

test("a password that no login can use any more is dropped at the start", async () => {
  await StoredLogin.saveCredentials({ username: "demo", password: "Demo1234!" });
  BiometricModel.instance.followSessions();
  expect(await StoredLogin.credentials()).toEqual({ username: "demo", password: "" });
});
