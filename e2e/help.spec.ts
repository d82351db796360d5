/*
 * Drives the help screens of the app in a browser: terms, rules, questions, the scanned licence
 * and the chat. The `app` fixture moves through the screens, while `sandbox` stages the server's
 * answers and records the calls that arrive there. A staged answer has to stand before the step
 * that asks for it, and recorded calls are polled because they arrive in their own time. The chat
 * and the linked site page live in iframes, so their content is reached through frame locators.
 */
import { expect, test } from "./drivers/journey";

/**
 * The chat test answers this origin itself through a route, so opening a link to it needs no
 * network.
 */
const supplierSite = "https://www.chat-supplier.example";

test("new terms block the app: declining logs out, accepting frees it", async ({ app, page, sandbox }) => {
  const terms = app.screen("termsAndConditionsRoute");
  await app.logIn("newterms");
  await expect(terms).toContainText("Cine poate juca");
  // Going back must not get the player past the terms: the next step still looks for the refusal
  // inside that screen.
  await app.back();
  await terms.getByRole("button", { name: "Refuz" }).click();
  await expect.poll(() => sandbox.calls("player/logout")).toHaveLength(1);

  await app.logIn("newterms");
  await page.getByTestId("termsAndConditionsAcceptButton").click();
  await expect(terms).toHaveCount(0);
  // The screen may close before the account is written, hence the poll. The match is partial, so
  // the account may hold other fields and the sandbox other accounts.
  await expect.poll(() => sandbox.read("accounts")).toMatchObject({ newterms: { acceptedTerms: 7 } });
});

test("the terms fit the phone, and hostile markup in them does not run", async ({ app, sandbox }) => {
  // Covers several cases at once: a table of 900 pixels, an image whose empty data makes it fail
  // and so fire its handler, a script, a script address in a link, and a label that could attach
  // itself to a field of the app.
  const markup = `<table width="900"><tr><td>Clauza</td></tr></table><img src="data:," onerror="alert(1)"><script>alert(1)</script><a href="javascript:alert(1)">x</a><label for="consent">y</label>`;
  await sandbox.rule({ match: "terms-and-conditions", body: { termsAndConditionsContent: markup } });
  await app.open("/termeni-si-conditii");
  const terms = app.screen("termsAndConditionsRoute");
  // This has to come first: the count of zero below would also hold on a screen that has not
  // loaded its text yet.
  await expect(terms).toContainText("Clauza");
  await expect(terms.locator("script, [onerror], [href^=javascript], [for]")).toHaveCount(0);
  // The table asks for 900 pixels by attribute, so this holds only if the app overrules that
  // width.
  expect((await terms.locator("table").boundingBox())!.width).toBeLessThan(390);
});

// Pairs an address with the request behind it and an empty answer in the shape which that request
// returns: an object for the terms, a list for the rules.
for (const [link, match, empty] of [
  ["/termeni-si-conditii", "template/terms-and-conditions", {}],
  ["/regulamente", "GET rules", []],
] as const) {
  test(`${link} tells nothing to read from a failure, after which it can be tried again`, async ({
    app,
    page,
    sandbox,
  }) => {
    const retry = page.getByRole("button", { name: "Încearcă din nou" });
    await sandbox.rule({ match, status: 500 });
    await app.open(link);
    // Takes over from the failure before the tap, so the retry gets a good answer with nothing in
    // it. That must read as an empty page and no longer as a failure.
    await sandbox.rule({ match, status: 200, body: empty });
    await retry.click();
    await expect(page.getByText("Nu există elemente de afișat.")).toBeVisible();
    await expect(retry).toHaveCount(0);
  });
}

test("a link opens the rules at its tab, whose documents download", async ({ app, page }) => {
  await app.open("/regulamente/casino");
  await expect(page.getByRole("tab", { name: "Casino", exact: true })).toHaveAttribute("aria-selected", "true");
  // Starts to listen before the tap, as a quick answer would otherwise be missed. Listening on the
  // context also catches the response if another page asks for it.
  const download = page.context().waitForEvent("response", (response) => response.url().endsWith(".pdf"));
  await page.getByRole("button", { name: "Descarcă Regulament sloturi" }).click();
  expect((await download).headers()["content-type"]).toBe("application/pdf");
});

test("an answer's link shows the site's page inside the app, without its banners", async ({ app, page }) => {
  await app.open("/intrebari-frecvente/contul-meu");
  await page.getByRole("button", { name: "Cum îmi activez contul Marleth?" }).click();
  await page.getByRole("link", { name: /documentele-mele/ }).click();
  const site = page.frameLocator("iframe");
  await expect(site.getByRole("main")).toContainText("/casier/documentele-mele");
  // Checked once the main text is there, because a frame that is still empty has no banner either.
  await expect(site.locator("#smartBanner")).toHaveCount(0);
});

test("a scanned licence is drawn, also after the document, the reader or its decoder failed to come", async ({
  app,
  page,
}) => {
  // Safari 16 has neither of these, in the page or in the reader's worker.
  const older = "delete Promise.withResolvers; delete ArrayBuffer.prototype.transferToFixedLength;";
  // Runs before the app's own code, but init scripts do not reach workers. That is why the
  // worker's file gets the same line put in front of it by the route below.
  await page.addInitScript(older);
  // Must be registered before the failing routes. Playwright tries the newest matching route
  // first, so the first request for the worker is aborted and a later one falls through to this
  // handler.
  await page.route("**/pdf-worker-*.js", async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: older + (await response.text()) });
  });
  // Collects the failures as they happen, so its length tells how many attempts have broken so
  // far.
  const failed: string[] = [];
  for (const file of ["**/online.pdf", "**/pdf-worker-*.js", "**/*.wasm"])
    await page.route(file, (route) => route.abort().then(() => failed.push(file)), { times: 1 });
  await app.open("/licenseAppRoute");
  await page.getByRole("button", { name: /^Online:/ }).click();
  // Three files fail once each. Waiting for the next failure before tapping keeps a tap from
  // landing on the alert of the previous round, and the third tap starts the attempt that gets
  // through.
  for (const count of [1, 2, 3]) {
    await expect.poll(() => failed, { timeout: 30_000 }).toHaveLength(count);
    await app.dialog.getByRole("alert").getByRole("button").click();
  }

  const sheet = app.dialog.locator("canvas");
  // Reads the text inside the canvas element, which says nothing about what was painted. The pixel
  // below proves the drawing.
  await expect(sheet).toContainText("Titular: Lumora", { timeout: 30_000 });
  // Takes one pixel in the canvas's own coordinates, so it depends on the size at which the page
  // is drawn. The bytes are spread into a plain array to compare them outside the page.
  const middleOfSeal = (it: HTMLCanvasElement) => [...it.getContext("2d")!.getImageData(978, 1474, 1, 1).data];
  // Opaque black. A canvas that was never painted would give four zeros, with an alpha of 0
  // instead of 255.
  expect(await sheet.evaluate(middleOfSeal)).toEqual([0, 0, 0, 255]);
});

test("the chat knows the player, answers, leads into the app and keeps the conversation", async ({ app, page }) => {
  await app.logIn();
  await app.menu("Chat");
  // A frame locator is looked up anew at each use, so it still works after the chat has been
  // closed and opened again.
  const chat = page.frameLocator("iframe[title=Chat]");
  await expect(chat.getByRole("log")).toContainText("Bună, Andrei Popescu!");
  await chat.getByRole("textbox").fill("Cât durează o retragere?");
  await chat.getByRole("button", { name: "Trimite" }).click();
  await chat.getByRole("link").click();
  await expect(page.getByRole("tab", { name: "Retrageri" })).toHaveAttribute("aria-selected", "true");

  await app.open("/contact");
  await expect.poll(() => app.sandbox.calls("contact-preferences")).toHaveLength(2);
  await page.getByTestId("liveSupportButton").click();
  // The question is not sent a second time, so the answer can only come from the conversation that
  // was kept.
  await expect(chat.getByRole("log")).toContainText("zile lucrătoare");
  await chat.getByRole("button", { name: "Încheie" }).click();
  await expect(page.getByTestId("chatScreen")).toHaveCount(0);
});

test("the next person does not get the last player's chat, and a blocked link of it still opens", async ({
  app,
  page,
}) => {
  await app.logIn();
  await app.menu("Chat");
  const chat = page.frameLocator("iframe[title=Chat]");
  await expect(chat.getByRole("log")).toContainText("Andrei Popescu");
  await chat.getByRole("textbox").fill("Cât durează o retragere?");
  await chat.getByRole("button", { name: "Trimite" }).click();
  await expect(chat.getByRole("log")).toContainText("zile lucrătoare");
  // Hiding does not end the conversation, so there is still one when the player logs out.
  await chat.getByRole("button", { name: "Ascunde" }).click();
  await app.menu("Deconectare");
  await page.getByTestId("logoutDialogButtonKey").click();
  await expect.poll(() => app.sandbox.calls("player/logout")).toHaveLength(1);

  // Listens before the chat opens again, since that is when the old conversation gets ended.
  const ended = page.waitForEvent("requestfinished", (request) => request.url().endsWith("/chat/end"));
  await app.menu("Chat");
  // Compares the whole text: a greeting without a name, and nothing left of the earlier question
  // and answer.
  await expect(chat.getByRole("log")).toHaveText("Bună! Cu ce te pot ajuta?");
  await ended;
  await chat.getByRole("textbox").fill("Mersi");
  await chat.getByRole("button", { name: "Trimite" }).click();
  await expect(chat.getByRole("log")).toContainText("Cu plăcere");
  expect((await app.sandbox.outbox("chat")).filter(({ email }) => email === "")).toHaveLength(1);

  // As in Safari, only a tap in the app itself may open a tab.
  await page.evaluate(() => {
    // Bound to the window, because the browser's own function throws when it is called on another
    // object.
    const open = window.open.bind(window);
    // During a message from the frame the current event is not a click, so the result is null, as
    // with a blocked popup. The tap on the dialog's button passes.
    window.open = (...given) => (window.event?.type === "click" ? open(...given) : null);
  });
  await page.context().route(`${supplierSite}/**`, (route) => route.fulfill({ body: "" }));
  const link = { handler: "linkTapped", args: [`${supplierSite}/privacy`] };
  // Runs inside the frame, where `parent` is the app's window, so the message arrives from the
  // same window as the chat's own messages.
  await chat.getByRole("log").evaluate((_log, message) => parent.postMessage(message, "*"), link);
  // The tab has to be awaited before the tap that opens it.
  const tab = page.context().waitForEvent("page");
  await page.getByTestId("openAddressDialogButtonKey").click();
  await expect(await tab).toHaveURL(`${supplierSite}/privacy`);
});

test("a swipe across the questions selects the next tab", async ({ app, page }) => {
  await app.open("/faq");
  // A trial click taps nothing. It waits until the question is visible and holds still, so the
  // swipe does not start on a page that is still moving.
  await page.getByRole("button", { name: "Cum îmi activez contul Marleth?" }).click({ trial: true });
  await app.swipe(page.getByRole("tabpanel"), -210);
  await expect(page.getByRole("tabpanel", { name: "Casino" })).toBeVisible();
});
