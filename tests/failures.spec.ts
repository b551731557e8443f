import type { Page } from "@playwright/test";
import { expect, test } from "./support/fixtures";
import { waitForSplashToClose } from "./support/gestures";
import { button, cards, tab } from "./support/locators";
import { alterAnswers, waitForOfflineNoticeCode } from "./support/requests";
import { expectToast } from "./support/toasts";

const notice = (page: Page) => page.getByText("화면을 불러오지 못했습니다.", { exact: true });

test("a screen whose code fails to load can be closed, and opens after a retry", async ({ page, operator }) => {
  await operator.setNetworkFault({ path: "/ScreenProductDetail", fail: 503, times: 2 });
  await page.goto("/");
  await cards(page).first().tap();
  await expect(notice(page)).toBeVisible();
  await button(page, "돌아가기").tap();

  await cards(page).first().tap();
  await expect(notice(page)).toBeVisible();
  await button(page, "다시 시도").tap();
  await expect(page.getByText("상품 정보", { exact: true })).toBeVisible();
});

test("an answer that makes one section throw is reported, and the rest of the page stays", async ({
  page,
  operator,
}) => {
  await alterAnswers(page, "userSearchPosts", ({ data }) => {
    data.userSearchPosts.posts = "none";
  });
  await page.goto("/");
  await cards(page).first().tap();
  await expect(page.getByText("내용을 불러오지 못했습니다.")).toBeVisible();
  await expect(page.getByText("상품 정보", { exact: true })).toBeVisible();
  await expect.poll(() => operator.reportsAsText("monitoring")).toContain("failed to draw");
});

test("a sheet whose code fails to load shows an error, and opens at the next tap", async ({ page, operator }) => {
  await operator.setNetworkFault({ path: "/ModalLogin", fail: 503, times: 1 });
  await page.goto("/");
  const myPage = tab(page, "나의베스크");
  await myPage.tap();
  await expectToast(page, "잠시 후 다시 시도해주세요.");

  await myPage.tap();
  await expect(page.getByRole("button", { name: /네이버/ })).toBeVisible();
});

test("tapping a banner offline shows an error, and the offline notice stays", async ({ page, context }) => {
  await Promise.all([waitForOfflineNoticeCode(page), page.goto("/")]);
  await expect(cards(page).first()).toBeVisible();
  await context.setOffline(true);
  const offlineNotice = page.getByText("비행기 모드 설정을 확인해");
  await expect(offlineNotice).toBeVisible();

  await waitForSplashToClose(page);
  await page.touchscreen.tap(195, 250);
  await expect(page.getByText("네트워크 문제로 서버에 연결할 수 없습니")).toBeVisible();
  await button(page, "확인").tap();
  await expect(offlineNotice).toBeVisible();
});

test("pictures of items that have failed load when the connection is back", async ({ page, context }) => {
  const countLoaded = () =>
    page.evaluate(
      () => [...document.images].filter(({ src, naturalWidth }) => src.includes("/media/ITEM/") && naturalWidth).length,
    );
  await page.route(/\/media\//, (route) => route.abort());
  await Promise.all([waitForOfflineNoticeCode(page), page.goto("/")]);
  await expect(cards(page).first()).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText("비행기 모드 설정을 확인해")).toBeVisible();
  expect(await countLoaded()).toBe(0);

  await page.unroute(/\/media\//);
  await context.setOffline(false);
  await expect.poll(countLoaded).toBeGreaterThan(0);
});
