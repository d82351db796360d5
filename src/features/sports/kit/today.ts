import { signal } from "@preact/signals";
import { addDays, instanceOf, startOfDay } from "#/core";
import { appLifecycleSubject } from "#/platform";

/** The present day. A view that reads it is drawn again after midnight. */
export class Today {
  static get instance() {
    return instanceOf(this);
  }

  /** In milliseconds. */
  readonly start = signal(+startOfDay(new Date()));

  #midnight: ReturnType<typeof setTimeout> | undefined;
  // Timers stand still in the background.
  readonly #lifecycle = appLifecycleSubject.subscribe(() => this.#follow());

  dispose() {
    this.#lifecycle.unsubscribe();
    clearTimeout(this.#midnight);
  }

  #follow() {
    const today = startOfDay(new Date());
    clearTimeout(this.#midnight);
    this.#midnight = setTimeout(() => this.#follow(), +addDays(today, 1) - Date.now());
    this.start.value = +today;
  }
}
