/*
 * Gets a token from an invisible Turnstile widget, or "" when there is no site key, the challenge
 * fails or 15 seconds pass. `token` races the challenge against a timer, and one abort signal,
 * raised in its `finally`, clears the timer and takes the widget and its container away however
 * the race ended.
 */
import { settings } from "#/config";
import { instanceOf } from "#/core";
import { log } from "#/platform";

interface Turnstile {
  render(container: HTMLElement, options: Record<string, unknown>): string | undefined;
  remove(widgetId: string): void;
}

/** A challenge that hangs must not hold the login up for ever. */
const patience = 15_000;

const loadedClient = () => (globalThis as { turnstile?: Turnstile }).turnstile;

async function loadClient() {
  if (!loadedClient())
    await new Promise((onload, onerror) =>
      document.head.append(
        Object.assign(document.createElement("script"), { src: settings.turnstileScriptUrl, onload, onerror }),
      ),
    );
  return loadedClient()!;
}

export class CloudflareTurnstileService {
  static get instance() {
    return instanceOf(this);
  }

  /** Runs one invisible challenge. Any failure gives "", and the platform decides what to make of that. */
  async token() {
    if (!settings.turnstileSiteKey) return "";
    const over = new AbortController();
    // Resolves with "" instead of rejecting, so running out of time logs no warning.
    const timeUp = new Promise<string>((done) => {
      const timer = setTimeout(done, patience, "");
      over.signal.addEventListener("abort", () => clearTimeout(timer));
    });
    try {
      return await Promise.race([this.#challenge(over.signal), timeUp]);
    } catch (error) {
      log.warn("The challenge failed", error);
      return "";
    } finally {
      over.abort();
    }
  }

  async #challenge(over: AbortSignal) {
    const client = await loadClient();
    // The script may arrive after the time is up. A widget rendered then would stay in the page,
    // because listeners added to an already aborted signal are not called.
    over.throwIfAborted();
    return new Promise<string>((callback, fail) => {
      const container = document.body.appendChild(document.createElement("div"));
      over.addEventListener("abort", () => container.remove());
      const widget = client.render(container, {
        sitekey: settings.turnstileSiteKey,
        retry: "never",
        callback,
        "error-callback": fail,
        "unsupported-callback": fail,
      });
      if (widget) over.addEventListener("abort", () => client.remove(widget));
    });
  }
}
