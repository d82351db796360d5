/*
 * Follows a spin from the tap to its dialog, with the real model and control working against a
 * sandbox in place of the service. The tests log a player in, prepare prizes, chances or faults in
 * the sandbox, open the wheel through openWheel, and then compare the dialogs noted in shown, the
 * requests counted and the balance. A fault has to be set before the request it is meant for.
 * Where timing matters the clock is held and moved by hand, while until waits in real time for
 * requests.
 */
import { setTimeout as sleep } from "node:timers/promises";
import { expect, test, vi } from "vitest";
import { resetInstances } from "#/core";
import { logIn, withSandbox } from "#test";
import { WheelOfFortuneHttpRequestHandler, WheelType } from "../service/wheel-of-fortune-http-request-handler";
import { WheelPlayer } from "../service/wheel-player";
import { SpinControl } from "./spin-control";
import { titleStatusText } from "./title-status-text";
import { WheelOfFortuneModel } from "./wheel-of-fortune-model";

const sandbox = withSandbox();
const count = async (match: string) => (await sandbox.calls(match)).length;

/** Waits for requests, without moving a held clock. */
async function until(isSo: () => unknown) {
  // This sleep comes from node:timers/promises, which holdTheClock leaves alone; the global
  // setTimeout would not fire while the clock is held.
  while (!isSo()) await sleep(10);
}

/** Opens the wheel. Result dialogs stay open, and errors are closed at once. */
async function openWheel({ wantsCalm = false, openDepositWhenNoChance = false } = {}) {
  // Answers every media query alike, whatever it asks.
  vi.stubGlobal("matchMedia", () => ({ matches: wantsCalm }));
  const model = WheelOfFortuneModel.instance;
  const shown: string[] = [];
  const note = (name: string) => () => Promise.resolve(shown.push(name));
  const dialogs = {
    showResult: (result: string) => new Promise(() => shown.push(result)),
    showNoMoreSpinChance: note("noChance"),
    showRegisterInProgress: note("pending"),
    showServerError: note("error"),
    openDeposit: note("deposit"),
  };
  // Dialogs met while opening are in shown by the time this returns, and several tests compare
  // them right away.
  await model.initLuckyWheel({ ...(await WheelPlayer.load()), openDepositWhenNoChance, dialogs });
  // The model is the shared instance, while shown and the control are new, so a second call acts
  // as another visit with an empty list of dialogs.
  return { model, shown, control: new SpinControl() };
}

/**
 * Just these two are replaced. Date stays real, so the calendar does not move along when a test
 * advances the timers.
 */
const holdTheClock = () => vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });

// The columns are the brand, the slice the sandbox lets win, its index on the wheel, the dialog,
// and the claims sent by then. Chests come without a claim, while the other three results are
// claimed with no further tap.
test.each([
  ["MRL", "cash", 3, "chests", 0],
  ["MRL", "loss", 5, "loss", 1],
  ["MRL", "jackpot", 4, "jackpot", 1],
  ["PLV", "casino", 2, "specialBonus", 1],
])(
  "%s: two taps are one spin to %s, slice %d, then %s after %d claims",
  async (brand, slice, index, dialog, claims) => {
    await logIn();
    await sandbox.run("wheel-prize", { slice });
    const { model, shown, control } = await openWheel();
    // Held before the taps, so that the timers of the spin start on the held clock.
    holdTheClock();
    void control.spin();
    // Called in the same turn as the first, while that one is still under way; the single request
    // counted at the end shows that it was ignored.
    void control.spin();
    vi.stubGlobal("BRAND", brand);
    await until(() => control.phase.value === "spin");
    await until(() => model.result && !model.isClaiming.value);
    // The result is already known here, but the wheel is still turning, so no dialog may have
    // given it away yet.
    expect([control.wonSlice.value, shown]).toEqual([index, []]);
    await vi.advanceTimersByTimeAsync(10_000);
    expect([shown, await count("wheels/spin"), await count("claim-reward")]).toEqual([[dialog], 1, claims]);
  },
);

test.each([
  ["a refusal", { status: 500 }, ["error"]],
  ["an answer without a slice", { body: {} }, ["error"]],
  ["a lost answer, although it counted", { cut: true }, ["chests"]],
])("a spin that meets %s turns to no slice and loses nothing", async (_, rule, dialogs) => {
  await logIn();
  await sandbox.run("wheel-prize", { slice: "cash" });
  await sandbox.rule({ match: "wheels/spin", ...rule });
  const { model, shown, control } = await openWheel();
  void control.spin();
  // Waits for both, since a dialog may appear before the model allows the next spin.
  await until(() => shown.length === dialogs.length && model.isSpinEnabled);
  expect([shown, control.phase.value, control.wonSlice.value]).toEqual([dialogs, "rest", undefined]);
  // The player starts with three chances. The lost answer belongs to a spin that counted and
  // leaves two; the refusal and the empty answer leave all three.
  const chances = dialogs.includes("chests") ? 2 : 3;
  await until(() => model.spinDetails.value.numberOfAvailableSpins === chances);
});

test.each([
  ["MRL", ["noChance"]],
  ["TNL", []],
])("%s: a last chance that another device has spent is no failure", async (brand, dialogs) => {
  await logIn();
  const { shown, control } = await openWheel();
  vi.stubGlobal("BRAND", brand);
  // Set only after the wheel has opened, so the model still believes in a chance when the tap
  // comes and learns otherwise from the service.
  await sandbox.run("wheel-chances", { chances: 0 });
  await control.spin();
  expect(shown).toEqual(dialogs);
});

test("a reward that cannot be fetched opens no chests and is not claimed, until the next tap finds it", async () => {
  await logIn();
  await sandbox.run("wheel-prize", { slice: "cash" });
  // Spins through the model, without a control, and waits for the reward, so that the service
  // holds an unclaimed one for the next visit.
  await (
    await (await openWheel()).model.spinTheWheel()
  )?.reward;
  await sandbox.rule({ match: "unclaimed-reward", status: 500 });
  const { shown, control } = await openWheel();
  expect(shown).toEqual(["error"]);
  void control.spin();
  await until(() => shown.length > 1);
  // The one spin counted is the one made above: the tap brings up the waiting reward instead of
  // spending another chance.
  expect([shown[1], await count("claim-reward"), await count("wheels/spin")]).toEqual(["chests", 0, 1]);
});

test.each(["MRL", "TNL"])(
  "%s: chances that failed to load are asked for again, not taken as used up",
  async (brand) => {
    await logIn();
    await sandbox.rule({ match: "chance-and-deposit", status: 500 });
    const { model, shown, control } = await openWheel();
    vi.stubGlobal("BRAND", brand);
    expect(titleStatusText(model)).toMatch(/^Ceva nu a mers bine/);
    // This tap fetches the chances again. Afterwards the status counts them, and no dialog has
    // claimed that there are none.
    await control.spin();
    expect([titleStatusText(model), shown]).toEqual([expect.stringMatching(/ DISPONIBIL/), []]);
  },
);

test.each([
  ["MRL", "deposit"],
  ["CRB", "noChance"],
])("%s: who follows the floating wheel without a chance meets the dialog %s", async (brand, dialog) => {
  await logIn();
  await sandbox.run("wheel-chances", { chances: 0 });
  vi.stubGlobal("BRAND", brand);
  expect((await openWheel({ openDepositWhenNoChance: true })).shown).toEqual([dialog]);
});

test("a failed claim is sent exactly once more", async () => {
  await logIn();
  const { model } = await openWheel();
  holdTheClock();
  await model.claimReward();
  // The second claim is due 11 seconds after the first, so one millisecond earlier there is still
  // a single request and spinning is barred.
  await vi.advanceTimersByTimeAsync(10_999);
  expect([model.isSpinEnabled, await count("claim-reward")]).toEqual([false, 1]);
  await vi.advanceTimersByTimeAsync(1);
  await until(() => model.isSpinEnabled);
  // A further minute shows that no third claim follows.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await count("claim-reward")).toBe(2);
});

test("a spin in progress elsewhere is waited for, second by second", async () => {
  await logIn();
  // The refusal names its reason only in the body, and the model has to find it there.
  await sandbox.rule({ match: "wheels/spin", status: 409, body: { message: "SPIN_IN_PROGRESS" } });
  const { model, shown, control } = await openWheel();
  const seconds: number[] = [];
  model.spinWaitSeconds.subscribe((left) => seconds.push(left));
  holdTheClock();
  void control.spin();
  await until(() => model.hasReason("spinInProgress"));
  // Eleven seconds take the count from 10 down to 0 and past the end of the wait.
  await vi.advanceTimersByTimeAsync(11_000);
  await until(() => model.isSpinEnabled);
  expect([seconds.slice(0, 11), shown]).toEqual([[10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0], []]);
});

/**
 * Replaces the reward in the last case below, where the spin's answer is cut, so the kind of
 * result can be told only from the category of this card.
 */
const specialBonus = { winningPrizeCard: { nameEn: "50 free spins", prizeCardCategoryNameEn: "BonusSpecial" } };

test.each([
  ["jackpot", "the answer to the spin", [{ match: "wheels/spin", cut: true }]],
  ["jackpot", "the reward", [{ match: "unclaimed-reward", status: 500 }]],
  ["jackpot", "the claim, twice,", [{ match: "claim-reward", status: 500, times: 2 }]],
  [
    "specialBonus",
    "the answer to the spin",
    [
      { match: "wheels/spin", cut: true },
      { match: "unclaimed-reward", body: specialBonus },
    ],
  ],
])("a %s is paid and shown once, although %s was lost", async (result, _, rules) => {
  await logIn();
  await sandbox.run("wheel-prize", { slice: "jackpot" });
  // Placed before the wheel opens, so that the faults are ready for the requests of the spin.
  for (const rule of rules) await sandbox.rule(rule);
  const { model, shown, control } = await openWheel({ wantsCalm: true });
  holdTheClock();
  void control.spin();
  vi.stubGlobal("BRAND", "PLV");
  // In small steps, so that no call on its way runs out of time.
  for (; !shown.length || model.isClaiming.value; await sleep(10)) await vi.advanceTimersByTimeAsync(100);
  vi.stubGlobal("BRAND", "MRL");
  await model.refreshWheel();
  // Neither the refresh nor the second visit may show the result again: the first list keeps its
  // one entry and the second stays empty.
  expect([shown, (await openWheel()).shown]).toEqual([[result], []]);
  // The jackpot is worth 25,000, so this is the balance after a single payment; paid twice it
  // would be 51,000.
  expect(await sandbox.balance()).toBe(26_000);
});

test.each([
  ["an equal", "jackpot"],
  ["another", "loss"],
])("after a claim whose answer was lost, %s result from another device is shown too", async (_, slice) => {
  await logIn();
  await sandbox.run("wheel-prize", { slice: "jackpot" });
  await sandbox.rule({ match: "claim-reward", cut: true });
  const { model, shown, control } = await openWheel({ wantsCalm: true });
  holdTheClock();
  void control.spin();
  for (; !shown.length || model.isClaiming.value; await sleep(10)) await vi.advanceTimersByTimeAsync(100);
  // From here on requests and logins need running timers again.
  vi.useRealTimers();

  await sandbox.run("wheel-prize", { slice });
  const { clientId } = await WheelPlayer.load();
  // Goes past the model with a handler of its own, so the app knows nothing of this spin, as if it
  // came from another device. The equal jackpot is the harder case, since PaidResult.keep saves
  // nothing for a reward equal to one already seen.
  await new WheelOfFortuneHttpRequestHandler("ro", clientId).spinTheWheel(WheelType.defaultWheel);
  expect([shown, (await openWheel()).shown]).toEqual([["jackpot"], [slice]]);
});

test("a jackpot won while the app closed is paid, and shown at its own player's next visit, whoever has spun meanwhile", async () => {
  await logIn();
  await sandbox.run("wheel-prize", { slice: "jackpot" });
  const { model, control } = await openWheel();
  void control.spin();
  // Leaves the visit while the spin is under way. The claim has to go on without the screen, as
  // the balance shows.
  model.cleanWheelData();
  await until(() => model.result && !model.isClaiming.value);
  expect(await sandbox.balance()).toBe(26_000);
  // Drops the shared instances as a restart would, so whatever the last visit shows must have been
  // stored.
  resetInstances();
  await logIn("collector");
  await sandbox.run("wheel-prize", { slice: "loss" });
  const other = await openWheel();
  // The stored result is kept under the client's id, so another player on the same device must not
  // meet it.
  expect(other.shown).not.toContain("jackpot");
  await (
    await other.model.spinTheWheel()
  )?.reward;
  await logIn();
  const { model: next, shown } = await openWheel();
  // The value shows that the reward itself came back, and not just the name of the result.
  expect([shown, next.rewardData.value.winningPrizeCard.prizeCardValue]).toEqual([["jackpot"], "25000"]);
});

// The columns are the player, the reason the sandbox gives, the status text, whether a spin is
// allowed, and the dialogs. The last two players are barred although the service gives no reason,
// since their own accounts do it.
test.each([
  ["demo", "none", /^3 ȘANSE DISPONIBILE$/, true, []],
  ["demo", "NO_DEPOSIT_IN_LAST_7_DAYS", /ultimele 7 zile/, true, ["deposit"]],
  ["demo", "PENDING_REGISTRATION", /^$/, true, ["pending"]],
  ["abuser", "none", /nu ești eligibil/, false, []],
  ["novice", "none", /validat contul/, false, []],
])("%s, refused for %s, reads %s", async (player, reason, status, isSpinEnabled, dialogs) => {
  await logIn(player);
  await sandbox.run("wheel-reason", { reason });
  const { model, shown, control } = await openWheel();
  // Only this refusal waits for a tap before its dialog comes; the pending registration shows its
  // own on opening.
  if (reason.startsWith("NO_DEPOSIT")) await control.spin();
  expect([titleStatusText(model), model.isSpinEnabled, shown]).toEqual([
    expect.stringMatching(status),
    isSpinEnabled,
    dialogs,
  ]);
  const wheels = player === "demo" ? "default" : "non_depositor";
  const asked = (await sandbox.calls("wheels/active")).map(({ query }) => query);
  // Arrays are compared with their length, so exactly one request for a wheel is expected, and
  // none while the registration is pending.
  expect(asked).toMatchObject(reason === "PENDING_REGISTRATION" ? [] : [{ wheelType: wheels }]);
});
