import { callService, connectivitySubject } from "#/platform";
import { decodeJson, isJson, type Json } from "../json/decode";
import { delay } from "../state/calls";
import { ConnectionException, exceptionFor, RestApiClientException, TimeoutException } from "./exceptions";

/** A phone that wakes or changes its network loses a connection now and then. */
const pauseAfterLoss = 1000;

/** Asks once more if the connection fails. For reads only: anything else may have been carried out. `signal` ends both. */
export async function askTwice<T>(read: () => Promise<T>, signal?: AbortSignal) {
  try {
    return await read();
  } catch (failure) {
    if (signal?.aborted || !connectivitySubject.value) throw failure;
    await delay(pauseAfterLoss);
    return read();
  }
}

export type HttpRequestMethod = "get" | "post" | "put" | "delete" | "patch";

export interface RequestOptions {
  /** An object or a list. An empty object sends an empty body. */
  body?: object;
  /** Makes the request a multipart upload, with one text field for each entry of `body`. */
  file?: File;
  /** A list repeats its key; an undefined value is left out. */
  queryParams?: Record<string, string | number | boolean | undefined | readonly (string | number)[]>;
  /** Added to the service's own headers, for this request. */
  headers?: Record<string, string>;
  /** Adds the answer's headers to the result, under "headers". */
  returnHeaders?: boolean;
  /** In milliseconds; a minute by default. */
  timeout?: number;
  /** It arrives although the page is closed under it. */
  outlivesPage?: boolean;
}

/** A path whose values cannot change where it leads: encodedPath`/tickets/${code}`. */
export function encodedPath(fixed: TemplateStringsArray, ...values: (string | number)[]) {
  // Browsers resolve "." and ".." even when they are percent-encoded.
  const segment = (value: string | number) => encodeURIComponent(value).replace(/^\.\.?$/, "_");
  return String.raw({ raw: fixed }, ...values.map(segment));
}

/** Builds, sends and decodes the requests of one service. A subclass gives its host and headers. */
export abstract class BaseRestApiRequestHandler {
  protected readonly baseHeaders = { "Content-Type": "application/json" };

  abstract get host(): string;

  /** Read anew for every request. */
  get headers(): Record<string, string> {
    return this.baseHeaders;
  }

  /** Sees the error map of a failure first, and may throw an exception of its own. */
  protected customErrorResponseHandler?(errorMap: Json): void;

  async sendRequest(method: HttpRequestMethod, path: string, options: RequestOptions = {}): Promise<Json> {
    if (!this.host) throw new RestApiClientException({ errorMessage: "Host is empty!" });
    const url = `https://${this.host}${path.startsWith("/") ? "" : "/"}${path}${queryOf(options)}`;
    const headers = new Headers({ ...this.headers, ...options.headers });
    if (options.file) headers.delete("Content-Type");

    const body = method === "get" ? undefined : bodyOf(options);
    const { response, text } = await this.#exchange(url, { method: method.toUpperCase(), headers, body }, options);
    if (!response.ok) this.#fail(response.status, text, url);
    const result = decodeResponse(text, this.host);
    return options.returnHeaders ? { ...result, headers: Object.fromEntries(response.headers) } : result;
  }

  async #exchange(url: string, request: RequestInit, { timeout = 60_000, outlivesPage }: RequestOptions) {
    const abort = new AbortController();
    const timer = setTimeout(() => abort.abort(), timeout);
    const { signal } = abort;
    const send = async () => {
      const response = await callService(url, { ...request, redirect: "manual", keepalive: outlivesPage, signal });
      return { response, text: await textOf(response) };
    };
    try {
      return await (request.method === "GET" ? askTwice(send, signal) : send());
    } catch (cause) {
      if (signal.aborted) throw new TimeoutException(`No answer in time from ${this.host}`);
      throw new ConnectionException(`No connection to ${this.host}`, { cause });
    } finally {
      clearTimeout(timer);
    }
  }

  #fail(statusCode: number, text: string, url: string): never {
    const errorMap = { ...decodeFailure(text), statusCode, url };
    this.customErrorResponseHandler?.(errorMap);
    throw exceptionFor(statusCode, errorMap);
  }
}

function queryOf({ queryParams = {} }: RequestOptions) {
  const pairs = Object.entries(queryParams).flatMap(([key, value]) =>
    value === undefined ? [] : [value].flat().map((each) => [key, String(each)]),
  );
  return pairs.length ? `?${new URLSearchParams(pairs).toString()}` : "";
}

function bodyOf({ body = {}, file }: RequestOptions) {
  if (!file) return Array.isArray(body) || Object.keys(body).length ? JSON.stringify(body) : "";
  const form = new FormData();
  for (const [key, value] of Object.entries(body)) form.append(key, String(value));
  form.append("file", file);
  return form;
}

/** `response.text()` always reads UTF-8, whatever the answer says. */
async function textOf(response: Response) {
  const type = response.headers.get("Content-Type") ?? "";
  const bytes = await response.arrayBuffer();
  const usual = type.includes("json") ? "utf-8" : "latin1";
  try {
    return new TextDecoder(/charset="?([\w-]+)/i.exec(type)?.[1] ?? usual).decode(bytes);
  } catch {
    return new TextDecoder(usual).decode(bytes);
  }
}

/** Undefined for what is no JSON. The parser's own error would carry a piece of the answer into logs and reports. */
function tryDecoding(text: string) {
  try {
    return decodeJson(text);
  } catch {
    return undefined;
  }
}

function decodeResponse(text: string, host: string): Json {
  const value = text ? tryDecoding(text) : null;
  if (value === null) return {};
  if (typeof value === "boolean") return { data: value };
  if (Array.isArray(value)) return { items: value };
  if (isJson(value)) return value;
  throw new SyntaxError(`The answer of ${host} is no JSON object or list`);
}

function decodeFailure(text: string): Json {
  if (!text) return {};
  const value = tryDecoding(text);
  return isJson(value) ? value : { message: text };
}
