/*
 * Plays whole sessions through UserModel against a sandbox that stands in for the platform:
 * logins, logouts, profile, language, terms, consents, passwords and exclusion. A rule makes a
 * coming request fail, wait or lose its answer; the test then looks at the model, at the requests
 * that were sent and at the screens left open. Going from "paused" to "resumed" imitates the
 * player's return to the app, which sets off another try of what is still unanswered. Rules have
 * to be in place before the request that they are meant for.
 */
import { delay } from "#/core";
import { expect, test, vi } from "vitest";
import { RemoteConfig } from "#/config";
import { NavigatorService } from "#/navigation";
import { appLifecycleSubject } from "#/platform";
import { AppLanguageModel, AppLocale } from "#/texts";
import { logIn, withSandbox } from "#test";
import { UserRestApiDataProvider } from "./account/user-rest-api-data-provider";
import { AutoExclusionRestApiDataProvider } from "./eligibility/exclusion-registry";
import { StoredLogin } from "./login/stored-login";
import { UserConsent } from "./records/user-consent";
import { UserModel } from "./user-model";

/**
 * The sandbox's clock stands still, so an answer delayed by 1000 ms arrives when a test advances
 * the clock by that much.
 */
const sandbox = withSandbox({ stopped: true, at: Date.parse("2026-08-31T10:00:00+03:00") });
/**
 * What is open, by route name. A layer without a name shows its kind, which is why dialogs appear
 * as "dialog".
 */
const layers = () => NavigatorService.instance.open.value.map(({ name, kind }) => name ?? kind);
/**
 * The filter on the address leaves out other PUT requests, such as those for the contact
 * preferences.
 */
const profileUpdates = async () =>
  (await sandbox.calls("PUT pgapi")).filter(({ address }) => address.endsWith("/player")).map(({ body }) => body);

// The second case is an answer that succeeds but holds no profile. It must count as a failure too,
// and not replace the loaded profile with an empty one.
test.each([{ status: 503 }, { body: {} }])("a profile answer %j keeps profile and language", async (failure) => {
  const user = await logIn("english");
  // The login itself leads to this update. Waiting for it keeps the failure set next from hitting
  // it.
  await expect.poll(profileUpdates).toMatchObject([{ player: { locale: "en-US", city: "București" } }]);
  await sandbox.rule({ match: "player-extended", ...failure });
  expect(await user.getPlayerData(true)).toBe(false);
  expect([user.profile.value.userName, AppLanguageModel.instance.appLocale.value]).toEqual(["english", AppLocale.en]);
});

test("before the profile is there nothing is sent for it, and after a logout it is dropped", async () => {
  const user = UserModel.instance;
  // Two delayed answers: one for the request that the login makes, one for the explicit call
  // below.
  await sandbox.rule({ match: "player-extended", times: 2, delay: 1000 });
  await user.login("newterms", "Demo1234!");
  const late = user.getPlayerData(true);
  expect(await user.updatePlayer("en-US", "locale")).toBe(false);
  await expect.poll(() => sandbox.calls("player-extended")).toHaveLength(2);
  await user.logout();
  // Both answers arrive after the logout. They must bring back no player, open nothing and send
  // nothing.
  await sandbox.run("advance", { ms: 1000 });
  expect([await late, user.playerId.value, layers(), await profileUpdates()]).toEqual([false, "", [], []]);
});

test("a language chosen while the profile is on its way holds, also for the account", async () => {
  const user = UserModel.instance;
  await sandbox.rule({ match: "player-extended", delay: 1000 });
  await user.login("demo", "Demo1234!");
  // The request has to be under way before the language changes, or the late profile could not try
  // to put the old language back.
  await expect.poll(() => sandbox.calls("player-extended")).toHaveLength(1);
  await AppLanguageModel.instance.changeLanguage(AppLocale.en);
  await sandbox.run("advance", { ms: 1000 });
  await expect.poll(profileUpdates).toMatchObject([{ player: { locale: "en-US" } }]);
  expect(AppLanguageModel.instance.appLocale.value).toBe(AppLocale.en);
});

test("a language that could not be saved is saved later, without a word", async () => {
  await logIn();
  // The login has asked for the profile already, so the failed save shows as one request more than
  // this count.
  const asked = (await sandbox.calls("player-extended")).length;
  // A rule without `times` serves one request, so the try after the return to the app succeeds.
  await sandbox.rule({ match: "player-extended", status: 503 });
  await AppLanguageModel.instance.changeLanguage(AppLocale.en);
  await expect.poll(() => sandbox.calls("player-extended")).toHaveLength(asked + 1);
  appLifecycleSubject.next("paused");
  appLifecycleSubject.next("resumed");
  await expect.poll(profileUpdates).toMatchObject([{ player: { locale: "en-US" } }]);
  expect(layers()).toEqual([]);
});

test("a language that could not be saved does not hold for the next player", async () => {
  await logIn();
  await sandbox.rule({ match: "player-extended", status: 503 });
  await AppLanguageModel.instance.changeLanguage(AppLocale.en);
  // One request belongs to the login and one to the save that fails. Logging out earlier could
  // miss the case of a pending language.
  await expect.poll(() => sandbox.calls("player-extended")).toHaveLength(2);
  await UserModel.instance.logout();
  await logIn("novice");
  await expect.poll(() => AppLanguageModel.instance.appLocale.value).toBe(AppLocale.ro);
});

test("a language chosen before the profile could be had holds", async () => {
  await sandbox.rule({ match: "player-extended", status: 503 });
  await UserModel.instance.login("demo", "Demo1234!");
  await expect.poll(() => sandbox.calls("player-extended")).toHaveLength(1);
  // Gives the failed answer time to arrive, so that the language changes after the failure and not
  // during the request, which another test covers.
  await delay(100);
  await AppLanguageModel.instance.changeLanguage(AppLocale.en);
  appLifecycleSubject.next("paused");
  appLifecycleSubject.next("resumed");
  await expect.poll(profileUpdates).toMatchObject([{ player: { locale: "en-US" } }]);
  expect(AppLanguageModel.instance.appLocale.value).toBe(AppLocale.en);
});

test("new terms hold the session's start up; terms that fail to load do not", async () => {
  // Spent by the first login, which therefore ends without a gate. The second login gets the
  // terms.
  await sandbox.rule({ match: "terms-and-conditions", status: 503 });
  await (await logIn("newterms")).logout();
  expect(layers()).toEqual([]);

  let isReady = false;
  // Not awaited, since the login helper does not finish while the gate is open.
  void logIn("newterms").then(() => (isReady = true));
  await expect.poll(layers).toEqual(["termsAndConditionsRoute"]);
  NavigatorService.instance.top.value!.close();
  await expect.poll(layers, { message: "closed unanswered, it comes back" }).toEqual(["termsAndConditionsRoute"]);
  expect(isReady).toBe(false);
  // True is the answer that ends the gate's loop; closing without a value, as above, makes it show
  // the screen again. The cast is there because the type of the top layer does not know this
  // result.
  NavigatorService.instance.top.value!.close(true as never);
  await expect.poll(() => isReady).toBe(true);
});

// Each is close to 7.0 but not the same. One ".0" after a single whole number is dropped for the
// comparison, so 7.0 becomes "7", while "7.0.0" stays whole and 70 stays "70".
test.each([70, 7.1, "7.0.0"])("the terms %j wait for a player who has accepted 7.0", async (version) => {
  await sandbox.rule({ match: "terms-and-conditions", body: { version } });
  void logIn();
  await expect.poll(layers).toEqual(["termsAndConditionsRoute"]);
});

test("new terms that could not be had at the login are shown once they have come", async () => {
  // The check at the login takes the first failure and the first repeat takes the second. The
  // player goes on without a gate until a later try succeeds.
  await sandbox.rule({ match: "terms-and-conditions", status: 503, times: 2 });
  await logIn("newterms");
  await expect.poll(() => sandbox.calls("terms-and-conditions")).toHaveLength(2);
  expect(layers()).toEqual([]);
  appLifecycleSubject.next("paused");
  appLifecycleSubject.next("resumed");
  await expect.poll(layers).toEqual(["termsAndConditionsRoute"]);
});

test("a game does not wait long for a profile whose answer is lost", async () => {
  // Set before the login, so that the waits it starts run on the fake timers. `shouldAdvanceTime`
  // keeps them moving with real time, which the polling needs.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  await sandbox.rule({ match: "player-extended", silent: true });
  const user = UserModel.instance;
  await user.login("demo", "Demo1234!");
  await expect.poll(() => sandbox.calls("player-extended")).toHaveLength(1);
  // The answer never comes, so it is the passing of time alone that lets the player into a game.
  expect(user.mayPlay.value).toBe(false);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(user.mayPlay.value).toBe(true);
});

test("terms that were accepted in another tab, or by a lost answer, wait no more", async () => {
  const user = UserModel.instance;
  await user.login("newterms", "Demo1234!");
  await expect.poll(layers).toEqual(["termsAndConditionsRoute"]);
  // The platform carries out the request, but the answer is cut off. `acceptTerms` then reads the
  // profile, finds the new version accepted there and reports success.
  await sandbox.rule({ match: "message/handle", cut: true });
  // `mayPlay` is read before the terms are accepted. The gate stays open after that too, until the
  // return to the app closes it.
  expect([user.mayPlay.value, await user.newTerms.acceptTerms()]).toEqual([false, "accepted"]);
  appLifecycleSubject.next("paused");
  appLifecycleSubject.next("resumed");
  await expect.poll(layers).toEqual([]);
  await expect.poll(() => user.mayPlay.value).toBe(true);
});

test.each(["listed", "restricted"])("the registry sends the player %s away", async (userName) => {
  const user = UserModel.instance;
  await user.login(userName, "Demo1234!");
  await expect.poll(layers).toEqual(["dialog"]);
  // The player is logged out on the platform as well, exactly once, and not merely in the app.
  expect([user.visitor.value, (await sandbox.calls("player/logout")).length]).toEqual(["guest", 1]);
});

test("the registry is asked until it has answered", async () => {
  await sandbox.rule({ match: "online-clients/validate", status: 503 });
  const asked = vi.spyOn(AutoExclusionRestApiDataProvider.instance, "getUserCnpValidationStatus");
  const user = await logIn("listed");
  // Waits until the failed question has settled. Without an answer from the registry the player
  // stays logged in and sees no dialog.
  await expect.poll(() => asked.mock.settledResults).toMatchObject([{ type: "rejected" }]);
  expect([user.visitor.value, layers()]).toEqual(["player", []]);
  appLifecycleSubject.next("paused");
  appLifecycleSubject.next("resumed");
  await expect.poll(layers).toEqual(["dialog"]);
  expect(user.visitor.value).toBe("guest");
});

test("a session that began without its profile is checked as soon as the profile can be had", async () => {
  const user = UserModel.instance;
  await sandbox.rule({ match: "player-extended", status: 503 });
  await user.login("listed", "Demo1234!");
  await expect.poll(layers).toEqual(["dialog"]);
  // The first dialog tells that the profile failed. It has to go, or the next poll would be met by
  // it and not by the registry's dialog.
  NavigatorService.instance.top.value!.close();
  await user.getPlayerData(false);
  await expect.poll(layers, { message: "the registry's dialog follows the logout" }).toEqual(["dialog"]);
  expect(user.visitor.value).toBe("guest");
});

test("a profile that failed at the login is asked for again, with no further dialog", async () => {
  const user = UserModel.instance;
  // The login uses up the first failure and the first repeat the second, so the second repeat
  // brings the profile.
  await sandbox.rule({ match: "player-extended", times: 2, status: 503 });
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  await user.login("demo", "Demo1234!");
  await expect.poll(layers).toEqual(["dialog"]);
  NavigatorService.instance.top.value!.close();
  // Spied on from here, so the login's own request is not counted. Each further 15 seconds must
  // add one finished try.
  const asked = vi.spyOn(UserRestApiDataProvider.instance, "getPlayer");
  for (const tries of [1, 2]) {
    await vi.advanceTimersByTimeAsync(15_000);
    await expect.poll(() => asked.mock.settledResults.filter(({ type }) => type === "fulfilled")).toHaveLength(tries);
  }
  expect([user.profile.value.userName, layers()]).toEqual(["demo", []]);
});

test("a refused phone number or consent is reported and changes nothing", async () => {
  const user = await logIn();
  // The consents arrive after the login has finished. Without this wait `before` could hold the
  // initial ones.
  await expect.poll(() => user.consent.value.contactPrefChannels.sms).toBe(true);
  const before = [user.profile.value, user.consent.value];
  // One refusal for the phone number and one for the consent.
  await sandbox.rule({ match: "PUT pgapi", times: 2, status: 400 });
  expect([await user.updatePlayer("+40733111222", "phone"), await user.saveUserProfile("sms", false)]).toEqual([
    false,
    false,
  ]);
  expect([user.profile.value, user.consent.value]).toEqual(before);
});

test("a consent whose answer was lost is saved all the same, and no failure is told", async () => {
  const user = await logIn();
  await expect.poll(() => user.consent.value.contactPrefChannels.sms).toBe(true);
  // The change reaches the platform and just the answer is lost, so the save has to report true
  // and open no dialog.
  await sandbox.rule({ match: "PUT pgapi", times: 1, cut: true });
  expect(await user.saveUserProfile("sms", false)).toBe(true);
  expect([user.consent.value.contactPrefChannels.sms, layers()]).toEqual([false, []]);
});

test("one consent is never saved over others that are unknown", async () => {
  // The load at the login fails, and so does the read before the first save, which therefore sends
  // nothing. The second save gets the record and sends `sms` as it stood there.
  await sandbox.rule({ match: "GET pgapi/api/portal/v1/player/contact-preferences", times: 2, status: 500 });
  const user = await logIn();
  await expect.poll(() => sandbox.calls("contact-preferences")).toHaveLength(1);
  expect([await user.saveUserProfile("email", false), await user.saveUserProfile("email", false)]).toEqual([
    false,
    true,
  ]);
  expect(await sandbox.calls("PUT pgapi")).toMatchObject([
    { body: { contactPrefChannels: { email: false, sms: true } } },
  ]);
});

test("a change starts from the platform's record, after the change before it, and outlasts a renewal", async () => {
  await RemoteConfig.instance.initialise();
  const user = await logIn();
  await user.rememberCredentials();
  await expect.poll(() => user.consent.value.contactPrefChannels.email).toBe(true);
  // Calling the provider directly changes the platform's record without the model's knowledge, as
  // another tab would.
  const otherTab = UserRestApiDataProvider.instance;
  await otherTab.updatePlayer({ ...user.profile.value, mobilePhone: "+40733111222" });
  await otherTab.updateContactReferences(UserConsent.withChannel(user.consent.value, "email", false));
  // The next request meets an ended session and needs a renewal, for which the credentials were
  // stored above.
  await sandbox.run("expire-sessions");

  await AppLanguageModel.instance.changeLanguage(AppLocale.en);
  // Started together on purpose. Each save sends the whole record, so the second must build on the
  // first, or one of the two changes would be lost.
  await Promise.all([user.saveUserProfile("sms", false), user.saveUserProfile("phone", true)]);

  expect(await otherTab.getPlayer()).toMatchObject({ mobilePhone: "+40733111222", locale: AppLocale.en });
  expect(await otherTab.getContactPreferences()).toMatchObject({
    contactPrefChannels: { email: false, sms: false, telephone: true },
  });
  expect([AppLanguageModel.instance.appLocale.value, layers()]).toEqual([AppLocale.en, []]);
});

// Each row holds the rules, the expected result and the password that must be stored afterwards.
// Undefined means that the outcome is not known: the last row also cuts the request that follows,
// so the old password stays and no dialog claims a failure.
test.each([
  ["was lost, although it is changed", [{ match: "password/change", cut: true }], true, "Other5678"],
  ["never came, as nothing was changed", [{ match: "password/change", status: 503 }], false, "Demo1234!"],
  [
    "is a no",
    [{ match: "password/change", status: 500, body: { errorMessage: "InvalidOldCred" } }],
    false,
    "Demo1234!",
  ],
  ["was lost, and so is the next", [{ match: "pgapi", cut: true, times: 2 }], undefined, "Demo1234!"],
])("a changed password whose answer %s", async (_what, rules, isChanged, stored) => {
  const user = await logIn();
  await user.rememberCredentials();
  await expect.poll(() => user.consent.value.contactPrefChannels.email).toBe(true);
  for (const rule of rules) await sandbox.rule(rule);
  expect(await user.changePassword("Demo1234!", "Other5678")).toBe(isChanged);
  expect([layers(), (await StoredLogin.credentials()).password]).toEqual([
    isChanged === false ? ["dialog"] : [],
    stored,
  ]);
});

// In the third row the link belongs to "novice" while the device has stored "demo", so the outcome
// stays unknown and the result is undefined.
test.each([
  ["was lost, although it is done", "demo", { cut: true }, true],
  ["never came", "demo", { status: 503 }, true],
  ["was lost, for a player whom the device does not know", "novice", { cut: true }, undefined],
  ["is a no", "demo", { status: 400, body: { errorMessage: "ChangePasswordTokenNotFound" } }, false],
])("a mailed link's new password whose answer %s", async (_what, player, rule, isReset) => {
  await StoredLogin.saveCredentials({ username: "demo", password: "Demo1234!" });
  const user = UserModel.instance;
  // The sandbox issues the key that a mailed link would carry. The model needs it before
  // `resetPassword` is called.
  user.passwordToken = (await sandbox.run<{ key: string }>("mail-link", { player, purpose: "reset" })).key;
  await sandbox.rule({ match: "password/reset", ...rule });
  expect([await user.resetPassword("Other5678"), layers()]).toEqual([isReset, isReset === false ? ["dialog"] : []]);
});

// Option 0 adds six months: 31 August leads to 31 February, which rolls over to 3 March 2027, as
// that February has 28 days. Option 1 adds fifty years.
test.each([
  [0, "2027-03-03T10:00:00.000"],
  [1, "2076-08-31T10:00:00.000"],
])("self-exclusion %i from 31 August lasts until %s", async (option, excludedUntil) => {
  const user = await logIn();
  // The month counts from zero, so 7 is August. The 456 milliseconds show that the time is sent
  // with its milliseconds cut to zero.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date(2026, 7, 31, 10, 0, 0, 456) });
  await user.suspendAccount(option);
  expect(await sandbox.calls("self-exclude")).toMatchObject([{ body: { excludedUntil } }]);
});

test("the checks of a registration never fail", async () => {
  const provider = UserRestApiDataProvider.instance;
  // The two rules are used in the order they were added. The 400 gives its message as the result
  // of the check, the 500 gives an empty message.
  await sandbox.rule({ match: "validate-data", status: 400, body: { message: "exists" } });
  await sandbox.rule({ match: "validate-data", status: 500, body: { message: "broken" } });
  await sandbox.rule({ match: "employee-check", status: 500 });
  const check = () => provider.validateField("Email", "a@b.ro");
  expect([...(await check()), ...(await check())].map(({ message }) => message)).toEqual(["exists", ""]);
  const isEmployee = () => provider.isUserLumoraEmployee("1850101400076");
  // The failed check counts as no employee. The second call meets no rule and gets the sandbox's
  // own answer.
  expect([await isEmployee(), await isEmployee()]).toEqual([false, true]);
});
