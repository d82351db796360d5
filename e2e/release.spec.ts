import { spawnSync } from "node:child_process";
import { cpSync, readdirSync, readFileSync, symlinkSync, writeFileSync } from "node:fs";
import { join, resolve } from "node:path";
import { expect, test } from "@playwright/test";

/** A build's scripts by name. The hashes in the names follow from the settings. */
const scriptsIn = (folder: string) =>
  new Map(
    readdirSync(join(folder, "assets"))
      .filter((name) => name.endsWith(".js"))
      .map((name) => [name.replace(/-.{8}\.js$/, ""), readFileSync(join(folder, "assets", name), "utf8")]),
  );

/** A value of the form that each setting demands. The gateway may reach its host. */
function valueFor(name: string) {
  if (/_(NUMBER|ID)=$/.test(name)) return "7";
  const host = "documents.lumora.ro";
  return name.endsWith("_HOST=") ? host : `${name.endsWith("_SOCKET=") ? "wss" : "https"}://${host}/marleth`;
}

test("a release is the build that is tested here, with the operator's own settings", () => {
  test.slow(); // It builds the app once more.
  const folder = test.info().outputPath("source");
  for (const path of [
    "src",
    "worker",
    "scripts",
    "deploy",
    "index.html",
    "package.json",
    "tsconfig.json",
    "vite.config.ts",
  ])
    cpSync(path, join(folder, path), { recursive: true });
  symlinkSync(resolve("node_modules"), join(folder, "node_modules"));
  const fillIn = (path: string, change: (text: string) => string) =>
    writeFileSync(join(folder, path), change(readFileSync(join(folder, path), "utf8")));
  const release = () =>
    spawnSync(process.execPath, ["scripts/release.js"], {
      cwd: folder,
      encoding: "utf8",
      // Whatever a shell may hold.
      env: { PATH: process.env.PATH, BRAND: "MRL", NODE_ENV: "development" },
    });

  writeFileSync(join(folder, ".env.local"), "VITE_HELP_PHONE=0311111111\n");
  writeFileSync(join(folder, ".env.MRL.local"), "VITE_DOMAIN_MRL=marleth.ro\n");
  const { stderr } = release();
  const demanded = [...stderr.matchAll(/^ *(VITE_\w+=)$/gm)].map(([, name]) => name);
  expect(demanded).toContain("VITE_HELP_PHONE=");
  for (const example of ["company.isExample", "retailCompanies.MRL.isExample", "Basic EXAMPLE_CREDENTIAL"])
    expect(stderr).toContain(example);
  const given = demanded.map((name) => name + valueFor(name!));
  fillIn(".env.MRL.local", (text) => text + given.join("\n"));
  fillIn("src/texts/catalogues/operator.ts", (text) =>
    text.replace(/ *isExample: true,\n/g, "").replace(/example|Exemplului|0{3,}/g, "ro"),
  );
  fillIn("deploy/operator.conf", (text) => text.replace(/example/gi, "ro"));
  expect(release()).toMatchObject({ stderr: "", status: 0 });

  const [released, tested] = [join(folder, "dist/MRL"), "dist/MRL"].map(scriptsIn);
  expect(new Set(released!.keys())).toEqual(new Set(tested!.keys()));
  for (const script of released!.values()) expect(script).not.toContain(process.cwd());
  expect(released!.get("app")).toContain("/service-worker.js");
});
