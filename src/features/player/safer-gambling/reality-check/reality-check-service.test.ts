import { firstValueFrom } from "rxjs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { RemoteConfig } from "#/config";
import { resetInstances } from "#/core";
import { NavigatorService } from "#/navigation";
import { appLifecycleSubject } from "#/platform";
import { StoredLogin, UserModel, UserRestApiDataProvider } from "#/session";
import { logIn, withSandbox } from "#test";
import { RealityCheckService, startRealityCheck } from "./reality-check-service";

const sandbox = withSandbox();
const pass = (minutes: number) => vi.advanceTimersByTime(minutes * 60_000);
const dialogs = () => NavigatorService.instance.open.value.filter(({ name }) => name === "realityCheckDialog");
/** The minutes that each open reminder tells. */
const shown = () => dialogs().map(() => RealityCheckService.instance.elapsedHours.value * 60);

beforeEach(async () => {
  await RemoteConfig.instance.initialise();
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "performance"] });
  startRealityCheck();
  await logIn();
});
afterEach(() => void vi.useRealTimers());

test("only time in the foreground counts, and an open reminder counts on", () => {
  pass(59);
  appLifecycleSubject.next("paused");
  pass(30);
  appLifecycleSubject.next("resumed");
  pass(0.9);
  expect(shown()).toEqual([]);
  pass(0.1);
  expect(shown()).toEqual([60]);
  pass(60);
  expect(shown()).toEqual([120]);
});

test("it stays on top of what the app opens or closes by itself", () => {
  const navigator = NavigatorService.instance;
  navigator.show({ kind: "page", View: () => null });
  pass(60);
  navigator.showHome();
  navigator.show({ kind: "dialog", View: () => null });
  expect(navigator.top.value?.name).toBe("realityCheckDialog");
});

test("it comes again however it was closed, goes with the player, and starts anew for the next", async () => {
  pass(60);
  dialogs()[0]!.close();
  await Promise.resolve();
  pass(60);
  expect(shown()).toEqual([120]);
  await UserModel.instance.logout();
  pass(90);
  expect(shown()).toEqual([]);
  await logIn();
  pass(60);
  expect(shown()).toEqual([60]);
});

test("a silent renewal keeps the clock running", async () => {
  const user = UserModel.instance;
  await StoredLogin.saveCredentials({ username: "demo", password: user.password });
  pass(50);
  await sandbox.run("expire-sessions");
  await UserRestApiDataProvider.instance.getContactPreferences();
  expect(await user.autoLogin()).toBe(true);
  pass(10);
  expect(shown()).toEqual([60]);
});

test("the time and an unanswered reminder outlast a reload", async () => {
  async function reload() {
    appLifecycleSubject.next("paused");
    resetInstances();
    appLifecycleSubject.next("resumed");
    await RemoteConfig.instance.initialise();
    startRealityCheck();
    await UserModel.instance.autoLogin();
    await firstValueFrom(UserModel.instance.sessionReady);
  }
  pass(40.1);
  await reload();
  pass(19.9);
  expect(shown()).toEqual([60]);
  await reload();
  expect(shown()).toEqual([60]);
  dialogs()[0]!.close();
  await Promise.resolve();
  await reload();
  expect(shown()).toEqual([]);
});
