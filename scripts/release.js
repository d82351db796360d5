// Builds BRAND for real services, unless something in it still leads to an example or to the sandbox.
// Its argument is the server's operator.conf, whose gateway must know every host of the build.
import { existsSync, readFileSync } from "node:fs";
import { loadEnvFile } from "node:process";
import { brandCode } from "./brands.js";
import {
  exampleCompanyData,
  exampleLines,
  isExample,
  misformedSettings,
  readSettings,
  refusedHosts,
  unfinishedSettings,
} from "./release-check.js";
import { buildApp } from "./vite-build.js";

const brand = brandCode(process.env.BRAND);
const settingsFile = `.env.${brand}.local`;
// Must run before the settings are read. Variables that the environment already has win over those
// in the file.
if (existsSync(settingsFile)) loadEnvFile(settingsFile);
const [gatewayFile = "deploy/operator.conf"] = process.argv.slice(2);
const build = await readSettings(brand);
/**
 * When the build has no gateway, the file is not read and need not exist; both checks of it then
 * find nothing.
 */
const gateway = build.settings.gateway ? readFileSync(gatewayFile, "utf8") : undefined;

/**
 * Each key tells what to do and its value lists where. Everything is gathered before the exit, so
 * one run shows all that is left to do. Hosts that are still examples are not listed for the
 * gateway, as they need a real value first.
 */
const findings = Object.entries({
  [`Set these in ${settingsFile} or in the environment; src/config/settings.ts describes them`]: unfinishedSettings(
    build,
  ).map((name) => `${name}=`),
  "Give these another value": misformedSettings(build),
  "Enter the company's own data in src/texts/catalogues/operator.ts, then delete its isExample":
    exampleCompanyData(build),
  [`Let the gateway reach these hosts, in ${gatewayFile}`]: gateway
    ? refusedHosts(build, gateway).filter((host) => !isExample(host))
    : [],
  [`Replace or delete these examples in ${gatewayFile}`]: gateway ? exampleLines(gateway) : [],
}).filter(([, lines]) => lines.length);

for (const [remedy, lines] of findings) console.error(`${remedy}:\n\n  ${lines.join("\n  ")}\n`);
// Stops before the build, so a refused release writes nothing to dist.
if (findings.length) process.exit(1);

await buildApp(brand, { ONLY_GIVEN_SETTINGS: "yes" });
console.log(`Ready to be served: dist/${brand}\nIts source maps, to be kept: dist/${brand}.maps`);
