import { type ReadonlySignal, type Signal, signal } from "@preact/signals";
import { dequal } from "dequal";
import { Observable, Subject } from "rxjs";

const due: (() => void)[] = [];

/** Like RxJS's `asapScheduler`, which costs too much for the hundreds of states a second that a feed brings. */
function inMicrotask(work: () => void) {
  if (due.push(work) === 1) void Promise.resolve().then(() => due.splice(0).forEach((each) => each()));
}

/** Holds immutable states. Views read the latest from `state`; listeners get every one from `states$`. */
export class StateHolder<State> {
  readonly #state: Signal<State>;
  readonly #isSame: (a: State, b: State) => boolean;
  readonly #emitted = new Subject<State>();
  /** Every state from now on, in order, in a microtask. */
  readonly states$ = new Observable<State>((listener) =>
    this.#emitted.subscribe((state) => inMicrotask(() => listener.next(state))),
  );

  /** A state equal to the last is dropped. Holders of feeds pass a cheaper `isSame` than the deep comparison. */
  constructor(initial: State, isSame: (a: State, b: State) => boolean = dequal) {
    this.#state = signal(initial);
    this.#isSame = isSame;
  }

  get state(): ReadonlySignal<State> {
    return this.#state;
  }

  /** The latest state, without following it. */
  get current() {
    return this.#state.peek();
  }

  protected emit(next: State) {
    if (!this.#isSame(next, this.current)) this.emitAlways(next);
  }

  /** For a state that is really an event: listeners hear it even when it repeats. */
  protected emitAlways(next: State) {
    this.#emitted.next(next); // First: an effect of the signal may emit again.
    this.#state.value = next;
  }
}
