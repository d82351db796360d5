import { expect, test, vi } from "vitest";
import { appLifecycleSubject } from "#/platform";
import { delay, latestWins, oneInFlight } from "./calls";
import { StateHolder } from "./state-holder";
import { untilAnswered } from "./until-answered";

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

test("what must not stay missing is asked for until it is there: after growing pauses, and at once on a return", async () => {
  vi.useFakeTimers();
  const lines = vi.spyOn(console, "warn").mockReturnValue();
  const ask = vi.fn<() => Promise<string | undefined>>().mockRejectedValue(new TypeError("A mistake"));
  const answer = untilAnswered(ask);
  await vi.advanceTimersByTimeAsync(15_000);
  expect(ask).toHaveBeenCalledTimes(3);
  expect(lines).toHaveBeenCalledWith(expect.stringContaining("A mistake"));
  appLifecycleSubject.next("paused");
  await vi.advanceTimersByTimeAsync(3_600_000);
  expect(ask).toHaveBeenCalledTimes(3);
  ask.mockResolvedValueOnce(undefined).mockResolvedValueOnce("known");
  appLifecycleSubject.next("resumed");
  await vi.advanceTimersByTimeAsync(40_000);
  expect([await answer, ask.mock.calls.length]).toEqual(["known", 5]);
});

test("a question that nobody wants answered any more is dropped, and so is its answer", async () => {
  let isWanted = true;
  const ask = vi.fn(async () => {
    isWanted = false;
    return "late";
  });
  expect([await untilAnswered(ask, () => isWanted), await untilAnswered(ask, () => isWanted)]).toEqual([
    undefined,
    undefined,
  ]);
  expect(ask).toHaveBeenCalledTimes(1);
});
