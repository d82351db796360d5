/*
 * Drives requests through a sandbox that answers by rules, and checks what callers get back. One
 * bare handler sends to a single path, so the rule set just before a call decides its outcome. The
 * later cases wrap that call in small data providers, to see how a raw failure becomes a refusal,
 * an `undefined`, a `DetailedException` or a trace. A rule has to be in place before the request
 * that should meet it.
 */
import { expect, test, vi } from "vitest";
import { withSandbox } from "#test";
import { connectivitySubject, telemetry } from "#/platform";
import { succeeds } from "../state/calls";
import {
  BaseErrorMessage,
  BaseRestApiDataProvider,
  DetailedException,
  type ErrorPolicy,
  isRefusal,
  type QuietPolicy,
} from "./data-provider";
import * as kinds from "./exceptions";
import { BaseRestApiRequestHandler, encodedPath, type RequestOptions } from "./request-handler";

const sandbox = withSandbox();
const handler = new (class extends BaseRestApiRequestHandler {
  get host() {
    return "telemetry.lumora.example";
  }
})();
const send = (options?: RequestOptions) => handler.sendRequest("post", "v1/events", options);

test.each([
  [true, { data: true }],
  [[1, 2], { items: [1, 2] }],
  [null, {}],
  [{ oraș: "Iași" }, { oraș: "Iași" }],
])("the answer %j is read as %j", async (body, expected) => {
  await sandbox.rule({ match: "v1/events", body });
  expect(await send()).toEqual(expected);
});

// The last column is matched in part, so a row names only the fields it cares about; `undefined`
// skips that check for failures that carry no answer.
test.each([
  [{ status: 401, body: { errorMessage: "No" } }, kinds.UnauthorizedException, { errorMessage: "No", statusCode: 401 }],
  [{ status: 404, body: [1] }, kinds.RestApiClientException, { message: "[1]" }],
  [{ status: 500, body: "Internal error" }, kinds.RestApiServerException, { message: "Internal error" }],
  [{ status: 302 }, kinds.UnknownRestApiException, { url: "https://telemetry.lumora.example/v1/events" }],
  [{ body: 5 }, SyntaxError, undefined],
  [{ cut: true }, kinds.ConnectionException, undefined],
  [{ silent: true }, kinds.TimeoutException, undefined],
])("%j is a failure", async (rule, kind, errorMap) => {
  await sandbox.rule({ match: "v1/events", ...rule });
  // Only the silent rows get a short limit, so that the timeout comes after 50 ms.
  const failure: unknown = await send({ timeout: "silent" in rule ? 50 : undefined }).catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(kind);
  if (errorMap) expect(failure).toMatchObject({ errorMap });
});

// A 4xx alone is not enough for a "no": a page of HTML, a 408, a 429 or a rate-limit code under a
// 400 leaves the outcome open. The 500 has a message too, but no code known for a "no", so it does
// not count either.
test.each([
  [{ status: 400, body: { errorMessage: "No" } }, true],
  [{ status: 404 }, true],
  [{ status: 401 }, true],
  [{ status: 403, body: "<!doctype html><title>Log in to this network" }, false],
  [{ status: 408 }, false],
  [{ status: 429 }, false],
  [{ status: 400, body: { errorMessage: "LoginRateLimitExceeded" } }, false],
  [{ status: 500, body: { errorMessage: "No" } }, false],
  [{ body: "Welcome" }, false],
  [{ cut: true }, false],
])("whether %j is a refusal: %j", async (rule, expected) => {
  // This provider has no exception handler, so its `DetailedException` carries no `errorMessage`,
  // and `isRefusal` must look through to the wrapped exception. Both forms of one failure have to
  // give the same verdict.
  const provider = new (class extends BaseRestApiDataProvider {
    call = () => this.handleCall(send);
  })();
  await sandbox.rule({ match: "v1/events", times: 2, ...rule });
  expect([await send().catch(isRefusal), await provider.call().catch(isRefusal)]).toEqual([expected, expected]);
});

// The last column holds whether an answer came and how many requests left. Only a `get` whose
// connection broke while online goes out a second time; a timeout, a 503 or a `post` does not,
// since the service may already have acted on it.
test.each([
  ["get", { cut: true }, true, [true, 2]],
  ["get", { cut: true, times: 2 }, true, [false, 2]],
  ["get", { cut: true }, false, [false, 1]],
  ["get", { silent: true }, true, [false, 1]],
  ["get", { status: 503 }, true, [false, 1]],
  ["post", { cut: true }, true, [false, 1]],
] as const)("a %s that meets %j, online: %j, is answered and sent: %j", async (method, rule, isOnline, expected) => {
  connectivitySubject.next(isOnline);
  await sandbox.rule({ match: "v1/events", ...rule });
  // Waits behind the failing rule for a second try. With `times: 2` both tries meet the cut, so
  // the call fails after two requests.
  await sandbox.rule({ match: "v1/events", body: {} });
  const isAnswered = await succeeds(
    handler.sendRequest(method, "v1/events", { timeout: "silent" in rule ? 50 : 9000 }),
  );
  // Set back before the check, so that a failed expectation does not leave the shared subject
  // offline for later tests.
  connectivitySubject.next(true);
  expect([isAnswered, (await sandbox.calls("v1/events")).length]).toEqual(expected);
});

test("lists, queries and uploads reach the service as they were given", async () => {
  await sandbox.rule({ match: "v1/events", times: 2, body: {} });
  await send({ body: [1], queryParams: { city: "Târgu Jiu", left: undefined } });
  // With a file the fields travel as text, which is why the 2 arrives as "2".
  await send({ body: { type: 2 }, file: new File(["abc"], "scan.pdf") });
  expect(await sandbox.calls("v1/events")).toMatchObject([
    { body: [1], query: { city: "Târgu Jiu" } },
    { body: { type: "2", file: { name: "scan.pdf", size: 3 } } },
  ]);
  // A slash or question mark inside a value is escaped, so it cannot add a segment or start a
  // query. Escaping leaves dots alone, so a bare ".." is replaced, or the URL would climb a level.
  expect(encodedPath`/tickets/${"../a?b"}/${".."}`).toBe("/tickets/..%2Fa%3Fb/_");
});

test("the exception handler always hears of a 401, and of other failures when asked", async () => {
  const handleException = vi.fn();
  const provider = new (class extends BaseRestApiDataProvider {
    protected get exceptionHandler() {
      return { handleException, fromJsonWrapper: BaseErrorMessage.fromJson };
    }
    call = (policy: ErrorPolicy | QuietPolicy) => this.handleCall<unknown>(send, policy);
  })();

  await sandbox.rule({ match: "v1/events", status: 401 });
  expect(await provider.call({ ignoreErrors: true })).toBe(undefined);
  // The capital E matters: `fromJson` looks for "message" in any case within the key.
  await sandbox.rule({ match: "v1/events", status: 400, times: 2, body: { ErrorMessage: "Refused" } });
  await expect(provider.call({})).rejects.toMatchObject({ errorMessage: { message: "Refused", statusCode: 400 } });
  // Still one, from the 401 that was heard although its error was ignored; the 400 under the
  // default policy added nothing.
  expect(handleException).toHaveBeenCalledTimes(1);
  await expect(provider.call({ callExceptionHandler: true })).rejects.toBeInstanceOf(DetailedException);
  expect(handleException).toHaveBeenCalledTimes(2);
});

test.each([
  [{ status: 500, body: "secret" }, "answered 500 (telemetry.lumora.example)", 0],
  [{ cut: true }, "No connection to telemetry.lumora.example", 0],
  [{ body: "secret" }, "The answer of telemetry.lumora.example is no JSON", 1],
  [{ body: { name: "secret" } }, "TypeError", 1],
])("%j leaves a trace without anything that was sent or answered", async (rule, line, reports) => {
  const warn = vi.spyOn(console, "warn").mockReturnValue();
  const sendCrash = vi.fn(() => Promise.resolve());
  telemetry.connect({ sendEvent: vi.fn(), sendCrash });
  telemetry.setCrashlyticsCollectionEnabled(true);
  // The answer is read inside the call, so that the last row's missing `items` throws its
  // `TypeError` where `handleCall` catches and traces it.
  const read = async () => {
    const { items } = await handler.sendRequest("get", "v1/events/secret", { queryParams: { token: "secret" } });
    return (items as unknown[]).length;
  };
  const provider = new (class extends BaseRestApiDataProvider {
    call = (policy: ErrorPolicy | QuietPolicy) => this.handleCall(read, policy);
  })();

  // Three provider calls follow, and a cut `get` is sent twice, which makes up to six requests.
  await sandbox.rule({ match: "v1/events", times: 6, ...rule });
  // The same failure twice gives two warnings but at most one crash report.
  for (const _ of [1, 2]) expect(await provider.call({ ignoreErrors: true })).toBe(undefined);
  expect(warn.mock.calls).toEqual([[expect.stringContaining(line)], [expect.stringContaining(line)]]);
  expect(sendCrash).toHaveBeenCalledTimes(reports);
  // The word stands in the path, the query and the answers, so a leak from one of them into the
  // trace would show.
  expect(JSON.stringify([warn.mock.calls, sendCrash.mock.calls])).not.toContain("secret");
  await expect(provider.call({})).rejects.toHaveProperty("cause", expect.any(Error));
});
