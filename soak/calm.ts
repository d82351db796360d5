import { setTimeout as pause } from "node:timers/promises";
import { goHome, isGuest, showPage } from "./errands";
import { orNothing } from "./hand";
import type { Run } from "./run";

/** Longer than any time-out or refresh period of the app. */
const minute = 61_000;

async function settle(run: Run) {
  do await pause(250);
  while (run.traffic.isBusy(4000));
}

async function letMinutePass(run: Run) {
  await orNothing(run.app.wait(minute));
  // The next jump of the clock would time out what is under way.
  await settle(run);
}

/**
 * Reports what `look` still finds after ten calm minutes. The app may let eight of them pass before it tries a stored
 * password again whose answers were lost.
 */
async function expectToPass(run: Run, look: () => Promise<string | undefined>) {
  for (let minutes = 0; minutes < 10; minutes++) {
    if (!(await look())) return true;
    await letMinutePass(run);
  }
  // The feeds' worker keeps real time, and gives a mute connection twenty seconds.
  for (let seconds = 0; seconds < 30 && (await look()); seconds += 3) await pause(3000);
  const finding = await look();
  if (finding) await run.report(finding);
  return !finding;
}

async function endlessWait({ app }: Run) {
  const placeOfFirst = (found: Element[]) => {
    const shown = found.find((each) => {
      const { top, bottom, left, right } = each.getBoundingClientRect();
      const isInView = bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
      return isInView && !each.closest("[aria-hidden=true]") && each.checkVisibility({ visibilityProperty: true });
    });
    return shown && (shown.closest<HTMLElement>("[data-testid]")?.dataset.testid ?? shown.outerHTML.slice(0, 120));
  };
  const place = await orNothing(app.page.locator("[role=progressbar], [aria-busy=true]").evaluateAll(placeOfFirst));
  return place && `a wait never ends in ${place}`;
}

async function wrongBalance(run: Run) {
  if (await isGuest(run)) return undefined;
  const { page, sandbox } = run.app;
  const bar = page.getByTestId("mainScreenAppBar");
  const [shown = ""] = await bar.getByTestId("balanceFieldAmount").allTextContents();
  if (shown && !/\d/.test(shown)) await run.tap(bar.getByTestId("balanceFieldEyeButton"));
  const ledger = await sandbox.read<Record<string, { money: number; bonus: number }>>("ledger");
  const { money, bonus } = ledger[run.userName]!;
  if (Number(shown.replace(/\D/g, "")) !== money + bonus)
    return `the balance reads "${shown}", the ledger of ${run.userName} holds ${(money + bonus) / 100}`;
  run.tally.add("balances compared");
  return undefined;
}

async function sportsbookLock(run: Run) {
  const hint = run.app.page.getByText("Pentru a vedea istoricul biletelor");
  return (await run.sees(hint)) && !(await isGuest(run)) ? "the sportsbook takes the player for a guest" : undefined;
}

/** What failed to load behind the player's back must not wait for ever either. */
async function lookElsewhere(run: Run) {
  const place = run.random.pick(["Sport", "Live", "Bilete", "Bilete", "balance"]);
  if (place === "balance") await run.tapIfThere(run.app.page.getByTestId("balanceFieldAmount"));
  else await showPage(run, place);
  await settle(run);
  const isSound = await expectToPass(run, async () => (await endlessWait(run)) ?? sportsbookLock(run));
  if (place === "balance") await run.back();
  return isSound;
}

/** The login that works in one tab must hold in the other. */
async function lookInOtherTab(run: Run) {
  if (!run.behind || run.unconfigured.has(run.behind) || (await isGuest(run))) return true;
  await run.switchTab();
  await settle(run);
  run.tally.add("tabs compared");
  return expectToPass(run, async () => ((await isGuest(run)) ? "the other tab stays a guest" : endlessWait(run)));
}

/** The network calms down: every wait must end, every layer must close, and the balance must be the ledger's. */
export async function checkInCalm(run: Run) {
  run.isStormy = false;
  run.log.push("      calm");
  await run.setOffline(false);
  await run.app.sandbox.run("clear-rules");
  await letMinutePass(run);
  const lock = async () => ((await goHome(run, 9)) ? undefined : "there is no way back to the home page");
  const isSound =
    (await expectToPass(run, () => endlessWait(run))) &&
    (await expectToPass(run, lock)) &&
    (await expectToPass(run, () => endlessWait(run))) &&
    (await expectToPass(run, async () => (await lock()) ?? wrongBalance(run))) &&
    (await lookElsewhere(run)) &&
    (await lookInOtherTab(run));
  for (const finding of run.traffic.takeFindings()) await run.report(finding);
  if (!isSound) await run.reload();
  run.traffic.forgetPresses();
  run.tally.add("calm checks");
  await run.tally.countCalls();
  run.isStormy = true;
}
