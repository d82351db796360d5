import type { SocketAddress } from "#/core";

export interface WorkerFeed {
  readonly protocol: 2 | 4;
  /** Its messages carry zlib-packed `data`, which the worker replaces with its `text`. */
  readonly isPacked?: boolean;
}

/** From the page to the worker, in lists. The id names the connection. */
export type Order = { id: number } & (
  | { kind: "open"; feed: WorkerFeed; address: SocketAddress }
  | { kind: "listen"; eventName: string }
  | { kind: "emit"; eventName: string; parts: unknown[] }
  | { kind: "close" }
);

/** From the worker to the page, many at a time and in the order in which they came. */
export type Heard = [id: number, eventName: string, parts: unknown[]];
