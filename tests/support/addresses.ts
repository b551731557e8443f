import type { Page } from "@playwright/test";
import { expect } from "./fixtures";
import { framed, frameRisen } from "./locators";

export async function pickAddress(page: Page, query: string, form: "도로명" | "지번" = "도로명") {
  await page.getByText("주소 검색").tap();
  await frameRisen(page);
  await framed(page).getByRole("searchbox").fill(query);
  await framed(page).getByRole("button", { name: "검색" }).tap();
  await framed(page).getByRole("button", { name: form }).tap();
  // Until the search has gone, it keeps the focus.
  await expect(page.locator("iframe")).toHaveCount(0);
}
