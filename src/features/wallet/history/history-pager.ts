import { signal } from "@preact/signals";
import { getLastXDaysInterval } from "#/core";
import { log } from "#/platform";

interface PageQuery {
  pageNumber: number;
  pageSize: number;
  fromDate: string;
  toDate: string;
}

/** Loads one page into its list and answers how many rows the server sent. */
type LoadPage = (query: PageQuery) => Promise<number>;

const pageSize = 20;

/** Walks through the pages of the last `days` days, for one choice of filters. */
export class HistoryPager {
  readonly status = signal<"idle" | "loading" | "failed" | "complete">("idle");
  readonly pagesLoaded = signal(0);
  readonly #period: { from: string; to: string };
  /** How many of the server's rows have been read, those that have left its list since included. */
  #rowsRead = 0;

  constructor(
    days: number,
    private readonly loadPage: LoadPage,
    /** How many rows have left the server's list. Each moves a row up into a page that was read already. */
    private readonly countRemoved?: () => Promise<number>,
  ) {
    this.#period = getLastXDaysInterval(days);
  }

  /** After a failure it asks for the same page again. */
  async loadNext() {
    if (this.status.peek() === "loading" || this.status.peek() === "complete") return;
    this.status.value = "loading";
    try {
      const removed = this.countRemoved ? await this.countRemoved() : 0;
      const pageNumber = Math.floor(Math.max(this.#rowsRead - removed, 0) / pageSize) + 1;
      const sent = await this.loadPage({ pageNumber, pageSize, fromDate: this.#period.from, toDate: this.#period.to });
      this.#rowsRead = pageNumber * pageSize + removed;
      this.pagesLoaded.value++;
      this.status.value = sent < pageSize ? "complete" : "idle";
    } catch (failure) {
      log.warn("A page of the history failed", failure);
      this.status.value = "failed";
    }
  }
}
