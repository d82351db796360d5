import { computed, signal, untracked } from "@preact/signals";

const instances = new Map<unknown, object>();

/** The one instance of a class: `static get instance() { return instanceOf(this); }`. */
export function instanceOf<T extends object>(Class: new () => T) {
  // Untracked: the view that asks first must not follow what the constructor reads.
  if (!instances.has(Class)) untracked(() => instances.set(Class, new Class()));
  return instances.get(Class) as T;
}

/** Forgets every instance, as a restart would. One that owns timers or connections ends them in `dispose()`. */
export function resetInstances() {
  for (const instance of instances.values()) (instance as { dispose?: () => void }).dispose?.();
  instances.clear();
}

export class BaseModel {
  readonly #busyCount = signal(0);
  readonly isBusy = computed(() => this.#busyCount.value > 0);

  protected async whileBusy<T>(work: () => Promise<T>) {
    this.#busyCount.value = this.#busyCount.peek() + 1;
    try {
      return await work();
    } finally {
      this.#busyCount.value = this.#busyCount.peek() - 1;
    }
  }
}
