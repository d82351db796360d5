import { signal } from "@preact/signals";
import { getLastXDaysInterval, usualPageSize as pageSize } from "#/core";
import { log } from "#/platform";

interface PageQuery {
  pageNumber: number;
  pageSize: number;
  fromDate: string;
  toDate: string;
}

/** Loads a page into its list, or for a renewal several as one, and answers how many rows the server sent. */
type LoadPage = (query: PageQuery) => Promise<number>;

/** Walks through the pages of the last `days` days, for one choice of filters. */
export class HistoryPager {
  readonly status = signal<"idle" | "loading" | "renewing" | "failed" | "complete">("idle");
  readonly pagesLoaded = signal(0);
  #period: { from: string; to: string };
  /** How many of the server's rows have been read, those that have left its list since included. */
  #rowsRead = 0;

  constructor(
    private readonly days: number,
    private readonly loadPage: LoadPage,
    /** How many rows have left the server's list. Each moves a row up into a page that was read already. */
    private readonly countRemoved = () => Promise.resolve(0),
  ) {
    this.#period = getLastXDaysInterval(days);
  }

  /** After a failure it asks for the same page again. */
  async loadNext() {
    const status = this.status.peek();
    if (status !== "idle" && status !== "failed") return;
    this.status.value = "loading";
    try {
      const removed = await this.countRemoved();
      await this.#read(Math.floor(Math.max(this.#rowsRead - removed, 0) / pageSize) + 1, pageSize, removed);
      this.pagesLoaded.value++;
    } catch (failure) {
      log.warn("A page of the history failed", failure);
      this.status.value = "failed";
    }
  }

  /** Asks anew for all that has been loaded, which stays on the screen meanwhile. Answers whether it could be had. */
  async renew() {
    const [status, pages] = [this.status.peek(), this.pagesLoaded.peek()];
    if (status === "loading" || status === "renewing") return false;
    this.#period = getLastXDaysInterval(this.days);
    if (pages === 0) return this.loadNext().then(() => true);
    this.status.value = "renewing";
    try {
      await this.#read(1, pages * pageSize, await this.countRemoved());
      return true;
    } catch (failure) {
      log.warn("A history was not renewed", failure);
      this.status.value = status;
      return false;
    }
  }

  async #read(pageNumber: number, size: number, removed: number) {
    const { from, to } = this.#period;
    const sent = await this.loadPage({ pageNumber, pageSize: size, fromDate: from, toDate: to });
    this.#rowsRead = pageNumber * size + removed;
    this.status.value = sent < size ? "complete" : "idle";
  }
}
