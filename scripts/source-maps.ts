import { mkdirSync, readdirSync, renameSync, rmSync } from "node:fs";
import { basename, join } from "node:path";
import type { Plugin } from "vite";

/** Writes the source maps beside the build's folder, into `<folder>.maps`, so that copying it serves none. */
export function sourceMaps(): Plugin {
  return {
    name: "source-maps",
    apply: "build",
    config: () => ({ build: { sourcemap: "hidden" } }),
    writeBundle: {
      // After the service worker has been written.
      order: "post",
      sequential: true,
      handler({ dir = "dist" }) {
        const maps = `${dir}.maps`;
        rmSync(maps, { recursive: true, force: true });
        mkdirSync(maps);
        for (const file of readdirSync(dir, { recursive: true, encoding: "utf8" }))
          if (file.endsWith(".map")) renameSync(join(dir, file), join(maps, basename(file)));
      },
    },
  };
}
