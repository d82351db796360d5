import { writeFileSync } from "node:fs";
import type { Locator } from "@playwright/test";
import type { App } from "../e2e/drivers/app";
import { Random } from "../sandbox/core/random";
import { disturb, spoilAnswers } from "./faults";
import { Hand, orNothing } from "./hand";
import { otherThan, players, tracesOf, type UserName } from "./players";
import { Tally } from "./tally";
import { Traffic } from "./traffic";

/** One seed's run: the player's single steps, the faults between them, and what has been found. */
export class Run {
  readonly random: Random;
  readonly traffic: Traffic;
  readonly tally: Tally;
  readonly findings: string[] = [];
  readonly log: string[] = [];
  readonly #hand: Hand;
  /** Taps, entries, back presses, reloads and waits that took place. A control that was not there is no step. */
  steps = 0;
  isStormy = true;
  /** Who holds the phone. It changes hands at each logout. */
  userName: UserName = "demo";
  /** Matches whatever belongs to the one who held it before. */
  #foreign = "";
  #isOffline = false;
  #lastBalance = "";
  #lastStepAt = Date.now();

  constructor(
    readonly app: App,
    readonly seed: number,
    private readonly picturePath: (name: string) => string,
  ) {
    this.random = new Random(`soak ${seed}`);
    this.traffic = new Traffic(app.page);
    this.tally = new Tally(app.sandbox);
    this.#hand = new Hand(this.random, () => this.traffic.isBusy());
    // Behind another tab the app draws no frames.
    app.page.context().on("page", (tab) => void orNothing(tab.close()));
    // The test's clock catches what a timer throws, and only prints it.
    app.page.on("console", (message) => {
      if (message.type() === "error" && message.args().length) this.log.push(`      printed: ${message.text()}`);
    });
    app.page.on("pageerror", (error) => void this.report(`page error: ${error.stack ?? error.message}`));
  }

  async tap(controls: Locator, options?: Parameters<Hand["tap"]>[1]) {
    const control = await this.#hand.tap(controls, options);
    if (control === undefined) return this.#miss(controls);
    this.traffic.pressed(control);
    if (control.startsWith("logoutDialogButtonKey")) await this.#handOver();
    return this.#step(`tap ${control}`);
  }

  /** Taps a control that is there only at times. */
  tapIfThere(controls: Locator) {
    return this.tap(controls, { looks: 1 });
  }

  /** Taps a button that sends a request: often twice, and often into a fault of that very request. */
  async submit(button: Locator, address: string) {
    if (this.isStormy && this.random.chance(0.35))
      this.#noteFault(await spoilAnswers(this.app.sandbox, this.random, address));
    return this.tap(button, { mayDouble: true });
  }

  async type(field: Locator, text: string) {
    return (await this.#hand.type(field, text)) === undefined ? this.#miss(field) : this.#step(`type ${text}`);
  }

  async back() {
    await orNothing(this.app.back(), 3000);
    this.tally.add("back");
    return this.#step("back");
  }

  async reload() {
    await this.setOffline(false);
    // The start asks every service, so this is when a fault reaches furthest.
    for (let faults = this.isStormy ? this.random.int(0, 4) : 0; faults > 0; faults--)
      this.#noteFault(await spoilAnswers(this.app.sandbox, this.random));
    await this.app.page.goto(this.app.page.url().startsWith("http") ? this.app.page.url() : "/", {
      waitUntil: "commit",
    });
    await orNothing(this.app.page.getByTestId("homePage").waitFor({ state: "attached" }), 4000);
    this.traffic.forgetPresses();
    this.tally.add("reload");
    return this.#step("reload");
  }

  async wait(ms: number) {
    await orNothing(this.app.wait(ms));
    return this.#step(`wait ${ms} ms`);
  }

  /** Without the network the code of a screen cannot be downloaded either. */
  async setOffline(isOffline: boolean) {
    if (isOffline === this.#isOffline) return;
    this.#isOffline = isOffline;
    await this.app.page.context().setOffline(isOffline);
    if (isOffline) this.#noteFault("offline");
    else this.log.push("      online");
  }

  /** Whether a finger could get at one of these. */
  async sees(controls: Locator) {
    const isReachable = (found: Element[]) => found.some((each) => !each.closest("[inert]") && each.checkVisibility());
    return (await orNothing(controls.evaluateAll(isReachable))) ?? false;
  }

  async report(finding: string) {
    const number = this.findings.push(`step ${this.steps}: ${finding}`);
    const path = this.picturePath(`finding-${number}.png`);
    const lastSteps = this.log.slice(-30).join("\n  ");
    console.log(`Seed ${this.seed}, ${this.findings.at(-1)}\n  ${path}\n  ${lastSteps}`);
    await orNothing(this.app.page.screenshot({ path }));
    writeFileSync(path.replace(/png$/, "html"), (await orNothing(this.app.page.content())) ?? "");
  }

  async #handOver() {
    this.#foreign = await tracesOf(this.app.sandbox, this.userName);
    this.userName = otherThan(this.userName);
  }

  #miss(controls: Locator) {
    this.log.push(`      no ${String(controls).slice(-90)}`);
    return false;
  }

  #noteFault(fault: string) {
    this.log.push(`      ${fault}`);
    this.tally.add("faults");
  }

  async #step(what: string) {
    this.log.push(`${String(++this.steps).padStart(5)} ${what} (${Date.now() - this.#lastStepAt} ms)`);
    this.#lastStepAt = Date.now();
    // What is sliding out at the logout is the leaving player's own sight.
    if (!what.includes("logoutDialogButtonKey")) await this.#checkScreen();
    for (const finding of this.traffic.takeFindings()) await this.report(finding);
    if (this.isStormy && this.random.chance(0.12)) this.#noteFault(await disturb(this.app.sandbox, this.random));
    if (this.isStormy) await this.setOffline(this.random.chance(this.#isOffline ? 0.6 : 0.012));
    return true;
  }

  async #checkScreen() {
    const look = (foreign: string) => {
      const codes = [...document.querySelectorAll<HTMLElement>("[data-ticket]")].map((card) => card.dataset.ticket);
      return {
        trace: foreign && new RegExp(foreign).exec(document.body.innerText + codes.join())?.[0],
        balance: document.querySelector("[data-testid=balanceFieldAmount]:not([aria-busy] *)")?.textContent ?? "",
      };
    };
    const { trace, balance = "" } = (await orNothing(this.app.page.evaluate(look, this.#foreign))) ?? {};
    if (trace) {
      this.#foreign = "";
      await this.report(`${this.userName} is shown "${trace}" of the player before`);
    }
    const isNew = balance !== this.#lastBalance;
    this.#lastBalance = balance;
    if (isNew && /\d/.test(balance) && !players[this.userName].balance.test(balance))
      await this.report(`the balance reads "${balance}", which ${this.userName} never had`);
  }
}
