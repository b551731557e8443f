import type { Page } from "@playwright/test";
import { expect } from "./fixtures";
import { button, tab } from "./locators";

export const field = (page: Page, name: string) => page.getByRole("textbox", { name });
export const priceField = (page: Page) => field(page, "가격 (배송비 포함)");
export const stripPhotos = (page: Page) => page.getByRole("button", { name: /^상품 사진 \d+$/ });
export const formTitle = (page: Page) => page.getByRole("heading", { name: "판매 등록" });

export async function openSellTab(page: Page) {
  await page.goto("/");
  await tab(page, "판매").tap();
  await expect(tab(page, "판매하기")).toBeVisible();
}

export async function openDrafts(page: Page) {
  await openSellTab(page);
  await page.getByRole("tab", { name: /임시 저장글 \d/ }).tap();
}

/** By their numbers in the library. */
export async function pickPhotos(page: Page, numbers: number[]) {
  await button(page, "사진 추가").tap();
  for (const number of numbers) await page.getByRole("checkbox", { name: `사진 ${number}`, exact: true }).tap();
  await button(page, "다음").tap();
}

/** With a finger, which the browser would rather scroll with. Gives the function that lets go. */
export async function carryPhoto(page: Page, place: number, by: number) {
  const tile = stripPhotos(page).nth(place);
  await tile.scrollIntoViewIfNeeded();
  const box = await tile.boundingBox();
  if (!box) throw new Error("The photograph is not shown");
  const touch = await page.context().newCDPSession(page);
  const at = (moved: number) => [{ x: box.x + box.width / 2 + moved, y: box.y + 70 }];
  await touch.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: at(0) });
  const lifted = tile.locator("../..");
  await expect(lifted).toHaveCSS("z-index", "1");
  for (const part of [0.2, 0.5, 0.8, 1])
    await touch.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints: at(by * part) });
  await expect.poll(async () => Math.abs(((await tile.boundingBox())?.x ?? 0) - box.x - by)).toBeLessThan(30);
  return () => touch.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
}

export async function dragPhoto(page: Page, place: number, by: number) {
  const drop = await carryPhoto(page, place, by);
  await drop();
}

/** Keeps the photographs after the thumbnail under way. Gives the function that lets them arrive. */
export async function holdUploads(page: Page) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route("**/image-uploader/jpg", (route) => released.then(() => route.fallback()));
  return release;
}

export async function tickCheckList(page: Page) {
  for (const name of [/가격 및 정보가/, /발매한 정품/, /모든 하자와/, /선불로 배송/])
    await page.getByRole("checkbox", { name }).tap();
  await button(page, "확인").tap();
}
