import { Clock } from "./clock";
import { Random } from "./random";

export interface WorldOptions {
  seed: number;
  /** When the world begins, in milliseconds since 1970. */
  at: number;
  /** Time moves by `advance` only. */
  stopped: boolean;
  /** Nothing happens by chance (odds, goals, rankings), only by command and by the clock. */
  calm: boolean;
  /** How many events the offer holds. */
  prematch: number;
  live: number;
}

/** Fails, changes, delays or swallows the next answers whose address contains `match`. */
export interface Rule {
  match: string;
  times: number;
  /** In the world's milliseconds. */
  delay?: number;
  status?: number;
  body?: unknown;
  /** The request is carried out, but no answer ever comes. */
  silent?: boolean;
  /** The request is carried out, and the connection breaks in place of the answer. */
  cut?: boolean;
  /** The request is carried out, and its answer arrives damaged. */
  garbled?: boolean;
}

export interface Heard {
  address: string;
  at: number;
  body?: unknown;
  query?: unknown;
  headers?: unknown;
}

const openers: ((world: World) => void)[] = [];
const callsKept = 5000;

/** One state of all services. Each browser context has its own, named by the cookie `world`. */
export class World {
  readonly options: WorldOptions;
  readonly clock: Clock;
  /** For ids and tokens. A topic that must not depend on the order of calls takes `randomFor`. */
  readonly random: Random;
  rules: Rule[] = [];
  readonly calls: Heard[] = [];
  /** The open sockets and event streams, each with the way to cut it. */
  readonly connections = new Set<{ address: string; close: () => void }>();

  constructor(options: Partial<WorldOptions> = {}) {
    this.options = { seed: 1, at: Date.now(), stopped: false, calm: false, prematch: 600, live: 40, ...options };
    this.clock = new Clock(this.options.at, this.options.stopped);
    this.random = this.randomFor("world");
    for (const open of openers) open(this);
  }

  get now() {
    return this.clock.now;
  }

  randomFor(topic: string) {
    return new Random(`${this.options.seed} ${topic}`);
  }

  note(heard: Omit<Heard, "at">) {
    if (this.calls.push({ ...heard, at: this.now }) > callsKept) this.calls.shift();
  }

  close() {
    this.clock.stop();
    for (const connection of this.connections) connection.close();
  }
}

/** Runs for every new world. Most topics need no more than `worldState`. */
export const onOpen = (open: (world: World) => void) => void openers.push(open);

/** A topic's own share of each world, made when it is first asked for. */
export function worldState<State>(make: (world: World) => State) {
  const states = new WeakMap<World, State>();
  return (world: World) => {
    if (!states.has(world)) states.set(world, make(world));
    return states.get(world)!;
  };
}

/** Something that one topic tells and others hear, without the teller knowing them. */
export function news<Detail>() {
  const listeners: ((world: World, detail: Detail) => void)[] = [];
  return {
    listen: (listener: (typeof listeners)[number]) => void listeners.push(listener),
    tell: (world: World, detail: Detail) => listeners.forEach((listener) => listener(world, detail)),
  };
}
