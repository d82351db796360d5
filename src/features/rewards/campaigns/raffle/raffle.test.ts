import { expect, test } from "vitest";
import { NavigatorService } from "#/navigation";
import { UserModel } from "#/session";
import { logIn, withSandbox } from "#test";
import { FestivoraModel } from "./festivora-model";
import { getPrizeLabel, MonthlyPrizesData, prizeSettings } from "./monthly-prizes";

const sandbox = withSandbox();

test("the last past draw is selected by its own day, and a future one is offered only after moving", async () => {
  const dates = ["2099-01-31T12:00:00Z", "2025-02-28T23:30:00Z", "soon", "2025-01-07"];
  const data = [
    ...dates.map((date) => ({ drawType: "BLUE_DRAW", date })),
    { drawType: "MAGENTA_DRAW", date: "2025-03-31" },
  ];
  await sandbox.rule({ match: "/winners/draws", body: { data } });
  const model = FestivoraModel.instance;
  await model.fetchWinnerDraws();
  expect(model.nextDrawDate.value).toBeUndefined();

  await model.showPreviousMonthWinners();
  await model.showPreviousMonthWinners();
  await model.showNextMonthWinners();
  expect(model.nextDrawDate.value?.day.getFullYear()).toBe(2099);
  const days = ["2025-2-28", "2025-1-7", "2025-2-28"].flatMap((date) => [date, date]);
  expect(await sandbox.calls("/winners")).toMatchObject([{}, ...days.map((date) => ({ query: { date } }))]);
});

test("one player's tickets never show to the next", async () => {
  await sandbox.run("campaign-points", { kind: "blue", points: 3 });
  const model = FestivoraModel.instance;
  const user = await logIn();
  await model.userAuthenticationChanged(true);
  expect([model.isSubscribed.value, model.print1Points.value, model.print2Points.value]).toEqual([true, 3, 0]);

  await user.logout();
  await logIn("collector");
  const checked = model.userAuthenticationChanged(true);
  expect([model.isSubscribed.value, model.print1Points.value]).toEqual([undefined, undefined]);
  await checked;
});

test("a press before anything is known joins the player, and asks a participant for nothing", async () => {
  await logIn();
  const model = FestivoraModel.instance;
  await sandbox.rule({ match: "/participant", status: 500 });
  await model.subscribeUser();
  model.isSubscribed.value = undefined;
  await model.subscribeUser();
  expect([model.isSubscribed.value, (await sandbox.calls("participant/subscribe")).length]).toEqual([true, 1]);
});

test("of a player whose profile has not come nothing is known, and he is not signed up", async () => {
  await sandbox.rule({ match: "player-extended", status: 503, times: 9 });
  await UserModel.instance.login("demo", "Demo1234!");
  const model = FestivoraModel.instance;
  await model.userAuthenticationChanged(true);
  expect(model.isSubscribed.value).toBeUndefined();
  await model.subscribeUser();
  expect(await sandbox.calls("/participant")).toEqual([]);
});

test("a player who has left the raffle is not refused over another screen", async () => {
  await logIn("abuser");
  const before = NavigatorService.instance.top.value;
  await FestivoraModel.instance.userAuthenticationChanged(true);
  expect(NavigatorService.instance.top.value).toBe(before);
});

test.each([
  ["", "ro", "10.000€", ""],
  ["{}", "en", "10.000€", ""],
  ["[1]", "ro", "10.000€", ""],
  ['{"firstPrizeRo":"Barcă"}', "ro", "", "Barcă"],
  ['{"firstPrizeRo":"Barcă"}', "en", "", ""],
])("the settings '%s' in %s", (remote, language, value, firstPrize) => {
  const prizes = MonthlyPrizesData.fromJson(prizeSettings(remote), language);
  expect(prizes).toMatchObject({ firstCategory: { value }, firstPrize });
});

test.each([
  ["", undefined],
  ['{"nextExtractionDate":"2025-01-31"}', undefined],
  ['{"nextExtractionDate":"2099-01-31"}', 2099],
])("with the settings '%s' the next draw is in %s", (remote, year) => {
  const { nextExtractionDate } = MonthlyPrizesData.fromJson(prizeSettings(remote), "ro");
  expect(nextExtractionDate?.getFullYear()).toBe(year);
});

test.each([
  ["MONEY", "500", "500 Lei"],
  ["MONEY", "500 LEI", "500 LEI"],
  ["JETSKI", "1", "SKIJET"],
  ["money", "500", ""],
])("the prize %s %s reads '%s'", (prizeType, prizeAmount, label) => {
  expect(getPrizeLabel({ prizeType, prizeAmount })).toBe(label);
});
