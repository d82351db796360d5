import { readFileSync } from "node:fs";
import { afterEach, expect, test, vi } from "vitest";
import { readSettings, refusedHosts, unfinishedSettings } from "./release-check.js";

const gateway = readFileSync("deploy/operator.conf", "utf8");

afterEach(() => void vi.unstubAllEnvs());

test.each(["CRB", "TNL", "MRL", "PLV", "KSV", "OMBT"])("the gateway lets through every host of %s", async (brand) => {
  const build = await readSettings(brand);
  expect(refusedHosts(build, "").length).toBeGreaterThan(25);
  expect(refusedHosts(build, gateway)).toEqual([]);
});

test("a release demands what does not follow from the brand's own domain, until all of it is given", async () => {
  vi.stubEnv("VITE_DOMAIN_TNL", "tindral.ro");
  vi.stubEnv("VITE_MAP_TILES", "http://localhost:5174/map/{z}/{x}/{y}.svg");
  const demanded = unfinishedSettings(await readSettings("TNL"));
  for (const name of ["EXCLUSION_REGISTRY_HOST", "ACCOUNT_API_KEY", "WEB_URL", "MAP_TILES", "MAP_ATTRIBUTION"])
    expect(demanded).toContain(`VITE_${name}`);
  for (const name of ["DOMAIN_TNL", "DOMAIN_CRB", "KYC_HOST", "PREDICTIONS_API_KEY"])
    expect(demanded).not.toContain(`VITE_${name}`);

  for (const name of demanded) vi.stubEnv(name, "");
  const optional = ["VITE_TURNSTILE_SITE_KEY", "VITE_PRODUCT_ORIGINS"];
  expect(unfinishedSettings(await readSettings("TNL"))).toEqual(demanded.filter((name) => !optional.includes(name)));

  for (const name of demanded) vi.stubEnv(name, "https://services.tindral.ro");
  const build = await readSettings("TNL");
  expect(unfinishedSettings(build)).toEqual([]);
  expect(refusedHosts(build, gateway)).toContain("kyc.tindral.ro");
  expect(refusedHosts(build, "map $service_host $service_is_known {\n  ~*^[a-z-]+\\.TINDRAL\\.ro$ 1;\n}")).toEqual([]);
});
