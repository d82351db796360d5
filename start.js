// Serves the app with its sandbox: the built files, or with --dev the sources as they change.
import { createServer } from "node:http";
import { fileURLToPath } from "node:url";

const port = Number(process.env.PORT ?? 5173);
const host = process.env.HOST ?? "127.0.0.1";
// Idle connections stay open: one that closes just as it is used again loses that request.
const own = createServer({ keepAliveTimeout: 0 });
const foreign = createServer({ keepAliveTimeout: 0 });

let serveApp;
if (process.argv.includes("--dev")) {
  const { createServer: createVite } = await import("vite");
  const vite = await createVite({ server: { middlewareMode: true, allowedHosts: true, ws: { server: own } } });
  await vite.environments.ssr.runner.import("/sandbox/main.ts");
  serveApp = vite.middlewares;
} else {
  await import("./.cache/sandbox/main.js");
  serveApp = globalThis.sandbox.files(fileURLToPath(new URL("dist", import.meta.url)));
}

// Looked up at each request: in development a changed sandbox replaces itself.
own.on("request", (request, response) => globalThis.sandbox.request(request, response, serveApp));
own.on("upgrade", (request, socket, head) => globalThis.sandbox.upgrade(request, socket, head));
foreign.on("request", (request, response) => globalThis.sandbox.foreignRequest(request, response));
foreign.listen(port + 1, host);
own.listen(port, host, () => console.log(`App: http://localhost:${port}\nSandbox: http://localhost:${port}/control`));
