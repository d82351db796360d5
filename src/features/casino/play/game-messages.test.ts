/*
 * Tables of sample messages and addresses fix how each studio's dialect is read and how its launch
 * address is rewritten. Malformed data and another studio's format must come out as undefined or
 * false.
 */
import { expect, test } from "vitest";
import type { GameProvider } from "../catalogue/game-provider";
import { getDirectLaunchUrl } from "../launch/game-launch";
import { isExit, lowBalanceOf } from "./game-messages";

/**
 * The nested shapes in which two studios report a balance; the first takes an unknown amount so
 * that text can be tried too.
 */
const update = (amount: unknown) => ({ name: "post_updateBalance", params: { total: { amount } } });
const combined = (amount: number) => ({ value: { availableBalances: { combined: { amount } } } });

// The limit of 500 bani is inclusive, while the one in lei leaves out 5 itself. In floating point
// 0.29 * 100 falls just short of 29, so the fraction is cut to 28.
test.each<[GameProvider, unknown, number | undefined]>([
  ["pragmatic", update(500), 500],
  ["pragmatic", update(501), undefined],
  ["pragmatic", update(-1), undefined],
  ["pragmatic", update("100"), undefined],
  ["pragmatic", null, undefined],
  ["playson", update(100), undefined],
  ["greenTube", '{"state":{"name":"BeforeSpin","balance":450}}', 450],
  ["greenTube", '{"state":{"name":"AfterSpin","balance":450}}', undefined],
  ["greenTube", "{", undefined],
  ["evolution", combined(4.99), 499],
  ["evolution", combined(0.29), 28],
  ["evolution", combined(4), 400],
  ["evolution", combined(5), undefined],
  ["isoftbet", { event: "WAGER_END", eventDetails: '{"balanceMoney":450}' }, 450],
])("%s posting %j reports the low balance %s", (studio, data, bani) => {
  expect(lowBalanceOf(studio, data)).toBe(bani);
});

test("an exit counts only in the words of the game's own studio", () => {
  expect(isExit("amusnet", { command: "com.egt-bg.exit" })).toBe(true);
  expect(isExit("greenTube", { command: "com.egt-bg.exit" })).toBe(false);
});

const ownExit = "http%3A%2F%2Flocalhost%2Fclose";

// The nested lobby address is replaced up to the next %26, or to the end if there is none. A
// doubly encoded %2526 belongs to the old value and does not end it. The last case shows that
// client=mobile is dropped for one studio but not for another.
test.each<[GameProvider, string, string]>([
  ["amusnet", "?a=1&client=mobile&lang=ro", "?a=1&lang=ro"],
  ["pragmatic", "?key=x%26lobbyUrl%3d", `?key=x%26lobbyURL=${ownExit}`],
  ["pragmatic", "?key=x%26lobbyUrl%3dhttps%3A%2F%2Fa.b%2F%3Fc%2526d%26e&f", `?key=x%26lobbyURL=${ownExit}%26e&f`],
  ["egtDigital", "?a=1", "?a=1&hideHandCursor=true"],
  ["wazdan", "?client=mobile", "?client=mobile"],
])("the address of a %s game: %s becomes %s", (studio, query, rewritten) => {
  expect(getDirectLaunchUrl(studio, `https://games.example/${query}`)).toBe(`https://games.example/${rewritten}`);
});
