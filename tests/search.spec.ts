import type { Page } from "@playwright/test";
import { expect, test } from "./support/fixtures";
import { atRest, drawn, scrollBy } from "./support/gestures";
import { button, cards, checkbox, heading, tab } from "./support/locators";
import { holdRequests, nextAnswer } from "./support/requests";
import { chooseGrade, countBelow, openSearch, searchFor, shownCount } from "./support/searches";

const count = (page: Page) => page.getByText("상품", { exact: true }).locator("..");

test("words typed quickly over a slow network end with what the last one finds", async ({ page }) => {
  await openSearch(page);
  const earlier = [];
  for (const word of ["샤넬", "가방"]) {
    const search = `"queries":["${word}"]`;
    const held = await holdRequests(page, search);
    await searchFor(page, word);
    await expect.poll(held.count).toBeGreaterThan(0);
    earlier.push({ search, held });
  }
  await searchFor(page, "코코크러쉬");
  await expect(count(page)).toHaveText("상품2");

  for (const { search, held } of earlier) await Promise.all([nextAnswer(page, search), held.release()]);
  await drawn(page);
  await expect(count(page)).toHaveText("상품2");
  await expect(cards(page).first()).toContainText("코코크러쉬");
});

test("a text that only sellers bear in their names lists them", async ({ page }) => {
  await page.goto("/");
  await page.getByRole("link", { name: /브랜드명/ }).tap();
  await page.getByRole("textbox", { name: "검색어" }).fill("수집가");
  await expect(heading(page, "판매자")).toBeVisible();
  await expect(heading(page, "아이템")).toBeHidden();
});

test("a text typed again suggests the same items again", async ({ page }) => {
  await page.goto("/");
  await page.getByRole("link", { name: /브랜드명/ }).tap();
  const field = page.getByRole("textbox", { name: "검색어" });
  const items = heading(page, "아이템");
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
  async function reportedSearches() {
    const reports = await operator.reports("marketing");
    return reports
      .filter(({ event }) => event === "search_keyword_with_result_items")
      .map(({ properties }) => properties);
  }

  await openSearch(page);
  await searchFor(page, "샤넬");
  // A search that the next one overtakes is not reported.
  await expect.poll(reportedSearches).toHaveLength(1);
  await expect.poll(() => shownCount(page)).toBeGreaterThan(0);
  const unfiltered = await shownCount(page);

  await chooseGrade(page, "상태 양호");
  await expect(button(page, "A")).toBeVisible();
  await countBelow(page, unfiltered);

  for (let step = 0; step < 8; step++) await scrollBy(page, 250);
  const card = cards(page).nth(7);
  await card.scrollIntoViewIfNeeded();
  const before = await atRest(card);
  await card.tap({ position: { x: 40, y: 40 } });
  await expect(tab(page, "검색")).toBeHidden();

  await page.goBack();
  await expect(card).toBeVisible();
  expect(await atRest(card)).toEqual(before);

  await expect.poll(reportedSearches).toMatchObject([
    { keyword: "샤넬", conditions: ["SS", "S", "A", "B", "V"] },
    { keyword: "샤넬", conditions: ["A"] },
  ]);
});

test("an initial leads to its brands, also when it is pressed again", async ({ page }) => {
  await openSearch(page);
  await button(page, "브랜드").tap();
  const first = checkbox(page, "LEMAIRE");
  await expect(first).not.toBeInViewport();
  await page.getByRole("tab", { name: "L", exact: true }).tap();
  await expect(first).toBeInViewport();

  await first.hover();
  await page.mouse.wheel(0, 2000);
  await expect(first).not.toBeInViewport();
  await page.getByRole("tab", { name: "L", exact: true }).tap();
  await expect(first).toBeInViewport();
});

test("a choice counts once it is applied, and is kept when the columns change", async ({ page }) => {
  await openSearch(page);
  const all = await shownCount(page);
  const chanel = checkbox(page, "CHANEL");
  await button(page, "브랜드").tap();
  await chanel.tap();
  await page.goBack();
  await expect(chanel).toBeHidden();
  expect(await shownCount(page)).toBe(all);

  await button(page, "브랜드").tap();
  await expect(chanel).not.toBeChecked();
  await chanel.tap();
  await checkbox(page, "ACNE STUDIOS").tap();
  await button(page, "적용하기").tap();
  await expect(button(page, "CHANEL 외 1개")).toBeVisible();
  const chosen = await countBelow(page, all);

  await page.getByRole("button", { name: "2열로 보기" }).tap();
  await expect(page.getByRole("button", { name: "3열로 보기" })).toBeVisible();
  await expect(button(page, "CHANEL 외 1개")).toBeVisible();
  expect(await shownCount(page)).toBe(chosen);

  await button(page, "필터 초기화").tap();
  await expect.poll(() => shownCount(page)).toBe(all);
});

test("the offer of a keyword's alarm goes when it is taken, and comes back for another keyword", async ({ page }) => {
  await openSearch(page);
  await searchFor(page, "샤넬");
  const offer = page.getByText("알림받기", { exact: true });
  await offer.tap();
  await expect(button(page, "네이버로 시작하기")).toBeVisible();
  await button(page, "닫기").last().tap();
  await expect(offer).toHaveCount(0);

  await page.getByRole("button", { name: "전체 상품으로 돌아가기" }).tap();
  await searchFor(page, "디올");
  await expect(offer).toBeVisible();
});
