/*
 * Checks the app as an installed one, whose service worker keeps its files in a cache. The
 * `server` fixture serves releases and can be changed in mid-test: made unreachable, given other
 * headers or moved on to the next release. Tests that rely on the cache first wait for the worker
 * to control the page, then change the server, and finally read the cache or the entry script to
 * see what took effect.
 */
import type { Page } from "@playwright/test";
import { test as journey, expect } from "./drivers/journey";
import { serveReleases } from "./drivers/releases";

const test = journey.extend<{ server: Awaited<ReturnType<typeof serveReleases>> }>({
  // Starts one server for a test that asks for it and closes it afterwards, so a changed release
  // or header does not reach the next test.
  server: async ({ baseURL }, provide) => {
    const server = await serveReleases(baseURL!);
    await provide(server);
    server.close();
  },
});
test.use({ serviceWorkers: "allow" });

const untilKept = (page: Page) =>
  expect
    .poll(() => page.evaluate(() => navigator.serviceWorker.controller?.state), { timeout: 60_000 })
    .toBe("activated");

/**
 * Lists the paths in the app's cache without their origin. It runs in the page, so it sees the
 * cache of whichever origin the page is on.
 */
const keptPaths = (page: Page) =>
  page.evaluate(async () => (await (await caches.open("app-files")).keys()).map(({ url }) => new URL(url).pathname));

/**
 * The entry script's name differs between releases, so it tells which release the open page is
 * running.
 */
const entryOf = async (page: Page) => (await page.locator("script[type=module]").first().getAttribute("src"))!;

test("the manifest names the brand and its icons", async ({ app, page }) => {
  await app.open();
  const address = await page.locator("link[rel=manifest]").getAttribute("href");
  const manifest = await (await page.request.get(address!)).json();
  expect(manifest).toMatchObject({ name: "Marleth", display: "standalone", theme_color: "#ba0d00" });
  for (const { src } of manifest.icons)
    expect((await page.request.get(src)).headers()["content-type"]).toBe("image/png");
});

test("the app starts without its server, and keeps no answer of a service", async ({ app, page, server }) => {
  await app.open(server.origin);
  await untilKept(page);
  await app.open(server.origin);
  // The first release fetches the screens that nobody has opened after it has taken over.
  await expect.poll(async () => (await keptPaths(page)).join(), { timeout: 60_000 }).toContain("/login-screen");
  // The worker controls this origin, yet the address is no page of the app. It must get the
  // server's answer and not the kept start page, so the app's root element is absent.
  await page.goto(`${server.origin}/control/routes`);
  await expect(page.locator("#app")).toHaveCount(0);
  // Leaves out the app's own assets and pictures. An answer of a service that had been kept would
  // show up beside the two expected files.
  const foreign = (await keptPaths(page)).filter((path) => !/^\/(assets|pictures)\//.test(path));
  expect(foreign.toSorted()).toEqual(["/index.html", "/last-release.json"]);

  server.isReachable = false;
  // The address was not opened before, so offline it has to start from the kept index page.
  await app.open(`${server.origin}/casino`);
  await expect(page.locator("#splash")).toBeHidden();
});

test("a changed security policy reaches a returning player without a release", async ({ app, page, server }) => {
  await app.open(server.origin);
  await untilKept(page);
  // Changes a header alone and leaves the release as it is, so a check that compares releases
  // would not notice it.
  server.headers = { "content-security-policy": "img-src * data: blob:" };
  await app.open(server.origin);
  const keptPolicy = () =>
    page.evaluate(async () => (await caches.match("/index.html"))?.headers.get("content-security-policy"));
  await expect.poll(keptPolicy, { timeout: 60_000 }).toBe("img-src * data: blob:");
});

test("a new release takes over at the next start or by a forced update, and the open page keeps its files", async ({
  app,
  page,
  sandbox,
  server,
}) => {
  test.slow(); // It downloads the whole app three times.
  await app.open(server.origin);
  await untilKept(page);
  // A browser that has just started looks for no update until a page has come to rest, or for a minute.
  await page.goto(`${server.origin}/notices.txt`);
  // The result is dropped because a worker registration cannot be handed from the page to the
  // test.
  await page.evaluate(() => navigator.serviceWorker.ready.then((worker) => worker.update()).then(() => undefined));
  await app.open(server.origin);
  // Remembered to ask for this file again once the next release has been kept.
  const firstEntry = await entryOf(page);

  server.isCopying = true;
  server.release = 2;
  // Asked anew each time: a request joins a check that is under way, which may have seen the old release.
  const keptRelease = () =>
    page.evaluate(async () => {
      // A failed check is swallowed, since the poll asks again anyway.
      await (await navigator.serviceWorker.ready).update().catch(() => undefined);
      return (await (await caches.match("/last-release.json"))?.json())?.entry;
    });
  await expect.poll(keptRelease, { timeout: 90_000 }).toContain("/index2");
  // The open page still runs the first release. Its files must stay available although the cache
  // already names the second.
  expect(await page.evaluate(async (address) => (await fetch(address)).status, firstEntry)).toBe(200);

  // The flags come after the second release is kept, so the start below runs that release and
  // shows the dialog that demands an update.
  await sandbox.flag("requiredBuildNumberAndroid", 2);
  await sandbox.flag("forceUpdate", true);
  await app.open(server.origin);
  expect(await entryOf(page)).toContain("/index2");

  await keptRelease(); // No check is under way when the next release comes.
  server.release = 3;
  // Awaited from before the tap, because the tap itself leads to the reload.
  const restarted = page.waitForEvent("load", { timeout: 90_000 });
  await app.dialog.getByRole("button", { name: "Actualizează" }).click();
  await restarted;
  expect(await entryOf(page)).toContain("/index3");
  // Looks for names with a 1, eight further characters and an extension, the pattern of the first
  // release's files. None may remain once the third release runs.
  expect((await keptPaths(page)).filter((path) => /1[\w-]{8}\.\w+$/.test(path))).toEqual([]);
});
