import { expect, type Locator, type Page } from "@playwright/test";
import { tab } from "./locators";

/** Opens the app, and in it a link as a tapped push does, until what it leads to is seen. */
export async function openLink(page: Page, deeplink: string, destination: Locator) {
  await page.goto("/");
  await expect(tab(page, "홈")).toHaveAttribute("aria-selected", "true");
  const data = { message: { notification: { title: "", body: "" }, data: { deeplink } }, arrival: "tap" };
  // A push that comes before the app listens is lost.
  await expect(async () => {
    await page.request.post("/operator/push", { data });
    await expect(destination).toBeVisible({ timeout: 3000 });
  }).toPass();
}
