import type { Page } from "@playwright/test";
import { expect, test } from "./support/fixtures";
import { readWhenStable, scrollBy, scrollUntil, waitForRender } from "./support/gestures";
import { button, cards, checkbox, heading, tab } from "./support/locators";
import { answerRequests, holdRequests, nextAnswer, refuseOperation } from "./support/requests";
import { chooseGrade, openSearch, readItemCount, searchFor, waitForCountBelow } from "./support/searches";
import { expectToast } from "./support/toasts";

const count = (page: Page) => page.getByText("상품", { exact: true }).locator("..");

test("late answers to earlier searches do not replace the result of the last one", async ({ page }) => {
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
  await waitForRender(page);
  await expect(count(page)).toHaveText("상품2");
  await expect(cards(page).first()).toContainText("코코크러쉬");
});

test("a text that occurs only in sellers' names suggests only sellers", async ({ page }) => {
  await page.goto("/");
  await page.getByRole("link", { name: /브랜드명/ }).tap();
  await page.getByRole("textbox", { name: "검색어" }).fill("수집가");
  await expect(heading(page, "판매자")).toBeVisible();
  await expect(heading(page, "아이템")).toBeHidden();
});

test("the popular brands are left out if the server refuses to list them", async ({ page }) => {
  await answerRequests(page, "userListTop10Designers", { errors: [{ message: "Too many requests" }] });
  await page.goto("/");
  await page.getByRole("link", { name: /브랜드명/ }).tap();
  await expect(heading(page, "인기 검색어 순위")).toBeVisible();
  await expect(heading(page, "많이 찾는 브랜드")).toHaveCount(0);
});

test("typing the same text again suggests the same items", async ({ page }) => {
  await page.goto("/");
  await page.getByRole("link", { name: /브랜드명/ }).tap();
  const field = page.getByRole("textbox", { name: "검색어" });
  const items = heading(page, "아이템");
  // The server returns the same items for both texts. The app then compares the names, with upper and lower case.
  for (const [text, count] of [
    ["GG", 1],
    ["gg", 0],
    ["GG", 1],
  ] as const) {
    await field.fill(text);
    await expect(items).toHaveCount(count);
  }
});

test("returning from an item to the filtered search keeps the scroll position", async ({ page, operator }) => {
  async function reportedSearches() {
    const reports = await operator.reports("marketing");
    return reports
      .filter(({ event }) => event === "search_keyword_with_result_items")
      .map(({ properties }) => properties);
  }

  await openSearch(page);
  await searchFor(page, "샤넬");
  // Wait for the report, because a search that is replaced by the next one is not reported.
  await expect.poll(reportedSearches).toHaveLength(1);
  await expect.poll(() => readItemCount(page)).toBeGreaterThan(0);
  const unfiltered = await readItemCount(page);

  await chooseGrade(page, "상태 양호");
  await expect(button(page, "A")).toBeVisible();
  await waitForCountBelow(page, unfiltered);

  for (let step = 0; step < 8; step++) await scrollBy(page, 250);
  const card = cards(page).nth(7);
  await card.scrollIntoViewIfNeeded();
  const before = await readWhenStable(card);
  await card.tap({ position: { x: 40, y: 40 } });
  await expect(tab(page, "검색")).toBeHidden();

  await page.goBack();
  await expect(card).toBeVisible();
  expect(await readWhenStable(card)).toEqual(before);

  await expect.poll(reportedSearches).toMatchObject([
    { keyword: "샤넬", conditions: ["SS", "S", "A", "B", "V"] },
    { keyword: "샤넬", conditions: ["A"] },
  ]);
});

test("tapping a letter in the brand filter scrolls to its brands, also the second time", async ({ page }) => {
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

test("a filter takes effect only when applied, and stays when the number of columns changes", async ({ page }) => {
  await openSearch(page);
  const all = await readItemCount(page);
  const chanel = checkbox(page, "CHANEL");
  await button(page, "브랜드").tap();
  await chanel.tap();
  await page.goBack();
  await expect(chanel).toBeHidden();
  expect(await readItemCount(page)).toBe(all);

  await button(page, "브랜드").tap();
  await expect(chanel).not.toBeChecked();
  await chanel.tap();
  await checkbox(page, "ACNE STUDIOS").tap();
  await button(page, "적용하기").tap();
  await expect(button(page, "CHANEL 외 1개")).toBeVisible();
  const chosen = await waitForCountBelow(page, all);

  await page.getByRole("button", { name: "2열로 보기" }).tap();
  await expect(page.getByRole("button", { name: "3열로 보기" })).toBeVisible();
  await expect(button(page, "CHANEL 외 1개")).toBeVisible();
  expect(await readItemCount(page)).toBe(chosen);

  await button(page, "필터 초기화").tap();
  await expect.poll(() => readItemCount(page)).toBe(all);
});

test("the offer of a keyword alarm disappears when tapped, and is shown again for another keyword", async ({
  page,
}) => {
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

test("the offer of a keyword alarm is shown again after a failure", async ({ page, signInAs }) => {
  await signInAs("newcomer");
  await openSearch(page);
  await searchFor(page, "샤넬");
  const offer = page.getByText("알림받기", { exact: true });
  await refuseOperation(page, "notificationRegisterKeywordNotification", 1);
  const held = await holdRequests(page, "notificationRegisterKeywordNotification", 1);
  await offer.tap();
  await expect(offer).toHaveCount(0);
  held.release();
  await expect(offer).toBeVisible();

  await offer.tap();
  await expectToast(page, "관심 키워드로 등록되었습니다.");
  await expect(offer).toHaveCount(0);
});

test("a further page that fails does not end the results, and loads when the server is back", async ({
  page,
  operator,
}) => {
  await page.goto("/");
  await tab(page, "검색").tap();
  await expect(cards(page).first()).toBeVisible();
  await operator.setNetworkFault({ path: "/gateway", fail: 500 });
  const failure = page.getByText("더 불러오지 못했습니다.");
  await scrollUntil(page, 2000, () => expect(failure).toBeVisible({ timeout: 200 }));
  await expect(heading(page, "이런 상품은 어떠신가요?")).toBeHidden();

  const nextPage = nextAnswer(page, "nextToken");
  await operator.restoreNetwork();
  await nextPage;
  await expect(failure).toBeHidden();
});
