/*
 * Checks for each brand that the gateway's configuration file has a pattern for the hosts in the
 * settings. Settings are picked by the ending of their names, so a new service under another kind
 * of name is not covered.
 */
import { readFileSync } from "node:fs";
import { expect, test, vi } from "vitest";
import { cageCodes } from "./cage-code";

const configuration = readFileSync("deploy/operator.conf", "utf8");
/**
 * Reads the block from its opening line to the next closing brace, so a pattern can hold neither
 * that brace nor a space.
 */
const patternsOf = (variable: string) =>
  [
    ...configuration
      .split(`${variable} {`)[1]!
      .split("}")[0]!
      .matchAll(/~(\S+)/g),
  ].map((it) => new RegExp(it[1]!));

function isKnown(host: string) {
  const label = patternsOf("$brand_service")[0]!.exec(host)?.groups?.label ?? "";
  return (
    patternsOf("$brand_service_is_known").some((pattern) => pattern.test(label)) ||
    patternsOf("$service_is_known").some((pattern) => pattern.test(host))
  );
}

test.each(cageCodes)("the gateway lets through every service host of %s", async (code) => {
  vi.stubGlobal("BRAND", code);
  // Settings are worked out while their module loads, so it must be loaded afresh after the brand
  // is stubbed.
  vi.resetModules();
  const { settings } = await import("./settings");
  const { Brand } = await import("./brand");
  const { aircashFrameHost: _framed, chatSupplierHost: _linked, ...services } = settings;
  const addresses = Object.entries(services)
    .filter(([name]) => /(Host|Api)$|^(publicIp|facebookEvents)Url$/.test(name))
    .map(([, address]) => address as string);
  const hosts = [...addresses, Brand.fromEnvironment().cdnHost]
    .filter(Boolean)
    .map((address) => address.replace(/^\w+:\/\//, "").split("/")[0]!);

  // An empty list would pass the next check, so this one proves that the filter still finds the
  // services.
  expect(hosts.length).toBeGreaterThan(30);
  expect(hosts.filter((host) => !isKnown(host))).toEqual([]);
});
