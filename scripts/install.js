// Installs the packages unless node_modules already matches the lock file.
import { execSync } from "node:child_process";
import { hash } from "node:crypto";
import { existsSync, readFileSync, writeFileSync } from "node:fs";

const stamp = "node_modules/.installed";
const wanted = hash("sha1", readFileSync("package-lock.json"));
if (!existsSync(stamp) || readFileSync(stamp, "utf8") !== wanted) {
  console.log("Installing the packages…");
  // Packages that run only in the browser ask for a newer Node, in pages of warnings that do not concern us.
  execSync("npm ci --include=dev --no-audit --no-fund --prefer-offline --loglevel=error", { stdio: "inherit" });
  writeFileSync(stamp, wanted);
}
