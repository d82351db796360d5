import { execFile } from "node:child_process";
import { promisify } from "node:util";

/** Always builds for production, whatever the caller's own NODE_ENV. */
export async function viteBuild(options, env) {
  const command = ["node_modules/vite/bin/vite.js", "build", "--logLevel", "warn", "--bypass-lock", ...options];
  const { stderr } = await promisify(execFile)(process.execPath, command, {
    env: { ...process.env, NODE_ENV: "production", ...env },
  });
  process.stderr.write(stderr);
}

export const buildApp = (brand, env) => viteBuild(["--outDir", `dist/${brand}`], { BRAND: brand, ...env });
