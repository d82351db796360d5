import { beforeEach, expect, test, vi } from "vitest";
import { RemoteConfig } from "#/config";
import { succeeds } from "#/core";
import { NavigatorService } from "#/navigation";
import { logIn, withSandbox } from "#test";
import { NativeApiErrorMessages } from "../errors/native-api-error-messages";
import { CtGameRestApiDataProvider } from "../games/ct-game-rest-api-data-provider";
import { StoredLogin } from "../login/stored-login";
import { UserModel } from "../user-model";
import { UserRestApiDataProvider } from "./user-rest-api-data-provider";

const sandbox = withSandbox({ stopped: true });
const api = () => UserRestApiDataProvider.instance;
const dialogs = () => NavigatorService.instance.open.value.filter(({ kind }) => kind === "dialog").length;

beforeEach(async () => {
  await RemoteConfig.instance.initialise();
  const user = await logIn();
  await StoredLogin.saveCredentials({ username: "demo", password: user.password });
  await expect.poll(() => user.consent.value.optinProfiling).toBe(true);
  await sandbox.run("expire-sessions");
});

async function holdRenewal() {
  await sandbox.rule({ match: "player/login", delay: 1000 });
  void api().getContactPreferences();
  await expect.poll(() => sandbox.calls("player/login")).toHaveLength(2);
  return () => sandbox.run("advance", { ms: 1000 });
}

test.each([
  ["a load", () => UserModel.instance.getPlayerData(false)],
  ["a launch", () => succeeds(CtGameRestApiDataProvider.instance.getGameUrl("vulpea-polara", true))],
  ["a new password", () => UserModel.instance.changePassword(UserModel.instance.password, "Other5678")],
])("%s that meets an expired session is made again, without a word", async (_what, call) => {
  expect([await call(), dialogs()]).toEqual([true, 0]);
});

test("anything else is sent once, tells its failure, and works at the next try", async () => {
  expect(await succeeds(api().createVerificationCode())).toBe(false);
  expect([dialogs(), (await sandbox.calls("contact-info-verification")).length]).toEqual([1, 1]);
  expect(await succeeds(api().createVerificationCode())).toBe(true);
  expect(await sandbox.calls("player/login")).toHaveLength(2);
});

test("what is done during a renewal waits for it, is sent once, and finds the player as he was", async () => {
  const user = UserModel.instance;
  const release = await holdRenewal();
  const asked = Promise.all([succeeds(api().createVerificationCode()), user.whenKnown()]);
  expect([user.visitor.value, user.profile.value.userName]).toEqual(["player", "demo"]);
  await release();
  expect([await asked, dialogs()]).toEqual([[true, true], 0]);
  expect(await sandbox.calls("contact-info-verification")).toHaveLength(1);
});

test.each(["contact-preferences", "player-extended"])(
  "%s, refused whatever the token, starts one renewal and then fails like any call",
  async (match) => {
    const user = UserModel.instance;
    const load = () => (match === "player-extended" ? user.getPlayerData(false) : user.getContactPreferences());
    const sessions: boolean[] = [];
    user.authenticationSubject.subscribe((state) => sessions.push(state));
    await sandbox.rule({ match, status: 401, times: 1000 });
    expect([await load(), await load(), await load()]).toEqual([false, false, false]);
    expect(sessions).toEqual([true, false, true]);
  },
);

test("a call that has been answered since renews at the next expiry too", async () => {
  await UserModel.instance.getContactPreferences();
  await expect.poll(() => UserModel.instance.playerId.value).not.toBe("");
  await sandbox.run("expire-sessions");
  expect(await UserModel.instance.getContactPreferences()).toBe(true);
});

test("a favourite shop outlasts the profile that the renewal loads beside it", async () => {
  const user = UserModel.instance;
  await sandbox.rule({ match: "custom-parameters", delay: 1000, times: 2 });
  const chosen = user.setFavouriteShopId("17");
  await expect.poll(() => sandbox.calls("custom-parameters")).toHaveLength(1);
  await sandbox.run("advance", { ms: 1000 });
  await expect.poll(() => sandbox.calls("custom-parameters")).toHaveLength(2);
  await expect.poll(() => user.playerId.value).not.toBe("");
  await sandbox.run("advance", { ms: 1000 });
  await chosen;
  expect(user.profile.value.favouriteShopId).toBe("17");
});

test.each([
  ["excluded themself", "account-status", { status: "selfExcluded" }, "Contul este autoexclus"],
  ["changed the password", "password", {}, "Credențiale invalide!"],
])(
  "a player who %s elsewhere is told that, and not that they were away for long",
  async (_what, command, given, text) => {
    const told = vi.spyOn(NativeApiErrorMessages, "getMessageForErrorCode");
    await sandbox.run(command, given);
    expect(await UserModel.instance.getContactPreferences()).toBe(false);
    await expect.poll(dialogs).toBe(1);
    expect(told.mock.results.at(-1)?.value).toContain(text);
  },
);

test.each([false, true])(
  "what waited is not done for the next player, whose session is being renewed: %j",
  async (isRenewing) => {
    const user = UserModel.instance;
    const release = await holdRenewal();
    const waiting = [succeeds(api().closeAccount()), user.changePassword(user.password, "Other5678")];
    await user.logout();
    await logIn("novice");
    if (isRenewing) {
      await sandbox.run("expire-sessions");
      await sandbox.rule({ match: "player-extended", status: 503, times: 100 });
      await user.getContactPreferences();
    }
    expect(user.isRenewing).toBe(isRenewing);
    await release();
    expect([await Promise.all(waiting), await sandbox.calls("player/close")]).toEqual([[false, false], []]);
    // Nor is the password tried for him, as after a lost answer.
    expect(await sandbox.calls("player/login")).toHaveLength(3);
  },
);
