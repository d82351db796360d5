import { isJson } from "#/core";
import type { Heard } from "./worker-messages";

/** Leaves a slow phone the time to draw an odd within 250 ms of its arrival. */
const gatherTime = 180;

const connectionEvents = new Set<unknown>(["connect", "disconnect", "connect_error"]);
const answers = new Set<unknown>(["state", "matchState", "ticketUpdate"]);

const isAwaited = ([, eventName, [message]]: Heard) =>
  connectionEvents.has(eventName) || (isJson(message) && answers.has(message.type));

/**
 * Gathers what the worker hears, so that a busy feed wakes the page five times a second. The first message after a
 * quiet spell goes at once, and so does what the player is waiting for, behind all that came before it.
 */
export class HandOver {
  readonly #gathered: Heard[] = [];
  readonly #post: (heard: Heard[]) => void;
  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor(post: (heard: Heard[]) => void) {
    this.#post = post;
  }

  add(heard: Heard) {
    this.#gathered.push(heard);
    if (this.#timer === undefined || isAwaited(heard)) this.#turn();
  }

  #turn() {
    clearTimeout(this.#timer);
    this.#timer = undefined;
    if (!this.#gathered.length) return;
    this.#timer = setTimeout(() => this.#turn(), gatherTime);
    this.#post(this.#gathered.splice(0));
  }
}
