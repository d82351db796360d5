// What stands between a brand's settings and a release. A new setting is demanded unless it is named here.
import { createServer } from "vite";

/** Defaults that a release may keep. */
const sound =
  /^(GATEWAY|VERSION|TEST_DOMAIN_SUFFIX|DIRECTIONS_LINK|SUPPORT_DESK_ORGANIZATION|AFFILIATE_APPLICATION_NAME|FIREBASE)$|_PROTOCOL$/;
/** An empty default means "none for this brand", except for this one. */
const neverEmpty = "MAP_ATTRIBUTION";
/** Others for which src/config/settings.ts says what "empty" means. */
const mayBeEmpty = /^(GATEWAY|TURNSTILE_SITE_KEY|AFFILIATE_HOST|FACEBOOK_EVENTS_URL|PRODUCT_ORIGINS)$/;
const corbelloOnly = /^(PREDICTIONS_|HOME_LOTTERY_FILE$)/;
/** Addresses that the phone opens itself, as links, frames, pictures or scripts, and names that only look like one. */
const notAsked =
  /^(DOMAIN_\w+|WEB_URL|APP_STORE_URL|TURNSTILE_SCRIPT_URL|CHAT_SUPPLIER_HOST|CHAT_PAGES|MAP_TILES|DIRECTIONS_LINK|REGULATOR_URL|STATISTICS_\w+|AFFILIATE_APPLICATION_NAME)$/;

export const isExample = (text) => /\bexample\b|localhost|127\.0\.0\.1/.test(text);
const isExampleData = (text) => isExample(text) || /Exemplului|L0{6}|J40\/000\d|^0{7}\d$/.test(text);

/** The settings as the release will have them, from the environment alone. */
export async function readSettings(brand) {
  // Where the defaults that lead to the sandbox come out.
  globalThis.location = new URL("http://localhost:5173");
  const vite = await createServer({
    configFile: false,
    envDir: false,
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
    const { currentEnvironment: environment } = (await runner.import("/src/config/environment.ts")).Environment;
    const operator = await runner.import("/src/texts/catalogues/operator.ts");
    if (Brand.fromEnvironment().cageCode !== brand) throw new Error(`There is no brand ${brand}.`);
    const { cdnHost } = Brand.fromEnvironment();
    // The copy reads the getters, and so their settings.
    const { env: given } = vite.config;
    return { brand, environment, settings: { ...settings }, cdnHost, values: settingValues, given, operator };
  } finally {
    await vite.close();
  }
}

function usedSettings({ brand, values }) {
  function isUsed(name) {
    if (name.startsWith("DOMAIN_")) return name === `DOMAIN_${brand}`;
    if (name.startsWith("AFFILIATE_") && !values.get("AFFILIATE_HOST").value) return false;
    return brand === "CRB" || !corbelloOnly.test(name);
  }
  return [...values].filter(([name]) => isUsed(name));
}

/** The names of the settings that are still to be given. */
export function unfinishedSettings(build) {
  const { brand, values, given } = build;
  const ownDomain = `DOMAIN_${brand}`;
  const roots = [values.get(ownDomain).value, given.VITE_TEST_DOMAIN_SUFFIX].filter(Boolean);

  function isUnfinished(name, { value, usual }) {
    if (!value.trim()) return name === neverEmpty || (usual !== "" && !mayBeEmpty.test(name));
    if (name === ownDomain || `VITE_${name}` in given) return isExample(value);
    return !sound.test(name) && !roots.some((root) => value.includes(root));
  }
  return usedSettings(build)
    .filter(([name, setting]) => isUnfinished(name, setting))
    .map(([name]) => `VITE_${name}`);
}

/** What a value must be, by the setting's name or else by its default. */
function formOf(name, usual) {
  if (name.endsWith("_PROTOCOL")) return ["2 or 4", /^[24]$/];
  if (/^(BUILD_NUMBER|FOOTBALL_SPORT_ID)$/.test(name)) return ["a whole number", /^\d+$/];
  if (/^DOMAIN_|_HOST$/.test(name)) return ["a host's name and nothing else", /^[\w-]+(\.[\w-]+)+(:\d+)?$/];
  if (usual.startsWith("wss:")) return ["an address that begins with wss://", /^wss:\/\/\w/];
  if (usual.startsWith("/")) return ["a path, or an address that begins with https://", /^(https:\/)?\/\w/];
  if (/^https?:/.test(usual) || name.endsWith("_ORIGIN"))
    return ["an address that begins with https://", /^https:\/\/\w/];
  return ["", /^/];
}

/** The settings whose value would not work, each with what it must be. */
export function misformedSettings(build) {
  const { environment, given } = build;
  const isUnknown = ![undefined, environment].includes(given.VITE_ENVIRONMENT);
  const misformed = usedSettings(build).flatMap(([name, { value, usual }]) => {
    const [words, form] = formOf(name, usual);
    return `VITE_${name}` in given && value && !form.test(value) ? [`VITE_${name}: ${words}`] : [];
  });
  return [...(isUnknown ? ["VITE_ENVIRONMENT: PROD, STAGE, RC or DEV"] : []), ...misformed];
}

export function exampleCompanyData({ brand, operator }) {
  const { retailCompanies, ...shared } = operator;
  const data = { ...shared, [`retailCompanies.${brand}`]: retailCompanies[brand] };
  const texts = Object.entries(data).flatMap(([name, value]) =>
    typeof value === "object" ? Object.entries(value).map(([key, text]) => [`${name}.${key}`, text]) : [[name, value]],
  );
  return texts
    .filter(([, it]) => (typeof it === "string" ? isExampleData(it) : it === true))
    .map((pair) => pair.join(": "));
}

const withoutComments = (configuration) => configuration.replace(/#.*/g, "");

/** Reads a key of nginx's `map` as nginx does: text, or after "~" or "~*" a pattern. */
function matchKey(key, text) {
  const [, anyCase, pattern] = /^~(\*?)(.*)$/.exec(key) ?? [];
  return pattern ? new RegExp(pattern, anyCase && "i").exec(text) : key === text;
}

/** The hosts that the app asks through the gateway, and that the maps of this `operator.conf` would refuse. */
export function refusedHosts(build, configuration) {
  function matchIn(variable, text) {
    const body = new RegExp(`\\$${variable} \\{(.*?)\\n\\}`, "s").exec(withoutComments(configuration))?.[1] ?? "";
    const keys = [...body.matchAll(/^\s*"?([^\s"]+)"?\s+(?!0;)\S+;/gm)].map(([, key]) => key);
    return keys.map((key) => matchKey(key, text)).find(Boolean);
  }
  const isKnown = (host) =>
    matchIn("service_is_known", host) ||
    matchIn("brand_service_is_known", matchIn("brand_service", host)?.groups?.label ?? "");

  const isAddress = (text) => /^(\w+:\/\/)?\w[\w-]*(\.[\w-]+)*\.[a-z][a-z-]*([:/]|$)/.test(text);
  const asked = usedSettings(build).filter(([name, { usual }]) => isAddress(usual) && !notAsked.test(name));
  const hosts = [build.cdnHost, ...asked.map(([, { value }]) => value)].map(
    (address) => address.replace(/^\w+:\/\//, "").split("/")[0],
  );
  return [...new Set(hosts)].filter((host) => host && !isKnown(host));
}

/** The lines of an `operator.conf` that still hold an example's host or credential. */
export const exampleLines = (configuration) =>
  withoutComments(configuration)
    .split("\n")
    .flatMap((line, at) => (/example/i.test(line) ? `line ${at + 1}: ${line.trim()}` : []));
