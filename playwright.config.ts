import { defineConfig } from "@playwright/test";
import { chromiumPath } from "./tools/chromium";

export default defineConfig({
  testDir: "tests",
  testMatch: "*.spec.ts",
  outputDir: ".cache/journeys",
  globalSetup: "./tools/buildClient.ts",
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: "75%",
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: process.stdout.isTTY ? "line" : "dot",
  use: {
    launchOptions: { executablePath: chromiumPath() },
    viewport: { width: 1440, height: 900 },
    locale: "pl-PL",
    timezoneId: "Europe/Warsaw",
    reducedMotion: "reduce",
    screenshot: "only-on-failure",
  },
});
