/*
 * Collects one brand's name, colour, logo and icons and hands them to Vite as a plugin. The
 * colour, manifest and icons are prepared once, when the plugin is made. The development server
 * and the build then share one map of files: the first answers requests from it and the second
 * emits it as assets. The logo is read anew whenever the page is transformed.
 */
import { readFileSync } from "node:fs";
import { resolve } from "node:path";
import type { Plugin } from "vite";
import { brandNames } from "./brands.js";

const iconSizes = [192, 512];

/**
 * Dresses the build as one brand: `@brand/…` is its folder in src/styles/brands, and the page, the splash and the web
 * manifest get its name, colour, logo and icons.
 */
export function brandLook(cageCode: string): Plugin {
  // The code must be a key of brandNames, since the name also gives the folder, in lower case.
  const name = brandNames.get(cageCode)!;
  const folder = resolve("src/styles/brands", name.toLowerCase());
  const read = (file: string) => readFileSync(resolve(folder, file));
  // The style sheet is the one source of the colour, so it needs a --splash with a hex value;
  // without one, the plugin cannot be made.
  const colour = /--splash: (#\w+)/.exec(String(read("tokens.css")))![1]!;

  const manifest = {
    id: "/",
    name,
    short_name: name,
    lang: "ro",
    start_url: "/",
    scope: "/",
    display: "standalone",
    theme_color: colour,
    background_color: colour,
    icons: iconSizes.flatMap((size) =>
      ["any", "maskable"].map((purpose) => ({
        src: `/icon-${size}.png`,
        sizes: `${size}x${size}`,
        type: "image/png",
        purpose,
      })),
    ),
  };
  const files = new Map([
    ["manifest.webmanifest", Buffer.from(JSON.stringify(manifest))],
    ...iconSizes.map((size) => [`icon-${size}.png`, read(`icon-${size}.png`)] as const),
  ]);

  return {
    name: "brand-look",
    config: () => ({ resolve: { alias: { "@brand": folder } } }),
    transformIndexHtml: {
      order: "pre",
      handler: (html) =>
        html
          .replaceAll("__NAME__", name)
          .replaceAll("__COLOUR__", colour)
          .replace("__LOGO__", String(read("logo.svg")).trim()),
    },
    configureServer(server) {
      for (const [file, content] of files) server.middlewares.use(`/${file}`, (_, response) => response.end(content));
    },
    generateBundle() {
      for (const [fileName, source] of files) this.emitFile({ type: "asset", fileName, source });
    },
  };
}
