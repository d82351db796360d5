import { type Signal, signal } from "@preact/signals";
import type { PaginationData } from "#/core";
import { log } from "#/platform";

export interface PageSource<Item> {
  /** The owner's list. `fetchPage` appends to it, but a first page takes the place of what is there. */
  items: Signal<readonly Item[]>;
  /** Answers how many items the page brought. A renewal asks for several pages at once: see `inPages`. */
  fetchPage: (page: PaginationData) => Promise<number>;
  pageSize?: number;
}

/** Asks for one page after another, never for two at once. */
export class Pager<Item> {
  readonly status = signal<"idle" | "loading" | "failed" | "complete">("idle");
  readonly offset = signal(0);
  #running: Promise<unknown> = Promise.resolve();
  #waitingRefresh?: Promise<void>;
  #waitingRenewal?: Promise<boolean>;

  constructor(public source: PageSource<Item>) {}

  loadNext() {
    const status = this.status.peek();
    if (!this.#waitingRefresh && (status === "idle" || status === "failed")) {
      this.status.value = "loading";
      void this.#afterwards(() => this.#load());
    }
    return this.#running;
  }

  /** Empties the list and begins with its first page. */
  refresh() {
    return (this.#waitingRefresh ??= this.#afterwards(() => {
      this.#waitingRefresh = undefined;
      this.offset.value = 0;
      return this.#load();
    }));
  }

  /** Asks anew for all that has been loaded, which stays on the screen meanwhile. Answers whether it could be had. */
  renew() {
    return (this.#waitingRenewal ??= this.#afterwards(async () => {
      this.#waitingRenewal = undefined;
      const count = this.offset.peek();
      if (count === 0) return this.#load().then(() => true);
      try {
        const delivered = await this.source.fetchPage({ offset: 0, count });
        this.status.value = delivered < count ? "complete" : "idle";
        return true;
      } catch (error) {
        log.warn("A list was not renewed", error);
        return false;
      }
    }));
  }

  /** A page that comes while another is on its way would land in the wrong list. */
  #afterwards<Answer>(step: () => Promise<Answer>) {
    const running = this.#running.then(step);
    this.#running = running;
    return running;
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
