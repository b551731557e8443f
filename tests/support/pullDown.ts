import type { Page } from "@playwright/test";

/** A finger draws the list beneath it down, far enough to reload it. */
export async function pullDown(page: Page, fromY: number) {
  const browser = await page.context().newCDPSession(page);
  const at = (y: number) => [{ x: 200, y }];
  await browser.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: at(fromY) });
  for (const distance of [40, 120, 200]) {
    await browser.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints: at(fromY + distance) });
  }
  await browser.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
}
