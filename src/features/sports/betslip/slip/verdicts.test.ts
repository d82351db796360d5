import { describe, expect, test, vi } from "vitest";
import { SnackBarBuilder } from "#/features/sports/kit";
import { BalanceCubit } from "#/features/sports/tickets";
import { appLifecycleSubject } from "#/platform";
import { UserModel } from "#/session";
import { SnackBars } from "#/ui";
import { logIn, withSandbox } from "#test";
import { logInToBet, openSportsbook, pass, tap, tapLive, until, verdictOf } from "../bettor.fixture";
import { LiveTicketCubit } from "../live/live-ticket-cubit";
import { TicketCubit } from "../prematch/ticket-cubit";
import { Verdicts } from "./verdicts";

const sandbox = withSandbox({ live: 16 });
const shown = () => SnackBars.instance.current.value?.text ?? "";

test("tickets that were given up at a logout say so, and tell their end when their own player returns", async () => {
  const { events, matches, told } = await openSportsbook();
  await logInToBet(sandbox);
  const slips = [TicketCubit.instance, LiveTicketCubit.instance];
  const modes = () => slips.map((slip) => slip.progress?.mode);
  tap(events[0]!);
  tapLive(matches[0]!);
  for (const slip of slips) {
    await sandbox.run("verdict", { kind: "silence" });
    await slip.placeBet();
  }
  await UserModel.instance.logout();
  expect(modes()).toEqual(["error", "error"]);
  await logIn("novice");
  await until(() => slips[0]!.current.isUserAuthenticated);
  await pass(10_000);
  expect([modes(), told()]).toEqual([[undefined, undefined], []]);
  await UserModel.instance.logout();
  await logIn();
  await until(() => told().length === 2);
  expect(told()).toEqual([expect.stringContaining("acceptat"), expect.stringContaining("acceptat")]);
});

test("the ends of two tickets that are told together can both be read", () => {
  const slips = [new Verdicts(), new Verdicts()] as const;
  const show = () => undefined;
  slips[0].tell({ outcome: "rejected", serial: "A1", show });
  slips[1].tell({ outcome: "accepted", serial: "B2", show });
  expect(SnackBars.instance.current.value).toMatchObject({
    text: expect.stringMatching(/A1 .+\n.+ B2 /),
    type: "error",
  });
  slips[0].forgetPlayer();
  expect(shown()).toBe("");
});

describe.each(["prematch", "live"])("a %s ticket that the check has left pending", (product) => {
  const slip = () => (product === "live" ? LiveTicketCubit.instance : TicketCubit.instance);
  const pending = product === "live" ? "loaded" : "pending";

  async function leavePending() {
    const { events, matches } = await openSportsbook();
    vi.spyOn(SnackBarBuilder, "showSnackBar").mockRestore();
    await logInToBet(sandbox);
    if (product === "live") tapLive(matches[0]!);
    else tap(events[0]!);
    await sandbox.run("verdict", { kind: "reject-later", after: 5000 });
    await slip().placeBet();
    await pass(10_000);
    expect(await verdictOf(slip())).toBe(pending);
  }

  /** Returns once the slip has heard of it. */
  async function refuse() {
    const reloads = vi.spyOn(BalanceCubit.instance, "updateBalance");
    await sandbox.run("advance", { ms: 5000 });
    await until(() => reloads.mock.calls.length);
  }

  async function logOut() {
    await UserModel.instance.logout();
    await until(() => !slip().current.isUserAuthenticated);
  }

  test("is refused in its result, while that is open", async () => {
    await leavePending();
    await refuse();
    expect([slip().progress?.mode, shown()]).toEqual(["error", ""]);
  });

  test("is refused on the player's return, if it was decided while the phone was away", async () => {
    await leavePending();
    slip().setTicketPlacementStatusClosed();
    appLifecycleSubject.next("paused");
    await refuse();
    expect(shown()).toBe("");
    appLifecycleSubject.next("resumed");
    await until(shown);
    expect([slip().progress?.mode, shown()]).toEqual([pending, expect.stringContaining("respins")]);
  });

  test("is refused by a snack bar afterwards, which goes with its player", async () => {
    await leavePending();
    slip().setTicketPlacementStatusClosed();
    await refuse();
    expect([slip().progress?.mode, shown()]).toEqual([pending, expect.stringContaining("respins")]);
    await logOut();
    expect([slip().progress, shown()]).toEqual([undefined, ""]);
  });

  // The live feed tells only the ticket's own player; the other one answers the run of the app that asked.
  if (product === "live") return;
  test("is not refused to the next player", async () => {
    await leavePending();
    await logOut();
    await logIn("novice");
    const registrations = async () => JSON.stringify(await sandbox.calls("HEAR sports-tickets")).match(/Punter/g);
    await until(async () => (await registrations())?.length === 2);
    await refuse();
    expect([slip().progress, shown()]).toEqual([undefined, ""]);
  });
});
