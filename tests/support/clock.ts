import type { Page } from "@playwright/test";
import { waitForSplashToClose } from "./gestures";

/** Stops all timers until `page.clock.resume`. The page must be opened after `page.clock.install`. */
export async function stopClock(page: Page) {
  await waitForSplashToClose(page);
  const now = await page.evaluate(() => Date.now());
  // `pauseAt` needs a time that has not passed yet, so the clock is fixed first.
  await page.clock.setFixedTime(now);
  await page.clock.pauseAt(now);
  await page.clock.setSystemTime(now);
}
