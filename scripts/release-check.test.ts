/*
 * Tries the release rules on the app's real settings and on deploy/operator.conf. Values come in
 * as stubbed VITE_ variables, which must be set before readSettings is called, since each call
 * reads the environment anew. The stubs are lifted after each test, so none reaches the next.
 */
import { readFileSync } from "node:fs";
import { afterEach, expect, test, vi } from "vitest";
import { misformedSettings, readSettings, refusedHosts, unfinishedSettings } from "./release-check.js";

const gateway = readFileSync("deploy/operator.conf", "utf8");

afterEach(() => void vi.unstubAllEnvs());

test.each(["CRB", "TNL", "MRL", "PLV", "KSV", "OMBT"])("the gateway lets through every host of %s", async (brand) => {
  const build = await readSettings(brand);
  // An empty configuration knows no host, so this counts all that are asked. Without it, the next
  // line would also pass if no hosts were found.
  expect(refusedHosts(build, "").length).toBeGreaterThan(25);
  expect(refusedHosts(build, gateway)).toEqual([]);
});

/**
 * Every address lies under one domain, so that a single pattern in a gateway's map can cover them.
 */
function soundValue(name: string) {
  if (/_HOST$/.test(name)) return "services.tindral.ro";
  if (/_SOCKET$/.test(name)) return "wss://services.tindral.ro";
  return /BUILD_NUMBER|SPORT_ID/.test(name) ? "7" : "https://services.tindral.ro";
}

test("a release demands what does not follow from the brand's own domain, until all of it is given", async () => {
  vi.stubEnv("VITE_DOMAIN_TNL", "tindral.ro");
  vi.stubEnv("VITE_MAP_TILES", "http://localhost:5174/map/{z}/{x}/{y}.svg");
  const demanded = unfinishedSettings(await readSettings("TNL"));
  for (const name of ["EXCLUSION_REGISTRY_HOST", "ACCOUNT_API_KEY", "WEB_URL", "MAP_TILES", "MAP_ATTRIBUTION"])
    expect(demanded).toContain(`VITE_${name}`);
  // KYC_HOST follows from the domain given above; the other brand's domain and the predictions are
  // not used by this brand.
  for (const name of ["DOMAIN_TNL", "DOMAIN_CRB", "KYC_HOST", "PREDICTIONS_API_KEY"])
    expect(demanded).not.toContain(`VITE_${name}`);

  // Empty is an answer for some settings. An empty AFFILIATE_HOST also makes the other AFFILIATE_
  // settings unused.
  for (const name of demanded) vi.stubEnv(name, "");
  const needed = demanded.filter((name) => !/TURNSTILE_SITE_KEY|PRODUCT_ORIGINS|AFFILIATE/.test(name));
  expect(unfinishedSettings(await readSettings("TNL"))).toEqual(needed);

  for (const name of demanded) vi.stubEnv(name, soundValue(name));
  const build = await readSettings("TNL");
  expect([...unfinishedSettings(build), ...misformedSettings(build)]).toEqual([]);
  expect(refusedHosts(build, gateway)).toContain("kyc.tindral.ro");
  // The capitals check that "~*" ignores case, as in nginx.
  expect(refusedHosts(build, "map $service_host $service_is_known {\n  ~*^[a-z-]+\\.TINDRAL\\.ro$ 1;\n}")).toEqual([]);
});

test.each([
  ["WEB_URL", "pelvora.test", "https://pelvora.test"],
  ["KYC_HOST", "https://kyc.pelvora.test", "kyc.pelvora.test"],
  ["DISTRIBUTION_SOCKET", "feed.pelvora.test", "wss://feed.pelvora.test"],
  ["LIVE_SOCKET_PROTOCOL", "3", "2"],
  ["BUILD_NUMBER", "v7", "7"],
  ["GATEWAY", "gateway.pelvora.test", "https://gateway.pelvora.test"],
  ["AFFILIATE_HOST", "affiliates.pelvora.test/", " "],
  ["ENVIRONMENT", "stage", "STAGE"],
])("a release refuses the %s %s, and takes %s", async (name, wrong, right) => {
  const misformed = async (value: string) => {
    vi.stubEnv(`VITE_${name}`, value);
    return misformedSettings(await readSettings("PLV"));
  };
  expect(await misformed(wrong)).toEqual([expect.stringMatching(`^VITE_${name}: `)]);
  expect(await misformed(right)).toEqual([]);
});
