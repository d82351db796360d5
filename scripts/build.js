// Builds the app into dist/<cage code>, for BRAND or for each of BRANDS, and the sandbox into .cache/sandbox.
import { brandCode } from "./brands.js";
import { buildApp, viteBuild } from "./vite-build.js";

const { BRAND, BRANDS } = process.env;
// The start serves BRAND, whatever is built.
const brand = brandCode(BRAND);
const brands = BRANDS?.split(",").map((code) => brandCode(code)) ?? [brand];

await Promise.all([
  viteBuild(["--ssr", "sandbox/main.ts", "--outDir", ".cache/sandbox"]),
  ...brands.map((brand) => buildApp(brand)),
]);
