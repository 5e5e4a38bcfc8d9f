import { mkdtempSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { defineConfig } from "@playwright/test";
import { installedBrowser } from "./tools/chromium";

// Playwright clears this folder first, so each run needs its own. Worker processes inherit the
// variable.
process.env.JOURNEY_FILES ??= mkdtempSync(join(tmpdir(), "vovazezozer-journeys-"));

export default defineConfig({
  testDir: "tests",
  testMatch: "*.spec.ts",
  outputDir: process.env.JOURNEY_FILES,
  globalSetup: "./tools/buildClient.ts",
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // In CI one unstable test must not block other work; the report lists it.
  retries: process.env.CI ? 1 : 0,
  workers: "75%",
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: process.stdout.isTTY ? "line" : "dot",
  use: {
    launchOptions: {
      ...installedBrowser(),
      // Without a GPU, blurred backgrounds and 3D figures are very slow. Tests of 3D figures switch
      // 3D on again.
      args: ["--blink-settings=prefersReducedTransparency=true", "--disable-3d-apis"],
    },
    viewport: { width: 1440, height: 900 },
    locale: "pl-PL",
    timezoneId: "Europe/Warsaw",
    reducedMotion: "reduce",
    screenshot: "only-on-failure",
  },
});
