import type { Page } from "@playwright/test";
import { splashGone } from "./gestures";

/** Nothing leaves by itself until `page.clock.resume`. The page must have been opened after `page.clock.install`. */
export async function stopClock(page: Page) {
  await splashGone(page);
  const now = await page.evaluate(() => Date.now());
  // A clock that runs would be past the moment by the time it is told to pause there.
  await page.clock.setFixedTime(now);
  await page.clock.pauseAt(now);
  await page.clock.setSystemTime(now);
}
