import type { Page } from "@playwright/test";
import { expect } from "./fixtures";
import { touchDown } from "./gestures";
import { button, firstVisible, heading, photo, tab } from "./locators";
import { createBarrier } from "./requests";

/** Finds a field by a part of its label, because labels also contain hints and marks. */
export const formField = (page: Page, name: string) => page.getByRole("textbox", { name });
export const priceField = (page: Page) => formField(page, "가격 (배송비 포함)");
export const stripPhotos = (page: Page) => page.getByRole("button", { name: /^상품 사진 \d+$/ });
export const formTitle = (page: Page) => heading(page, "판매 등록");

export async function openSellTab(page: Page) {
  await page.goto("/");
  await tab(page, "판매").tap();
  await expect(tab(page, "판매하기")).toBeVisible();
}

export async function beginSelling(page: Page) {
  await openSellTab(page);
  await page.getByRole("button", { name: /^직접 판매/ }).tap();
}

export async function openDrafts(page: Page) {
  await openSellTab(page);
  await page.getByRole("tab", { name: /임시 저장글 \d/ }).tap();
}

/** Picks photos by their numbers in the gallery. */
export async function pickPhotos(page: Page, numbers: number[]) {
  await page.getByRole("button", { name: /^사진 추가/ }).tap();
  for (const number of numbers) await photo(page, number).tap();
  await button(page, "다음").tap();
}

/** Names the item "보이백 맥시": a lineup of the catalogue, and a model name that is typed. */
export async function nameItem(page: Page) {
  await button(page, "상품명").tap();
  await button(page, "CHANEL").tap();
  await page.getByRole("button", { name: /숄더/ }).last().tap();
  await button(page, "보이백").tap();
  await button(page, "+ 직접 입력하기").tap();
  await expect(formField(page, "모델명 직접 입력")).toBeFocused();
  await page.keyboard.insertText("맥시");
  await page.keyboard.press("Enter");
  await expect(firstVisible(page, "보이백 맥시")).toBeVisible();
  await expect(formField(page, "모델명 직접 입력")).toBeHidden();
}

/** Drags a photo with a real touch, with which the browser could also scroll. Returns the function that drops it. */
export async function startPhotoDrag(page: Page, place: number, by: number) {
  const tile = stripPhotos(page).nth(place);
  await tile.scrollIntoViewIfNeeded();
  const box = await tile.boundingBox();
  if (!box) throw new Error("The photograph is not shown");
  const at = (moved: number): [number, number] => [box.x + box.width / 2 + moved, box.y + 70];
  const finger = await touchDown(page, at(0));
  const lifted = tile.locator("../..");
  await expect(lifted).toHaveCSS("z-index", "1");
  for (const part of [0.2, 0.5, 0.8, 1]) await finger.moveTo(at(by * part));
  await expect.poll(async () => Math.abs(((await tile.boundingBox())?.x ?? 0) - box.x - by)).toBeLessThan(30);
  return finger.lift;
}

export async function dragPhoto(page: Page, place: number, by: number) {
  const drop = await startPhotoDrag(page, place, by);
  await drop();
}

/** Holds the uploads of all photos except the thumbnail. Returns the function that continues them. */
export async function holdUploads(page: Page) {
  const { pass, release } = createBarrier();
  await page.route("**/image-uploader/jpg", pass);
  return release;
}

export async function tickCheckList(page: Page) {
  for (const name of [/가격 및 정보가/, /발매한 정품/, /모든 하자와/, /선불로 배송/])
    await page.getByRole("checkbox", { name }).tap();
  await button(page, "확인").tap();
}
