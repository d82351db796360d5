// What stands between a brand's settings and a release. A new setting is demanded unless it is named here.
import { createServer } from "vite";

/** Defaults that a release may keep. */
const sound =
  /^(GATEWAY|VERSION|TEST_DOMAIN_SUFFIX|DIRECTIONS_LINK|SUPPORT_DESK_ORGANIZATION|AFFILIATE_APPLICATION_NAME|FIREBASE)$|_PROTOCOL$/;
/** An empty default means "none for this brand", except for these. */
const neverEmptyByDefault = ["MAP_ATTRIBUTION"];
const corbelloOnly = /^(PREDICTIONS_|HOME_LOTTERY_FILE$)/;

const isExample = (text) => /\bexample\b|localhost|127\.0\.0\.1/.test(text);
const isExampleData = (text) => isExample(text) || /Exemplului|L0{6}|J40\/000\d|^0{7}\d$/.test(text);

/** The settings as the build will have them: from the environment and the `.env` files. */
export async function readSettings(brand) {
  // Where the defaults that lead to the sandbox come out.
  globalThis.location = new URL("http://localhost:5173");
  const vite = await createServer({
    configFile: false,
    mode: "production",
    logLevel: "warn",
    define: { BRAND: JSON.stringify(brand) },
    server: { middlewareMode: true, ws: false, watch: null },
    optimizeDeps: { noDiscovery: true },
  });
  try {
    const { runner } = vite.environments.ssr;
    const { settings, settingValues } = await runner.import("/src/config/settings.ts");
    const { Brand } = await runner.import("/src/config/brand.ts");
    const operator = await runner.import("/src/texts/catalogues/operator.ts");
    if (Brand.fromEnvironment().cageCode !== brand) throw new Error(`There is no brand ${brand}.`);
    const { cdnHost } = Brand.fromEnvironment();
    // The copy reads the getters, and so their settings.
    return { brand, settings: { ...settings, cdnHost }, values: settingValues, given: vite.config.env, operator };
  } finally {
    await vite.close();
  }
}

export function unfinishedSettings({ brand, values, given }) {
  const ownDomain = `DOMAIN_${brand}`;
  const roots = [values.get(ownDomain), given.VITE_TEST_DOMAIN_SUFFIX].filter(Boolean);
  const isUsed = (name) =>
    name.startsWith("DOMAIN_") ? name === ownDomain : brand === "CRB" || !corbelloOnly.test(name);

  function isUnfinished(name, value) {
    if (name === ownDomain || `VITE_${name}` in given) return isExample(value);
    if (value === "") return neverEmptyByDefault.includes(name);
    return !sound.test(name) && !roots.some((root) => value.includes(root));
  }
  return [...values]
    .filter(([name, value]) => isUsed(name) && isUnfinished(name, value))
    .map(([name, value]) => `VITE_${name}=${value}`);
}

export function exampleCompanyData({ brand, operator }) {
  const { retailCompanies, ...shared } = operator;
  const data = { ...shared, [`retailCompanies.${brand}`]: retailCompanies[brand] };
  const texts = Object.entries(data).flatMap(([name, value]) =>
    typeof value === "object" ? Object.entries(value).map(([key, text]) => [`${name}.${key}`, text]) : [[name, value]],
  );
  return texts.filter(([, text]) => typeof text === "string" && isExampleData(text)).map((pair) => pair.join(": "));
}

/** The hosts that the app asks through the gateway, and that the maps of this `operator.conf` would refuse. */
export function refusedHosts({ brand, settings }, configuration) {
  const lines = configuration.replace(/#.*/g, "");
  function matchIn(variable, text) {
    const body = new RegExp(`\\$${variable} \\{(.*?)\\n\\}`, "s").exec(lines)?.[1] ?? "";
    const keys = [...body.matchAll(/^\s*"?([^\s"]+)"?\s+(?!0;)\S+;/gm)].map(([, key]) => key);
    return keys.map((key) => (key.startsWith("~") ? new RegExp(key.slice(1)).exec(text) : key === text)).find(Boolean);
  }
  const isKnown = (host) =>
    matchIn("service_is_known", host) ||
    matchIn("brand_service_is_known", matchIn("brand_service", host)?.groups?.label ?? "");

  const { chatSupplierHost: _linked, ...services } = settings;
  const hosts = Object.entries(services)
    .filter(
      ([name]) =>
        /(Host|Api|Document)$|^facebookEventsUrl$/.test(name) || (name === "homeLotteryFile" && brand === "CRB"),
    )
    .map(([, address]) => address.replace(/^\w+:\/\//, "").split("/")[0]);
  return [...new Set(hosts)].filter((host) => host && !isKnown(host));
}
