import { defineConfig } from "@playwright/test";
import journeys from "../playwright.config";

const server = [journeys.webServer!].flat()[0]!;

export default defineConfig({
  ...journeys,
  testDir: ".",
  outputDir: "../test-results/soak",
  workers: 2,
  timeout: 0,
  reporter: "list",
  webServer: { ...server, cwd: "..", env: { ...server.env, BRANDS: process.env.BRAND ?? "MRL" } },
});
