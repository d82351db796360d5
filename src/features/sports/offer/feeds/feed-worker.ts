// Holds the offer's sockets. Taking in hundreds of frames a second would otherwise be most of the page's work.
import { type FeedSocket, isJson, loadSocketClient } from "#/core";
import { textOfPacked } from "../live/unpack";
import { HandOver } from "./hand-over";
import type { Order } from "./worker-messages";

const connections = new Map<number, { socket: Promise<FeedSocket | undefined>; isPacked?: boolean }>();
const handOver = new HandOver((heard) => postMessage(heard));

/** What cannot be unpacked goes on as it is: the page reports it. */
function unpacked(message: unknown) {
  try {
    return isJson(message) ? { type: message.type, text: textOfPacked(message.data) } : message;
  } catch {
    return message;
  }
}

async function open({ feed, address }: Order & { kind: "open" }) {
  try {
    return (await loadSocketClient(feed.protocol))(address);
  } catch (error) {
    // A module that failed to download stays failed in this worker: the page hears of it and gives the worker up.
    reportError(error);
  }
}

async function carryOut(order: Order) {
  const { id } = order;
  if (order.kind === "open") connections.set(id, { socket: open(order), isPacked: order.feed.isPacked });
  const connection = connections.get(id);
  if (order.kind === "close") connections.delete(id);
  const socket = await connection?.socket;

  if (order.kind === "close") socket?.disconnect();
  if (order.kind === "emit") socket?.emit(order.eventName, ...order.parts);
  if (order.kind === "listen") {
    const { eventName } = order;
    // The reason of an end may hold the transport itself, which cannot be posted.
    const isEnd = eventName === "disconnect" || eventName === "connect_error";
    socket?.on(eventName, (...parts) => {
      if (isEnd) handOver.add([id, eventName, [String(parts[0])]]);
      else handOver.add([id, eventName, connection?.isPacked ? parts.map(unpacked) : parts]);
    });
  }
}

addEventListener("message", ({ data: orders }: MessageEvent<Order[]>) => {
  for (const order of orders) void carryOut(order);
});
