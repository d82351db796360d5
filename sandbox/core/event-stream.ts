import { Reply } from "./reply";
import { type World, worldState } from "./world";

/** Server-sent events: a route answers with `open`, and `send` reaches all who listen under that key. */
export function eventStream(address: string) {
  const listenersOf = worldState(() => new Set<{ key: string; write: (text: string) => void }>());
  return {
    open: (world: World, key = "") =>
      new Reply({
        stream(response) {
          const listener = { address, key, write: (text: string) => response.write(text), close: () => response.end() };
          response.writeHead(200, { "content-type": "text/event-stream" });
          response.write("retry: 1000\n\n");
          listenersOf(world).add(listener);
          world.connections.add(listener);
          response.on("close", () => listenersOf(world).delete(listener) && world.connections.delete(listener));
        },
      }),
    send(world: World, data: unknown, key = "") {
      for (const listener of listenersOf(world))
        if (listener.key === key) listener.write(`data: ${JSON.stringify(data)}\n\n`);
    },
  };
}
