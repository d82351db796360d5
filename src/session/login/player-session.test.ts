/*
 * Follows a player's session against a sandbox platform, from the login through renewals and
 * restarts to the logout. `restart` rebuilds the instances while storage stays, so a test can see
 * what a new start makes of the stored login. The sandbox's clock stands still: a rule with a
 * delay holds its answer until "advance", which is how races are staged. Counts of `player/login`
 * include the login that set the test up, so a 2 mostly stands for one further try.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { RemoteConfig } from "#/config";
import { resetInstances, succeeds } from "#/core";
import { FirstScreen, NavigatorService } from "#/navigation";
import { appLifecycleSubject, connectivitySubject, SecureStorageService } from "#/platform";
import { logIn, withSandbox } from "#test";
import { UserRestApiDataProvider } from "../account/user-rest-api-data-provider";
import { UserRestApiRequestHandler } from "../account/user-rest-api-request-handler";
import { UserModel } from "../user-model";
import { CloudflareTurnstileService } from "./cloudflare-turnstile-service";
import { StoredLogin } from "./stored-login";

const sandbox = withSandbox({ stopped: true });
const password = "Demo1234!";
const logins = () => sandbox.calls("player/login");
/**
 * `restart` also renews the navigator, so dialogs from before it no longer count.
 */
const dialogs = () => NavigatorService.instance.open.value.filter(({ kind }) => kind === "dialog").length;
const token = () => UserRestApiRequestHandler.instance.token;

async function restart() {
  resetInstances();
  FirstScreen.instance.isShown.value = true;
  await RemoteConfig.instance.initialise();
  return UserModel.instance;
}

beforeEach(async () => {
  await restart();
});

/** The registry is asked last: a call that comes later would count for the next test. */
const sessionsChecked = (times: number) =>
  expect.poll(() => sandbox.calls("online-clients/validate")).toHaveLength(times);

async function rememberedPlayer() {
  const user = await logIn();
  await StoredLogin.saveCredentials({ username: "demo", password });
  await sessionsChecked(1);
  // The consent arrives in the background after the login. A test that went on without it could
  // have that call meet its expired session or use up one of its rules.
  await expect.poll(() => user.consent.value.optinProfiling).toBe(true);
  return user;
}

test("a login's key spares the challenge for six days after its last use", async () => {
  // Just the date is faked. Timers stay real, so polling and requests go on as usual.
  vi.useFakeTimers({ toFake: ["Date"] });
  const challenge = vi.spyOn(CloudflareTurnstileService.instance, "token").mockResolvedValue("");
  const provider = UserRestApiDataProvider.instance;
  const keyAfter = async (ms: number, typed = password) => {
    vi.setSystemTime(Date.now() + ms);
    // A refused login is fine here, because the key is read from the request and not from the
    // answer.
    await provider.login("demo@players.example", typed).catch(() => undefined);
    return ((await logins()).at(-1)!.body as { privateKey: string }).privateKey;
  };
  const day = 86_400_000;

  const [refused, first] = [await keyAfter(0, "wrong"), await keyAfter(0)];
  expect(first).not.toBe(refused);
  // Ten days after the first login the key still holds, because its use on day 5 started the six
  // days anew. Counted from its creation, it would have run out before the second of these calls.
  expect([await keyAfter(5 * day), await keyAfter(5 * day)]).toEqual([first, first]);
  // One challenge for the refused login and one for the first accepted login. The refused one's
  // key is not used again, and the two later logins need no challenge.
  expect(challenge).toHaveBeenCalledTimes(2);
  expect(await keyAfter(6 * day + 1000)).not.toBe(first);
  expect((await logins())[1]!.body).toMatchObject({ loginType: "Email", portalId: "11" });
});

test("a stored password is forgotten once a login with it was refused, or a mailed link has set another", async () => {
  const user = UserModel.instance;
  const stored = { username: "demo", password };
  await StoredLogin.saveCredentials(stored);
  // Two failures that say nothing against the stored password: the refusal of a different one, and
  // a connection cut before the answer. The credentials must outlast both.
  await succeeds(user.login("demo", "Typo1234"));
  await sandbox.rule({ match: "player/login", cut: true });
  await succeeds(user.login("demo", password));
  expect(await StoredLogin.credentials()).toEqual(stored);
  // Changes the account's password, so that this time the stored one itself is refused. The user
  // name is kept, and just the password goes.
  await sandbox.run("password");
  await succeeds(user.login("demo", password));
  expect(await StoredLogin.credentials()).toEqual({ username: "demo", password: "" });

  await StoredLogin.saveCredentials(stored);
  // The link is novice's and the stored password demo's, yet the reset clears it all the same.
  await user.forgotPassword("novice@players.example");
  const [mail] = await sandbox.outbox("mail");
  user.passwordToken = String(mail!.link).split("passwordToken=")[1]!;
  await user.resetPassword("Fresh5678");
  expect(await StoredLogin.credentials()).toEqual({ username: "demo", password: "" });
});

// An empty `jwt` must not open a session: the login rejects, the visitor stays a guest, and one
// dialog tells it.
test("an answer without a token is a refusal", async () => {
  await sandbox.rule({ match: "player/login", body: { jwt: "" } });
  await expect(UserModel.instance.login("demo", password)).rejects.toThrow();
  expect([UserModel.instance.visitor.value, dialogs()]).toEqual(["guest", 1]);
});

describe("an expired session", () => {
  test("is renewed once and silently, however many calls fail", async () => {
    const user = await rememberedPlayer();
    const heard: unknown[] = [];
    user.authenticationSubject.subscribe((state) => heard.push(state));
    user.sessionEnded.subscribe(() => heard.push("ended"));
    const isSamePlayer = user.watchPlayer();
    await sandbox.run("expire-sessions");
    // One such answer for each of the three calls. The status is 400 and not 401, so it is the
    // code that gives the expiry away.
    await sandbox.rule({
      match: "terms-and-conditions",
      times: 3,
      status: 400,
      body: { errorMessage: "PlayerTokenExpired" },
    });
    await sandbox.rule({ match: "player/login", delay: 1000 });

    const calls = Promise.all([1, 2, 3].map(() => UserRestApiDataProvider.instance.getTermsAndConditions()));
    // One login set the test up and one renews. The answer is held back here, so that all three
    // calls fail while the same renewal is under way.
    await expect.poll(logins).toHaveLength(2);
    await sandbox.run("advance", { ms: 1000 });
    await calls;

    await expect.poll(() => user.profile.value.userName).toBe("demo");
    // The subject gives true on subscribing, false during the renewal and true after it. "ended"
    // is missing, because a renewal goes on with the same login, which is also why `isSamePlayer`
    // still holds.
    expect([heard, dialogs(), (await logins()).length]).toEqual([[true, false, true], 0, 2]);
    expect(isSamePlayer()).toBe(true);
  });

  test("ends with one dialog and no logout call when the automatic login is off", async () => {
    await sandbox.flag("isAutomaticLoginEnabled", false);
    await restart();
    const user = await rememberedPlayer();
    await sandbox.run("expire-sessions");
    await user.getPlayerData(false);
    await expect.poll(dialogs).toBe(1);
    // No logout is sent, as the token that it would end has expired already.
    expect([user.visitor.value, token(), await sandbox.calls("logout")]).toEqual(["guest", "", []]);
  });

  test("ends no login while the platform cannot be reached, and is renewed as soon as it can", async () => {
    const user = await rememberedPlayer();
    await sandbox.run("expire-sessions");
    // One 503 for each of the two calls below, so the third try, at the return to the front, gets
    // through.
    await sandbox.rule({ match: "player/login", status: 503, times: 2 });
    expect([await user.getPlayerData(false), await user.getContactPreferences()]).toEqual([false, false]);
    // No answer is no verdict: the player and their profile stay in view, and `isRenewing` tells
    // that the token is still in doubt.
    expect([user.visitor.value, user.profile.value.userName, user.isRenewing]).toEqual(["player", "demo", true]);
    appLifecycleSubject.next("resumed");
    await expect.poll(() => user.isRenewing).toBe(false);
    expect([user.visitor.value, dialogs()]).toEqual(["player", 0]);
    await sessionsChecked(2);
  });

  test("ends no login either when its token could not be tried, and no password is stored", async () => {
    const user = await logIn();
    await sessionsChecked(1);
    // The 401 puts the token in doubt, and without a stored password the session can be saved only
    // by trying that token again. The 503s on the player's data leave the question open, so the
    // session has to wait.
    await sandbox.rule({ match: "contact-preferences", status: 401 });
    await sandbox.rule({ match: "player-extended", status: 503, times: 2 });
    expect(await user.getContactPreferences()).toBe(false);
    expect([user.visitor.value, user.isRenewing, dialogs()]).toEqual(["player", true, 0]);
    appLifecycleSubject.next("resumed");
    await expect.poll(() => user.isRenewing).toBe(false);
    await sessionsChecked(2);
    // Still just the typed login: the token proved good once it could be tried.
    expect(await logins()).toHaveLength(1);
  });

  test("ends as soon as the platform says no, although it could not be reached at first", async () => {
    const user = await rememberedPlayer();
    await sandbox.run("expire-sessions");
    await sandbox.run("password");
    // A single 503 hides the refusal from the first renewal, so the player stays. The second call
    // brings the changed password before the platform, and its no ends the session with the one
    // dialog.
    await sandbox.rule({ match: "player/login", status: 503 });
    await user.getPlayerData(false);
    expect([user.visitor.value, dialogs()]).toEqual(["player", 0]);
    const isSamePlayer = user.watchPlayer();
    await user.getContactPreferences();
    expect([isSamePlayer(), user.visitor.value, dialogs()]).toEqual([false, "guest", 1]);
  });

  test("is renewed with the new password when the old one is refused while it is being changed", async () => {
    const user = await rememberedPlayer();
    await sandbox.run("expire-sessions");
    await sandbox.run("password");
    await sandbox.rule({ match: "player/login", delay: 1000 });
    const renewed = user.getPlayerData(false);
    await expect.poll(logins).toHaveLength(2);
    // Puts the new password in the store while the old one is on its way. The refusal then
    // concerns a password that is no longer stored, so the renewal tries once more instead of
    // ending the session.
    await StoredLogin.saveCredentials({ username: "demo", password: "Other1234!" });
    await sandbox.run("advance", { ms: 1000 });
    expect([await renewed, user.visitor.value, dialogs()]).toEqual([true, "player", 0]);
    await sessionsChecked(2);
  });

  test("is not renewed behind the back of a player who has logged out meanwhile", async () => {
    const user = await rememberedPlayer();
    await sandbox.run("expire-sessions");
    await sandbox.rule({ match: "player/login", delay: 1000 });
    void user.getPlayerData(false);
    await expect.poll(logins).toHaveLength(2);
    // Asks in the middle of the renewal. It must get false after the logout, although the login it
    // waits for is answered with a token.
    const attempt = user.autoLogin();
    await user.logout();
    await sandbox.run("advance", { ms: 1000 });
    expect([await attempt, token(), dialogs()]).toEqual([false, "", 0]);
  });
});

describe("after a restart", () => {
  test("the token restores the session, with the mark of an abuser who logged in by e-mail", async () => {
    // Typed as an address, while the player turns out to be "abuser", so the mark has to be found
    // again whichever of the two was typed.
    await UserModel.instance.login("abuser@players.example", password);
    await expect.poll(() => UserModel.instance.userName.value).toBe("abuser");
    const user = await restart();
    // Two calls at once must both succeed. The single login counted below is the typed one, so the
    // token was enough for them.
    expect(await Promise.all([user.autoLogin(), user.autoLogin()])).toEqual([true, true]);
    expect([user.isBonusAbuser.value, (await logins()).length]).toEqual([true, 1]);
  });

  // The last row answers with a 500 a hundred times over, but InvalidCredentials is a refusal
  // whatever the status. Taken for an outage, it would be tried again at the next start.
  test.each([
    ["a changed password", "password", {}],
    ["a self-exclusion on another device", "account-status", { status: "selfExcluded" }],
    [
      "a refusal with the status of a failure",
      "rule",
      { match: "player/login", status: 500, times: 100, body: { errorMessage: "InvalidCredentials", statusId: 4 } },
    ],
  ])("%s is told once, and not tried again", async (_what, command, given) => {
    await rememberedPlayer();
    await sandbox.run("expire-sessions");
    await sandbox.run(command, given);
    expect([await (await restart()).autoLogin(), token(), dialogs()]).toEqual([false, "", 1]);
    const user = await restart();
    // This start shows a guest at once and not "arriving", because there is nothing left to try.
    expect([user.visitor.value, await user.autoLogin(), dialogs()]).toEqual(["guest", false, 0]);
    // The typed login and one refused try; the second start adds none.
    expect(await logins()).toHaveLength(2);
  });

  test.each([
    ["for want of an answer", { status: 503 }],
    ["for want of a challenge", { status: 400, body: { errorMessage: "CaptchaValidationFailed", statusId: 0 } }],
  ])("a password that could not be checked %s is tried again, also at the return to the front", async (_why, rule) => {
    await rememberedPlayer();
    await sandbox.run("expire-sessions");
    // Takes away the key that spares demo the challenge, so that the login has to go without it.
    await SecureStorageService.instance.delete("turnstilePrivateKeydemo");
    await sandbox.rule({ match: "player/login", ...rule });
    const user = await restart();
    // The array is filled from left to right, so its first and last entries show the visitor
    // before and after the try. The same goes for the next one, where "arriving" must be back as
    // soon as the app resumes.
    expect([user.visitor.value, await user.autoLogin(), user.visitor.value]).toEqual(["arriving", false, "guest"]);
    appLifecycleSubject.next("resumed");
    expect([user.visitor.value, await user.whenKnown(), user.profile.value.userName]).toEqual([
      "arriving",
      true,
      "demo",
    ]);
  });

  test.each([{ cut: true }, { silent: true }])("one lost answer (%j) keeps nobody out, nor waiting", async (rule) => {
    await logIn();
    await sessionsChecked(1);
    const user = await restart();
    // `shouldAdvanceTime` keeps the faked timers running, so polls still work, while the test can
    // skip the wait for an answer that never comes.
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
    await sandbox.rule({ match: "player-extended", ...rule });
    const login = user.autoLogin();
    // One of these calls belongs to the login before the restart, so more than one means that the
    // restored session has asked too.
    await expect.poll(async () => (await sandbox.calls("player-extended")).length).toBeGreaterThan(1);
    await vi.advanceTimersByTimeAsync(10_000);
    expect([await login, dialogs()]).toEqual([true, 0]);
    await sessionsChecked(2);
  });

  test("a start without a network tells no failure of the login, which comes when there is one", async () => {
    await logIn();
    await sessionsChecked(1);
    await sandbox.rule({ match: "pgapi", cut: true, times: 100 });
    // While the device is known to be offline, the failed start opens no dialog. The network's
    // return below sets off the next try, without any call from the test.
    connectivitySubject.next(false);
    const user = await restart();
    expect([await user.autoLogin(), user.visitor.value]).toEqual([false, "guest"]);
    await sandbox.run("clear-rules");
    connectivitySubject.next(true);
    await expect.poll(() => user.visitor.value).toBe("player");
    expect(dialogs()).toBe(0);
    await sessionsChecked(2);
  });

  test("a player whom the platform could not let in comes as soon as it can, without a stored password too", async () => {
    await logIn();
    await sessionsChecked(1);
    await sandbox.rule({ match: "pgapi", status: 503, times: 100 });
    const user = await restart();
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
    expect([await user.autoLogin(), user.visitor.value]).toEqual([false, "guest"]);
    await expect.poll(dialogs).toBe(1);
    // Lets time pass while the platform is still down, so that the later success has to come from
    // a try that follows a failed start.
    await vi.advanceTimersByTimeAsync(5000);
    await sandbox.run("clear-rules");
    await vi.advanceTimersByTimeAsync(10_000);
    // Still the one dialog from the start: the tries in the background tell nothing of their own.
    await expect.poll(() => [user.visitor.value, dialogs()]).toEqual(["player", 1]);
    await sessionsChecked(2);
  });

  test("whoever logs in meanwhile is not overtaken by the player whom the device remembers", async () => {
    await rememberedPlayer();
    const user = await restart();
    await sandbox.rule({ match: "player/login", delay: 1000 });
    const typed = user.login("novice", password);
    await expect.poll(logins).toHaveLength(2);
    // A typed login is under way, so `autoLogin` answers false without waiting for it, although
    // demo's token is still stored.
    expect([await user.autoLogin(), user.visitor.value]).toEqual([false, "guest"]);
    await sandbox.run("advance", { ms: 1000 });
    await typed;
    expect([user.visitor.value, user.userName.value]).toEqual(["player", "novice"]);
    await sessionsChecked(2);
  });

  // Starts come one minute apart. Cut answers count as lost at minutes 0, 1 and 2, and then
  // `LostAnswers` asks for 8 minutes of distance from the last. The next try goes out at minute
  // 10, and the one after would be due at 18, past the end of the loop: 4 in all. A 500 is not
  // counted as lost, so all 15 starts try.
  test.each([
    ["whose refusals are lost is not sent until the account is barred", { cut: true }, 4],
    ["is tried all through an outage of the login", { status: 500 }, 15],
  ])("a password %s", async (_what, rule, tries) => {
    await rememberedPlayer();
    await sandbox.run("expire-sessions");
    await sandbox.run("password");
    await sandbox.rule({ match: "player/login", ...rule, times: 100 });
    vi.useFakeTimers({ toFake: ["Date"] });
    for (let minute = 0; minute < 15; minute++) {
      await (await restart()).autoLogin();
      vi.setSystemTime(Date.now() + 60_000);
    }
    expect(await logins()).toHaveLength(1 + tries);
    await sandbox.run("clear-rules");
    // A login that the player types is not held up by the pause for the stored password.
    await UserModel.instance.login("demo", "Other1234!");
    expect(UserModel.instance.visitor.value).toBe("player");
    await sessionsChecked(2);
  });

  test("a password that is refused again and again is forgotten, also if nobody says why", async () => {
    await rememberedPlayer();
    await sandbox.run("expire-sessions");
    await SecureStorageService.instance.delete("turnstilePrivateKeydemo");
    // "Unheard" is no known refusal, so no single answer condemns the password; it is the
    // repetition that does.
    await sandbox.rule({ match: "player/login", status: 400, body: { errorMessage: "Unheard" }, times: 100 });
    for (let start = 0; start < 5; start++) await (await restart()).autoLogin();
    // Five starts sent three tries besides the typed login. The others sent none, and the password
    // is gone while the user name stays.
    expect([(await logins()).length, await StoredLogin.credentials()]).toEqual([4, { username: "demo", password: "" }]);
  });

  test("accepted terms are told to the platform, which names their action only at a login", async () => {
    await rememberedPlayer();
    await sandbox.run("new-terms");
    const user = await restart();
    await user.autoLogin();
    // The restart came in by the token, so the action for the new terms is not known yet and
    // accepting has to log in first. That login gets the 503, and the second attempt goes through.
    await sandbox.rule({ match: "player/login", status: 503 });
    expect([await user.newTerms.acceptTerms(), dialogs()]).toEqual(["failed", 1]);
    expect(await user.newTerms.acceptTerms()).toBe("accepted");
    expect(await sandbox.read("accounts")).toMatchObject({ demo: { acceptedTerms: 8 } });
  });

  test("new terms do not try a refused password again, and ask for the right one instead", async () => {
    await rememberedPlayer();
    await sandbox.run("new-terms");
    await sandbox.run("password");
    const user = await restart();
    await user.autoLogin();
    const answers = [
      await user.newTerms.acceptTerms(),
      await user.newTerms.acceptTerms(),
      await user.newTerms.acceptTerms("Other1234!"),
    ];
    // A refused password does not end the session here: the token is still good, so the player
    // stays and is asked without a dialog.
    expect([answers, user.visitor.value, dialogs()]).toEqual([
      ["needsPassword", "needsPassword", "accepted"],
      "player",
      0,
    ]);
    // The typed login, one try with the stored password and one with the new. The second
    // `acceptTerms` asks for a password without sending any.
    expect(await logins()).toHaveLength(3);
  });

  test("whoever logged out stays out, even though the platform never heard of it", async () => {
    // The platform does not carry out this logout, so it is up to the device to remember that the
    // player left.
    await sandbox.rule({ match: "player/logout", status: 503 });
    const user = await rememberedPlayer();
    await user.logout();
    expect([token(), user.password]).toEqual(["", ""]);
    expect(await (await restart()).autoLogin()).toBe(false);
  });

  test("a player who activated their account comes back as themselves", async () => {
    const user = await rememberedPlayer();
    await user.logout();
    user.activationCode = (await sandbox.run<{ key: string }>("mail-link")).key;
    await user.activateUser();
    await (await restart()).autoLogin();
    expect(UserModel.instance.userName.value).toBe("unconfirmed");
    // The player came by a mailed key and typed no password. Demo's user name must not stay
    // behind, as it would belong to somebody else's session.
    expect(await StoredLogin.credentials()).toEqual({ username: "", password: "" });
  });
});

test("the next player keeps their token through a slow logout, and inherits no credentials", async () => {
  const user = await rememberedPlayer();
  await sandbox.rule({ match: "player/logout", delay: 1000 });
  // Not awaited, so that novice logs in before the platform has answered demo's logout. What the
  // logout does after the answer must leave novice's token alone.
  const leaving = user.logout();
  await expect.poll(() => sandbox.calls("logout")).toHaveLength(1);
  await logIn("novice");
  await sandbox.run("advance", { ms: 1000 });
  await leaving;
  expect(await user.getPlayerData(false)).toBe(true);
  // Novice never asked to be remembered, so the store has to be empty and not hold demo's
  // credentials.
  await expect.poll(StoredLogin.credentials).toEqual({ username: "", password: "" });
});

// Demo's credentials stay for the same user name, or for an address typed with the stored
// password. Another user name clears them even when both passwords are equal, and so does an
// address with a different password.
test.each([
  ["novice", password, ""],
  ["novice@players.example", "Older123", ""],
  ["demo", "Older123", "demo"],
  ["demo@players.example", password, "demo"],
])("%s is stored before the session shows, over demo's credentials with %s", async (typed, stored, kept) => {
  await StoredLogin.saveCredentials({ username: "demo", password: stored });
  // The player's data cannot be loaded, so the choice has to be made without the user name from
  // the profile.
  await sandbox.rule({ match: "player-extended", status: 503 });
  const user = UserModel.instance;
  const { saveJwtToken } = StoredLogin;
  const seenWhenStored: unknown[] = [];
  vi.spyOn(StoredLogin, "saveJwtToken").mockImplementationOnce(async (jwt) => {
    const isStored = await saveJwtToken(jwt);
    // Looks in between the writing of the token and the rest of the login. A guest who does not
    // yet count as logged in shows that the session appears only after the token is stored.
    seenWhenStored.push(user.visitor.value, StoredLogin.wasLoggedIn());
    return isStored;
  });
  await user.login(typed, password);
  expect([seenWhenStored, (await StoredLogin.credentials()).username]).toEqual([["guest", false], kept]);
  await expect.poll(dialogs).toBe(1);
});

test("pending terms stay with their player", async () => {
  const user = UserModel.instance;
  const pendingAfterLogin = async (userName: string) => {
    await user.logout();
    await user.login(userName, password);
    return !user.newTerms.termsAccepted.value;
  };
  // Demo logs in on the same `UserModel` right after newterms, so a mark left over from that
  // player would make the second entry true.
  expect([await pendingAfterLogin("newterms"), await pendingAfterLogin("demo")]).toEqual([true, false]);
  expect([
    await pendingAfterLogin("newterms"),
    await user.newTerms.acceptTerms(),
    user.newTerms.termsAccepted.value,
  ]).toEqual([true, "accepted", true]);
  // Another logout and login must not bring back terms that were accepted, so the mark follows the
  // platform's answer at each login.
  expect(await pendingAfterLogin("newterms")).toBe(false);
});
