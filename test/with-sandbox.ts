/*
 * Serves one sandbox per test file over real local HTTP and points the global `location` at it, so
 * that control calls find the same server.
 */
import { once } from "node:events";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { afterAll, beforeAll, beforeEach } from "vitest";
import { openSandbox } from "../sandbox";
import type { WorldOptions } from "../sandbox/core/world";
import { SandboxControl, testWorld } from "./sandbox-control";

/** Puts the app's network code of this test file in front of a sandbox, with a fresh world for each test. */
export function withSandbox(options: Partial<WorldOptions> = {}) {
  const sandbox = openSandbox();
  const server = createServer((request, response) => sandbox.request(request, response, () => response.end()));
  server.on("upgrade", sandbox.upgrade);
  server.keepAliveTimeout = 0;
  // Asked at each call, because the port is known only after `beforeAll`.
  const control = new SandboxControl(() => location.origin);

  beforeAll(async () => {
    // Port 0 lets the system pick a free one, readable only once the server listens.
    await once(server.listen(0, "127.0.0.1"), "listening");
    Object.assign(globalThis, { location: new URL(`http://127.0.0.1:${(server.address() as AddressInfo).port}`) });
  });
  beforeEach(async () => {
    // Later keys win: `{ live: 2 }` replaces the 8 and keeps seed 7.
    await control.run("world", { ...testWorld, ...options });
  });
  afterAll(() => {
    sandbox.close();
    // `close` alone would leave busy connections open.
    server.close().closeAllConnections();
  });
  return control;
}
