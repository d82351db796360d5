import { Cashier } from "../e2e/drivers/cashier";
import { Slip } from "../e2e/drivers/slip";
import { samplePassword } from "../sandbox/domain/players";
import { orNothing, pastDeafness } from "./hand";
import type { Run } from "./run";

/** A player gives an errand up when the next control is not there. */
type Errand = (run: Run) => Promise<unknown>;

const byKey = ({ app }: Run, key: string) => app.page.getByTestId(key);
const button = ({ app }: Run, text: string | RegExp) => app.page.locator("button", { hasText: text });
const barButton = (run: Run, name: string) =>
  byKey(run, "homePage").locator(`nav button:text-is("${name}"), nav button[aria-label="${name}"]`);
const openMenu = (run: Run) => run.tap(byKey(run, "mainScreenAppBar").locator("button").first());
const menuEntry = ({ app }: Run, text: string | RegExp) => app.page.locator("aside button", { hasText: text });

const guestButton = (run: Run) => byKey(run, "mainScreenTabBarUnauthorizedAuthenticateButton");

export const isGuest = async (run: Run) => Boolean(await orNothing(guestButton(run).count()));

/** Closes whatever lies over the home page. */
export async function goHome(run: Run, presses = 4) {
  const { page } = run.app;
  for (let press = 0; press < presses; press++) {
    if (await run.sees(byKey(run, "homePage").locator("nav"))) return true;
    if (!page.url().startsWith("http")) await run.reload();
    else if (await run.sees(byKey(run, "cancelDepositDialogButtonKey")))
      await run.tap(byKey(run, "cancelDepositDialogButtonKey"));
    else if (press % 3 < 2 || !(await run.tapIfThere(page.locator("[role=dialog] button, [data-layer^=terms] button"))))
      await run.back();
  }
  return run.sees(byKey(run, "homePage").locator("nav"));
}

export async function showPage(run: Run, name: string) {
  if (await run.tapIfThere(barButton(run, name))) return true;
  // A toast may lie over the bar.
  if (!(await run.tapIfThere(barButton(run, "Sport")))) await run.wait(5000);
  return run.tap(barButton(run, name), { looks: 3 });
}

async function logIn(run: Run) {
  if (!(await run.sees(guestButton(run)))) await run.wait(5000);
  return (
    (await run.tap(guestButton(run))) &&
    (await run.type(byKey(run, "loginScreenUsernameInputField").locator("input"), run.userName)) &&
    (await run.type(byKey(run, "loginScreenPasswordInputField").locator("input"), samplePassword)) &&
    (await run.submit(byKey(run, "loginScreenSignInButton"), "player/login")) &&
    orNothing(run.app.screen("loginRoute").waitFor({ state: "detached", timeout: 2500 }))
  );
}

const logOut: Errand = async (run) =>
  (await openMenu(run)) &&
  (await run.tap(menuEntry(run, "Deconectare"))) &&
  run.submit(byKey(run, "logoutDialogButtonKey"), "player/logout");

const bet =
  (product: "prematch" | "live"): Errand =>
  async (run) => {
    const slip = new Slip(run.app, product);
    if (!(await showPage(run, product === "live" ? "Live" : "Sport"))) return;
    for (let picks = run.random.int(1, 2); picks > 0; picks--)
      await run.tap(run.app.page.locator("article [data-odd]"));
    if (!(await run.tap(slip.bar))) return;
    if (run.random.chance(0.3)) await run.type(slip.stakeField, String(run.random.int(2, 40) * 100));
    if (!(await run.submit(slip.placeButton, run.random.pick(["add.json", "add.json", "check.json", "SEND sports-"]))))
      return run.tapIfThere(slip.sheet.locator("header button"));
    await run.wait(run.random.pick([500, 3000, 11_000]));
    await run.tap(byKey(run, "placementResult").locator("button"), { looks: pastDeafness });
  };

const cashOut: Errand = async (run) =>
  (await showPage(run, "Bilete")) &&
  (await run.tap(byKey(run, "ticketScreen").locator("button", { hasText: /^(Pre-meci|LIVE)$/ }))) &&
  (await run.tap(byKey(run, "cashOut"))) &&
  run.submit(button(run, "CONFIRMĂ"), "cashout");

async function answerProvider(run: Run) {
  const { providerPage } = new Cashier(run.app);
  const answer = run.random.pick(["confirm", "confirm", "confirm", "cancel"]);
  if (!(await run.tap(providerPage.locator(`[data-answer="${answer}"]`), { looks: 10 }))) return;
  // A deposit's success is told after more than a second, and not every player waits for it.
  const looks = answer === "confirm" && run.random.chance(0.7) ? 30 : 6;
  await run.tap(run.app.page.locator("[role=dialog] [data-testid$=SuccessDialogButtonKey]"), { looks });
}

const method = (run: Run, name: string) =>
  run.app.page.locator("[data-testid$=ScreenScaffold]").getByRole("button", { name, exact: true });

const typeAmount = (run: Run) => run.type(new Cashier(run.app).amountField, String(run.random.int(5, 12) * 10));

const deposit: Errand = async (run) =>
  (await run.tap(byKey(run, "balanceFieldDepositButton"))) &&
  (await run.tap(method(run, run.random.pick(["Card", "Skrill"])))) &&
  (await typeAmount(run)) &&
  (await run.submit(byKey(run, "newDepositButton"), "payment/deposit")) &&
  answerProvider(run);

async function withdraw(run: Run) {
  const isCash = run.random.chance(0.5);
  if (!(await openMenu(run)) || !(await run.tap(menuEntry(run, "Contul meu")))) return;
  if (!(await run.tap(button(run, /^Retrage(re)?$/i)))) return;
  if (!(await run.tap(method(run, isCash ? "Cash în agenție" : "Card")))) return;
  await run.tap(button(run, "DA, SUNT SIGUR"), { looks: 2 });
  if (isCash) {
    await run.tap(byKey(run, "withdrawalAgencies").locator("li button:first-of-type"));
    await run.tap(byKey(run, "withdrawalCashContinueButton"));
  }
  if (!(await typeAmount(run))) return;
  const address = isCash ? "clubs/withdraw" : "POST pgapi/api/portal/v1/payment/withdrawal";
  if (!(await run.submit(byKey(run, "withdrawalCardContinueButton"), address))) return;
  if (!isCash) await answerProvider(run);
  if (run.random.chance(0.5) && (await run.tap(button(run, "Anulare"), { looks: 3 })))
    await run.submit(byKey(run, "cancelPendingWithdrawalDialogButtonKey"), "withdrawal/cancel");
}

async function play(run: Run) {
  const game = byKey(run, "gameFrame").contentFrame();
  await run.tapIfThere(barButton(run, "Casino"));
  if (!(await run.submit(run.app.page.locator("[data-game] > button:first-of-type"), "prod-game"))) return;
  await run.tap(run.app.page.locator("[role=dialog] button").last(), { looks: 2 });
  for (let rounds = run.random.int(1, 3); rounds > 0; rounds--)
    if (!(await run.tap(game.locator("button", { hasText: "Rotește" }), { looks: 10 }))) return;
  if (run.random.chance(0.5)) await run.tap(game.getByRole("button", { name: "Ieși din joc" }));
}

/** Taps whatever is there, but nothing that would lock the account or change its language. */
async function wander(run: Run) {
  const hasNotText = /exclu|închide cont|pauz|limit|english|limb|parol/i;
  if (run.random.chance(0.6)) await openMenu(run);
  for (let taps = run.random.int(2, 7); taps > 0; taps--)
    await run.tap(run.app.page.locator("button:not([inert] *), [role=tab]:not([inert] *)", { hasNotText }), {
      looks: 3,
    });
}

const addresses = ["/", "/", "/pariuri-sportive", "/bilete", "/promo", "/dezabonare"];

const changeTab: Errand = (run) =>
  run.behind ? run.switchTab({ closesThis: run.random.chance(0.25) }) : run.openTab(run.random.pick(addresses));

const weighted: [weight: number, Errand][] = [
  [4, bet("prematch")],
  [4, bet("live")],
  [4, cashOut],
  [3, deposit],
  [3, withdraw],
  [2, play],
  [3, wander],
  [2, logOut],
  [3, changeTab],
  [1, (run) => run.wait(run.random.pick([2000, 15_000, 61_000]))],
];
const errands = weighted.flatMap(([weight, errand]) => Array.from({ length: weight }, () => errand));

/** One errand from the home page, at times ended by a reload, the back button or another tab while its answers are under way. */
export async function runErrand(run: Run) {
  if (!(await goHome(run))) return run.wait(35_000);
  const wantsLogin = (await isGuest(run)) && run.random.chance(0.9);
  await (wantsLogin ? logIn : run.random.pick(errands))(run);
  if (run.random.chance(0.1)) return run.reload();
  if (run.random.chance(0.15)) return changeTab(run);
  return run.random.chance(0.1) && run.back();
}
