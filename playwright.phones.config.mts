import { defineConfig } from "@playwright/test";

/** Runs the phones' bundles in Node. Playwright is only the test runner: no browser starts. */
export default defineConfig({
  testDir: "tests/phones",
  outputDir: "test-results/phones",
  globalSetup: "./tests/phones/globalSetup.ts",
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  retries: process.env.CI ? 1 : 0,
  reporter: "line",
  workers: "100%",
  // Tests time out by the simulated clock, so this only stops a test that hangs. On a busy machine, one has taken 100 s.
  timeout: 400_000,
  projects: [
    { name: "android", grepInvert: /@ios/ },
    { name: "ios", grepInvert: /@android/ },
  ],
});
