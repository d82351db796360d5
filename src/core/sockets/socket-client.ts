/** All that it takes to open one connection. */
export interface SocketAddress {
  readonly url: string;
  readonly path: string;
  readonly query: Record<string, string>;
}

/** What we use of a Socket.IO connection. */
export interface FeedSocket {
  readonly connected: boolean;
  on(eventName: string, listener: (...parts: unknown[]) => void): unknown;
  off(eventName: string): unknown;
  emit(eventName: string, ...parts: unknown[]): unknown;
  disconnect(): unknown;
}

export type SocketClient = (address: SocketAddress) => FeedSocket;

/** The client for a version of Socket.IO. Each call of it makes one attempt on a connection of its own. */
export async function loadSocketClient(protocol: 2 | 4): Promise<SocketClient> {
  const io = protocol === 2 ? (await import("socket.io-client-2")).default : (await import("socket.io-client")).io;
  return ({ url, path, query }) => {
    const socket = io(url, { path, query, transports: ["websocket"], forceNew: true, reconnection: false });
    // The client gives up on an unanswered handshake without ending it. A browser makes one handshake at a time with
    // a host, and all feeds share the gateway's: left pending, that one would hold up every other.
    socket.io.on("close", () => socket.connected || socket.io.engine.transport.close());
    // The older protocol tells a refusal as "error" and leaves the transport open. This emit stays on our side.
    if (protocol === 2) socket.on("error", (reason) => socket.connected || socket.emit("connect_error", reason));
    return socket;
  };
}
