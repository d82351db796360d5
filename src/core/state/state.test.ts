import { expect, test } from "vitest";
import { delay, latestWins, oneInFlight } from "./calls";
import { StateHolder } from "./state-holder";

test("listeners hear every distinct state in order, after the emitting code has ended", async () => {
  const holder = new (class extends StateHolder<{ step: number }> {
    run = () => [1, 1, 2].forEach((step) => this.emit({ step }));
  })({ step: 0 });
  const heard: number[] = [];
  holder.states$.subscribe(({ step }) => heard.push(step));

  holder.run();
  expect([holder.current.step, heard]).toEqual([2, []]);
  await delay(0);
  expect(heard).toEqual([1, 2]);
});

test("an answer counts only if no newer call and no other login has overtaken it", async () => {
  let login = "ana";
  const newest = latestWins(() => login);
  const used: string[] = [];
  const ask = (call: Promise<string>) => newest(call, (answer) => used.push(answer));

  await Promise.all([ask(Promise.reject(new Error("overtaken"))), ask(Promise.resolve("new"))]);
  const late = ask(Promise.resolve("of ana"));
  login = "dan";
  await late;
  expect(used).toEqual(["new"]);
});

test("callers share one request until it ends", async () => {
  let requests = 0;
  const ask = oneInFlight(async () => ++requests);
  expect([...(await Promise.all([ask(), ask()])), await ask()]).toEqual([1, 1, 2]);
});
