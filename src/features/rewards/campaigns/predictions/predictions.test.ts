/*
 * Plays whole visits to the prediction game against the sandbox and reads the outcome from the
 * model's signals. Every visit goes through initModel, which empties the signals first, so a pick
 * that shows up again has come from the device's box.
 */
import { expect, test } from "vitest";
import { logIn, withSandbox } from "#test";
import { OriginalVaticorModel } from "./original-vaticor-model";

const sandbox = withSandbox();

async function visit() {
  const model = OriginalVaticorModel.instance;
  await model.initModel();
  return model;
}

// The second pick for question 31 replaces the first, as both share one key. The failed request
// ends the visit before the box is touched, so 312 comes back next time. Once everything is
// answered the picks are deleted, and the last visit proves it: question 31 is open again, yet
// nothing is picked.
test("picks outlive a visit and a failed request, and go once the service has every answer", async () => {
  await logIn();
  const model = await visit();
  await model.choose(31, 310);
  await model.choose(31, 312);

  await sandbox.rule({ match: "/answers/client", status: 500 });
  expect((await visit()).hasFailed.value).toBe(true);
  await sandbox.run("predictions", { questions: 1 });
  expect((await visit()).chosenChoices.value).toEqual({ 31: 312 });
  expect(model.activeRound.value?.list.map(({ userChoices }) => userChoices.length)).toEqual([1, 0, 0]);

  await sandbox.run("predictions");
  expect((await visit()).hasOpenQuestions.value).toBe(false);
  await sandbox.rule({ match: "/answers/client", body: { total: 1, list: [{ questions: [{ id: 31 }] }] } });
  await visit();
  expect([model.hasOpenQuestions.value, model.chosenChoices.value]).toEqual([true, {}]);
});

// Both players use the same box, and the player's id at the start of the key keeps their picks
// apart.
test("one player's picks neither show to the next nor are lost to them", async () => {
  const user = await logIn();
  await (await visit()).choose(31, 310);
  await user.logout();
  await logIn("collector");
  expect((await visit()).chosenChoices.value).toEqual({});
  await user.logout();
  await logIn();
  expect((await visit()).chosenChoices.value).toEqual({ 31: 310 });
});

// The rows are served as 2, 1 and expected in ascending order. Position 57 is missing from the
// list and gets added; position 2 is there already and must not appear twice.
test.each([
  [57, [1, 2, 57]],
  [2, [1, 2]],
])("the player at position %i is in the ranking once", async (position, expected) => {
  await logIn();
  const body = { list: [{ position: 2 }, { position: 1 }], userPosition: [{ position }] };
  await sandbox.rule({ match: "/leaderboard/1", body });
  expect((await visit()).leaderboard.value?.map((row) => row.position)).toEqual(expected);
});

// A visit without a contest still counts as loaded, so the spinner has to end.
test("without a contest no round is asked for", async () => {
  await logIn();
  await sandbox.rule({ match: "/api/v1/events", body: { list: [null] } });
  expect((await visit()).isLoading.value).toBe(false);
  expect(await sandbox.calls("/rounds/active")).toEqual([]);
});

test.each([
  ["2020-01-01", "2100-01-01", true],
  ["2020-01-01", "2021-01-01", false],
  ["2099-01-01", "2100-01-01", false],
])("a contest from %s until %s is offered: %s", async (startDate, activeUntil, isOffered) => {
  await sandbox.rule({ match: "/api/v1/events", body: { list: [{ id: 1, startDate, activeUntil }] } });
  await OriginalVaticorModel.instance.checkActiveRoundForDrawer();
  expect(OriginalVaticorModel.instance.hasActiveRound.value).toBe(isOffered);
});
