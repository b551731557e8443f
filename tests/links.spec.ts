import type { Page } from "@playwright/test";
import { expect, test } from "./support/fixtures";
import { followLink } from "./support/followLink";
import { button, expectTab, tab } from "./support/locators";
import { waitForNetworkIdle, waitForOfflineNoticeCode } from "./support/requests";
import { expectToast } from "./support/toasts";

const ITEM_ID = "IT0000000001";

/** Resolves when the app can receive events from the operator. */
const appConnects = (page: Page) => page.waitForResponse(/\/outside\/events/);

/** Submits a form of the operator's page, and checks that the open app has received it. */
async function sendFromOperator(page: Page, title: string, fields: Record<string, string>) {
  const form = page.locator("section", { has: page.getByRole("heading", { name: title, exact: true }) });
  for (const [label, value] of Object.entries(fields)) {
    const field = form.getByLabel(label);
    if (await field.evaluate((element) => element instanceof HTMLSelectElement)) await field.selectOption(value);
    else await field.fill(value);
  }
  await form.getByRole("button").click();
  await expect(form.getByText("열려 있는 앱 1개에 전달했습니다.")).toBeVisible();
}

test.describe("a link sent from the operator's page opens in the app", () => {
  const ways: [way: string, title: string, fields: (link: string) => Record<string, string>][] = [
    ["a tapped push", "푸시 보내기", (link) => ({ "열 링크": link, "앱의 상태": "tap" })],
    ["a marketing push", "마케팅 푸시 보내기", (link) => ({ "열 링크": link })],
    [
      "an attribution link",
      "유입 링크로 들어오기",
      (link) => ({ "링크 값 (JSON)": JSON.stringify({ deepLink: encodeURIComponent(link) }) }),
    ],
  ];

  for (const [way, title, fields] of ways) {
    test(`as ${way}`, async ({ page, context }) => {
      await Promise.all([appConnects(page), page.goto("/")]);
      await expectTab(page, "홈");
      const operatorPage = await context.newPage();
      await operatorPage.goto("/operator");

      await sendFromOperator(operatorPage, title, fields(`vesk://items/${ITEM_ID}`));
      await expect(button(page, "뒤로 가기")).toBeVisible();

      await sendFromOperator(operatorPage, title, fields("vesk://search"));
      await expectTab(page, "검색");
    });
  }
});

test.describe("a link that arrives while the app is starting opens", () => {
  const link = `vesk://items/${ITEM_ID}`;
  const ways: [path: string, event: object][] = [
    ["push", { message: { notification: {}, data: { deeplink: link } }, arrival: "tap" }],
    ["marketing-push", { url: link }],
    ["attribution-link", { isDeferred: false, data: { deepLink: encodeURIComponent(link) } }],
  ];

  for (const [path, event] of ways) {
    test(`as ${path}`, async ({ page, operator }) => {
      const connected = appConnects(page);
      const opened = page.goto("/");
      await connected;
      const request = { method: "POST", body: JSON.stringify(event) };
      expect(await (await fetch(`${operator.address}/operator/${path}`, request)).json()).toEqual({ reached: 1 });
      await opened;
      await expect(button(page, "뒤로 가기")).toBeVisible();
    });
  }
});

test("the liked items ask a visitor to sign in, and the back button closes the sign-in", async ({ page }) => {
  await page.goto("/");
  await tab(page, "관심").tap();
  const { x, y } = (await tab(page, "관심").boundingBox()) ?? { x: 0, y: 0 };
  const isCovered = () =>
    page.evaluate(([left, top]) => !document.elementFromPoint(left, top)?.closest("[role=tab]"), [
      x + 5,
      y + 5,
    ] as const);
  await expect.poll(isCovered).toBe(true);

  await page.goBack();
  await expect.poll(isCovered).toBe(false);
  await expectTab(page, "홈");
});

test("a link that fails to open shows an error, and works when opened again", async ({ page }) => {
  const code = /\/openLink-\w+\.js/;
  await page.route(code, (route) => route.abort());
  await page.goto("/");
  await followLink(page, "vesk://search");
  await expectToast(page, "화면을 불러오지 못했습니다. 잠시 후 다시 시도해주세요.");

  await page.unroute(code);
  await followLink(page, "vesk://search");
  await expectTab(page, "검색");
});

test("the back button returns from an item to Home", async ({ page }) => {
  await page.goto("/");
  await waitForNetworkIdle(page);
  await followLink(page, `vesk://items/${ITEM_ID}`);
  const back = button(page, "뒤로 가기");
  await expect(back).toBeVisible();
  await page.goBack();
  await expect(back).toBeHidden();
  await expectTab(page, "홈");
});

test("the offline notice stays until the connection is back, and a tab opened offline then loads", async ({
  page,
  context,
}) => {
  await Promise.all([waitForOfflineNoticeCode(page), page.goto("/")]);
  await expect(tab(page, "홈")).toBeVisible();
  await waitForNetworkIdle(page);
  await context.setOffline(true);
  const toast = page.getByText("와이파이, 모바일 데이터 혹은 비행기 모드 설정을 확인해 주시기 바랍니다.");
  await expect(toast).toBeVisible();

  await tab(page, "검색").tap();
  await context.setOffline(false);
  await expect(toast).toBeHidden();
  await expect(page.getByRole("button", { name: /[\d,]+원/ }).first()).toBeVisible();
});
