import type { Socket } from "socket.io";
import type { Caller } from "./call";
import { answer, Reply } from "./reply";
import type { World } from "./world";

/** One app on one feed. */
export class Link {
  readonly #socket: Socket;

  constructor(
    /** The host's first label and the engine path: "live/socket.io". */
    readonly address: string,
    readonly caller: Caller,
    socket: Socket,
  ) {
    this.#socket = socket;
  }

  get world() {
    return this.caller.world;
  }

  get namespace() {
    return this.#socket.nsp.name;
  }

  on(event: string, run: (data: unknown) => void) {
    this.#socket.on(event, (data: unknown) => {
      try {
        run(data);
      } catch (error) {
        // A malformed message is refused by silence, as a real feed would.
        if (!(error instanceof Reply)) console.error(this.address, event, error);
      }
    });
  }

  onClose(run: () => void) {
    this.#socket.on("disconnect", run);
  }

  send(event: string, data: unknown) {
    const address = `SEND ${this.address} ${event}`;
    if (!this.world.rules.some(({ match }) => address.includes(match))) return void this.#socket.emit(event, data);
    void answer(this.world, address, () => data).then((reply) => {
      if (reply === "cut") this.close();
      else if (reply !== "silent") this.#socket.emit(event, reply.body);
    });
  }

  close() {
    this.#socket.conn.close();
  }
}

export const feeds = new Map<string, ((link: Link) => void)[]>();

/** A Socket.IO feed: what each new connection gets. Several topics may serve one feed. Returns its address. */
export function feed(label: string, enginePath: string, connect: (link: Link) => void) {
  const address = label + enginePath;
  feeds.set(address, [...(feeds.get(address) ?? []), connect]);
  return address;
}

/** The apps that are on a feed now. */
export const linksOf = (world: World, address: string) =>
  [...world.connections].filter((each): each is Link => each instanceof Link && each.address === address);
