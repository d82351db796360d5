import { expect } from "@playwright/test";
import type { App } from "./app";

/** Events of the journeys' world. The derby is the first of today's football; the match is live football. */
export const fixtures = { derby: 100_001, tennis: 100_003, match: 100_081 };

/** From the start of the app to the offer is a long chain of requests, and a busy machine stretches it. */
export const coldStart = { timeout: 45_000 };

/** What a player does while browsing the offer. Everything is looked for on the page in front. */
export class Sportsbook {
  constructor(private readonly app: App) {}

  /** The titles of the list's tournaments, in their order. */
  get tournaments() {
    return this.app.page.getByRole("tabpanel").getByRole("heading");
  }

  card(id: number) {
    return this.app.page.getByRole("article").and(this.app.page.locator(`[data-event="${id}"], [data-match="${id}"]`));
  }

  /** Counts from 0. */
  odd(id: number, at = 0) {
    return this.card(id).locator("[data-odd]").nth(at);
  }

  /** The page of an event or a match. */
  details(kind: "event" | "match") {
    return this.app.page.locator(`[data-layer="${kind}DetailsScreen"][data-state="open"]`);
  }

  button(name: string | RegExp) {
    return this.app.page.getByRole("button", { name, exact: true });
  }

  tab(name: string) {
    return this.app.page.getByRole("tab", { name, exact: true });
  }

  /** A page of the bottom bar. */
  async show(page: string) {
    await this.app.navigation.getByRole("button", { name: page, exact: true }).click();
  }

  /** Starts the app on the calendar and waits until nothing on it is loading. */
  async open() {
    await this.app.open("/pariuri-sportive");
    await expect(this.app.page.getByTestId("sportStories")).toBeVisible(coldStart);
  }

  async chooseSport(...rows: string[]) {
    await this.app.page.getByTestId("sportSelectorButton").click();
    for (const name of rows)
      await this.app.page.getByTestId("sportListScreen").getByRole("button", { name, exact: true }).click();
  }

  async star(tournament: string) {
    const header = this.app.page.getByRole("heading", { name: tournament }).locator("..");
    await header.getByRole("button").click();
  }
}
