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

  constructor(
    days: number,
    private readonly loadPage: LoadPage,
  ) {
    this.#period = getLastXDaysInterval(days);
  }

  /** After a failure it asks for the same page again. */
  async loadNext() {
    if (this.status.peek() === "loading" || this.status.peek() === "complete") return;
    const pageNumber = this.pagesLoaded.peek() + 1;
    this.status.value = "loading";
    try {
      const sent = await this.loadPage({ pageNumber, pageSize, fromDate: this.#period.from, toDate: this.#period.to });
      this.pagesLoaded.value = pageNumber;
      this.status.value = sent < pageSize ? "complete" : "idle";
    } catch (failure) {
      log.warn("A page of the history failed", failure);
      this.status.value = "failed";
    }
  }
}
