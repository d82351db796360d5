import { type FeedSocket, instanceOf, loadSocketClient, type SocketClient } from "#/core";
import { log } from "#/platform";
import { WriteBundles } from "../odds/write-bundles";
import type { Heard, Order, WorkerFeed } from "./worker-messages";

type Listener = (...parts: unknown[]) => void;

/** The page's end of a connection that the worker holds. */
class WorkerSocket implements FeedSocket {
  connected = false;

  readonly #listeners = new Map<string, Listener>();

  constructor(
    readonly id: number,
    readonly send: (order: Order) => void,
  ) {}

  on(eventName: string, listener: Listener) {
    this.#listeners.set(eventName, listener);
    this.send({ id: this.id, kind: "listen", eventName });
  }

  off(eventName: string) {
    this.#listeners.delete(eventName);
  }

  emit(eventName: string, ...parts: unknown[]) {
    this.send({ id: this.id, kind: "emit", eventName, parts });
  }

  disconnect() {
    this.connected = false;
    this.send({ id: this.id, kind: "close" });
  }

  hear(eventName: string, parts: unknown[]) {
    if (eventName === "connect" || eventName === "disconnect") this.connected = eventName === "connect";
    this.#listeners.get(eventName)?.(...parts);
  }
}

/** Opens the busy feeds in a worker, off the thread that draws. Where none runs, the page opens them itself. */
export class WorkerSockets {
  static get instance() {
    return instanceOf(this);
  }

  readonly #sockets = new Map<number, WorkerSocket>();
  readonly #orders: Order[] = [];
  #worker = typeof Worker === "undefined" ? undefined : this.#start();
  #lastId = 0;

  async loadClient(feed: WorkerFeed): Promise<SocketClient> {
    if (!this.#worker) return loadSocketClient(feed.protocol);
    return (address) => {
      const socket = new WorkerSocket(++this.#lastId, (order) => this.#send(order));
      this.#sockets.set(socket.id, socket);
      this.#send({ id: socket.id, kind: "open", feed, address });
      return socket;
    };
  }

  dispose() {
    this.#worker?.terminate();
    this.#worker = undefined;
  }

  /**
   * What belongs together leaves together. A busy page can be held up between two messages. A connection made or refused
   * before the worker has been told to listen would then go unheard, and the page would wait for it in vain.
   */
  #send(order: Order) {
    if (order.kind === "close") this.#sockets.delete(order.id);
    if (this.#orders.push(order) === 1) queueMicrotask(() => this.#worker?.postMessage(this.#orders.splice(0)));
  }

  #start() {
    const worker = new Worker(new URL("./feed-worker.ts", import.meta.url), { type: "module" });
    worker.onmessage = ({ data }: MessageEvent<Heard[]>) => {
      WriteBundles.instance.asOneBundle(() => {
        for (const [id, eventName, parts] of data) this.#sockets.get(id)?.hear(eventName, parts);
      });
    };
    worker.onerror = (event) => {
      event.preventDefault();
      log.warn("The feeds' worker has failed", event.message);
      this.dispose();
      for (const socket of this.#sockets.values()) socket.hear("disconnect", ["no worker"]);
    };
    return worker;
  }
}
