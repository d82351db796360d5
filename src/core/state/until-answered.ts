import { type Observable, Subscription } from "rxjs";
import { appLifecycleSubject, connectivitySubject, isForeground } from "#/platform";
import { DetailedException } from "../http/data-provider";
import { traceFailure } from "../http/trace";
import { instanceOf } from "./model";

/** Whoever called a service has told of its failure; anything else is a mistake in the question. */
function traceMistake(failure: unknown) {
  if (!(failure instanceof DetailedException)) traceFailure(failure);
  return undefined;
}

class OpenQuestions {
  readonly pauses = new Subscription();

  /** The pauses never end, and so nothing is asked any more. */
  dispose() {
    this.pauses.unsubscribe();
  }
}

const returns: Observable<unknown>[] = [appLifecycleSubject, connectivitySubject];

/**
 * For what must not stay missing: asks quietly until there is an answer (a throw or `undefined` is none), or until it
 * `isWanted` no more, which gives `undefined`. It asks after growing pauses, only while the app is in front, and at once
 * when the app or the network returns.
 */
export async function untilAnswered<T>(
  ask: () => Promise<T | undefined>,
  isWanted = () => true,
  { first, longest } = { first: 5000, longest: 300_000 },
) {
  const { pauses } = instanceOf(OpenQuestions);
  const waitFor = (time: number) =>
    new Promise<void>((done) => {
      const pause = new Subscription(() => clearTimeout(timer));
      const end = () => {
        if (!isForeground() || !connectivitySubject.value) return;
        pause.unsubscribe();
        done();
      };
      const timer = setTimeout(end, time);
      // Each tells its present state first, which is no return.
      for (const news of returns) {
        let isNews = false;
        pause.add(news.subscribe(() => isNews && end()));
        isNews = true;
      }
      pauses.add(pause);
    });

  for (let pause = first; isWanted(); pause = Math.min(pause * 2, longest)) {
    const answer = await ask().catch(traceMistake);
    if (answer !== undefined) return isWanted() ? answer : undefined;
    await waitFor(pause);
  }
  return undefined;
}
