import { readFileSync } from "node:fs";
import { afterEach, expect, test, vi } from "vitest";
import { ZendeskRestApiDataProvider } from "./zendesk-rest-api-data-provider";

afterEach(() => void vi.unstubAllGlobals());

test("the gateway adds its credential to the ticket that the app writes", async () => {
  const send = vi.fn(async (_address: string, _request: RequestInit) => new Response("{}", { status: 201 }));
  vi.stubGlobal("fetch", send);
  const player = { name: "ana_7", email: "ana.pop+7@players.example" };
  expect(await ZendeskRestApiDataProvider.instance.createTicket(player)).toBe(true);

  const gateway = readFileSync("deploy/gateway.conf", "utf8");
  const [, pattern = ""] = /'~(.+)' \$request_body;/.exec(gateway)!;
  // Within quotes nginx reads two backslashes as one.
  expect(send.mock.lastCall![1].body).toMatch(new RegExp(pattern.replaceAll("\\\\", "\\")));
});
