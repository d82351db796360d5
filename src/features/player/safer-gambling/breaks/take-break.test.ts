import { firstValueFrom, Subject } from "rxjs";
import { expect, test, vi } from "vitest";
import { RemoteConfig } from "#/config";
import { PlexeonRestApiDataProvider } from "#/features/content";
import { checkPassword } from "#/features/player/login";
import { NavigatorService } from "#/navigation";
import { StoredLogin, UserRestApiDataProvider } from "#/session";
import { logIn, withSandbox } from "#test";
import { takeBreak } from "./take-break";

const sandbox = withSandbox({ at: Date.parse("2026-12-21T10:00:00Z"), stopped: true });
const status = async () => (await sandbox.read<{ demo: { status: string } }>("accounts")).demo.status;

test("a time-out is measured from the platform's clock, and ends the session", async () => {
  const user = await logIn();
  await takeBreak({ isPause: true, value: 3 });
  expect((await sandbox.calls("player/time-out"))[0]!.body).toEqual({ excludedUntil: "2026-12-24T10:00:00.000Z" });
  expect([user.visitor.value, await status()]).toEqual(["guest", "timedOut"]);
});

test.each([
  ["is refused", { status: 400 }, ["player", "active"]],
  ["does not arrive", { status: 503, times: 2 }, ["player", "active"]],
  ["is taken, but its answer is lost", { cut: true }, ["guest", "selfExcluded"]],
])("a break that %s ends as the platform has it, with one dialog", async (_what, fault, outcome) => {
  await RemoteConfig.instance.initialise();
  const user = await logIn();
  await StoredLogin.saveCredentials({ username: "demo", password: user.password });
  await sandbox.rule({ match: "player/self-exclude", ...fault });
  await takeBreak({ isPause: false, value: 1 });
  expect([user.visitor.value, await status()]).toEqual(outcome);
  expect(NavigatorService.instance.open.value).toMatchObject([{ kind: "dialog" }]);
});

test.each([
  ["under it", () => undefined],
  ["just before it", () => UserRestApiDataProvider.instance.getContactPreferences()],
])("a break is not lost to a session that expired %s", async (_when, beginRenewal) => {
  await RemoteConfig.instance.initialise();
  const user = await logIn();
  await StoredLogin.saveCredentials({ username: "demo", password: user.password });
  await sandbox.run("expire-sessions");
  await beginRenewal();
  await takeBreak({ isPause: false, value: 1 });
  expect([user.visitor.value, await status()]).toEqual(["guest", "selfExcluded"]);
});

test("a time-out that outlasts its player's session is not sent for the next player", async () => {
  const user = await logIn();
  const clock = new Subject<Date>();
  vi.spyOn(PlexeonRestApiDataProvider.instance, "getCurrentServerTime").mockReturnValue(firstValueFrom(clock));
  const taking = takeBreak({ isPause: true, value: 3 });
  await user.logout();
  await logIn("novice");
  clock.next(new Date());
  await taking;
  expect([user.visitor.value, await sandbox.calls("player/time-out")]).toEqual(["player", []]);
});

test("the login that checks a password may end the older session, so the break goes with the new token", async () => {
  const user = await logIn();
  user.password = "";
  await sandbox.run("single-session");
  expect(await checkPassword("Demo1234!")).toBe(true);
  await takeBreak({ isPause: true, value: 3 });
  expect([await status(), await sandbox.calls("player/time-out")]).toMatchObject(["timedOut", { length: 1 }]);
});
