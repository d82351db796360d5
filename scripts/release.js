// Builds BRAND for real services, unless something in it still leads to an example or to the sandbox.
// Its argument is the server's operator.conf, whose gateway must know every host of the build.
import { readFileSync } from "node:fs";
import { exampleCompanyData, readSettings, refusedHosts, unfinishedSettings } from "./release-check.js";

const brand = process.env.BRAND ?? "MRL";
const [gatewayFile = "deploy/operator.conf"] = process.argv.slice(2);
const build = await readSettings(brand);

const findings = Object.entries({
  "Set these in the environment or in .env.local; src/config/settings.ts describes them": unfinishedSettings(build),
  "Enter the company's own data in src/texts/catalogues/operator.ts": exampleCompanyData(build),
  [`Let the gateway reach these hosts, in ${gatewayFile}`]: build.settings.gateway
    ? refusedHosts(build, readFileSync(gatewayFile, "utf8"))
    : [],
}).filter(([, lines]) => lines.length);

for (const [remedy, lines] of findings) console.error(`${remedy}:\n\n  ${lines.join("\n  ")}\n`);
if (findings.length) process.exit(1);

process.env.BRANDS = brand;
await import("./build.js");
console.log(`Ready to be served: dist/${brand}\nIts source maps, to be kept: dist/${brand}.maps`);
