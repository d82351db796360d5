import { expect, test, vi } from "vitest";
import { RemoteConfig } from "#/config";
import { succeeds } from "#/core";
import { logIn, withSandbox } from "#test";
import { getPopUpMessage } from "./limit-texts";
import { LimitsModel } from "./limits-model";
import { PlayerLimit } from "./player-limit";

const sandbox = withSandbox({ stopped: true });
const model = () => LimitsModel.instance;

async function amounts() {
  await model().getLimits();
  return (["active", "pending"] as const).map((status) => {
    const { id, amountValue } = model().getLimitData("day", status);
    return id === -1 ? undefined : amountValue;
  });
}

test("a stricter limit holds at once, a raise or a removal after 48 hours unless it is cancelled", async () => {
  const twoDays = async () => {
    await sandbox.run("advance", { ms: 48 * 3_600_000 });
    await logIn();
  };
  await logIn();
  await model().saveUserLimits("day", 500);
  await model().saveUserLimits("day", 400);
  await model().saveUserLimits("day", 900);
  expect(await amounts()).toEqual([400, 900]);
  await model().deleteUserLimit(model().getLimitData("day", "pending").id);
  expect(await amounts()).toEqual([400, undefined]);

  await model().saveUserLimits("day", 600);
  await twoDays();
  await model().saveUserLimits("day", 0);
  expect(await amounts()).toEqual([600, 0]);
  await twoDays();
  expect(await amounts()).toEqual([undefined, undefined]);
});

test.each([
  ["is refused", { status: 400 }, false],
  ["never arrives", { status: 503 }, false],
  ["is made, but its answer is lost", { cut: true }, true],
  ["is refused for its session", { status: 401 }, true],
])("a limit that %s", async (_, fault, isMade) => {
  await RemoteConfig.instance.initialise();
  await logIn();
  for (const amount of [500, 400]) {
    await sandbox.rule({ match: "POST pgapi/api/portal/v1/player/limit", ...fault });
    expect(await succeeds(model().saveUserLimits("day", amount))).toBe(isMade);
  }
  await model().saveUserLimits("day", 300);
  await model().getLimits();
  await sandbox.rule({ match: "POST pgapi/api/portal/v1/player/limit", ...fault });
  expect(await succeeds(model().saveUserLimits("day", 0)), "its removal").toBe(isMade);

  await sandbox.rule({ match: "player/limits", times: 2, status: 503 });
  await sandbox.rule({ match: "POST pgapi/api/portal/v1/player/limit", cut: true });
  expect(await model().saveUserLimits("day", 200), "nobody can tell").toBe(false);
  await expect(model().getLimits()).rejects.toThrow();
  expect(model().getLimitData("day", "active").amountValue, "what was known stays").toBe(300);
});

test("the first deposit limit of a period counts, in any letter case, and goes with the player", async () => {
  const user = await logIn();
  const limit = (id: number, limitType: string, amountValue: number) => ({
    id,
    limitType,
    limitStatus: "ACTIVE",
    time: "day",
    amountValue,
    amountLeft: amountValue + 1,
  });
  const body = [limit(1, "TotalWager", 5), limit(2, "deposit", 1e10), limit(3, "Deposit", 7)];
  await sandbox.rule({ match: "player/limits", body });
  await model().getLimits();
  expect(model().getLimitData("day", "active")).toMatchObject({ id: 2, amountValue: 1e10, amountLeft: 0 });
  expect(model().getLimitData("day", "expired").id).toBe(0);
  await user.logout();
  expect(model().getLimitData("day", "active")).toBe(PlayerLimit.notFound);
});

test.each([
  [600, 500, /600\.00 lei.*23 dec\. 2026, ora 18:05/],
  [500, 500, /500\.00 lei\. Suma cumulată/],
  [400, 500, /400\.00 lei\. Suma cumulată/],
  [100, 0, /100\.00 lei\. Suma cumulată/],
  [0, 500, /nu vor fi limitate.*23 dec\. 2026, ora 18:05/],
])("saving %d over %d is announced as %s", (amount, active, message) => {
  const now = vi.spyOn(Date, "now").mockReturnValue(new Date(2026, 11, 21, 18, 5).getTime());
  expect(getPopUpMessage("day", amount, active)).toMatch(message);
  now.mockRestore();
});
