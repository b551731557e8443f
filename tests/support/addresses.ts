/*
 * Searches for an address in the embedded frame and picks its road-name or lot-number form.
 */
import type { Page } from "@playwright/test";
import { expect } from "./fixtures";
import { servicePage, waitForFrame } from "./locators";

export async function pickAddress(page: Page, query: string, form: "도로명" | "지번" = "도로명") {
  await page.getByText("주소 검색").tap();
  await waitForFrame(page);
  await servicePage(page).getByRole("searchbox").fill(query);
  await servicePage(page).getByRole("button", { name: "검색" }).tap();
  // The query must lead to one such button, because a tap fails on several matches.
  await servicePage(page).getByRole("button", { name: form }).tap();
  // The search keeps the focus until it has closed.
  await expect(page.locator("iframe")).toHaveCount(0);
}
