import { beforeEach, expect, test, vi } from "vitest";
import { logIn, withSandbox } from "#test";
import { NavigatorService } from "#/navigation";
import { LoyaltyResponse } from "./loyalty-response";
import startVip from "./start-vip";
import { VipModel } from "./vip-model";
import { VipPlexeonConfig } from "./vip-plexeon-config";

const sandbox = withSandbox();
const vip = () => VipModel.instance;
const standing = () => [vip().currentLevel.value, vip().nextLevel.value, vip().pointProgressString.value];
const topDialog = () => NavigatorService.instance.top.value?.label;

beforeEach(() => void vi.stubGlobal("BRAND", "CRB"));

test.each([
  [250, 1000, "25.0 %", 0.25],
  [1, 3, "33.3 %", 1 / 3],
  [9999, 10_000, "99.9 %", 0.9999],
  [1500, 1000, "100 %", 1],
  [5, undefined, "100 %", 1],
  [undefined, 1000, "0.0 %", 0],
])("%s of %s points read %s", (vipPointsInPeriod, pointsNeededForNextVIPLevel, text, progress) => {
  const loyalty = LoyaltyResponse.fromJson({ vipPointsInPeriod, pointsNeededForNextVIPLevel });
  expect([LoyaltyResponse.pointProgressString(loyalty), LoyaltyResponse.progress(loyalty)]).toEqual([text, progress]);
});

test("the editors' lists are paired by position, and a number in one rejects them all", () => {
  const { categories, faqItems } = VipPlexeonConfig.fromJson({
    categories: { vip2: { benefits: ["a", "b"], descriptions: ["A"] } },
    questions: ["q1", "q2"],
    answers: ["a1"],
    additionalTextForAnswer: ["n1", "n2", "n3"],
  });
  expect(categories.vip2.benefits.map(Object.values)).toEqual([
    ["a", "A"],
    ["b", ""],
  ]);
  expect(faqItems.map(Object.values)).toEqual([
    ["q1", "a1", "n1"],
    ["q2", "", "n2"],
  ]);
  expect(VipPlexeonConfig.fromJson({ questions: ["q1"], answers: ["a1", "a2"] }).faqItems).toHaveLength(1);
  expect(() => VipPlexeonConfig.fromJson({ categories: { vip1: { benefits: [5] } } })).toThrow(TypeError);
});

test("the level is loaded at the login, outlives a failed call, and goes with the player", async () => {
  await sandbox.run("vip", { points: 8000 });
  startVip();
  const user = await logIn();
  await expect.poll(standing, { timeout: 20_000 }).toEqual(["vip2", "vip1", "40.0 %"]);

  await sandbox.rule({ match: "/loyalty", status: 500 });
  await vip().getLoyalty();
  expect(standing()).toEqual(["vip2", "vip1", "40.0 %"]);

  await Promise.all([vip().getLoyalty(), user.logout()]);
  expect(standing()).toEqual(["none", "vip3", ""]);
});

test("the congratulation opens even without a known level, but not for a player who has left", async () => {
  const user = await logIn();
  const [wasShown] = await Promise.all([vip().displayPopUp(), user.logout()]);
  expect([wasShown, topDialog()]).toEqual([false, undefined]);

  await logIn();
  await sandbox.rule({ match: "/loyalty", status: 500 });
  expect([await vip().displayPopUp(), topDialog()]).toEqual([true, "Felicitări!"]);
});
