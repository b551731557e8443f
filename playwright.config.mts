import { defineConfig } from "@playwright/test";
import { testBrowserOptions } from "./tools/lib/browser.mjs";

export default defineConfig({
  testDir: "tests",
  testIgnore: "**/tests/phones/**",
  outputDir: "test-results/browser",
  globalSetup: "./tests/support/globalSetup.ts",
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // On a crowded machine a tap can miss a sheet that still moves. `npm test` names each test that needed its second try.
  retries: process.env.CI ? 1 : 0,
  reporter: "line",
  workers: "75%",
  // Only a failure waits this long. On a crowded machine a link alone has taken 15 s to its screen's last answer.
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
