// Builds the app into dist/<cage code>, for BRAND or for each of BRANDS, and the sandbox into .cache/sandbox.
import { buildApp, viteBuild } from "./vite-build.js";

const brands = (process.env.BRANDS ?? process.env.BRAND ?? "MRL").split(",");

await Promise.all([
  viteBuild(["--ssr", "sandbox/main.ts", "--outDir", ".cache/sandbox"]),
  ...brands.map((brand) => buildApp(brand)),
]);
