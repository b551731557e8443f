import type { Page } from "@playwright/test";
import { expect, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import { button, cards, checkbox, goBack, heading, radio, tab } from "./support/locators";
import { abortRequests } from "./support/requests";
import { chooseGrade, watchSearches } from "./support/searches";
import { expectToast } from "./support/toasts";

const box = (page: Page, name: string) => page.getByRole("checkbox", { name, exact: true });
const modal = (page: Page) => page.getByRole("dialog");

async function dismiss(page: Page) {
  await button(modal(page), "닫기").tap({ position: { x: 200, y: 20 } });
  await expect(modal(page)).toBeHidden();
}

test("the filter modal applies, discards and resets", async ({ page }) => {
  await openLink(page, "vesk://campaign-sections/CS0000000006");
  await button(page, "브랜드").tap();
  await checkbox(page, "에르메스").tap();
  await expect(box(page, "HERMES")).toBeChecked();
  await expect(box(page, "HERMES")).toBeInViewport();
  await page.getByRole("tab", { name: "C", exact: true }).tap();
  await box(page, "CHANEL").tap();
  await button(page, "적용하기").tap();
  await expect(button(page, "CHANEL 외 1개")).toBeVisible();
  await expect(cards(page).first()).toBeVisible();
  await expect(cards(page).filter({ hasNotText: /CHANEL|HERMES/ })).toHaveCount(0);

  await button(page, "CHANEL 외 1개").tap();
  await button(page, "초기화").tap();
  await expect(checkbox(page, "샤넬")).not.toBeChecked();
  await dismiss(page);
  await button(page, "CHANEL 외 1개").tap();
  await expect(checkbox(page, "샤넬")).toBeChecked();
  await dismiss(page);

  await button(page, "가격").tap();
  await page.getByLabel("최소금액").fill("1000");
  await expect(page.getByLabel("최소금액")).toHaveValue("1,000");
  await page.getByLabel("최대금액").fill("10");
  await button(page, "적용하기").tap();
  await expectToast(page, "최소금액이 최대금액보다 높습니다.");
  await dismiss(page);
  await button(page, "가격").tap();
  await expect(page.getByLabel("최소금액")).toHaveValue("");
  await dismiss(page);

  await button(page, "베스크 추천순").tap();
  await radio(page, "낮은 가격순").tap();
  await expect(modal(page)).toBeHidden();
  await expect(button(page, "낮은 가격순")).toBeVisible();

  await button(page, "필터 초기화").tap();
  await expect(button(page, "브랜드")).toBeVisible();
  await expect(button(page, "베스크 추천순")).toBeVisible();
  await expect(
    cards(page)
      .filter({ hasNotText: /CHANEL|HERMES/ })
      .first(),
  ).toBeVisible();
});

test("a section without a title is shown, and its filter does not affect the next section", async ({ page }) => {
  await openLink(page, "vesk://campaign-sections/CS0000000004");
  await chooseGrade(page, "상태 양호");
  await expect(button(page, "A")).toBeVisible();
  await expect(cards(page).first()).toBeVisible();

  await goBack(page);
  await expect(button(page, "A")).toBeHidden();
  await followLink(page, "vesk://campaign-sections/CS0000000005");
  await expect(button(page, "최신순")).toBeVisible();
  await expect(button(page, "상품 등급")).toBeVisible();
});

test("a lineup in the search opens its items, and sold ones can be included", async ({ page }) => {
  const searches = watchSearches(page);
  await page.goto("/");
  await tab(page, "검색").tap();
  await button(page, "보이백").tap();
  await expect(heading(page, "보이백")).toBeVisible();
  await expect(cards(page).first()).toContainText("보이백");
  await box(page, "거래완료 안보기").tap();
  await expect.poll(() => searches.at(-1)).toMatchObject({ queries: ["보이백"], statuses: [0, 2, 3, 1] });
});

test("a product's item list that fails to load shows an error", async ({ page }) => {
  await openLink(page, "vesk://designers/DGCHANEL0001");
  await button(page, "보이백").tap();
  await cards(page).filter({ hasText: "보이백" }).first().tap();
  await abortRequests(page, "discoverySearchItems");
  await button(page, "상품 전체 보기").tap();
  await expect(page.getByText("상품을 불러오지 못했습니다.")).toBeVisible();

  await page.unrouteAll();
  await goBack(page);
  await button(page, "상품 전체 보기").tap();
  await expect(button(page, "상품 전체 보기")).toBeHidden();
  await expect(cards(page).first()).toBeVisible();
});

test("the my page opens the list of recently viewed items", async ({ page, signInAs }) => {
  await signInAs("buyer");
  await page.goto("/");
  await tab(page, "나의베스크").tap();
  const searches = watchSearches(page);
  await page.getByRole("button", { name: /최근 본 상품/ }).tap();
  await expect(tab(page, "나의베스크")).toBeHidden();
  await expect(cards(page).first()).toBeVisible();
  expect(searches.at(-1)).toMatchObject({ limit: { value: 50 } });
});
