export const seconds = (count: number) => count * 1000;
export const minutes = (count: number) => count * 60_000;
export const hours = (count: number) => count * 3_600_000;
export const days = (count: number) => count * 86_400_000;

interface Task {
  at: number;
  run: () => void;
}

/** A world's time. Everything that happens later goes through it, so that time can be stopped and moved. */
export class Clock {
  #now: number;
  /** In the order in which they fall due. */
  #tasks: Task[] = [];
  readonly #ticker: NodeJS.Timeout | undefined;

  constructor(at: number, stopped: boolean) {
    this.#now = at;
    if (stopped) return;
    let last = performance.now();
    this.#ticker = setInterval(() => {
      const passed = Math.floor(performance.now() - last);
      last += passed;
      this.advance(passed);
    }, 20).unref();
  }

  /** Milliseconds since 1970. */
  get now() {
    return this.#now;
  }

  /** Returns the way to cancel. */
  after(ms: number, run: () => void) {
    const task = { at: this.#now + Math.max(ms, 0), run };
    this.#tasks.splice(this.#tasks.findLastIndex(({ at }) => at <= task.at) + 1, 0, task);
    return () => void (this.#tasks = this.#tasks.filter((each) => each !== task));
  }

  /** Beats that a jump passes over are skipped: what `run` does should follow from `now`. Returns the way to stop. */
  every(ms: number, run: () => void) {
    let cancel: () => void;
    const plan = (wait: number) => {
      cancel = this.after(wait, () => {
        plan(Math.max(ms, this.#goal - this.#now));
        run();
      });
    };
    plan(ms);
    return () => cancel();
  }

  #goal = 0;

  /** Moves on, running in order what falls due on the way. */
  advance(ms: number) {
    this.#goal = this.#now + ms;
    for (let task = this.#tasks[0]; task && task.at <= this.#goal; task = this.#tasks[0]) {
      this.#tasks.shift();
      this.#now = task.at;
      try {
        task.run();
      } catch (error) {
        console.error(error);
      }
    }
    this.#now = this.#goal;
  }

  stop() {
    clearInterval(this.#ticker);
    this.#tasks = [];
  }
}
