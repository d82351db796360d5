/*
 * Runs the push service in a stubbed browser, once with the permission granted and once denied.
 * Both tests end by comparing the stored switch with the number of open event streams.
 */
import { expect, test, vi } from "vitest";
import { NavigatorService } from "#/navigation";
import { appLifecycleSubject } from "#/platform";
import { logIn, withSandbox } from "#test";
import { PushNotificationService } from "./push-notification-service";

const sandbox = withSandbox();
const patiently = { timeout: 10_000 };

/**
 * The returned set holds just the streams open now: constructing one adds it, closing it takes it
 * out.
 */
function inBrowser(permission: NotificationPermission) {
  const streams = new Set<object>();
  vi.stubGlobal("Notification", { permission, requestPermission: () => Promise.resolve(permission) });
  vi.stubGlobal(
    "EventSource",
    class {
      constructor() {
        streams.add(this);
      }
      close = () => streams.delete(this);
    },
  );
  return streams;
}

test("switching off unlinks the token that was linked, and lasts beyond the next login", async () => {
  const [streams, push] = [inBrowser("granted"), PushNotificationService.instance];
  push.start();
  const user = await logIn();
  await expect.poll(() => sandbox.outbox("crm-link"), patiently).toHaveLength(1);
  expect(streams.size).toBe(1);

  await push.setPushNotificationStatus(false, true);
  const { tokens, user_id } = (await sandbox.outbox("crm-link"))[0]!;
  await expect.poll(() => sandbox.outbox("crm-unlink"), patiently).toMatchObject([{ tokens, user_id }]);

  await user.logout();
  await logIn();
  // Coming back to the foreground would open a stream again, were the stored switch not false.
  appLifecycleSubject.next("resumed");
  expect([push.status, streams.size]).toEqual([false, 0]);
});

test("a refused permission stores nothing, and says where to allow it", async () => {
  const [streams, push] = [inBrowser("denied"), PushNotificationService.instance];
  // Not awaited, since the call itself waits for the help dialog that the next line looks for.
  void push.setPushNotificationStatus(true, true);
  await expect.poll(() => NavigatorService.instance.top.value?.kind, patiently).toBe("dialog");
  expect([push.status, streams.size]).toEqual([undefined, 0]);
});
