import { defineConfig } from "@playwright/test";
import { chromiumOptions } from "./tools/lib/browser.mjs";

export default defineConfig({
  testDir: "tests",
  testIgnore: "**/tests/phones/**",
  outputDir: "test-results/browser",
  globalSetup: "./tests/support/globalSetup.ts",
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: "line",
  workers: "75%",
  timeout: 60_000,
  // A start of the app on a busy machine fits in.
  expect: { timeout: 15_000 },
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: "ko-KR",
    timezoneId: "Asia/Seoul",
    screenshot: "only-on-failure",
    launchOptions: chromiumOptions(),
  },
});
