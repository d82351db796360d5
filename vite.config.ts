import prefresh from "@prefresh/vite";
import { defineConfig } from "vitest/config";
import { brandLook } from "./scripts/brand-look.ts";
import { brandCode } from "./scripts/brands.js";
import { chunks } from "./scripts/chunks.ts";
import { headStart } from "./scripts/head-start.ts";
import { notices } from "./scripts/notices.ts";
import { pictures } from "./scripts/pictures.ts";
import { serviceWorker } from "./scripts/service-worker.ts";
import { styleLayers } from "./scripts/style-layers.ts";
import { sourceMaps } from "./scripts/source-maps.ts";
import { textScale } from "./scripts/text-scale.ts";
import { trackerPage } from "./scripts/tracker-page.ts";

const brand = brandCode(process.env.BRAND);
/** Their syntax is the build's; their functions are held by tsconfig.browsers.json. Firefox got `:has()` late. */
const oldestBrowsers = ["safari16.4", "ios16.4", "chrome111", "firefox121"];
const licences = notices();

export default defineConfig(({ isSsrBuild }) => ({
  plugins: isSsrBuild
    ? []
    : [
        brandLook(brand),
        !process.env.VITEST && [
          prefresh(),
          styleLayers(),
          textScale(),
          pictures(),
          chunks(),
          headStart(),
          trackerPage(),
          serviceWorker(),
          licences.inPage,
          sourceMaps(),
        ],
      ],
  cacheDir: ".cache/vite",
  define: { BRAND: JSON.stringify(brand) },
  // A release has its own brand's settings, and none that a developer keeps for himself in `.env.local`.
  envDir: process.env.ONLY_GIVEN_SETTINGS ? false : undefined,
  build: isSsrBuild ? { copyPublicDir: false } : { target: oldestBrowsers, chunkSizeWarningLimit: 1500 },
  // One file: a second would cost the feeds a round trip before they connect.
  worker: {
    format: "es",
    rolldownOptions: { output: { codeSplitting: false } },
    plugins: () => [licences.inWorkers()],
  },
  test: {
    include: ["{src,sandbox,scripts}/**/*.test.ts"],
    setupFiles: "test/set-up.ts",
    env: { TZ: "Europe/Bucharest" },
    // Many tests make calls fail, and each failure leaves a line.
    silent: "passed-only",
    // A call may outlive its file. What it still logs or imports then, the closing worker counts as an error.
    onUnhandledError: (error) => error.name !== "EnvironmentTeardownError",
    testTimeout: 30_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 15_000, interval: 10 } },
  },
}));
