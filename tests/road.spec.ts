import type { Page } from "@playwright/test";
import { expect, test } from "./fixtures";

/** The cards of Home: buttons that show a price. */
function itemCards(page: Page) {
  return page.getByRole("button").filter({ hasText: /[\d,]+원/ });
}

test("from Home to an item and back", async ({ page }) => {
  await page.goto("/");
  const cards = itemCards(page);
  await expect(cards.nth(3)).toBeVisible();

  const [first, second] = await Promise.all([0, 1].map((index) => cards.nth(index).boundingBox()));
  expect(second?.y).toBe(first?.y);
  expect(second?.x).toBeGreaterThan(first?.x ?? 0);

  const [brand = "", name = ""] = (await cards.first().innerText()).split("\n").filter(Boolean);
  const price = await cards.first().getByText(/원$/).first().innerText();
  const shown = [brand, name, price.replace("원", "")];
  await cards.first().tap();
  await expect(page.getByRole("button", { name: "뒤로 가기" })).toBeVisible();
  // Home lies hidden below and has the same texts.
  for (const text of shown) {
    await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
  }

  await page.getByRole("button", { name: "뒤로 가기" }).tap();
  await expect(cards.first()).toBeVisible();
  await expect(page.getByRole("button", { name: "뒤로 가기" })).toBeHidden();
});

test("Home recovers after the operator was unreachable at start", async ({ page, operator }) => {
  await operator.disturbNetwork({ fail: 0, path: "/gateway" });
  const refused = page.waitForEvent("requestfailed", (request) => request.url().includes("/gateway"));
  await page.goto("/");
  await refused;
  await expect(itemCards(page)).toHaveCount(0);

  await operator.restoreNetwork();
  await expect(itemCards(page).first()).toBeVisible({ timeout: 15_000 });
});
