import type { IncomingHttpHeaders, IncomingMessage } from "node:http";
import { buffer } from "node:stream/consumers";
import { type Brand, brandInHost, brandOf } from "./brands";
import type { World } from "./world";

export interface Upload {
  name: string;
  type: string;
  size: number;
  bytes: () => Buffer;
}

/** Who is asking, be it by a request or a socket. */
export interface Caller {
  world: World;
  brand: Brand;
  query: Record<string, string>;
  /** The same, for keys that repeat. */
  search: URLSearchParams;
  headers: IncomingHttpHeaders;
  /** Where the browser finds the app, and the pages and pictures of outside parties; these also under another name. */
  origins: { app: string; foreign: string; otherForeign: string };
}

export interface Call<Name extends string = string> extends Caller {
  params: Record<Name, string>;
  /** The JSON that was sent, or a form's texts and `Upload`s. Read it with `field`. */
  body: unknown;
}

export const cookieOf = (request: IncomingMessage, name: string) =>
  new RegExp(`(?:^|; )${name}=([^;]*)`).exec(request.headers.cookie ?? "")?.[1];

export const urlOf = (request: IncomingMessage) => new URL(`http://${request.headers.host}${request.url}`);

export type Side = "app" | "foreign";

/** The foreign origin is the same host on the next port. Behind a gateway, APP_ORIGIN says where the app is. */
export function originsOf(request: IncomingMessage, side: Side = "app") {
  const { hostname, port } = urlOf(request);
  const appPort = Number(port || 80) - (side === "foreign" ? 1 : 0);
  const otherName = { localhost: "127.0.0.1", "127.0.0.1": "localhost" }[hostname] ?? hostname;
  return {
    app: process.env.APP_ORIGIN ?? `http://${hostname}:${appPort}`,
    foreign: `http://${hostname}:${appPort + 1}`,
    otherForeign: `http://${otherName}:${appPort + 1}`,
  };
}

export function callerOf(request: IncomingMessage, world: World, side?: Side): Caller {
  const { searchParams } = urlOf(request);
  return {
    world,
    brand: brandOf(cookieOf(request, "brand") ?? brandInHost(request.url!)),
    query: Object.fromEntries(searchParams),
    search: searchParams,
    headers: request.headers,
    origins: originsOf(request, side),
  };
}

export async function bodyOf(request: IncomingMessage): Promise<unknown> {
  const bytes = await buffer(request);
  const type = request.headers["content-type"] ?? "";
  if (!bytes.length) return {};
  if (!type.includes("form")) return JSON.parse(bytes.toString());
  const form = await new Response(new Uint8Array(bytes), { headers: { "content-type": type } }).formData();
  const fields = [...form].map(async ([key, value]) => [
    key,
    typeof value === "string" ? value : await uploadOf(value),
  ]);
  return Object.fromEntries(await Promise.all(fields));
}

async function uploadOf(file: File): Promise<Upload> {
  const bytes = Buffer.from(await file.arrayBuffer());
  return { name: file.name, type: file.type, size: file.size, bytes: () => bytes };
}
