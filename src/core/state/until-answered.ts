import { filter, merge, ReplaySubject, skip, take, takeUntil, timer } from "rxjs";
import { appLifecycleSubject, connectivitySubject, isForeground } from "#/platform";
import { instanceOf } from "./model";

class OpenQuestions {
  readonly dropped = new ReplaySubject<void>(1);

  dispose() {
    this.dropped.next();
  }
}

const [firstPause, longestPause] = [5000, 300_000];

/**
 * For what must not stay missing: asks quietly until there is an answer (a throw or `undefined` is none), or until it
 * `isWanted` no more, which gives `undefined`. It asks after growing pauses, only while the app is in front, and at once
 * when the app or the network returns.
 */
export async function untilAnswered<T>(ask: () => Promise<T | undefined>, isWanted = () => true) {
  const { dropped } = instanceOf(OpenQuestions);
  const returns = merge(appLifecycleSubject.pipe(skip(1)), connectivitySubject.pipe(skip(1)));
  const waitFor = (pause: number) =>
    new Promise<void>((done) => {
      const canAsk = () => isForeground() && connectivitySubject.value;
      merge(timer(pause), returns)
        .pipe(filter(canAsk), take(1), takeUntil(dropped))
        .subscribe(() => done());
    });

  for (let pause = firstPause; isWanted(); pause = Math.min(pause * 2, longestPause)) {
    const answer = await ask().catch(() => undefined);
    if (answer !== undefined) return isWanted() ? answer : undefined;
    await waitFor(pause);
  }
  return undefined;
}
