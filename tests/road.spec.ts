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

  const [first, second, third] = await Promise.all([0, 1, 2].map((index) => cards.nth(index).boundingBox()));
  expect(second?.y).toBe(first?.y);
  expect(second?.x).toBeGreaterThan(first?.x ?? 0);
  expect(third?.x).toBe(first?.x);
  expect(third?.y).toBeGreaterThan(first?.y ?? 0);

  const texts = (await cards.first().innerText()).split("\n").filter(Boolean);
  const [brand = "", name = ""] = texts;
  const price = texts.find((text) => /^[\d,]+원$/.test(text)) ?? "no price";

  await cards.first().tap();
  await expect(page.getByRole("img", { name })).toBeVisible();
  // Home lies hidden below and has the same texts.
  for (const text of [brand, name, price]) {
    await expect(page.getByText(text, { exact: true }).filter({ visible: true }).first()).toBeVisible();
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
