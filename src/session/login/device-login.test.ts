/*
 * Checks how tabs that share one device login give way when another tab logs in, renews or logs
 * out. `logInElsewhere` plays the other tab by writing straight to the stores, so the tab under
 * test has to find out by a signal, a refused call or its next look at the store. The sandbox's
 * clock stands still, and a delayed answer stays under way until "advance" lets it through.
 * `restart` stands for a reload: the instances are new, the stores keep what they hold.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { RemoteConfig } from "#/config";
import { resetInstances } from "#/core";
import { appLifecycleSubject, otherTabWrites, SecureStorageService, StorageService } from "#/platform";
import { logIn, withSandbox } from "#test";
import { UserRestApiDataProvider } from "../account/user-rest-api-data-provider";
import { UserRestApiRequestHandler } from "../account/user-rest-api-request-handler";
import { UserModel } from "../user-model";
import { StoredLogin } from "./stored-login";

const sandbox = withSandbox({ stopped: true });
const password = "Demo1234!";
const provider = () => UserRestApiDataProvider.instance;
const token = () => UserRestApiRequestHandler.instance.token;
const isAlive = async (jwt: string) => (await provider().getPlayerOf(jwt)) !== undefined;

async function restart() {
  resetInstances();
  SecureStorageService.instance = new SecureStorageService();
  await RemoteConfig.instance.initialise();
  return UserModel.instance;
}

beforeEach(async () => {
  await restart();
});

async function rememberedPlayer() {
  const user = await logIn();
  await user.rememberCredentials();
  await expect.poll(() => user.consent.value.optinProfiling).toBe(true);
  return user;
}

/** Stores what another tab would, without the news of it. */
async function logInElsewhere(username: string, { isNewLogin = true } = {}) {
  const { jwt, playerId } = await provider().login(username, password);
  const secrets = new SecureStorageService();
  await secrets.write("jwtToken", jwt);
  await secrets.write("automaticLoginUsername", username);
  // A browser sends the storage event to other windows, not to the one that writes, so this tab
  // stays unaware. Without a new login the id remains, and just the token and the user name change
  // beneath it.
  if (isNewLogin) localStorage.setItem("device_login", JSON.stringify({ id: "elsewhere", playerId }));
  return jwt;
}

describe("another player has logged in in another tab", () => {
  test.each([
    ["the news", () => otherTabWrites.next({})],
    ["its return to the front", () => appLifecycleSubject.next("resumed")],
    ["a refused call", () => void provider().getPlayerOf("refused")],
  ])("at %s the tab ends its session, and only then follows", async (_, learn) => {
    const user = await rememberedPlayer();
    // The mock returns what the visitor is at the moment the session ends, which shows that the
    // tab was a guest before novice appeared in it.
    const [isSamePlayer, ended] = [user.watchPlayer(), vi.fn(() => user.visitor.value)];
    user.sessionEnded.subscribe(ended);
    const [own, next] = [token(), await logInElsewhere("novice")];
    expect(isSamePlayer()).toBe(false);

    learn();

    await expect.poll(() => user.profile.value.userName).toBe("novice");
    expect(ended).toHaveReturnedWith("guest");
    expect([token(), await StoredLogin.jwtToken()]).toEqual([next, next]);
    // The tab has to give back its own token too, or it would live on at the platform with nobody
    // holding it.
    await expect.poll(() => isAlive(own)).toBe(false);
  });

  test.each([
    ["a renewal", true, "the old and the new", 2],
    ["a password check", false, "the new", 1],
  ])("%s under way stores nothing, and gives its token back", async (_, isRenewal, message, logouts) => {
    const user = await rememberedPlayer();
    if (isRenewal) await sandbox.run("expire-sessions");
    await sandbox.rule({ match: "player/login", delay: 1000 });
    const underWay = isRenewal ? user.getPlayerData(false) : user.confirmPassword(password);
    // The first call is the login of `rememberedPlayer`, the second the one held back. Waiting for
    // it makes sure that novice logs in while it is under way.
    await expect.poll(() => sandbox.calls("player/login")).toHaveLength(2);
    const next = await logInElsewhere("novice");
    await sandbox.run("advance", { ms: 1000 });
    await underWay;
    expect([await StoredLogin.jwtToken(), (await StoredLogin.credentials()).username]).toEqual([next, "novice"]);
    await expect.poll(() => sandbox.calls("player/logout"), { message }).toHaveLength(logouts);
  });

  test("a typed login whose answer comes only now does not take the device back", async () => {
    await sandbox.rule({ match: "player/login", delay: 1000 });
    const typed = UserModel.instance.login("demo", password);
    await expect.poll(() => sandbox.calls("player/login")).toHaveLength(1);
    const next = await logInElsewhere("novice");
    await sandbox.run("advance", { ms: 1000 });
    await typed;
    // The late token is neither used nor stored: the tab stays without one, and the store keeps
    // novice's.
    expect([token(), await StoredLogin.jwtToken()]).toEqual(["", next]);
  });

  // `DeviceLogin.end` compares ids and does nothing when the stored one is "elsewhere", so
  // novice's token is still there for the restart.
  test("a logout in the tab that has not heard of it leaves that login alone", async () => {
    const user = await rememberedPlayer();
    await logInElsewhere("novice");
    await user.logout();
    await (await restart()).autoLogin();
    expect(UserModel.instance.userName.value).toBe("novice");
  });
});

test("a renewal takes neither the token nor the password of another player", async () => {
  const user = await rememberedPlayer();
  await sandbox.run("expire-sessions");
  // The device login stays the same while the stored token and user name become novice's, so the
  // renewal meets secrets that do not belong to its player.
  await logInElsewhere("novice", { isNewLogin: false });
  await user.getPlayerData(false);
  expect(await user.autoLogin()).toBe(false);
});

test.each([
  [true, "takes over its token"],
  [false, "ends alone"],
])("with the automatic login %s, a tab whose session another's login has ended %s", async (isAutomatic) => {
  await sandbox.flag("isAutomaticLoginEnabled", isAutomatic);
  await sandbox.run("single-session");
  // The flag is set before this restart, since it is `restart` that initialises RemoteConfig.
  await restart();
  const user = await rememberedPlayer();
  const newer = await logInElsewhere("demo", { isNewLogin: false });
  await user.getPlayerData(false);
  await expect.poll(token).toBe(isAutomatic ? newer : "");
  // Either way the newer login goes on: a tab that ends alone must not mark the device as logged
  // out, nor end the stored token.
  expect([StoredLogin.wasLoggedIn(), await isAlive(newer)]).toEqual([true, true]);
});

test.each([
  [false, ""],
  [true, password],
])("a logout with the biometric login %s leaves the password %j, and no living token", async (isOn, left) => {
  const user = await rememberedPlayer();
  StorageService.instance.save("biometric_login", isOn);
  // Two living tokens of one player: the tab holds the older, the store the newer. The logout has
  // to end both.
  const tokens = [token(), await logInElsewhere("demo", { isNewLogin: false })];
  await user.logout();
  await restart();
  expect([await StoredLogin.credentials(), await StoredLogin.jwtToken()]).toEqual([
    { username: "demo", password: left },
    "",
  ]);
  expect(await Promise.all(tokens.map(isAlive))).toEqual([false, false]);
});

test("a device that could not store the new login starts as a guest", async () => {
  const user = await rememberedPlayer();
  // With each transaction throwing, demo's secrets cannot be deleted and novice's cannot be
  // written. What keeps demo from coming back is the logged-out mark, which `DeviceLogin.claim`
  // sets before anything is stored.
  const refusal = vi.spyOn(IDBDatabase.prototype, "transaction").mockImplementation(() => {
    throw new Error("refused");
  });
  await user.logout({ callLogout: false });
  await logIn("novice");
  refusal.mockRestore();
  // The two logins are the typed ones of demo and novice, so the start itself has sent no
  // password.
  expect([await (await restart()).autoLogin(), await sandbox.calls("player/login")]).toMatchObject([
    false,
    { length: 2 },
  ]);
});
