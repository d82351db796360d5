import { expect, test } from "vitest";
import { appLifecycleSubject } from "#/platform";
import { logIn, withSandbox } from "#test";
import { NotificationModel } from "./notification-model";

const sandbox = withSandbox();
const patiently = { timeout: 10_000 };

async function openInbox() {
  await logIn();
  const model = NotificationModel.instance;
  await model.getNotificationList();
  return { model, ids: () => model.notificationList.value.map(({ id }) => id) };
}

test("unread messages beyond the first page cause one reload, and a new one another", async () => {
  await sandbox.run("message", { count: 25 });
  const { model } = await openInbox();
  async function poll() {
    await model.getNrOfUnreadNotifications();
    await expect.poll(() => model.isBusy.value, patiently).toBe(false);
    return (await sandbox.calls("v1/messages")).length;
  }
  expect([await poll(), await poll()]).toEqual([2, 2]);
  expect(model.nrOfUnreadNotifications.value).toBe(28);

  await model.setReadNotification(model.notificationList.value[0]!);
  await sandbox.run("message");
  expect(await poll()).toBe(3);
});

test("of two swiped messages the refused one alone comes back, and no reload shows either", async () => {
  const { model, ids } = await openInbox();
  const before = ids();
  const [first, second] = model.notificationList.value.slice(1, 3).map((message) => model.setAside(message));
  await model.getNotificationList();
  expect(ids()).toEqual(before.toSpliced(1, 2));

  await sandbox.rule({ match: "DELETE", status: 500, times: 1 });
  await first!.delete();
  await second!.delete();
  expect(ids()).toEqual(before.toSpliced(2, 1));
  expect(model.nrOfUnreadNotifications.value).toBe(2);
});

test("refusals leave a message unread, and the inbox usable", async () => {
  const { model, ids } = await openInbox();
  await sandbox.rule({ match: "v1/message/7", status: 500, times: 2 });
  await model.setReadNotification(model.notificationList.value[0]!);
  expect(model.nrOfUnreadNotifications.value).toBe(3);
  await model.deleteAll();
  expect([ids().length, model.isBusy.value]).toEqual([5, false]);
});

test("the count is asked for only in the foreground, and a logout empties the inbox", async () => {
  const model = NotificationModel.instance;
  appLifecycleSubject.next("paused");
  model.start();
  const user = await logIn();
  expect(await sandbox.calls("unread-count")).toEqual([]);
  appLifecycleSubject.next("resumed");
  await expect.poll(() => model.notificationList.value, patiently).toHaveLength(5);
  await user.logout();
  expect([model.notificationList.value, model.nrOfUnreadNotifications.value]).toEqual([[], 0]);
});
