import type { Page } from "@playwright/test";
import { expect } from "./fixtures";
import { button } from "./locators";

export const uploadedPhotos = (page: Page) => page.getByRole("img", { name: /^올린 사진/ });

/** The guide covers the gallery when it is first opened. */
export async function closeGalleryGuide(page: Page) {
  await expect(page.getByText("럭셔리 OOTD")).toBeVisible();
  await button(page, "닫기").last().tap();
  await expect(page.getByText("럭셔리 OOTD")).toHaveCount(0);
}
