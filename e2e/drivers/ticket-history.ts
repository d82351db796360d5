import { expect } from "@playwright/test";
import type { TicketSummary } from "../../sandbox/domain/bookmaker/commands";
import type { App } from "./app";

/** What a player does in the tickets tab. */
export class TicketHistory {
  constructor(private readonly app: App) {}

  /** Those of the list in front. */
  get cards() {
    return this.app.page.getByRole("article").and(this.app.page.locator("[data-ticket]"));
  }

  card(code: string) {
    return this.cards.and(this.app.page.locator(`[data-ticket="${code}"]`));
  }

  /** The page or the sheet of one ticket. */
  get details() {
    return this.app.page.getByTestId("ticketDetailScreen");
  }

  button(name: string) {
    return this.app.page.getByRole("button", { name, exact: true });
  }

  async open() {
    await this.app.logIn();
    await this.app.navigation.getByRole("button", { name: "Sport", exact: true }).click();
    await this.app.navigation.getByRole("button", { name: "Bilete", exact: true }).click();
    await expect(this.cards.first()).toBeVisible();
  }

  async show(tab: string, subTab?: string) {
    await this.app.page.getByRole("tab", { name: tab, exact: true }).click();
    if (subTab)
      await this.app.page.getByTestId("ticketScreen").getByRole("button", { name: subTab, exact: true }).click();
  }

  async openTicket(code: string) {
    await this.card(code).getByRole("button").first().click();
    await expect(this.details.getByTestId("ticketBettingDetails")).toContainText(code);
  }

  /** The bookmaker's newest ticket with these values. */
  async find(wanted: Partial<TicketSummary>) {
    const tickets = await this.app.sandbox.read<TicketSummary[]>("tickets");
    const keys = Object.keys(wanted) as (keyof TicketSummary)[];
    return tickets.find((ticket) => keys.every((key) => ticket[key] === wanted[key]))!;
  }
}
