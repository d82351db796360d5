// Builds the app into dist/<cage code>, for BRAND or for each of BRANDS, and the sandbox into .cache/sandbox.
import { execFile } from "node:child_process";
import { promisify } from "node:util";

const brands = (process.env.BRANDS ?? process.env.BRAND ?? "MRL").split(",");

async function vite(options, env) {
  const command = ["node_modules/vite/bin/vite.js", "build", "--logLevel", "warn", "--bypass-lock", ...options];
  const { stderr } = await promisify(execFile)(process.execPath, command, { env: { ...process.env, ...env } });
  process.stderr.write(stderr);
}

await Promise.all([
  vite(["--ssr", "sandbox/main.ts", "--outDir", ".cache/sandbox"]),
  ...brands.map((brand) => vite(["--outDir", `dist/${brand}`], { BRAND: brand })),
]);
