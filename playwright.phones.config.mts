import { defineConfig } from "@playwright/test";

/** The phones' bundles, run in Node. Only the runner is Playwright's: no browser starts. */
export default defineConfig({
  testDir: "tests/phones",
  outputDir: "test-results/phones",
  globalSetup: "./tests/phones/globalSetup.ts",
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  retries: process.env.CI ? 1 : 0,
  reporter: "line",
  workers: "100%",
  // A phone gives up by its own clock, so this only ends a test that hangs. On a crowded machine a row of links has taken 100 s.
  timeout: 400_000,
  projects: [
    { name: "android", grepInvert: /@ios/ },
    { name: "ios", grepInvert: /@android/ },
  ],
});
