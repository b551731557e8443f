import type { Page } from "@playwright/test";
import { expect } from "./fixtures";
import { button } from "./locators";

export const uploaded = (page: Page) => page.getByRole("img", { name: /^올린 사진/ });

/** It lies over the gallery the first time. */
export async function closeGalleryGuide(page: Page) {
  await expect(page.getByText("럭셔리 OOTD")).toBeVisible();
  await button(page, "닫기").last().tap();
  await expect(page.getByText("럭셔리 OOTD")).toHaveCount(0);
}
