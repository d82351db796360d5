/*
 * Checks that odds, locks and ends reach the cards and the slips, and that the app copes when a
 * feed drops, is refused or stays silent. Changes are made in the sandbox and then looked for in
 * the page, without reloading it. To keep a feed away, the rule that refuses new connections is
 * set before the drop, as the app could otherwise be back at once. Clearing the rules and letting
 * some time pass shows that it recovers by itself.
 */
import { expect, startOfJourney, test } from "./drivers/journey";
import { Slip } from "./drivers/slip";
import { coldStart, fixtures, Sportsbook } from "./drivers/sportsbook";
import { TicketHistory } from "./drivers/ticket-history";

const { derby, match } = fixtures;

test.use({ viewport: { width: 360, height: 780 } });

test("a prematch odd moves on its card and on the slip, until the event starts", async ({ app, page, sandbox }) => {
  const sport = new Sportsbook(app);
  const [odd, bar] = [sport.odd(derby), page.getByTestId("prematchSlipBar")];
  await sport.open();
  await odd.click();
  await expect(bar).toBeInViewport();
  // A second click takes the bet away again, and the bar goes with the last one.
  await odd.click();
  await expect(odd).toHaveAttribute("aria-pressed", "false");
  await expect(bar).not.toBeInViewport();

  await odd.click();
  await sandbox.run("odd", { event: derby, odd: 7.25 });
  await expect(odd).toContainText("7.25");
  await expect(bar).toContainText("7.25");
  // The mark on a changed odd is temporary and must be gone after 5 s, while the new odd stays.
  await app.wait(5000);
  await expect(odd.locator("[data-odd-change]")).toHaveCount(0);

  // Once started, the event changes from the calendar to the live tab without a reload.
  await sandbox.run("start", { event: derby });
  await expect(sport.card(derby)).toHaveCount(0);
  await sport.show("Live");
  await expect(sport.card(derby)).toBeAttached();
});

test("a phone that is an hour fast offers the match that starts next, and takes its bet", async ({
  app,
  page,
  sandbox,
}) => {
  // The page's clock is set wrong before anything is opened, one hour or 3 600 000 ms ahead. The
  // app must not go by it when it decides which events have started.
  await page.clock.setSystemTime(startOfJourney + 3_600_000);
  const [sport, slip, history] = [new Sportsbook(app), new Slip(app), new TicketHistory(app)];
  await slip.start();
  await sport.odd(derby).click(coldStart);
  await sandbox.run("odd", { event: derby, odd: 7.25 });
  await expect(slip.bar).toContainText("7.25");
  await slip.open();
  await slip.place();
  await slip.button("ISTORIC BILETE").click();
  await history.openTicket((await slip.tickets())[0]!.code);
  await history.details.getByTestId("betDetailCard").click();
  await expect(sport.details("event")).toBeVisible();
});

test("the live list follows goals, locks and ends, and catches up after a drop", async ({ app, page, sandbox }) => {
  const sport = new Sportsbook(app);
  const [odd, bar] = [sport.odd(match), page.getByTestId("liveSlipBar")];
  await app.open("/pariuri-live");
  await expect(page.getByRole("tab")).toContainText(["Toate Sporturile", "Streaming", "Fotbal", "Tenis"], coldStart);
  await sport.tab("Fotbal").click();
  await odd.click();

  await sandbox.run("suspend", { event: match, outcome: 1 });
  await expect(odd).toBeDisabled();
  // A message that cannot be parsed comes between two good ones. The new odd after it shows that
  // the feed goes on.
  await sandbox.run("live-message", { type: "betchange", body: "not JSON" });
  await sandbox.run("odd", { event: match, odd: 6.5 });
  await sandbox.run("suspend", { event: match, outcome: 1, active: true });
  await expect(odd).toContainText("6.50");
  await expect(bar).toContainText("6.50");

  // The first attempt to reconnect is refused, so a later one has to succeed. The odd changes
  // while the feed may be down, and the app must fetch what it has missed.
  await sandbox.rule({ match: "OPEN live", status: 503, times: 1 });
  await sandbox.run("drop", { feed: "live" });
  await sandbox.run("odd", { event: match, odd: 8.75 });
  await expect(odd).toContainText("8.75");
  await expect(bar).toContainText("8.75");

  await sandbox.run("finish", { event: match });
  await expect(sport.card(match)).toHaveCount(0);
  // The end of a match must not throw the player out of the chosen sport.
  await expect(sport.tab("Fotbal")).toHaveAttribute("aria-selected", "true");
});

test("while the live feed is away, no card, page or slip offers its old odds", async ({ app, sandbox }) => {
  const [sport, slip] = [new Sportsbook(app), new Slip(app, "live")];
  await app.logIn();
  await app.open("/pariuri-live");
  await sport.odd(match).click(coldStart);
  // Refused up to 99 times, the feed stays away until the rules are cleared. The odd moves
  // meanwhile, so whatever the page still shows is out of date.
  await sandbox.rule({ match: "OPEN live", status: 503, times: 99 });
  await sandbox.run("drop", { feed: "live" });
  await sandbox.run("odd", { event: match, odd: 8.75 });
  await app.wait(4000);
  await expect(sport.odd(match)).toBeDisabled();
  await sport.card(match).getByRole("button").first().click();
  // Waits for an odd to be there at all. The count of enabled ones below would also be zero on a
  // page that is still empty.
  await expect(sport.details("match").locator("[data-odd]").first()).toBeDisabled();
  await expect(sport.details("match").locator("[data-odd]:enabled")).toHaveCount(0);
  await slip.open();
  await expect(slip.sheet).toContainText("nu mai este disponibil");

  // With the feed back, the slip takes up the odd that changed in the meantime, without a touch
  // from the player.
  await sandbox.run("clear-rules");
  await app.wait(5000);
  await expect(slip.sheet).not.toContainText("nu mai este disponibil");
  await expect(slip.bar).toContainText("8.75");
  await slip.button("Închide biletul").click();
  await expect(sport.details("match").locator("[data-odd]").first()).toContainText("8.75");

  // This time the feed is missing from the start. The slip still knows its bet and the last odd of
  // 8.75, but cannot be placed until the feed has come.
  await sandbox.rule({ match: "OPEN live", status: 503, times: 99 });
  await app.open("/pariuri-live");
  await slip.open();
  await expect(slip.sheet.getByTestId("slipBet")).toHaveText(/8.75$/);
  await expect(slip.placeButton).toBeDisabled();
  await sandbox.run("clear-rules");
  await app.wait(5000);
  await expect(slip.placeButton).toBeEnabled();
});

test("behind the casino the feeds keep the slips current and draw no card", async ({ app, page, sandbox }) => {
  const sport = new Sportsbook(app);
  await sport.open();
  await sport.odd(derby).click();
  await sport.show("Live");
  await sport.odd(match).click();
  await sport.show("Casino");
  // No odd is drawn behind the casino, so the changes below reach the slips without any card to
  // carry them.
  await expect(page.locator("[data-odd]")).toHaveCount(0);

  await sandbox.run("odd", { event: derby, odd: 7.25 });
  await sandbox.run("odd", { event: match, odd: 6.5 });
  await sport.show("Sport");
  await expect(sport.odd(derby)).toContainText("7.25");
  await expect(page.getByTestId("prematchSlipBar")).toContainText("7.25");
  await sport.show("Live");
  await expect(sport.odd(match)).toContainText("6.50");
  await expect(page.getByTestId("liveSlipBar")).toContainText("6.50");
});

test("an offer that fails to load says so, and comes by itself once it can", async ({ app, page, sandbox }) => {
  await sandbox.rule({ match: "GET distribution/api/v1/events", status: 500, times: 99 });
  await app.open("/pariuri-sportive");
  await expect(page.getByTestId("sportsScreen").getByRole("alert")).toBeVisible(coldStart);
  await sandbox.run("clear-rules");
  // Nothing is pressed or reloaded here: within 30 s the app has to ask again by itself.
  await app.wait(30_000);
  await expect(new Sportsbook(app).card(derby)).toBeAttached();
});

test("a live feed that stays away says so, and a retry brings its matches", async ({ app, page, sandbox }) => {
  const alert = page.getByTestId("liveScreen").getByRole("alert");
  await sandbox.rule({ match: "OPEN live", status: 503, times: 99 });
  await app.open("/pariuri-live");
  // Moves the clock on by 20 s per round until the app admits that the feed is missing. The short
  // timeout ends a round early, so that the next one can move the clock again.
  await expect(async () => {
    await app.wait(20_000);
    await expect(alert).toBeVisible({ timeout: 2000 });
  }).toPass(coldStart);
  await alert.getByRole("button").click();
  await sandbox.run("clear-rules");
  await app.wait(5000);
  await expect(new Sportsbook(app).card(match)).toBeAttached(coldStart);
});

test("the live feed learns who has logged in, and neither slip keeps them after the logout", async ({
  app,
  page,
  sandbox,
}) => {
  await app.logIn();
  // Lists what the live feed has been told, in order. A message without a type is named by the
  // last word of its address.
  const lastHeard = async () => {
    const heard = await sandbox.calls("HEAR live/");
    return heard.map(({ address, body }) => (body as { type?: string }).type ?? address.split(" ").at(-1));
  };
  await expect.poll(async () => (await lastHeard()).join(" ")).toContain("subscribe login");
  expect(await sandbox.calls("b2b/authenticate")).toHaveLength(1);

  await (await app.menu()).getByRole("button", { name: "Deconectare" }).click();
  await page.getByTestId("logoutDialogButtonKey").click();
  // Signs of life can come at any moment and are left out. The last real message must then be a
  // subscription with no login after it.
  await expect.poll(async () => (await lastHeard()).filter((type) => type !== "serviceAlive").at(-1)).toBe("subscribe");
  // Both slips are filled anew and have to ask for a login, so neither still takes the player as
  // known.
  for (const slip of [new Slip(app), new Slip(app, "live")]) {
    await slip.showTab();
    await slip.fill(1);
    await expect(slip.button("CONECTARE")).toBeVisible();
    await slip.button("Închide biletul").click();
  }
});

test("the feeds run in the page when their worker cannot be had", async ({ app, page, sandbox }) => {
  // The worker's script cannot be loaded, so the feeds have to do their work without it.
  await page.route(/feed-worker/, (route) => route.abort());
  await app.open("/pariuri-live");
  const odd = new Sportsbook(app).odd(match);
  await expect(odd).toBeAttached(coldStart);
  await sandbox.run("odd", { event: match, odd: 6.5 });
  await expect(odd).toContainText("6.50");
});

test("a feed refused at the start comes back, also to a page that was too busy to listen at once", async ({
  app,
  page,
  sandbox,
}) => {
  // Runs before the page's own scripts, so the first message to a worker is delayed already. The
  // delays grow by 200 ms per message, as 0, 200 and 400, which keeps messages in order while they
  // arrive late.
  await page.addInitScript(() => {
    const { postMessage } = Worker.prototype;
    let posts = 0;
    Worker.prototype.postMessage = function (order: unknown) {
      setTimeout(() => postMessage.call(this, order), 200 * posts++);
    };
  });
  await sandbox.rule({ match: "OPEN live/socket.io", status: 503, times: 1 });
  await app.open("/pariuri-live");
  await expect(new Sportsbook(app).card(match)).toBeAttached(coldStart);
});

test("a handshake that gets no answer is ended, and holds up no other feed", async ({ app, sandbox }) => {
  // The connection is neither accepted nor refused, so no error tells the app to try again.
  await sandbox.rule({ match: "OPEN ticket-calculator", silent: true });
  await app.open("/pariuri-live");
  await expect.poll(() => sandbox.calls("OPEN ticket-calculator")).toHaveLength(1);

  // After 21 s the app must have given up waiting and tried anew. The live match shows that the
  // other feed did not wait for this one.
  await app.wait(21_000);
  await expect(new Sportsbook(app).card(match)).toBeAttached();
  await expect.poll(async () => (await sandbox.read<string[]>("connections")).join()).toContain("ticket-calculator");
});
