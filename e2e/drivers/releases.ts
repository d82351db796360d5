import { once } from "node:events";
import { createServer, request as forward } from "node:http";
import type { AddressInfo } from "node:net";
import { text } from "node:stream/consumers";

/** A server in front of the app that can publish the same build as a new release, add headers, or drop off the network. */
export async function serveReleases(baseURL: string) {
  const state = { release: 1, isReachable: true, headers: {} };

  const server = createServer((request, response) => {
    if (!state.isReachable) return void response.destroy();
    const { release } = state;
    const folder = `assets/r${release}/`;
    const asked = request.url!;
    if (asked.startsWith("/assets/") && !asked.startsWith(`/${folder}`)) return void response.writeHead(404).end();

    const options = {
      host: "127.0.0.1",
      port: new URL(baseURL).port,
      path: asked.replace(folder, "assets/"),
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
        body
          .replace(/assets\/(?=[\w.-]+-[\w-]{8}\.)/g, folder)
          .replace(/release-(?=[\da-f]{12})/, `release-${release}`);
      text(answer).then(
        (body) => response.end(rename(body)),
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
