import { mkdtempSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { defineConfig } from "@playwright/test";
import { chromiumPath } from "./tools/chromium";

// Each run clears its folder first, which must not be that of another run; workers inherit the name.
process.env.JOURNEY_FILES ??= mkdtempSync(join(tmpdir(), "vovazezozer-journeys-"));

export default defineConfig({
  testDir: "tests",
  testMatch: "*.spec.ts",
  outputDir: process.env.JOURNEY_FILES,
  globalSetup: "./tools/buildClient.ts",
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // One journey in hundreds must not hold up everybody's work; it is named at the end.
  retries: process.env.CI ? 1 : 0,
  workers: "75%",
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: process.stdout.isTTY ? "line" : "dot",
  use: {
    launchOptions: {
      executablePath: chromiumPath(),
      // Where no GPU draws, blurring what lies behind a dialog takes a third of the time, and a figure
      // in three dimensions all of it: whoever tests one asks for it.
      args: ["--blink-settings=prefersReducedTransparency=true", "--disable-3d-apis"],
    },
    viewport: { width: 1440, height: 900 },
    locale: "pl-PL",
    timezoneId: "Europe/Warsaw",
    reducedMotion: "reduce",
    screenshot: "only-on-failure",
  },
});
