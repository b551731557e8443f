import type { Locator, Page } from "@playwright/test";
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

/**
 * Taps a button that disappears, and after the usual pause of a double tap what has taken its place. The page must be
 * opened after `page.clock.install`, because the pause would be longer on a busy machine.
 */
export async function doubleTap(target: Locator) {
  const page = target.page();
  // Waits until nothing covers the button, because closing sheets stop with the clock.
  await target.tap({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  const button = await target.elementHandle();
  await stopClock(page);
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  await button?.waitForElementState("hidden");
  await page.clock.runFor(150);
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  // The user needs longer for the next intended tap.
  await page.clock.runFor(300);
  await page.clock.resume();
}
