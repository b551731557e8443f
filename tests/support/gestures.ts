import type { Locator, Page } from "@playwright/test";
import { expect } from "./fixtures";

type Point = [x: number, y: number];

/**
 * Needed before touching a position: the splash screen still covers the first screen. Taps on locators wait themselves.
 */
export const waitForSplashToClose = (page: Page) =>
  expect(page.locator("body > div > svg[aria-label=VESK]")).toHaveCount(0);

/** Starts a real touch. Unlike the mouse, the browser also scrolls with it. */
export async function touchDown(page: Page, at: Point) {
  await waitForSplashToClose(page);
  const browser = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...points: Point[]) =>
    browser.send("Input.dispatchTouchEvent", { type, touchPoints: points.map(([x, y]) => ({ x, y })) });
  await touch("touchStart", at);
  return { moveTo: (point: Point) => touch("touchMove", point), lift: () => touch("touchEnd") };
}

/** Pulls a list down with a finger, far enough to reload it. */
export async function pullDown(page: Page, fromY: number) {
  const finger = await touchDown(page, [200, fromY]);
  for (const distance of [40, 120, 200]) await finger.moveTo([200, fromY + distance]);
  await finger.lift();
}

/** Drags with the mouse, which causes the same pointer events as a finger. */
export async function drag(page: Page, from: Point, to: Point) {
  await waitForSplashToClose(page);
  await page.mouse.move(...from);
  await page.mouse.down();
  await page.mouse.move(...to, { steps: 8 });
  await page.mouse.up();
}

/** Resolves when the page has rendered and is idle. */
export function waitForRender(page: Page) {
  return page.evaluate(
    () => new Promise((resolve) => requestAnimationFrame(() => requestIdleCallback(resolve, { timeout: 1000 }))),
  );
}

/** Returns the text and the position of a list cell when neither changes any more after scrolling. */
export async function readWhenStable(cell: Locator) {
  const look = async () => ({ texts: await cell.innerText(), place: await cell.boundingBox() });
  let seen = await look();
  await expect(async () => {
    const before = seen;
    await waitForRender(cell.page());
    seen = await look();
    expect(seen).toEqual(before);
  }).toPass();
  return seen;
}

/** Scrolls the top list with the mouse wheel, and waits until it has rendered. */
export async function scrollBy(page: Page, distance: number) {
  await waitForSplashToClose(page);
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, distance);
  await waitForRender(page);
}

/** Scrolls step by step until the assertion passes. */
export async function scrollUntil(page: Page, step: number, assertion: () => Promise<void>) {
  await expect(async () => {
    await scrollBy(page, step);
    await assertion();
  }).toPass({ intervals: [0] });
}

/** Waits with a timer in the page, which always ends after the page's own shorter timers, even on a busy machine. */
export const outlastTimers = (page: Page, duration: number) =>
  page.evaluate((delay) => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, delay))), duration);

/** Taps above the open sheet, after it has finished opening. */
export async function tapOutsideSheet(page: Page) {
  await outlastTimers(page, 450);
  await page.touchscreen.tap(195, 60);
}
