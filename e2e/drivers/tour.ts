import { mkdirSync } from "node:fs";
import { type Request, test } from "@playwright/test";
import type { App } from "./app";
import { Inspection } from "./inspection";

/** Leads through many screens of one running app, and inspects each in the light and in the dark. */
export class Tour {
  readonly faults: string[] = [];
  readonly #inspection: Inspection;
  readonly #linkScript: Promise<Request>;
  #stops = 0;
  #theme: "light" | "dark" = "light";

  /** With a `folder`, it saves a picture of each screen there. */
  constructor(
    private readonly app: App,
    private readonly folder?: string,
  ) {
    this.#inspection = new Inspection(app.page);
    if (folder) mkdirSync(folder, { recursive: true });
    this.#linkScript = app.page.waitForRequest(/\/follow-link.*\.js$/, { timeout: 90_000 });
  }

  /**
   * Returns to the home page and follows a link from there, as a push message would.
   * The app must have been started at a link, which loads the script for them.
   */
  async follow(link: string) {
    await this.app.page.evaluate(
      async ([script, address]) => {
        const { followLink } = (await import(script)) as { followLink: (url: URL) => Promise<void> };
        for (const each of ["/", address]) await followLink(new URL(each, location.origin));
      },
      [(await this.#linkScript).url(), link] as const,
    );
  }

  /** Goes on from the screen that is shown, and inspects where that ends. */
  stop(name: string, go: () => Promise<unknown>) {
    return test.step(name, async () => {
      const inspection = this.#inspection;
      this.#stops++;
      await go();
      await inspection.settle();
      await this.#note(name, [...(await inspection.layoutFaults()), ...(await inspection.accessibilityFaults())]);

      // The next screen begins in this theme, which saves a change.
      this.#theme = this.#theme === "light" ? "dark" : "light";
      await this.app.page.emulateMedia({ colorScheme: this.#theme });
      await this.app.page.waitForFunction((theme) => document.documentElement.dataset.theme === theme, this.#theme);
      await inspection.settle();
      await this.#note(name, await inspection.accessibilityFaults("color-contrast"));
    });
  }

  async #note(name: string, faults: string[]) {
    this.faults.push(...faults.map((fault) => `${name}, ${this.#theme}: ${fault}`));
    const path = `${this.folder}/${this.#theme}-${String(this.#stops).padStart(2, "0")}-${name}.png`;
    if (this.folder) await this.app.page.screenshot({ path });
  }
}
