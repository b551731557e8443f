import { defineConfig } from "@playwright/test";
import { testBrowserOptions } from "./tools/lib/browser.mjs";

export default defineConfig({
  testDir: "tests",
  testIgnore: "**/tests/phones/**",
  outputDir: "test-results/browser",
  globalSetup: "./tests/support/globalSetup.ts",
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // On a busy machine, a tap can miss a sheet that is still moving. `npm test` lists the tests that needed a retry.
  retries: process.env.CI ? 1 : 0,
  reporter: "line",
  workers: "75%",
  // Only failing tests wait this long. On a busy machine, opening a link has taken 15 s.
  timeout: 120_000,
  expect: { timeout: 40_000 },
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: "ko-KR",
    timezoneId: "Asia/Seoul",
    screenshot: "only-on-failure",
    launchOptions: testBrowserOptions(),
  },
});
