import type { Page } from "@playwright/test";
import { expect, test } from "./support/fixtures";
import { button, cards } from "./support/locators";

const count = (page: Page) => page.getByText("상품", { exact: true }).locator("..");

/** How many items were found, by what the screen says. */
async function found(page: Page) {
  return Number((await count(page).innerText()).replace(/\D/g, ""));
}

async function openSearch(page: Page) {
  await page.goto("/");
  await page.getByRole("tab", { name: "검색" }).tap();
  await expect(cards(page).first()).toBeVisible();
}

async function searchFor(page: Page, word: string) {
  // Of the field on the results there is only the look.
  await page.getByRole("link", { name: /./ }).first().tap();
  const field = page.getByRole("textbox", { name: "검색어" });
  await field.fill(word);
  await field.press("Enter");
  await expect(field).toBeHidden();
}

test("words typed quickly over a slow network end with what the last one finds", async ({ page, operator }) => {
  await openSearch(page);
  await operator.disturbNetwork({ delay: 4000, path: "/gateway" });
  const lateAnswers = ["샤넬", "가방"].map((word) =>
    page.waitForResponse((response) => {
      const request = response.request().postData() ?? "";
      return request.includes("discoverySearchItems") && request.includes(word);
    }),
  );
  await searchFor(page, "샤넬");
  await searchFor(page, "가방");
  await operator.restoreNetwork();
  await searchFor(page, "코코크러쉬");
  await expect(count(page)).toHaveText("상품2");

  await Promise.all(lateAnswers);
  // Long enough for an answer to be drawn.
  await page.waitForTimeout(500);
  await expect(count(page)).toHaveText("상품2");
  await expect(cards(page).first()).toContainText("코코크러쉬");
});

test("only a text that means nothing to the shop is said to suggest nothing", async ({ page }) => {
  await page.goto("/");
  await page.getByRole("link", { name: /브랜드명/ }).tap();
  const nothing = page.getByText("입력한 검색어에 맞는 추천이 없습니다.");
  const field = page.getByRole("textbox", { name: "검색어" });
  await field.fill("없는말");
  await expect(nothing).toBeVisible();
  // Only sellers bear this in their names.
  await field.fill("수집가");
  await expect(page.getByRole("heading", { name: "판매자" })).toBeVisible();
  await expect(nothing).toBeHidden();
});

test("a text typed again suggests the same items again", async ({ page }) => {
  await page.goto("/");
  await page.getByRole("link", { name: /브랜드명/ }).tap();
  const field = page.getByRole("textbox", { name: "검색어" });
  const items = page.getByRole("heading", { name: "아이템" });
  // The shop finds the same for both; the names are compared letter by letter.
  for (const [text, count] of [
    ["GG", 1],
    ["gg", 0],
    ["GG", 1],
  ] as const) {
    await field.fill(text);
    await expect(items).toHaveCount(count);
  }
});

test("search, filter, open an item and come back to the same place", async ({ page, operator }) => {
  await openSearch(page);
  await searchFor(page, "샤넬");
  await expect.poll(() => found(page)).toBeGreaterThan(0);
  const unfiltered = await found(page);

  await button(page, "상품 등급").tap();
  await page.getByRole("checkbox", { name: "상태 양호" }).tap();
  await page.getByRole("button", { name: "적용하기" }).tap();
  await expect(button(page, "A")).toBeVisible();
  await expect.poll(() => found(page)).toBeLessThan(unfiltered);

  await page.mouse.move(200, 500);
  for (let step = 0; step < 8; step++) {
    await page.mouse.wheel(0, 250);
    await page.waitForTimeout(50);
  }
  const card = cards(page).nth(7);
  await card.scrollIntoViewIfNeeded();
  const [texts, place] = [await card.innerText(), await card.boundingBox()];
  await card.tap({ position: { x: 40, y: 40 } });
  await expect(page.getByRole("tab", { name: "검색" })).toBeHidden();

  await page.goBack();
  await expect(card).toBeVisible();
  expect(await card.innerText()).toBe(texts);
  expect(await card.boundingBox()).toEqual(place);

  const searches = (await operator.reports("marketing")).filter(
    ({ event }) => event === "search_keyword_with_result_items",
  );
  expect(searches.map(({ properties }) => properties)).toMatchObject([
    { keyword: "샤넬", conditions: ["SS", "S", "A", "B", "V"] },
    { keyword: "샤넬", conditions: ["A"] },
  ]);
});

test("an initial leads to its brands, also when it is pressed again", async ({ page }) => {
  await openSearch(page);
  await button(page, "브랜드").tap();
  const first = page.getByRole("checkbox", { name: "LEMAIRE" });
  await expect(first).not.toBeInViewport();
  await button(page, "L").tap();
  await expect(first).toBeInViewport();

  await first.hover();
  await page.mouse.wheel(0, 2000);
  await expect(first).not.toBeInViewport();
  await button(page, "L").tap();
  await expect(first).toBeInViewport();
});

test("a choice counts once it is applied, and is kept when the columns change", async ({ page }) => {
  await openSearch(page);
  const all = await found(page);
  const chanel = page.getByRole("checkbox", { name: "CHANEL" });
  await button(page, "브랜드").tap();
  await chanel.tap();
  await page.goBack();
  await expect(chanel).toBeHidden();
  expect(await found(page)).toBe(all);

  await button(page, "브랜드").tap();
  await expect(chanel).not.toBeChecked();
  await chanel.tap();
  await page.getByRole("checkbox", { name: "ACNE STUDIOS" }).tap();
  await page.getByRole("button", { name: "적용하기" }).tap();
  await expect(button(page, "CHANEL 외 1개")).toBeVisible();
  await expect.poll(() => found(page)).toBeLessThan(all);

  const chosen = await found(page);
  await page.getByRole("button", { name: "2열로 보기" }).tap();
  await expect(page.getByRole("button", { name: "3열로 보기" })).toBeVisible();
  await expect(button(page, "CHANEL 외 1개")).toBeVisible();
  expect(await found(page)).toBe(chosen);

  await button(page, "필터 초기화").tap();
  await expect.poll(() => found(page)).toBe(all);
});

test("the offer of a keyword's alarm goes when it is taken, and comes back for another keyword", async ({ page }) => {
  await openSearch(page);
  await searchFor(page, "샤넬");
  const offer = page.getByText("알림받기", { exact: true });
  await offer.tap();
  await button(page, "닫기").last().tap();
  await expect(offer).toHaveCount(0);

  await page.getByRole("button", { name: "전체 상품으로 돌아가기" }).tap();
  await searchFor(page, "디올");
  await expect(offer).toBeVisible();
});
