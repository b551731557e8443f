import type { Locator, Page } from "@playwright/test";
import { expect } from "./fixtures";

type Point = [x: number, y: number];

/** The first screen is drawn beneath the splash. A tap on a locator waits for it to go; a touch of a point must, too. */
export const splashGone = (page: Page) => expect(page.locator("body > div > svg[aria-label=VESK]")).toHaveCount(0);

/** A finger comes down on the glass. Unlike a mouse, it is what the browser itself scrolls with. */
export async function putFinger(page: Page, at: Point) {
  await splashGone(page);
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
  await splashGone(page);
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

/** What a cell of a list says and where it stands, once the list has caught up with its scrolling. */
export async function atRest(cell: Locator) {
  const look = async () => ({ texts: await cell.innerText(), place: await cell.boundingBox() });
  let seen = await look();
  await expect(async () => {
    const before = seen;
    await drawn(cell.page());
    seen = await look();
    expect(seen).toEqual(before);
  }).toPass();
  return seen;
}

/** Turns the wheel over the list in front, and lets the list follow. */
export async function scrollBy(page: Page, distance: number) {
  await splashGone(page);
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
