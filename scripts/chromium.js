import { execSync } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";

const run = (command) => execSync(command, { stdio: "inherit" });
const onPath = (...names) =>
  names.flatMap((name) => process.env.PATH.split(delimiter).map((folder) => join(folder, name))).find(existsSync);

/** The path of a Chromium, installed first if need be. No path means Playwright's own browser. */
export function findChromium() {
  const find = () => process.env.CHROMIUM || onPath("chromium", "google-chrome");
  if (!find() && process.getuid?.() === 0 && onPath("apt-get")) run("apt-get update && apt-get install -y chromium");
  if (!find()) run("npx playwright install chromium");
  return find();
}
