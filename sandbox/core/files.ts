import { readFile } from "node:fs/promises";
import type { IncomingMessage, ServerResponse } from "node:http";
import { extname, join } from "node:path";
import { promisify } from "node:util";
import { brotliCompress, constants } from "node:zlib";
import { brandOf } from "./brands";
import { cookieOf, originsOf, urlOf } from "./call";

const types: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript",
  ".mjs": "text/javascript",
  ".css": "text/css",
  ".json": "application/json",
  ".webmanifest": "application/manifest+json",
  ".svg": "image/svg+xml",
  ".png": "image/png",
  ".woff2": "font/woff2",
  ".wasm": "application/wasm",
};

/** The policy of `deploy/`, with the foreign origin for every outside host, and "http:" for "https:". */
const securityPolicy = (foreign: string) =>
  [
    "default-src 'self'",
    "script-src 'self' 'wasm-unsafe-eval'",
    "style-src 'self' 'unsafe-inline'",
    `img-src 'self' data: blob: ${foreign}`,
    "font-src 'self' data:",
    `media-src 'self' blob: ${foreign}`,
    `connect-src 'self' ${foreign}`,
    "frame-src 'self' http:",
    "worker-src 'self' blob:",
    "object-src 'none'",
    "base-uri 'self'",
  ].join("; ");

async function load(path: string) {
  const plain = await readFile(path);
  // Journeys run on loopback, where packing would only cost time.
  const isPacked = /\.(png|woff2)$/.test(path) || process.env.PACKING === "off";
  const params = { [constants.BROTLI_PARAM_QUALITY]: plain.length > 500_000 ? 5 : 11 };
  return { plain, brotli: isPacked ? undefined : await promisify(brotliCompress)(plain, { params }) };
}

/** Serves the built app of the caller's brand from `root`/<cage code>. Any address that names no file is the app. */
export function files(root: string) {
  const loaded = new Map<string, Promise<Awaited<ReturnType<typeof load>> | undefined>>();

  return async (request: IncomingMessage, response: ServerResponse) => {
    const { pathname } = urlOf(request);
    const name = extname(pathname) in types || pathname.startsWith("/assets/") ? pathname : "/index.html";
    const path = join(root, brandOf(cookieOf(request, "brand")).code, name);
    if (!loaded.has(path))
      loaded.set(
        path,
        load(path).catch(() => undefined),
      );
    const file = await loaded.get(path);
    if (!file) {
      loaded.delete(path);
      return void response.writeHead(404).end();
    }

    const packed = request.headers["accept-encoding"]?.includes("br") ? file.brotli : undefined;
    response.writeHead(200, {
      "content-type": types[extname(name)] ?? "application/octet-stream",
      "cache-control": name.startsWith("/assets/") ? "max-age=31536000, immutable" : "no-cache",
      "content-security-policy":
        name === "/tracker.html" ? "sandbox allow-scripts" : securityPolicy(originsOf(request).foreign),
      "x-content-type-options": "nosniff",
      "referrer-policy": "strict-origin",
      ...(packed && { "content-encoding": "br" }),
    });
    response.end(packed ?? file.plain);
  };
}
