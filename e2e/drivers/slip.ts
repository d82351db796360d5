import { expect } from "@playwright/test";
import type { TicketSummary } from "../../sandbox/domain/bookmaker/commands";
import type { App } from "./app";

type Product = "prematch" | "live";

/** What a player does from the first tap on an odd to the verdict. */
export class Slip {
  constructor(
    private readonly app: App,
    private readonly product: Product = "prematch",
  ) {}

  get bar() {
    return this.app.page.getByTestId(`${this.product}SlipBar`);
  }

  get sheet() {
    return this.app.page.getByTestId(`${this.product}Slip`);
  }

  get placeButton() {
    return this.sheet.getByTestId("placeBet");
  }

  get banner() {
    return this.sheet.getByTestId("slipBanner");
  }

  get stakeField() {
    return this.sheet.getByLabel("MIZĂ");
  }

  /** The sheet of the verdict or the re-offer. */
  get result() {
    return this.app.dialog.getByTestId("placementResult");
  }

  /** The events or matches of the list in front. */
  get cards() {
    return this.app.page.getByRole("article").and(this.app.page.locator(`[${this.#idAttribute}]`));
  }

  /** Logs in, shows the slip's tab, and waits until a verdict can reach the player. */
  async start(userName?: string) {
    await this.app.logIn(userName);
    await this.showTab();
    const [feed, mark] = this.product === "live" ? ["live", '"login"'] : ["sports-tickets", "Punter"];
    await expect.poll(async () => JSON.stringify(await this.app.sandbox.calls(`HEAR ${feed}`))).toContain(mark);
  }

  async showTab() {
    const { navigation } = this.app;
    await navigation.getByRole("button", { name: "Sport", exact: true }).click();
    if (this.product === "live") await navigation.getByRole("button", { name: "Live", exact: true }).click();
  }

  /** Taps an odd of the list's card at `at`, and answers the id of its event. */
  async pick(at: number, outcome = 0) {
    const card = this.cards.nth(at);
    const id = await card.getAttribute(this.#idAttribute);
    await card.locator("[data-odd]").nth(outcome).click();
    return id!;
  }

  /** Picks the first odd of so many events, and opens the slip. */
  async fill(events: number) {
    const ids: string[] = [];
    for (let at = 0; at < events; at++) ids.push(await this.pick(at));
    await this.open();
    return ids;
  }

  async open() {
    await this.bar.click();
    await expect(this.sheet).toBeVisible();
  }

  /** The digits are bani: "2500" is 25 lei. */
  async typeStake(digits: string) {
    await this.stakeField.click();
    await this.stakeField.pressSequentially(digits);
  }

  /** A button of the slip or of the sheet or dialog over it. */
  button(name: string | RegExp) {
    return this.app.dialog.getByRole("button", { name, exact: true });
  }

  /** With a verdict, the bookmaker gives that one. Returns once it has the ticket. */
  async place(verdict?: { kind: string; message?: string; after?: number }, button = this.placeButton) {
    if (verdict) await this.app.sandbox.run("verdict", verdict);
    // What is refused for its session is sent again.
    const answered = this.app.page.waitForResponse(
      (answer) => /tickets\/add\.json|generate-web-code/.test(answer.url()) && answer.status() !== 401,
    );
    await button.click();
    await answered;
  }

  /** Those that the journey has placed, newest first. */
  async tickets() {
    return (await this.app.sandbox.read<TicketSummary[]>("tickets")).filter((ticket) => ticket.requestUuid);
  }

  async shownOdds() {
    return (await this.sheet.getByTestId("slipOdd").allTextContents()).map(Number);
  }

  get #idAttribute() {
    return this.product === "live" ? "data-match" : "data-event";
  }
}
