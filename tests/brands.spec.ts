import type { Locator, Page } from "@playwright/test";
import { expect, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import { pullDown } from "./support/gestures";
import { button, cards, checkbox, goBack, heading, pressRetry, radio, tab } from "./support/locators";
import { answerRequests, nextAnswer, nextRequest, refuseRequests, waitForNetworkIdle } from "./support/requests";
import { chooseGrade, readItemCount, scrollPastCards, waitForCountBelow, watchSearches } from "./support/searches";
import { NEWCOMER, signIn } from "./support/signIn";

const CHANEL = "vesk://designers/DGCHANEL0001";
const keywordField = (page: Page) => page.getByRole("textbox", { name: "브랜드 안에서 검색" });
const hideSold = (page: Page) => checkbox(page, "거래완료 안보기");

test("a brand's items can be filtered by category, lineup and keyword, and can include sold ones", async ({ page }) => {
  const searches = watchSearches(page);
  await openLink(page, CHANEL);
  await expect.poll(() => readItemCount(page)).toBeGreaterThan(50);
  const all = await readItemCount(page);

  await tab(page, "지갑").tap();
  await expect(button(page, "보이백")).toBeHidden();
  await expect(cards(page).first()).toContainText("지갑");
  await waitForCountBelow(page, all);

  await keywordField(page).fill("치다 만 말");
  await button(page, "클래식 장지갑").tap();
  await expect(keywordField(page)).toHaveValue("클래식 장지갑");
  await expect
    .poll(() => searches.at(-1))
    .toMatchObject({ queries: ["클래식 장지갑"], categoryIds: [expect.any(String)] });
  await expect(heading(page, "이런 상품은 어떠신가요?")).toBeVisible();

  await tab(page, "모두보기").tap();
  await keywordField(page).fill("없는 모델");
  await expect(button(page, "관심 키워드 등록")).toBeVisible();

  await button(page, "검색어 지우기").tap();
  await expect.poll(() => readItemCount(page)).toBe(all);
  await hideSold(page).tap();
  await expect.poll(() => readItemCount(page)).toBeGreaterThan(all);
  expect(searches.at(-1)).toMatchObject({ queries: [], categoryIds: [], statuses: [0, 1, 2, 3] });
});

test("a brand's list loads all pages, each only once", async ({ page }) => {
  await openLink(page, CHANEL);
  await expect.poll(() => readItemCount(page)).toBeGreaterThan(50);
  const all = await readItemCount(page);
  const searches = watchSearches(page);

  await scrollPastCards(page, all);
  expect(searches).toHaveLength(Math.ceil(all / 21) - 1);
  await expect(heading(page, "CHANEL")).toHaveCSS("opacity", "1");
});

test("a second brand page does not change the filters of the first one below it", async ({ page }) => {
  await openLink(page, CHANEL);
  await button(page, "보이백").tap();
  await button(page, "최신순").tap();
  await radio(page, "낮은 가격순").tap();
  await expect(button(page, "낮은 가격순")).toBeVisible();
  await expect(cards(page).first()).toContainText("보이백");
  const count = await readItemCount(page);

  await cards(page).first().tap();
  await expect(page.getByText("판매자 정보")).toBeVisible();
  await followLink(page, "vesk://designers/DGHERMES0001");
  await expect(keywordField(page)).toHaveAttribute("placeholder", "HERMES 안에서 상품을 검색해보세요!");
  await expect(keywordField(page)).toHaveValue("");
  await expect(button(page, "최신순")).toBeVisible();

  await goBack(page);
  await expect(keywordField(page)).toHaveCount(0);
  await goBack(page);
  await expect(keywordField(page)).toHaveValue("보이백");
  await expect(button(page, "낮은 가격순")).toBeVisible();
  expect(await readItemCount(page)).toBe(count);
});

test("a visitor who taps a brand's heart follows the brand after signing in", async ({ page }) => {
  await openLink(page, CHANEL);
  await expect(heading(page, "CHANEL")).toBeAttached();
  const heart = page.getByRole("switch", { name: "관심 브랜드" });
  await heart.tap();
  await signIn(page, NEWCOMER);
  await expect(heart).toBeChecked();
  await heart.tap();
  await expect(heart).not.toBeChecked();
});

test("after signing in on another screen, the brand page shows that the user follows the brand", async ({ page }) => {
  await openLink(page, CHANEL);
  await expect(page.getByRole("heading", { name: "CHANEL" })).toBeAttached();
  await followLink(page, "vesk://notifications");
  await page.getByRole("button", { name: "네이버로 시작하기" }).tap();
  await page.frameLocator("iframe[title$=로그인]").getByRole("button", { name: "오후의수집가" }).tap();
  await expect(page.getByRole("heading", { name: /^알림/ })).toBeVisible();
  await goBack(page);
  await expect(page.getByRole("switch", { name: "관심 브랜드" })).toBeChecked();
});

test("the brand page shows no skeleton if lineups fail to load, and its ranking opens a product's items", async ({
  page,
}) => {
  const searches = watchSearches(page);
  await openLink(page, CHANEL);
  await expect(button(page, "보이백")).toBeVisible();
  await refuseRequests(page, "userListLineupsByDesigners");
  await tab(page, "가방").tap();
  const topOf = async (place: Locator) => (await place.boundingBox())?.y ?? Number.NaN;
  await expect
    .poll(async () => (await topOf(button(page, "가격"))) - (await topOf(tab(page, "가방"))))
    .toBeLessThan(60);

  await page
    .getByRole("button", { name: /^\d+위/ })
    .first()
    .dispatchEvent("click");
  await expect(keywordField(page)).toHaveCount(0);
  await chooseGrade(page, "상태 최상");
  await expect.poll(() => searches.at(-1)).toMatchObject({ productIds: [expect.any(String)], conditions: [1] });
});

test("a brand's items stay if only its profile fails", async ({ page }) => {
  await answerRequests(page, "userGetDesigner", { errors: [{ message: "Too many requests" }] });
  await openLink(page, CHANEL);
  await waitForNetworkIdle(page);
  expect(await readItemCount(page)).toBeGreaterThan(50);
});

test("pulling the brand page down reloads the ranking and the items", async ({ page }) => {
  await openLink(page, CHANEL);
  await expect(page.getByText("실시간 인기 아이템")).toBeVisible();
  await expect.poll(() => readItemCount(page)).toBeGreaterThan(0);
  await Promise.all([
    nextRequest(page, "userListTop10Products"),
    nextRequest(page, "discoverySearchItems"),
    pullDown(page, 120),
  ]);
});

test("retrying after an outage loads the whole brand page, not only its items", async ({ page, signInAs }) => {
  await signInAs("buyer");
  await refuseRequests(page, "DGCHANEL0001");
  const refusals = ["userGetDesigner(", "userListLineupsByDesigners", "userListTop10Products"];
  await Promise.all([...refusals.map((text) => nextAnswer(page, text)), openLink(page, CHANEL)]);
  await expect(button(page, "다시 시도")).toBeVisible();

  await page.unrouteAll();
  await pressRetry(button(page, "다시 시도"));
  await expect(page.getByRole("button", { name: /더보기$/ })).toBeVisible();
  await expect(page.getByRole("switch", { name: "관심 브랜드" })).toBeChecked();
  await expect(page.getByText("실시간 인기 아이템")).toBeVisible();
  await expect(button(page, "보이백")).toBeVisible();
  await expect.poll(() => readItemCount(page)).toBeGreaterThan(0);
});
