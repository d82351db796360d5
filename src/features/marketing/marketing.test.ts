import { expect, test, vi } from "vitest";
import { resetInstances } from "#/core";
import { FirstScreen, NavigatorService, route } from "#/navigation";
import { httpTelemetry, StorageService, telemetry } from "#/platform";
import { logIn, withSandbox } from "#test";
import { MarketingAssistantDataProvider } from "./assistant/marketing-assistant-data-provider";
import { IncomeAccessService } from "./events/income-access-service";
import { FastTrackService } from "./fast-track-service";
import { startMarketing } from "./start-marketing";

const sandbox = withSandbox();

test("the first start alone is reported to the affiliate tracker and to Facebook", async () => {
  vi.useFakeTimers({ toFake: ["Date"], now: new Date(2026, 2, 7) });
  startMarketing();
  await expect.poll(() => sandbox.outbox("affiliate")).toHaveLength(1);
  resetInstances();
  startMarketing();
  IncomeAccessService.instance.sendRegistration("17", "ana & dan");

  await expect
    .poll(() => sandbox.outbox("affiliate"))
    .toMatchObject([
      {
        EventID: "5",
        ActionDate: "3/7/2026",
        EndUserKey: "",
        ApplicationName: "ro.marleth.app",
        IPAddress: "203.0.113.7",
      },
      { EventID: "3", playerid: "17", Playername: "ana & dan" },
    ]);
  await expect.poll(() => sandbox.outbox("app-event")).toMatchObject([{ eventName: "FirstLaunch" }]);
});

test("logins and screens reach the analytics only with consent", async () => {
  telemetry.connect(httpTelemetry("telemetry.lumora.example"));
  NavigatorService.instance.show({ kind: "page", name: "home", View: () => null });
  startMarketing();
  await (await logIn()).logout();
  telemetry.setAnalyticsCollectionEnabled(true);
  await logIn();
  await expect.poll(() => sandbox.outbox("analytics")).toHaveLength(1);
  FirstScreen.instance.isShown.value = true;
  await expect.poll(() => sandbox.outbox("analytics")).toHaveLength(2);
  NavigatorService.instance.show(route("limitsRoute", { tab: 2 }));
  await expect
    .poll(() => sandbox.outbox("analytics"))
    .toMatchObject([
      { name: "login", parameters: { method: "app" } },
      { name: "screen_view", parameters: { screen_name: "/" } },
      { name: "screen_view", parameters: { screen_name: "/limitsAppRoute" } },
    ]);
});

test("a device is linked only with push switched on and a known player", async () => {
  const link = (playerId: string) =>
    FastTrackService.instance.subscribeToFastTrackPushNotification(playerId, async () => "device");
  await link("16");
  StorageService.instance.save("push_notification_status", true);
  await link("");
  await link("17");
  const tokens = [{ token: "device", channel: "android", provider: "firebase" }];
  expect(await sandbox.calls("device/link")).toMatchObject([{ body: { user_id: "17", tokens } }]);
  expect(await sandbox.outbox("crm-link")).toHaveLength(1);
});

test("the assistant gets blanks for what is not typed yet, and its failures stay silent", async () => {
  const assistant = MarketingAssistantDataProvider.instance;
  await sandbox.rule({ match: "PATCH marketing-campaigns", status: 401 });
  await assistant.confirmRegistration("ana", "ana@b.ro");
  await assistant.sendData({ username: "ana", email: "", phone: "", consent: false });
  expect(await sandbox.outbox("registration-started")).toMatchObject([{ email: " ", phone: " ", brand: "MRL" }]);
});
