import { once } from "node:events";
import { createServer, request as forward } from "node:http";
import type { AddressInfo } from "node:net";
import { text } from "node:stream/consumers";

/** The dash before the hash in a file's name: the release's number takes its place, for no file may change its length. */
const dash = /(?<=\/[\w.-]+)-(?=[\w-]{8}\.(js|css|wasm|woff2)\b)/g;

/**
 * A server in front of the app that can publish the same build as a new release, add headers, or drop off the network.
 * While `isCopying`, the first to ask for a file gets half of it.
 */
export async function serveReleases(baseURL: string) {
  const state = { release: 1, isCopying: false, isReachable: true, headers: {} };
  const halved = new Set<string>();

  const server = createServer((request, response) => {
    if (!state.isReachable) return void response.destroy();
    const { release } = state;
    const asked = request.url!;
    const original = asked.replace(new RegExp(`${release}(?=[\\w-]{8}\\.\\w+$)`), "-");
    if (asked.startsWith("/assets/") && asked === original) return void response.writeHead(404).end();

    const options = {
      host: "127.0.0.1",
      port: new URL(baseURL).port,
      path: original,
      method: request.method,
      headers: { ...request.headers, "accept-encoding": "identity" },
      agent: false,
    };
    const onward = forward(options, (answer) => {
      // Without the browser's own cache, only the worker can have kept a file.
      response.writeHead(answer.statusCode!, { ...answer.headers, ...state.headers, "cache-control": "no-store" });
      if (asked.startsWith("/services/") || !/html|javascript|css/.test(answer.headers["content-type"] ?? ""))
        return void answer.pipe(response);
      const rename = (body: string) =>
        body.replace(dash, `${release}`).replace(/release-(?=[\da-f]{12})/, `release-${release}`);
      const isHalf = state.isCopying && asked.startsWith("/assets/") && !halved.has(asked);
      if (isHalf) halved.add(asked);
      text(answer).then(
        (body) => response.end(isHalf ? body.slice(0, body.length / 2) : rename(body)),
        () => response.destroy(),
      );
    });
    request.pipe(onward).on("error", () => response.destroy());
    response.on("close", () => onward.destroy());
  });
  await once(server.listen(0, "127.0.0.1"), "listening");

  return Object.assign(state, {
    origin: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () => server.close().closeAllConnections(),
  });
}
