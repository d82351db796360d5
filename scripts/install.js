// Installs the packages unless node_modules already matches the lock file.
import { execSync } from "node:child_process";
import { hash } from "node:crypto";
import { existsSync, readFileSync, writeFileSync } from "node:fs";

const stamp = "node_modules/.installed";
const wanted = hash("sha1", readFileSync("package-lock.json"));
if (!existsSync(stamp) || readFileSync(stamp, "utf8") !== wanted) {
  execSync("npm ci --include=dev --no-audit --no-fund --prefer-offline", { stdio: "inherit" });
  writeFileSync(stamp, wanted);
}
