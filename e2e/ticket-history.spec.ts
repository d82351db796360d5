/*
 * Follows tickets through the history: cash-out offers, tickets that end, lists that fail or page
 * on, codes typed or scanned, and bets played again in the slip. The sandbox plays the bookmaker.
 * A test looks up a ticket there, changes an odd, a feed or a result by a command, and expects the
 * open page to follow. Amounts and codes are taken from the sandbox's answer where they depend on
 * its state, and rules that slow or fail a call are set before the step that makes that call.
 */
import type { TicketSummary } from "../sandbox/domain/bookmaker/commands";
import { barcodePicture, plugInCamera } from "./drivers/camera";
import { Ear } from "./drivers/ear";
import { expect, test } from "./drivers/journey";
import { Slip } from "./drivers/slip";
import { TicketHistory } from "./drivers/ticket-history";

const unknownTicket = /Acest bilet nu există/;
const demo = { player: "demo", state: "open" } as const;

test("a cash-out fails and then pays, prematch and live, also after a pause", async ({ app, sandbox }) => {
  const history = new TicketHistory(app);
  await history.open();
  await expect(app.page.getByRole("tab")).toHaveText(["Activ", "Finalizat"]);
  // A ticket with bonus money among the open ones must show its amount but no cash-out.
  const withBonus = history.card((await history.find({ ...demo, hasBonusMoney: true })).code);
  await expect(withBonus).toContainText("10.00 LEI");
  await expect(withBonus.getByTestId("cashOut")).toHaveCount(0);

  for (const [subTab, payment] of [
    ["Pre-meci", 20],
    ["LIVE", 15],
  ] as const) {
    // Each round begins with the app in the background for a little over five minutes, so the
    // offers below must be right after a pause as well.
    await app.toBack();
    await app.wait(310_000);
    await app.toFront();
    const { code, bets, cashOut: firstOffer } = await history.find({ ...demo, payment });
    const card = history.card(code);
    await history.show("Activ", subTab);
    await expect(card.getByTestId("cashOut")).toHaveText(`CASH OUT ${firstOffer.toFixed(2)} LEI`);
    await sandbox.run("odd", { event: String(bets[0]!.event), odd: 1.5 });
    const { cashOut: nextOffer } = await history.find({ code });
    // The offer has to differ from the first one, or the next check could be met by the old amount
    // still standing on the button.
    expect(nextOffer).toBeGreaterThan(firstOffer);
    await expect(card.getByTestId("cashOut")).toHaveText(`CASH OUT ${nextOffer.toFixed(2)} LEI`);
    await sandbox.run("cash-out", { mode: "off" });
    await expect(card.getByTestId("cashOut")).toHaveText("CASH OUT INDISPONIBIL");

    await sandbox.run("cash-out", { mode: "failing" });
    await card.getByTestId("cashOut").click();
    await history.button("CONFIRMĂ").click();
    await expect(app.page.getByText("Cash out eșuat!")).toBeVisible();

    await sandbox.run("cash-out", { mode: "on" });
    const before = await sandbox.balance();
    // The question stays open after the failure, so the second try needs no new click on the card.
    await history.button("CONFIRMĂ").click();
    await expect(app.page.getByText("Cash out reușit!")).toBeVisible();
    await expect(card).toHaveCount(0);
    const { paidOut } = await history.find({ code, state: "cashedOut" });
    // Compared as near enough, because adding amounts with decimals may leave a rounding error.
    expect(await sandbox.balance()).toBeCloseTo(before + paidOut);
    // The last five characters avoid the thousands, which the bar may group: 1020.50 is looked for
    // as "20.50".
    await expect(app.page.getByTestId("mainScreenAppBar")).toContainText((before + paidOut).toFixed(2).slice(-5));
    await history.show("Finalizat");
    await expect(card).toContainText(`PLATĂ${paidOut.toFixed(2)} LEI`);
  }
});

test("a feed that refuses an expired session leaves no old amount, and brings the present one after a renewal", async ({
  app,
  sandbox,
}) => {
  const history = new TicketHistory(app);
  await history.open();
  const { code, bets } = await history.find({ ...demo, payment: 20 });
  const button = history.card(code).getByTestId("cashOut");
  await expect(button).toHaveText(/^CASH OUT \d/);
  // The order counts: the session is aged and its renewal slowed before the feed is dropped. The
  // feed then comes back with an expired session and has to do without a new one for a while.
  await sandbox.run("advance", { ms: 310_000 });
  await sandbox.rule({ match: "b2b/authenticate", delay: 60_000 });
  await sandbox.run("drop", { feed: "cashout" });
  // The odd changes while the feed is away, so an amount kept from before would now be wrong. The
  // button must show none until the renewal is through.
  await sandbox.run("odd", { event: String(bets[0]!.event), odd: 4 });
  await expect(button).toHaveText("CASH OUT INDISPONIBIL");
  await expect(button).toBeDisabled();
  // The first authentication and one renewal make two; a further attempt while the slow one is
  // under way would make three.
  await expect.poll(() => sandbox.calls("b2b/authenticate")).toHaveLength(2);
  await sandbox.run("advance", { ms: 60_000 });
  await expect(button).toHaveText(`CASH OUT ${(await history.find({ code })).cashOut.toFixed(2)} LEI`);
});

test("feeds that refuse an expired session at the handshake come back after a renewal", async ({ app, sandbox }) => {
  const history = new TicketHistory(app);
  await history.open();
  const button = history.card((await history.find({ ...demo, payment: 20 })).code).getByTestId("cashOut");
  await expect(button).toHaveText(/^CASH OUT \d/);
  await sandbox.run("advance", { ms: 310_000 });
  // Here the connection itself is refused, and 99 times, so that trying again without a renewal
  // cannot succeed by chance.
  await sandbox.rule({ match: "cashout/client", status: 401, times: 99 });
  await sandbox.run("drop", { feed: "cashout" });
  await expect(button).toHaveText("CASH OUT INDISPONIBIL");
  await app.wait(65_000);
  // More than one, not exactly two, since the wait of 65 seconds leaves room for several renewals.
  // The rules are cleared only after one has been seen.
  await expect.poll(async () => (await sandbox.calls("b2b/authenticate")).length).toBeGreaterThan(1);
  await sandbox.run("clear-rules");
  await app.wait(5000);
  await expect(button).toHaveText(/^CASH OUT \d/);
});

test("by ear: the question of a cash-out tells its latest amount, and keeps the player's place", async ({
  app,
  sandbox,
}) => {
  const [history, ear] = [new TicketHistory(app), await Ear.of(app)];
  await history.open();
  // The page's name is said as the tab takes it, and belongs to no key below.
  await expect(app.page).toHaveTitle(/^Bilete/);
  const { code, bets } = await history.find({ ...demo, payment: 20 });
  await expect(history.card(code).getByTestId("cashOut")).toHaveText(/^CASH OUT \d/);
  await history.card(code).getByTestId("cashOut").focus();
  await ear.press("Enter");
  await ear.hears(/Cash Out/);
  await ear.goTo(/^CONFIRMĂ/, { within: 2 });
  // The page's clock stands still until `resume` below, so the three changes of the odd fall
  // together and their announcements cannot be spoken one by one.
  await app.pauseIn(0);

  const amounts: string[] = [];
  for (const odd of [1.5, 1.4, 1.3]) {
    await sandbox.run("odd", { event: String(bets[0]!.event), odd });
    amounts.push((await history.find({ code })).cashOut.toFixed(2));
    await expect(history.card(code)).toContainText(`(${amounts.at(-1)} LEI)`);
    // The amount is checked as the description of the focused button, whose name stays the same.
    // That shows both that the focus has not moved and that the new amount can be heard there.
    expect(await ear.focus()).toMatchObject({
      name: "CONFIRMĂ",
      description: expect.stringContaining(amounts.at(-1)!),
    });
  }
  await app.wait(10_000);
  // The list must have exactly one entry: the first two amounts were overtaken before their turn
  // and must not be spoken.
  await expect.poll(() => ear.said()).toEqual([expect.stringContaining(amounts.at(-1)!)]);
  await app.page.clock.resume();

  // The place of the second card is kept to show that the list does not jump when the question
  // above it gives way to the unavailable button.
  const nextTicket = await history.cards.nth(1).boundingBox();
  await sandbox.run("cash-out", { mode: "off" });
  await ear.hears("CASH OUT INDISPONIBIL");
  expect(await history.cards.nth(1).boundingBox()).toEqual(nextTicket);
  await sandbox.run("cash-out", { mode: "on" });
  // The odd has not changed since the last round, so the returning offer must carry the same
  // amount, and the focus must stand on the button that names it.
  await expect.poll(() => ear.focus()).toMatchObject({ name: expect.stringContaining(amounts.at(-1)!) });
  await ear.goTo(/^ANULEAZĂ/, { within: 2 });
  await ear.press("Enter");
  await ear.hears(/CASH OUT \d/);
});

test("a ticket that ends goes to the finalized ones, and its money to the balance", async ({ app, sandbox }) => {
  const history = new TicketHistory(app);
  await history.open();
  const endAll = async ({ bets }: TicketSummary) => {
    // The same score for every event can win one ticket and lose another, which is why the status
    // checked later may be any of three.
    for (const { event } of bets) await sandbox.run("finish", { event: String(event), score: "1:0" });
  };
  // Drops everything but digits and the point: "1 020.50 LEI" becomes 1020.5.
  const balanceInBar = async () =>
    Number((await app.page.getByTestId("balanceFieldAmount").textContent())!.replace(/[^\d.]/g, ""));
  const showTicketsAgain = async () => {
    await app.navigation.getByRole("button", { name: "Sport", exact: true }).click();
    await app.navigation.getByRole("button", { name: "Bilete", exact: true }).click();
  };

  for (const [subTab, payment] of [
    ["Pre-meci", 20],
    ["LIVE", 15],
  ] as const) {
    const ticket = await history.find({ ...demo, payment });
    const card = history.card(ticket.code);
    // The finalized list is opened before the ticket ends, so the ticket must later appear in a
    // list that has already been shown once.
    await history.show("Finalizat", subTab);
    await expect(history.cards.first()).toBeVisible();
    await history.show("Activ", subTab);
    await history.openTicket(ticket.code);
    await expect(history.details.getByTestId("ticketStatus")).toHaveText("DESCHIS");
    await endAll(ticket);
    await expect(history.details.getByTestId("ticketStatus")).toHaveText(/CÂȘTIGAT|PLĂTIT|PIERDUT/);
    await app.back();
    await expect(card).toHaveCount(0);
    await history.show("Finalizat");
    await expect(card).toBeVisible();
    // The sandbox's balance is read once, before the polling starts; the bar is then read again
    // until it has caught up.
    await expect.poll(balanceInBar).toBe(await sandbox.balance());
  }

  await history.show("Activ", "Pre-meci");
  const { length } = await history.cards.all();
  const away = await history.find(demo);
  await app.navigation.getByRole("button", { name: "Sport", exact: true }).click();
  // The ticket ends while another page is showing. The list must have one card less on return,
  // without a reload of the app.
  await endAll(away);
  await showTicketsAgain();
  await expect(history.cards).toHaveCount(length - 1);
});

test("a list that fails can be tried again; its live ticket is played again and cashed out on its page", async ({
  app,
  sandbox,
}) => {
  const [history, slip] = [new TicketHistory(app), new Slip(app, "live")];
  await history.open();
  await sandbox.rule({ match: "ticketsHistory", times: 1, status: 500 });
  await history.show("Activ", "LIVE");
  // The first rule is spent on opening the tab. This one is set before the retry, so a second kind
  // of read fails once as well, and the cash-out must still appear.
  await sandbox.rule({ match: "sportsbook-api/api/v1/ticket", times: 1, status: 500 });
  await app.page.getByRole("alert").getByRole("button").click();
  const { code, bets } = await history.find({ ...demo, payment: 15 });
  await expect(history.card(code).getByTestId("cashOut")).toHaveText(/^CASH OUT \d/);
  await history.openTicket(code);
  await history.button("RECREARE").click();
  await expect(slip.stakeField).toHaveValue("15,00");
  await expect(slip.sheet.getByTestId("slipBet")).toHaveCount(bets.length);
  await slip.button("Închide biletul").click();

  await app.navigation.getByRole("button", { name: "Bilete", exact: true }).click();
  // The ticket's page was left open behind the slip, so the cash-out is pressed there without
  // choosing the ticket again.
  await history.details.getByTestId("cashOut").click();
  await sandbox.run("cash-out", { mode: "off" });
  // The question gives way when the offer is withdrawn and must come back with it: the
  // confirmation is clicked next without a new press on the cash-out.
  await expect(history.button("CONFIRMĂ")).toBeHidden();
  await sandbox.run("cash-out", { mode: "on" });
  await history.button("CONFIRMĂ").click();
  await expect(history.details.getByTestId("ticketStatus")).toHaveText("CASH OUT");
  const { paidOut } = await history.find({ code, state: "cashedOut" });
  await expect(history.details).toContainText(`PLATĂ${paidOut.toFixed(2)} LEI`);
  await expect(history.button("RECREARE")).toBeHidden();
});

test("a system with a banker is played again, placed, and found in the history", async ({ app, sandbox }) => {
  const [history, slip] = [new TicketHistory(app), new Slip(app)];
  await history.open();
  const first = await history.find({ ...demo, kind: "System" });
  await history.openTicket(first.code);
  // One banker and two of the three other bets: three pairs can be chosen from three, hence the 3
  // in brackets.
  await expect(history.details).toContainText("1F+2/3 (3)");
  await history.details.getByTestId("betDetailCard").first().click();
  await expect(app.screen("eventDetailsScreen")).toBeVisible();
  await app.back();

  await history.button("RECREARE").click();
  await expect(slip.stakeField).toHaveValue("12,00");
  // The record is searched as text, so it does not matter which field holds the word. The slip is
  // placed only once it is there.
  await expect.poll(async () => JSON.stringify(await sandbox.calls("HEAR sports-tickets"))).toContain("Punter");
  await slip.place();
  await slip.button("ISTORIC BILETE").click();
  const [again] = await slip.tickets();
  // The new ticket must match the old one in its kind, stake and bets, so a lost banker cannot go
  // unnoticed.
  expect(again).toMatchObject({ kind: "System", payment: 12, bets: first.bets });

  // The first ticket's page, which was left open, has made way for the list.
  await history.openTicket(again!.code);
  await expect(history.details).toContainText("SISTEM");
  await expect(history.details).toContainText("1F+2/3 (3)");
});

test("the finalized list pages to its end; a guest gets a hint and a ticket's link", async ({ app, sandbox }) => {
  const history = new TicketHistory(app);
  await app.open("/ro/bilet/X6CASTIGA");
  await expect(history.details.getByTestId("ticketStatus")).toHaveText(/CÂȘTIGAT|PLĂTIT/);
  await app.back();
  await expect(app.page.getByRole("tabpanel")).toContainText("Pentru a vedea istoricul biletelor");
  // The guest sees the hint without the list having been asked for at all.
  expect(await sandbox.calls("punters-ticket-list")).toEqual([]);

  await history.open();
  await history.show("Finalizat");
  await expect(history.cards).toHaveCount(20);
  await history.cards.last().scrollIntoViewIfNeeded();
  // The first page holds 20 tickets, and scrolling to its last card brings the remaining 7.
  await expect(history.cards).toHaveCount(27);
  await expect(history.cards.getByRole("button", { name: /^PIERDUT .* CÂȘTIGAT 2 PIERDUT 1$/ }).first()).toBeVisible();
  await history.cards.last().click();
  await history.details.getByTestId("betDetailCard").first().click();
  await expect(app.page.getByText("Evenimentul s-a încheiat.")).toBeVisible();
});

test("a typed code is checked, and its ticket played again", async ({ app, sandbox }) => {
  const [history, slip] = [new TicketHistory(app), new Slip(app)];
  await app.open("/bilete");
  await history.button("Scanare bilet").click();
  await expect(app.page.getByRole("alert")).toContainText("Camera nu a putut fi pornită.");
  await history.button("Introdu seria").click();
  const field = app.page.getByLabel("COD bilet");
  await field.fill("x6nimeni");
  await expect(app.page.getByText("Formatul seriei nu este valid.")).toBeVisible();
  await expect(history.button("TRIMITE")).toBeDisabled();
  await field.pressSequentially("12");
  // Eight characters stand in the field and two are typed, but only the "1" fits: the code ends at
  // nine, in capitals.
  await expect(field).toHaveValue("X6NIMENI1");
  await history.button("TRIMITE").click();
  await expect(app.page.getByText(unknownTicket)).toBeVisible();

  // The button is busy while a code is checked, so the next try waits until the last one has
  // ended.
  await expect(history.button("TRIMITE")).toHaveAttribute("aria-busy", "false");
  await field.fill(" x6agentie ");
  // A single failure of the service must be told as a connection problem, not as an unknown
  // ticket. The same code then succeeds unchanged, in spite of its spaces and small letters.
  await sandbox.rule({ match: "check-code", times: 1, status: 503 });
  await history.button("TRIMITE").click();
  await expect(app.page.getByText("Verifică conexiunea la internet.")).toBeVisible();

  await expect(history.button("TRIMITE")).toHaveAttribute("aria-busy", "false");
  await history.button("TRIMITE").click();
  await expect(history.details).toContainText("Serie biletX6AGENTIE");
  await expect(history.details.getByTestId("cashOut")).toHaveCount(0);
  await history.button("RECREARE").click();
  const { bets } = await history.find({ code: "X6AGENTIE" });
  await expect.poll(() => slip.shownOdds()).toEqual(bets.map(({ odd }) => odd));
  await expect(app.page.getByTestId("ticketScannerScreen")).toHaveCount(0);
});

test("the scanner reads Code 128, QR, Code 39 and the app's own barcode", async ({ app, sandbox }) => {
  // Triples the time limit, because reading a picture alone may take up to a minute.
  test.slow();
  const history = new TicketHistory(app);
  await app.open("/bilete");
  const camera = await plugInCamera(app.page);
  await history.button("Scanare bilet").click();

  // Shows a picture to the camera, waits for its ticket and returns a screenshot of the barcode
  // that the app draws for it. The third scan uses such a screenshot, so the app must be able to
  // read its own barcode.
  async function scan(picture: Buffer, code: string) {
    await camera.show(picture);
    await expect(history.details).toContainText(`Serie bilet${code}`, { timeout: 60_000 });
    const barcode = history.details.getByTestId("ticketBarcode");
    // The screenshot has to wait for the drawn bars, or it would show an empty picture.
    await expect(barcode.locator("g")).toBeAttached();
    const drawn = await barcode.screenshot();
    // The picture is taken away before the ticket is closed; otherwise the scanner could read the
    // same code again and open the ticket anew.
    await camera.show();
    await history.button("Închide").click();
    await expect(history.details).toHaveCount(0);
    return drawn;
  }
  const drawn = await scan(await barcodePicture("X6AGENTIE", "Code128"), "X6AGENTIE");
  // The QR code holds a whole address, from which the code must be taken without the query behind
  // it.
  await scan(await barcodePicture("https://example.com/bilet/X6CASTIGA?s=1", "QRCode"), "X6CASTIGA");
  await scan(drawn, "X6AGENTIE");
  // Three scans must make three checks, although the camera shows each picture for longer than a
  // single frame.
  expect(await sandbox.calls("check-code")).toHaveLength(3);

  await camera.show(await barcodePicture("../12345", "Code39"));
  await expect(app.page.getByText(unknownTicket)).toBeVisible({ timeout: 60_000 });
  // The slash must be sent encoded. Left as it is, ".." would be resolved as a step up in the
  // path, and the request would go to another address.
  expect((await sandbox.calls("check-code")).at(-1)!.address).toContain("check-code/..%2F12345");
  await app.back();
  await expect.poll(camera.isRunning).toBe(false);
});

test.describe("a brand with shops", () => {
  test.use({ brand: "CRB" });

  test("a shop's ticket is saved and a prepared one deleted; a built bet is played again", async ({ app }) => {
    const history = new TicketHistory(app);
    await history.open();
    await history.button("Scanare bilet").click();
    await history.button("Introdu seria").click();
    await app.page.getByLabel("COD bilet").fill("X6AGENTIE");
    await history.button("TRIMITE").click();
    await history.button("SALVEAZĂ ÎN ISTORIC").click();
    await app.page.getByTestId("retailTicketSavedButton").click();
    await expect(app.page.getByRole("tab", { selected: true })).toHaveText("Agenție");
    await expect(history.card("X6AGENTIE")).toBeVisible();

    const { code } = await history.find({ state: "prepared" });
    await history.show("Pregătit");
    await history.openTicket(code);
    await expect(history.details).toContainText("Acesta este un bilet virtual");
    await app.back();
    await history.card(code).getByRole("button", { name: "Șterge" }).click();
    await expect(app.dialog).toContainText(`ștergi biletul pregătit ${code}?`);
    await history.button("Da").click();
    await expect(app.page.getByRole("tabpanel")).toContainText("Nu există bilete active");

    await history.show("Activ");
    await history.cards.filter({ hasText: "Bet Builder" }).getByRole("button").first().click();
    await history.button("RECREARE").click();
    await expect(new Slip(app).sheet).toContainText("Bet Builder");
  });
});

test("a player whose sportsbook session is on its way is not asked to log in", async ({ app, sandbox }) => {
  await app.logIn();
  // The session is neither granted nor refused here, so the page must show that it is waiting and
  // not treat the player as a guest.
  await sandbox.rule({ match: "authenticate", silent: true });
  await app.open("/bilete");
  await expect(app.page.getByTestId("balanceFieldAmount")).toBeVisible();
  await expect(app.page.getByRole("tabpanel").getByRole("progressbar")).toBeVisible();

  const slip = new Slip(app);
  await slip.showTab();
  await slip.fill(1);
  await expect(slip.sheet.getByTestId("slipAccount")).toContainText("LEI");
  await expect(slip.banner).toBeEmpty();
});

test("a player whose sportsbook session does not come is not asked to log in, and can try again", async ({
  app,
  sandbox,
}) => {
  const slip = new Slip(app);
  // Set before the login, so that the first request for a session is refused too, and so are its
  // repeats.
  await sandbox.rule({ match: "authenticate", times: 99, status: 503 });
  await app.logIn();
  await slip.showTab();
  await slip.fill(1);
  await expect(slip.placeButton).toHaveAttribute("aria-busy", "true");
  await expect(slip.banner).toBeEmpty();
  const retry = slip.button("ÎNCEARCĂ DIN NOU");
  // Each round moves the app on by six seconds and looks for the button for one second. The test
  // thus does not depend on how many attempts the app makes before it gives up.
  await expect(async () => {
    await app.wait(6000);
    await expect(retry).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(slip.banner).toContainText("Nu am putut încărca datele.");

  // The rules go before the click, or the retry would be refused like the attempts before it.
  await sandbox.run("clear-rules");
  await retry.click();
  await expect(slip.placeButton).toBeEnabled();
});
