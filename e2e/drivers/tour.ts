import { mkdirSync } from "node:fs";
import { type Request, test } from "@playwright/test";
import type { App } from "./app";
import { Inspection } from "./inspection";

/** Of a longer screen, the last picture shows its end. */
const mostScreenfuls = 4;

/** Leads through many screens of one running app, and inspects each in the light and in the dark. */
export class Tour {
  readonly faults: string[] = [];
  readonly #inspection: Inspection;
  readonly #appScript: Promise<Request>;
  #theme: "light" | "dark" = "light";

  /** With a `folder`, it saves pictures of each screen there, from top to bottom. */
  constructor(
    private readonly app: App,
    private readonly folder?: string,
  ) {
    this.#inspection = new Inspection(app.page);
    if (folder) mkdirSync(folder, { recursive: true });
    this.#appScript = app.page.waitForRequest(/\/assets\/app-.*\.js$/, { timeout: 90_000 });
  }

  /** Returns to the home page and follows a link from there, as a push message would. */
  async follow(link: string) {
    await this.app.page.evaluate(
      async ([script, address]) => {
        type Shared = { prototype?: { showHome?: unknown }; instance: { openLink: (link: string) => Promise<void> } };
        const shared = Object.values((await import(script)) as Record<string, Shared | undefined>);
        const navigator = shared.find((each) => each?.prototype?.showHome)!.instance;
        for (const each of ["/", address]) await navigator.openLink(each);
      },
      [(await this.#appScript).url(), link] as const,
    );
  }

  /** Goes on from the screen that is shown, and inspects where that ends. */
  stop(name: string, go: () => Promise<unknown>) {
    return test.step(name, async () => {
      const inspection = this.#inspection;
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
    if (this.folder) await this.#photograph(`${this.folder}/${name}-${this.#theme}`);
  }

  async #photograph(stem: string) {
    const { page } = this.app;
    await page.screenshot({ path: `${stem}-1.png` });
    const scroller = await page.evaluateHandle(mainScroller);
    for (let screenful = 2; screenful <= mostScreenfuls; screenful++) {
      if (!(await scroller.evaluate(scrollOn, screenful === mostScreenfuls))) break;
      await this.#inspection.settle();
      await page.screenshot({ path: `${stem}-${screenful}.png` });
    }
    await scroller.evaluate((element) => element?.scrollTo({ top: 0, behavior: "instant" }));
  }
}

/** What a finger in the middle of the screen would scroll. */
function mainScroller() {
  let element = document.elementFromPoint(innerWidth / 2, innerHeight * 0.6);
  const scrolls = (each: Element) =>
    each.scrollHeight > each.clientHeight + 8 && /auto|scroll/.test(getComputedStyle(each).overflowY);
  while (element && !scrolls(element)) element = element.parentElement;
  return element;
}

/** Says whether it moved. */
function scrollOn(element: Element | null, toTheEnd: boolean) {
  if (!element) return false;
  const before = element.scrollTop;
  element.scrollBy({ top: toTheEnd ? element.scrollHeight : element.clientHeight * 0.9, behavior: "instant" });
  return element.scrollTop > before + 8;
}
