/*
 * Plays the simulated services over HTTP and WebSocket, with one World for each value of the
 * `world` cookie. HTTP requests split by path: control commands change or read a world, service
 * calls are matched to a route and run through `answer`, and the rest goes to the handler that the
 * host passes in. A WebSocket passes `answer` twice, once before the engine takes the socket and
 * once when it joins a namespace, and only then do the feeds serve it. All these ways share the
 * `worlds` map, so what a command changes in a world holds for the calls and feeds with the same
 * cookie.
 */
import type { IncomingMessage, ServerResponse } from "node:http";
import type { Duplex } from "node:stream";
import { gzipSync } from "node:zlib";
import { Server as Engine } from "engine.io";
import { Server, type Socket } from "socket.io";
import { bodyOf, callerOf, cookieOf, type Side, urlOf } from "./call";
import { control } from "./control";
import { feeds, Link } from "./feeds";
import { files } from "./files";
import { answer, Reply } from "./reply";
import { findRoute, foreignLabel } from "./routes";
import { World } from "./world";

type Serve = (request: IncomingMessage, response: ServerResponse) => unknown;

/** "/services/kyc.marleth.example/api" → ["kyc", "/api"] */
function target(request: IncomingMessage) {
  // The label ends at the first dot and the rest of the host is dropped. A path that does not
  // match gives two empty strings, not an error.
  const [, label = "", path = ""] = /^\/services\/([^./]+)[^/]*(.*)$/.exec(urlOf(request).pathname) ?? [];
  return [label, path] as const;
}

/**
 * "/services/feed.example/live/" becomes "feed/live", the form in which `feeds` is keyed.
 */
const feedAddress = (request: IncomingMessage) => target(request).join("").replace(/\/$/, "");

function send(request: IncomingMessage, response: ServerResponse, reply: Awaited<ReturnType<typeof answer>>) {
  if (reply === "silent") return;
  // The head promises 100 bytes and one follows, so the client cannot take the answer for a
  // complete one.
  if (reply === "cut") {
    // After the first bytes: a browser silently repeats a request whose kept-alive connection just closes.
    return void response.writeHead(200, { "content-length": 100 }).write("{", () => response.destroy());
  }
  // A stream gets the bare response and must write its own head: the status and headers below are
  // not applied to it.
  if (reply.stream) return reply.stream(response);
  const { status, body, headers } = reply;
  const bytes = Buffer.isBuffer(body) ? body : Buffer.from(typeof body === "string" ? body : JSON.stringify(body));
  // Only text and JSON are packed, and only above 2000 bytes; a Buffer goes out as it is.
  const packs = bytes.length > 2000 && !Buffer.isBuffer(body) && request.headers["accept-encoding"]?.includes("gzip");
  response.writeHead(status, {
    "content-type": "application/json",
    ...(packs && { "content-encoding": "gzip" }),
    ...headers,
  });
  response.end(packs ? gzipSync(bytes, { level: 3 }) : bytes);
}

export function openSandbox() {
  const worlds = new Map<string, World>();
  // Requests without the cookie share one world.
  const worldName = (request: IncomingMessage) => cookieOf(request, "world") ?? "";

  function worldOf(request: IncomingMessage) {
    if (!worlds.has(worldName(request))) worlds.set(worldName(request), new World());
    return worlds.get(worldName(request))!;
  }

  async function serveControl(request: IncomingMessage, response: ServerResponse) {
    const { pathname, searchParams } = urlOf(request);
    const name = pathname.slice("/control/".length);
    try {
      // A field of the body wins over a query parameter of the same name.
      const given = { ...Object.fromEntries(searchParams), ...((await bodyOf(request)) as object) };
      if (name === "world" && request.method === "POST") {
        // The old world must close before it leaves the map, or its clock would run on where
        // `close` below no longer finds it.
        worlds.get(worldName(request))?.close();
        worlds.set(worldName(request), new World(given));
        return send(request, response, new Reply({ body: { done: true } }));
      }
      const made = await control(worldOf(request), request.method!, name, given);
      // A command without a result answers null, since JSON.stringify(undefined) gives no text to
      // send.
      send(request, response, made instanceof Reply ? made : new Reply({ body: made ?? null }));
    } catch (error) {
      send(
        request,
        response,
        error instanceof Reply ? error : new Reply({ status: 400, body: { message: String(error) } }),
      );
    }
  }

  async function serveCall(request: IncomingMessage, response: ServerResponse, side: Side) {
    // A foreign request names no service in its path, so a fixed label stands in and the whole
    // path counts.
    const [label, path] = side === "app" ? target(request) : [foreignLabel, urlOf(request).pathname];
    const caller = callerOf(request, worldOf(request), side);
    const address = `${request.method} ${label}${path}`;
    // A malformed body does not stop the call here: it is still noted, and an unknown route
    // answers 404 before the body gets its 400.
    const body = await bodyOf(request).catch(() => undefined);
    const isPicture = request.headers.accept?.startsWith("image/");
    // Pictures stay out because a world keeps a limited number of calls, and they would push out
    // the ones worth reading.
    if (!isPicture) caller.world.note({ address, body, query: caller.query, headers: caller.headers });
    const reply = await answer(caller.world, address, () => {
      const route = findRoute(label, request.method!, path);
      if (!route) throw new Reply({ status: 404, body: { message: `The sandbox has no ${address}` } });
      if (body === undefined) throw new Reply({ status: 400, body: { message: "The body is malformed" } });
      return route.run({ ...caller, params: route.params, body });
    });
    // What the gateway of `deploy/` adds. Outside parties add nothing, and so let no other origin read their files.
    if (side === "app")
      response
        .setHeader("content-security-policy", "default-src 'none'; object-src 'self'")
        .setHeader("x-content-type-options", "nosniff")
        .setHeader("date", new Date(caller.world.now).toUTCString());
    // `writeHead` merges its headers over those set above, so a reply's own header of the same
    // name wins.
    send(request, response, reply);
  }

  // One Socket.IO server plays every feed: the path of the connection tells which.
  // A day without a heartbeat is fine: tests move the browser's clock by minutes at once.
  const engine = new Engine({ transports: ["websocket"], allowEIO3: true, pingTimeout: 86_400_000 });
  // Bound to the engine and to no HTTP server, so sockets arrive only through `upgrade` below.
  const io = new Server({ connectTimeout: 86_400_000 }).bind(engine);
  /** A refusal at this step leaves the transport open. The older protocol tells it by the event "error". */
  const admit = ({ request }: Socket, next: (refusal?: Error) => void) =>
    void answer(worldOf(request), `JOIN ${feedAddress(request)}`, () => ({})).then((reply) => {
      // On "silent" `next` is never called, and the client's join stays pending.
      if (reply !== "silent") next(reply !== "cut" && reply.status === 200 ? undefined : new Error("Not authorized"));
    });
  const connect = (socket: Socket) => {
    const world = worldOf(socket.request);
    const link = new Link(feedAddress(socket.request), callerOf(socket.request, world), socket);
    // Added before any feed serves it, so that closing the world also cuts this link.
    world.connections.add(link);
    socket.onAny((event, body) => world.note({ address: `HEAR ${link.address} ${event}`, body }));
    socket.on("disconnect", () => world.connections.delete(link));
    for (const serve of feeds.get(link.address) ?? []) serve(link);
  };
  io.use(admit).on("connection", connect);
  io.of(/./).use(admit).on("connection", connect); // Every namespace but "/".

  return {
    files,

    request(request: IncomingMessage, response: ServerResponse, serveApp: Serve) {
      // Matches "/control", "/control/world" and "/control?a=1", but not "/controls", which goes
      // to the app.
      if (/^\/control(\/|\?|$)/.test(request.url!)) void serveControl(request, response);
      else if (request.url!.startsWith("/services/")) void serveCall(request, response, "app");
      else serveApp(request, response);
    },

    foreignRequest: (request: IncomingMessage, response: ServerResponse) =>
      void serveCall(request, response, "foreign"),

    upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
      // Other upgrades are left untouched for whoever else listens on the server.
      if (!request.url!.startsWith("/services/")) return;
      const { world, query } = callerOf(request, worldOf(request));
      const address = `OPEN ${feedAddress(request)}`;
      // Must stand before the wait for `answer`: a socket error without a listener would end the
      // process.
      socket.on("error", () => socket.destroy());
      world.note({ address, query });
      const open = () => new Reply({ status: feeds.has(feedAddress(request)) ? 200 : 404 });
      void answer(world, address, open).then((reply) => {
        if (reply === "silent") return;
        // Without a handshake there is no response object, so a refusal is written to the socket
        // as a raw status line.
        if (reply !== "cut" && reply.status === 200)
          engine.handleUpgrade(request as Parameters<Engine["handleUpgrade"]>[0], socket, head);
        else socket.end(`HTTP/1.1 ${reply === "cut" ? 502 : reply.status} Refused\r\n\r\n`);
      });
    },

    close() {
      for (const world of worlds.values()) world.close();
      engine.close();
    },
  };
}
