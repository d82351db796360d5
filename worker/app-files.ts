import type { Release } from "./release";

declare const RELEASE: Release;

const release = RELEASE;
/**
 * The page of the newest release that is whole, whichever worker is asked for it. So a new worker can wait until the app
 * is closed. Replacing a busy one (`skipWaiting`) can hang in Chromium for minutes, and with it a page that is loading.
 */
const pageKey = "/index.html";
const lastReleaseKey = "/last-release.json";
const openStore = () => caches.open("app-files");
/** Leaves the browser's other connections to the running app. */
const parallelDownloads = 3;

function belongsTo(owner: Release, { pathname, searchParams }: URL) {
  if (pathname.startsWith("/pictures/")) return searchParams.get("v") === owner.pictures;
  return pathname === pageKey || pathname in owner.ahead || pathname in owner.onUse;
}

/** Services, the sandbox's control page and files are the server's; every other address shows the app. */
const showsApp = (path: string) =>
  !/^\/(services|control|assets|pictures|tracker\.html|\.well-known)(\/|$)|\.(js|json|png|txt|xml|pdf|webmanifest)$/.test(
    path,
  );

/** A server may answer a missing file with the app's page, which must not be kept under that name. */
const isFile = (response: Response) =>
  response.status === 200 && !response.headers.get("content-type")?.includes("html");

/** A file that the server was still receiving when it sent it is too short. */
async function isWhole(address: string, response: Response) {
  const { pathname } = new URL(address, location.origin);
  const size = release.ahead[pathname] ?? release.onUse[pathname];
  return isFile(response) && (size === undefined || (await response.clone().blob()).size >= size);
}

async function keep(store: Cache, address: string, response: Response) {
  // The browser's cache would hold on to half a file for a year.
  const file = (await isWhole(address, response)) ? response : await fetch(address, { cache: "reload" });
  if (!(await isWhole(address, file))) throw new Error(`${address} is not there yet (${file.status}).`);
  await store.put(address, file);
}

async function download(store: Cache, address: string) {
  if (await store.match(address, { ignoreVary: true })) return;
  await keep(store, address, await fetch(address, { priority: "low" }));
}

async function downloadAll(store: Cache, addresses: string[]) {
  const queue = addresses.values();
  const lane = async () => {
    for (const address of queue) await download(store, address);
  };
  await Promise.all(Array.from({ length: parallelDownloads }, lane));
}

/** Past the browser's cache, for the page's headers hold the security policy, which changes without a release. */
async function fetchPage() {
  const page = await fetch("/", { cache: "reload" });
  const text = await page.clone().text();
  if (!text.includes(release.entry) || !text.includes("</html>")) throw new Error("The page is another release's.");
  return page;
}

/**
 * An update is all or nothing: after a failure the old release stays, and the next try goes on where this one stopped.
 * The first release replaces nothing, so it takes over as soon as it can start the app, and fetches the rest then.
 */
async function install(isUpdate: boolean) {
  const store = await openStore();
  const page = await fetchPage();
  await downloadAll(store, isUpdate ? Object.keys(release.ahead) : release.atStart);
  await store.put(pageKey, page);
  await dropOlderReleases(store).catch(() => undefined);
}

/** The release before this one keeps its files: a page that it started may still be open. */
async function dropOlderReleases(store: Cache) {
  const last = (await (await store.match(lastReleaseKey))?.json()) as Release | undefined;
  if (last?.id === release.id) return;
  for (const request of await store.keys()) {
    const address = new URL(request.url);
    if (!belongsTo(release, address) && !(last && belongsTo(last, address))) await store.delete(request);
  }
  await store.put(lastReleaseKey, new Response(JSON.stringify(release)));
}

/** Damaged or refused storage only means that the network is asked. */
const stored = (request: Request | string) => caches.match(request, { ignoreVary: true }).catch(() => undefined);

async function fileFor(event: FetchEvent) {
  const kept = await stored(event.request);
  if (kept) return kept;
  const response = await fetch(event.request);
  if (isFile(response) && belongsTo(release, new URL(event.request.url))) {
    const copy = response.clone();
    event.waitUntil(openStore().then((store) => keep(store, event.request.url, copy)));
  }
  return response;
}

/** Keeps the app's own files, and nothing else, so that it starts without the network. */
export function keepAppFiles(worker: ServiceWorkerGlobalScope) {
  worker.addEventListener("install", (event) => event.waitUntil(install(worker.registration.active !== null)));
  worker.addEventListener("activate", (event) => event.waitUntil(worker.clients.claim()));

  worker.addEventListener("fetch", (event) => {
    const { request } = event;
    const { origin, pathname } = new URL(request.url);
    if (request.method !== "GET" || origin !== worker.origin) return;
    if (/^\/(assets|pictures)\//.test(pathname)) event.respondWith(fileFor(event));
    else if (request.mode === "navigate" && showsApp(pathname))
      event.respondWith(stored(pageKey).then((page) => page ?? fetch(request)));
  });

  // Sent after each start. A first visit loads its pictures and texts before there is a worker to see them,
  // and may end before the rest of the release has come. The page is renewed for the next start.
  worker.addEventListener("message", (event) => {
    const { loaded = [] } = event.data as { loaded?: string[] };
    const own = loaded.filter(
      (address) => address.startsWith(`${worker.origin}/`) && belongsTo(release, new URL(address)),
    );
    const complete = (store: Cache) =>
      Promise.allSettled([
        fetchPage().then((page) => store.put(pageKey, page)),
        ...own.map((address) => download(store, address)),
        downloadAll(store, Object.keys(release.ahead)),
      ]);
    event.waitUntil(openStore().then(complete));
  });
}
