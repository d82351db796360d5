import { setTimeout as sleep } from "node:timers/promises";
import { beforeEach, expect, test, vi } from "vitest";
import { RemoteConfig } from "#/config";
import { resetInstances } from "#/core";
import { BalanceModel } from "#/features/wallet";
import { NavigatorService } from "#/navigation";
import { appLifecycleSubject, connectivitySubject } from "#/platform";
import { StoredLogin, UserModel } from "#/session";
import { AppLanguageModel, AppLocale } from "#/texts";
import { logIn, withSandbox } from "#test";
import { WheelOfFortuneHttpRequestHandler } from "../service/wheel-of-fortune-http-request-handler";
import { WheelPlayer } from "../service/wheel-player";
import { WheelOfFortuneButtonModel } from "./wheel-of-fortune-button-model";

const sandbox = withSandbox();
const page = (name: string) => NavigatorService.instance.show({ kind: "page", name, View: () => null });
const isShown = () => WheelOfFortuneButtonModel.instance.shownOffer.value !== undefined;

const watchQuestions = () => {
  const api = WheelOfFortuneHttpRequestHandler.prototype;
  const parts = (["getCurrentDesign", "getCurrentWheel", "getSpinDetails", "isClientEligibleForSpin"] as const).map(
    (part) => vi.spyOn(api, part),
  );
  return [vi.spyOn(WheelPlayer, "load"), ...parts] as const;
};
let questions: ReturnType<typeof watchQuestions>;

/** Moves the clock on from one turn of the button to the next, but never under a question. Counts the questions. */
async function pass(seconds: number) {
  const [{ mock }] = questions;
  const before = mock.calls.length;
  for (let passed = 0; passed < seconds; passed += 10) {
    vi.advanceTimersByTime(10_000);
    for (const question of questions) await Promise.all(question.mock.results.map(({ value }) => value as unknown));
    await sleep(0);
  }
  return mock.calls.length - before;
}

async function start() {
  await RemoteConfig.instance.initialise();
  await UserModel.instance.autoLogin();
  page("home");
  WheelOfFortuneButtonModel.instance.init();
}

async function renewSession() {
  const user = UserModel.instance;
  await StoredLogin.saveCredentials({ username: "demo", password: user.password });
  await sandbox.run("expire-sessions");
  expect(await user.getContactPreferences()).toBe(true);
}

beforeEach(async () => {
  questions = watchQuestions();
  vi.useFakeTimers({
    toFake: ["Date", "setTimeout", "clearTimeout", "setInterval", "clearInterval"],
    now: new Date(2026, 8, 14, 23, 50),
  });
  await logIn();
  await start();
});

test.each<[string, () => unknown]>([
  ["a login", () => UserModel.instance.logout().then(() => logIn())],
  ["a deposit", () => BalanceModel.instance.moneyMoved("deposit")],
  ["a visit to the wheel", () => page("luckyWheelRoute").close()],
  ["a change of language", () => AppLanguageModel.instance.changeLanguage(AppLocale.en)],
  ["a return to the app", () => appLifecycleSubject.next("resumed")],
  ["midnight", () => pass(190)],
])("a service that fails is asked after growing pauses, until %s ends them", async (_, happen) => {
  await sandbox.rule({ match: "check-spin-availability", status: 503, times: 6 });
  expect(await pass(400)).toBe(6);
  await happen();
  expect([await pass(20), isShown(), await pass(100)]).toEqual([1, true, 0]);
});

test.each([
  ["without a network", (isAway: boolean) => connectivitySubject.next(!isAway)],
  ["while the app is in the background", (isAway: boolean) => appLifecycleSubject.next(isAway ? "paused" : "resumed")],
])("%s nothing is asked, and soon after it the button appears", async (_, goAway) => {
  goAway(true);
  expect(await pass(300)).toBe(0);
  goAway(false);
  expect([await pass(20), isShown()]).toEqual([1, true]);
});

test.each<[string, boolean, () => unknown]>([
  ["a deposit", true, () => BalanceModel.instance.moneyMoved("deposit")],
  ["a silent renewal of the session", true, renewSession],
  ["a restart", false, () => (resetInstances(), start())],
  ["another player's login", false, () => UserModel.instance.logout().then(() => logIn("collector"))],
  ["a change of language", false, () => AppLanguageModel.instance.changeLanguage(AppLocale.en)],
])("after a tap, its visit to the wheel and %s the button appears today: %s", async (_, appears, happen) => {
  await pass(10);
  WheelOfFortuneButtonModel.instance.press();
  await pass(10);
  expect(NavigatorService.instance.top.value?.name).toBe("luckyWheelRoute");
  NavigatorService.instance.pop();
  await happen();
  await pass(20);
  expect(isShown()).toBe(appears);
  await pass(600);
  expect(isShown()).toBe(true);
});
