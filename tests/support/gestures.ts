import type { Page } from "@playwright/test";
import { expect } from "./fixtures";

type Point = [x: number, y: number];

/** A finger comes down on the glass. Unlike a mouse, it is what the browser itself scrolls with. */
export async function putFinger(page: Page, at: Point) {
  const browser = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...points: Point[]) =>
    browser.send("Input.dispatchTouchEvent", { type, touchPoints: points.map(([x, y]) => ({ x, y })) });
  await touch("touchStart", at);
  return { moveTo: (point: Point) => touch("touchMove", point), lift: () => touch("touchEnd") };
}

/** A finger draws the list beneath it down, far enough to reload it. */
export async function pullDown(page: Page, fromY: number) {
  const finger = await putFinger(page, [200, fromY]);
  for (const distance of [40, 120, 200]) await finger.moveTo([200, fromY + distance]);
  await finger.lift();
}

/** With the mouse, which the browser turns into the same pointer events as a finger. */
export async function drag(page: Page, from: Point, to: Point) {
  await page.mouse.move(...from);
  await page.mouse.down();
  await page.mouse.move(...to, { steps: 8 });
  await page.mouse.up();
}

/** Comes once the page has drawn what it had to, and has nothing left to do. */
export function drawn(page: Page) {
  return page.evaluate(
    () => new Promise((resolve) => requestAnimationFrame(() => requestIdleCallback(resolve, { timeout: 1000 }))),
  );
}

/** Turns the wheel over the list in front, and lets the list follow. */
export async function scrollBy(page: Page, distance: number) {
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, distance);
  await drawn(page);
}

/** Scrolls step by step until something holds. */
export async function scrollUntil(page: Page, step: number, holds: () => Promise<void>) {
  await expect(async () => {
    await scrollBy(page, step);
    await holds();
  }).toPass({ intervals: [0] });
}
