/*
 * Follows messages from their arrival to the player: in the inbox, as a push in the open app, as a
 * push while the page is hidden, and through the service worker when no page is open. The sandbox
 * sends the messages, and the tests move the app's clock to make timed steps happen. Helpers drag
 * cards away, pretend that the page is hidden and count the pushes kept in IndexedDB. The service
 * worker part speaks the DevTools protocol, so it needs a Chromium browser.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./drivers/journey";

const cards = (page: Page) => page.getByTestId(/^NotificationItemCard/);

/**
 * Drags the card at a position to the right, as a finger would. It is grabbed 20 pixels from its
 * left edge and let go at 320, in several steps so that the app sees movement and not one leap.
 */
async function swipeAway(page: Page, at: number) {
  await cards(page)
    .nth(at)
    .hover({ position: { x: 20, y: 50 } });
  // Measured after the hover, which may have scrolled the list. The card was grabbed 50 pixels
  // below its top, so moving to y + 50 keeps the drag level.
  const { y } = (await cards(page).nth(at).boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(320, y + 50, { steps: 4 });
  await page.mouse.up();
}

/**
 * Looks straight into the app's database. Opening it without a version takes the one that exists,
 * so the count does not set off an upgrade.
 */
const countKeptPushes = (page: Page) =>
  page.evaluate(
    () =>
      new Promise((done) => {
        const opening = indexedDB.open("push");
        opening.onsuccess = () => {
          const counting = opening.result.transaction("records").objectStore("records").count();
          counting.onsuccess = () => done(counting.result);
        };
      }),
  );

test("messages are read, swiped away, brought back and deleted", async ({ app, page, sandbox }) => {
  await app.logIn();
  const entry = (await app.menu()).getByRole("button", { name: /Notificări/ });
  await expect(entry).toContainText("3");
  await sandbox.run("message");
  // The new message has to show up by the passing of time alone, without a tap or a reload.
  await app.wait(10_000);
  await expect(entry).toContainText("4");
  await entry.click();

  await expect(cards(page).first()).toContainText("Necitit");
  await cards(page).first().click();
  await expect(cards(page).first()).not.toContainText("Necitit");

  // The offer to undo lasts for as long as the clock stands. The jump is too short to time out a request under way.
  await app.pauseIn(30_000);
  await expect(cards(page)).toHaveCount(6);
  // Takes the second card, so that the undo also has to put it back in its old place: the same
  // position is read again below.
  await swipeAway(page, 1);
  await expect(cards(page)).toHaveCount(5);
  await page.getByRole("button", { name: "ANULEAZĂ", exact: true }).click();
  await expect(cards(page).nth(1)).toContainText("Am mărit cotele la derby-ul etapei");
  await swipeAway(page, 0);
  // Time runs on beyond the offer to undo, which makes the second swipe final.
  await page.clock.resume();
  await app.wait(4000);
  // Two cards were swiped but one was brought back, so a single deletion may reach the server.
  await expect.poll(() => sandbox.calls("DELETE pgapi")).toHaveLength(1);

  await page.getByRole("button", { name: /Șterge/ }).click();
  await page.getByTestId("deleteAllNotificationsDialogButtonKey").click();
  // Of six cards one was already deleted. The remaining five go one request each, which makes six
  // in all.
  await expect.poll(() => sandbox.calls("DELETE pgapi")).toHaveLength(6);
  await expect(page.getByText("Ura! Ești la curent cu tot.")).toBeVisible();
});

const setHidden = (page: Page, value: boolean) =>
  page.evaluate((isHidden) => {
    // Defined on the document itself, where it hides the browser's own value. It must stay
    // configurable, or the second call could not set it back. The browser sends no event for this,
    // so the next line does.
    Object.defineProperty(document, "hidden", { value: isHidden, configurable: true });
    document.dispatchEvent(new Event("visibilitychange"));
  }, value);

test.describe("with leave to notify", () => {
  test.beforeEach(async ({ page }) => {
    // Some browsers without a window refuse notifications whatever they are told.
    await page.addInitScript(() => Object.defineProperty(Notification, "permission", { value: "granted" }));
  });

  test("a push opens its page, and one that came in the background waits for the return", async ({
    app,
    page,
    sandbox,
  }) => {
    await app.logIn();
    // The push waits for both of these calls, because an app that is still setting itself up might
    // not receive it.
    await expect.poll(() => sandbox.calls("push/v1/messages")).toHaveLength(1);
    await expect.poll(() => sandbox.outbox("crm-link")).toHaveLength(1);

    await sandbox.run("push", { url: "/notificationAppRoute" });
    await page.getByRole("button", { name: "Profită acum!" }).click();
    await expect(app.screen("notificationRoute")).toBeVisible();

    await app.wait(2000);
    await setHidden(page, true);
    await sandbox.run("push", { title: "Cât ai lipsit" });
    // Proves that the push arrived while the page was hidden. Without this wait, the missing
    // dialog below could just mean that nothing had come yet.
    await expect.poll(() => countKeptPushes(page)).toBe(1);
    await expect(app.dialog).toHaveCount(0);
    await setHidden(page, false);
    await expect(app.dialog).toContainText("Cât ai lipsit");
    // This push carried no address, so its button only confirms instead of leading somewhere.
    await expect(page.getByTestId("pushButtonKey")).toHaveText("OK");
  });
});

test.describe("with the service worker", () => {
  test.use({ serviceWorkers: "allow" });

  test("the system announces a push, and a tap on it starts the app with that message", async ({
    app,
    page,
    context,
    baseURL,
  }) => {
    await app.logIn();
    // There is no controller until a worker has taken over the page, hence the optional access and
    // the long wait.
    await expect
      .poll(() => page.evaluate(() => navigator.serviceWorker.controller?.state), { timeout: 60_000 })
      .toBe("activated");
    const device = await context.newCDPSession(page);
    // The listener must be in place before the domain is enabled, as that is what reports the
    // existing registrations. An event with an empty list is passed over.
    const registered = new Promise<string>((done) =>
      device.on(
        "ServiceWorker.workerRegistrationUpdated",
        ({ registrations: [own] }) => own && done(own.registrationId),
      ),
    );
    await device.send("ServiceWorker.enable");
    const registrationId = await registered;
    const worker = context.serviceWorkers()[0]!;

    await page.goto("about:blank");
    // With no window left under the worker's control, the push cannot be handed to a running app.
    await expect.poll(() => worker.evaluate("clients.matchAll().then((all) => all.length)")).toBe(0);
    // The address in the data has to survive the whole way: from the payload into the
    // notification, from there into the address that the tap opens, and then into the started app.
    const message = { notification: { title: "Cât ai lipsit", body: "Vezi" }, data: { url: "/faqAppRoute" } };
    const data = JSON.stringify({ fcmMessageId: "7", ...message });
    // A browser without a window may show no notification, and only a real tap may open a window: the journey stands in.
    await worker.evaluate(`registration.showNotification = async (title, options) => {
      self.shown = { title, ...options, close() {} };
    }`);
    await device.send("ServiceWorker.deliverPushMessage", { origin: baseURL!, registrationId, data });
    await expect.poll(() => worker.evaluate("self.shown?.title")).toBe("Cât ai lipsit");
    // The function that would open a window now resolves the promise, so the address it is given
    // becomes the result. The tap is a plain event made to look like a notification click. It
    // needs its own `waitUntil`, since the built-in one throws for events that a script
    // dispatches.
    const address = await worker.evaluate<string>(`new Promise((opened) => {
      clients.openWindow = opened;
      const tap = { notification: shown, waitUntil() {} };
      dispatchEvent(Object.assign(new ExtendableEvent("notificationclick"), tap));
    })`);
    await app.open(address);
    await page.getByRole("button", { name: "Profită acum!" }).click();
    await expect(app.screen("faqRoute")).toBeVisible();
  });
});
