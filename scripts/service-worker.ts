/*
 * Sorts the files of a finished build into those to load ahead and those to load on use, and
 * builds the service worker with that list compiled in as RELEASE. It has to wait for writeBundle,
 * because it measures the files on disk.
 */
import { hash } from "node:crypto";
import { statSync } from "node:fs";
import { join } from "node:path";
import { build, type Plugin, type Rolldown } from "vite";
import type { Release } from "../worker/release.ts";
import { sharedFiles } from "./chunks.ts";

/** Bytes above which the file of a single screen or package waits until it is used. */
const heavy = 150_000;

function describe(folder: string, bundle: Rolldown.OutputBundle, pictures: string): Release {
  const outputs = Object.values(bundle);
  const entry = outputs.find((file) => file.type === "chunk" && file.isEntry && file.name === "index")!.fileName;
  const atStart = new Set(outputs.filter((file) => file.type === "chunk" && file.isEntry).map((file) => file.fileName));
  // The set grows while it is walked, and the loop also visits what was added. If index imports
  // app and app imports first, all three get in; a circle of imports ends, since a set holds each
  // name once.
  for (const name of atStart) {
    const file = bundle[name];
    if (file?.type !== "chunk") continue;
    for (const needed of [...file.imports, ...file.viteMetadata!.importedCss]) atStart.add(needed);
  }
  // WebAssembly and the English texts wait whatever their size; style sheets and the other shared
  // files never do. The rest goes by length, so a font of 200,000 bytes waits.
  const canWait = (file: (typeof outputs)[number]) =>
    file.type === "asset"
      ? file.fileName.endsWith(".wasm") || (file.source.length > heavy && !file.fileName.endsWith(".css"))
      : file.name === "english" || (file.code.length > heavy && !(file.name in sharedFiles));

  const assets = outputs.filter(({ fileName }) => fileName.startsWith("assets/") && !fileName.endsWith(".map"));
  const withSizes = (files: typeof outputs) =>
    Object.fromEntries(files.map(({ fileName }) => [`/${fileName}`, statSync(join(folder, fileName)).size]));
  const ahead = withSizes(assets.filter((file) => !canWait(file)));
  const onUse = withSizes(assets.filter(canWait));
  const page = bundle["index.html"] as Rolldown.OutputAsset;
  // The same page, file names, sizes and pictures give the same id; a change in any of them gives
  // a new one.
  const id = `release-${hash("sha1", JSON.stringify([page.source, ahead, onUse, pictures])).slice(0, 12)}`;
  return { id, entry, atStart: [...atStart].map((name) => `/${name}`), ahead, onUse, pictures };
}

/** Builds worker/ into /service-worker.js, with the list of this release's files. */
export function serviceWorker(): Plugin {
  let pictures = "";
  return {
    name: "service-worker",
    apply: "build",
    configResolved({ define }) {
      // The defined value is source code, a string within quotes, so parsing it removes them.
      pictures = JSON.parse(define?.["import.meta.env.PICTURES_VERSION"]);
    },
    async writeBundle({ dir = "dist" }, bundle) {
      // Writes into the folder that the app was just built into, so that folder must not be
      // emptied.
      await build({
        configFile: false,
        logLevel: "warn",
        publicDir: false,
        define: { RELEASE: JSON.stringify(describe(dir, bundle, pictures)) },
        build: {
          outDir: dir,
          emptyOutDir: false,
          sourcemap: "hidden",
          rolldownOptions: { input: "worker/main.ts", output: { format: "iife", entryFileNames: "service-worker.js" } },
        },
      });
    },
  };
}
