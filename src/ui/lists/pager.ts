import { type Signal, signal } from "@preact/signals";
import type { PaginationData } from "#/core";
import { log } from "#/platform";

export interface PageSource<Item> {
  /** The owner's list: `fetchPage` appends to it, and it is emptied before a first page. */
  items: Signal<readonly Item[]>;
  /** Answers how many items the page brought. */
  fetchPage: (page: PaginationData) => Promise<number>;
  pageSize?: number;
}

/** Asks for one page after another, never for two at once. */
export class Pager<Item> {
  readonly status = signal<"idle" | "loading" | "failed" | "complete">("idle");
  readonly offset = signal(0);
  #running = Promise.resolve();
  #waitingRefresh?: Promise<void>;

  constructor(public source: PageSource<Item>) {}

  loadNext() {
    const status = this.status.peek();
    if (!this.#waitingRefresh && (status === "idle" || status === "failed")) this.#running = this.#load();
    return this.#running;
  }

  /** Waits for a running load, whose page would otherwise land in the emptied list. */
  refresh() {
    return (this.#waitingRefresh ??= this.#running.then(() => {
      this.#waitingRefresh = undefined;
      this.offset.value = 0;
      return (this.#running = this.#load());
    }));
  }

  async #load() {
    const { items, fetchPage, pageSize: count = 100 } = this.source;
    const offset = this.offset.peek();
    this.status.value = "loading";
    if (offset === 0) items.value = [];
    try {
      const delivered = await fetchPage({ offset, count });
      this.offset.value = offset + count;
      this.status.value = delivered < count ? "complete" : "idle";
    } catch (error) {
      log.warn("A page failed to load", error);
      this.status.value = "failed";
    }
  }
}
