import { expect, type Page } from "@playwright/test";
import type { App } from "./app";

/** What a screen reader says of the control that has the focus. */
interface Reading {
  role: string;
  name: string;
  description: string;
}

/** A player who does not look: he goes by keys, and knows only what any phone's screen reader would tell him. */
export class Ear {
  /** Tab leaves the page at its end. Any other key that drops the focus there has lost the player's place. */
  #isOnTheWay = true;
  /** A reader tells of a control when it takes the focus, and not again when its name or description changes. */
  #readings: string[] = [];
  #lastRead: number | undefined;

  private constructor(private readonly page: Page) {
    page.on("domcontentloaded", () => (this.#isOnTheWay = true));
  }

  /** Listens from the next start of the app on. */
  static async of({ page }: App) {
    await page.addInitScript(listen);
    return new Ear(page);
  }

  /** What was heard before a key does not count any more. */
  async press(key: string) {
    await this.page.evaluate(() => Object.assign(window, { heard: [] }));
    this.#readings = [];
    await this.page.keyboard.press(key);
    this.#isOnTheWay = key.endsWith("Tab");
  }

  async type(text: string) {
    for (const key of text) await this.press(key);
  }

  /** What live regions have said since the last key. */
  said() {
    return this.page.evaluate(() => Reflect.get(window, "heard") as string[]);
  }

  /** What has the focus; nothing if that is the page itself. */
  async focus(): Promise<Reading | undefined> {
    const browser = await this.page.context().newCDPSession(this.page);
    const { result } = await browser.send("Runtime.evaluate", { expression: "document.activeElement" });
    const { objectId, className } = result;
    if (!objectId || className === "HTMLBodyElement") return undefined;
    const { nodes } = await browser.send("Accessibility.getPartialAXTree", { objectId, fetchRelatives: false });
    await browser.detach();
    const { role, name, description, backendDOMNodeId } = nodes[0]!;
    const reading: Reading = { role: role?.value, name: name?.value ?? "", description: description?.value ?? "" };
    // Chromium names a box without a role by all that it holds, which no reader reads out.
    if (reading.role === "generic") reading.name = "";
    if (backendDOMNodeId !== this.#lastRead) this.#readings.push(`${reading.name}, ${reading.description}`);
    this.#lastRead = backendDOMNodeId;
    return reading;
  }

  /** Waits until this was said since the last key, be it by a live region or of what has taken the focus. */
  async hears(text: string | RegExp) {
    const heard = async () => {
      await this.focus();
      return [...(await this.said()), ...this.#readings].join("\n");
    };
    await (text instanceof RegExp ? expect.poll(heard).toMatch(text) : expect.poll(heard).toContain(text));
  }

  /** Goes on to a control from where the last key has left the focus. Whoever needs more presses gives up. */
  async goTo(name: RegExp, { key = "Tab", within = 30 } = {}) {
    if (!this.#isOnTheWay) await expect.poll(() => this.focus(), "what has the focus after the last key").toBeDefined();
    const passed: string[] = [];
    for (let presses = 0; presses <= within; presses++) {
      const reading = await this.focus();
      if (reading && name.test(reading.name)) return;
      passed.push(reading ? `${reading.role} "${reading.name}"` : "the page");
      await this.press(key);
    }
    throw new Error(`${within} presses of ${key} do not lead to ${name}, but to ${passed.join(", ")}`);
  }
}

/** Runs in the page and collects what is said into `window.heard`. */
function listen() {
  if (window !== top) return;
  Object.assign(window, { heard: [] });
  const live = '[aria-live], [role="status"], [role="alert"], [role="log"], [role="timer"], output';
  const layer = '[tabindex="-1"]';

  /** Since when the regions and layers can be read. The frame's time runs on while a journey holds the clock. */
  const known = new Map<Element, number>();
  const frame = () => Number(document.timeline.currentTime);
  const isReadable = (element: Element) =>
    element.isConnected &&
    !element.closest('[inert], [aria-hidden="true"]') &&
    element.checkVisibility({ visibilityProperty: true });
  // Readers learn of a region with a delay, and what it holds by then is no news to them.
  const stoodBefore = (element: Element | null) => element !== null && frame() - (known.get(element) ?? frame()) > 100;

  function textOf(node: Node): string {
    if (!(node instanceof Element)) return node.nodeValue ?? "";
    if (!isReadable(node)) return "";
    const own = node.getAttribute("aria-label") ?? node.getAttribute("alt");
    const text = own ?? [...node.childNodes].map(textOf).join("");
    return getComputedStyle(node).display === "inline" ? text : ` ${text} `;
  }

  /** The part that a change makes a reader say. */
  function newsOf(changed: Node): Node | undefined {
    const element = changed instanceof Element ? changed : changed.parentElement;
    const region = element?.closest(live);
    if (!region || !isReadable(region)) return undefined;
    // Browsers report an alert that comes with its text, but phones lose it if a whole page or dialog comes with it.
    const isAlert = region.role === "alert";
    if (!stoodBefore(region) && !(isAlert && stoodBefore(region.closest(layer)))) return undefined;
    const mode = region.ariaLive ?? (region.role === "timer" ? "off" : "polite");
    if (mode === "off") return undefined;
    const isWhole = region.ariaAtomic ?? String(isAlert || region.role === "status" || region.matches("output"));
    return isWhole === "true" ? region : changed;
  }

  new MutationObserver((changes) => {
    const changed = changes.flatMap(({ type, target, addedNodes }) =>
      type === "characterData" ? [target] : [...addedNodes],
    );
    // An alert may stand deep within what was added.
    const alerts = changed.flatMap((node) =>
      node instanceof Element ? [...node.querySelectorAll('[role="alert"]')] : [],
    );
    const news = new Set([...changed, ...alerts].map(newsOf).filter((node) => node?.isConnected));
    const texts = [...news].map((node) => textOf(node!).replace(/\s+/g, " ").trim());
    (Reflect.get(window, "heard") as string[]).push(...texts.filter((text) => text !== ""));

    for (const element of known.keys()) if (!isReadable(element)) known.delete(element);
    for (const element of document.querySelectorAll(`${live}, ${layer}`))
      if (!known.has(element) && isReadable(element)) known.set(element, frame());
  }).observe(document, { subtree: true, childList: true, characterData: true, attributes: true });
}
