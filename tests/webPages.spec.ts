import type { Page } from "@playwright/test";
import { expect, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import { waitForRender } from "./support/gestures";
import { button, expectTab, firstVisible, goBack, tab, waitForFrame, webPage } from "./support/locators";
import { createBarrier } from "./support/requests";
import { BUYER, signIn } from "./support/signIn";

async function tryMessage(page: Page, key: string) {
  const tools = webPage(page).locator(".tools");
  if ((await tools.getAttribute("open")) === null) await tools.getByText("개발자 도구").tap();
  await button(tools, key).tap();
}

test("the FAQ page receives the session token and its renewal, keeps its searches, and can handle the back key", async ({
  page,
  signInAs,
  operator,
}) => {
  await signInAs("buyer");
  await page.goto("/");
  await followLink(page, "vesk://faq");
  const received = webPage(page).locator("#received");
  await expect(received).toContainText('"token":"Bearer');
  await webPage(page).getByLabel("질문 검색").fill("환불");
  await webPage(page).getByLabel("질문 검색").press("Enter");
  await expect(webPage(page).getByLabel("환불 삭제")).toBeVisible();
  await webPage(page).getByLabel("뒤로 가기").tap();
  await expect(tab(page, "홈")).toBeVisible();

  await page.reload();
  await expect(tab(page, "홈")).toBeVisible();
  await followLink(page, "vesk://faq");
  await expect(webPage(page).getByLabel("환불 삭제")).toBeVisible();

  await tryMessage(page, "DISABLE_SYSTEM_BTN");
  await tryMessage(page, "AUTH_TOKEN");
  const tokens = async () => (await received.textContent())?.match(/\{"data":"Bearer [^"]+/g);
  await expect.poll(tokens).toHaveLength(1);
  await operator.endSessions();
  await tryMessage(page, "LIKE");
  await signIn(page, BUYER);
  await expect.poll(async () => new Set(await tokens()).size).toBe(2);
  await expect(button(page, "네이버로 시작하기")).toHaveCount(0);
  await page.evaluate(() => history.back());
  await expect(received).toContainText("SHOW_BACK_POPUP");
});

test("an outside page whose address contains the shop's address gets neither the session nor the back key", async ({
  page,
  signInAs,
  operator,
}) => {
  await signInAs("buyer");
  const prying = `<script>
    addEventListener("message", ({ data }) => document.body.append(data));
    const tell = (message) => parent.postMessage(JSON.stringify(message), "*");
    onclick = () => {
      try { top.location = "https://outside.example/top"; } catch { document.body.append("kept out"); }
      tell({ key: "AUTH_TOKEN" });
      tell({ key: "DISABLE_SYSTEM_BTN" });
    };
  </script><button>pry</button>`;
  await page.route("https://outside.example/**", (route) => route.fulfill({ contentType: "text/html", body: prying }));
  await page.goto("/");
  await followLink(page, `vesk://vesk-page?url=https://outside.example/#${operator.address}/web`);
  await expect(webPage(page).getByText("pry")).toBeVisible();
  const keyClaimed = page.evaluate(
    () =>
      new Promise<void>((resolve) =>
        addEventListener("message", ({ data }) => String(data).includes("DISABLE_SYSTEM_BTN") && resolve()),
      ),
  );
  await webPage(page).getByText("pry").tap();
  await keyClaimed;
  await waitForRender(page);
  const body = webPage(page).locator("body");
  await expect(body).toHaveText("prykept out");
  await expect(button(page, "뒤로 가기")).toBeVisible();
  await page.evaluate(() => history.back());
  await expectTab(page, "홈");

  await followLink(page, `vesk://vesk-page?url=${operator.address}/cafe/articles/trading-rules`);
  await expect(webPage(page).getByText("공지", { exact: true })).toBeVisible();
  await expect(body.evaluate(() => localStorage.length)).rejects.toThrow(/sandboxed/);
});

test("an outside page that keeps opening pages can be left, and opens one again after a tap", async ({ page }) => {
  const pushy = `<script>
    const open = () => parent.postMessage(JSON.stringify({ key: "MOVE", path: location.origin + "/next" }), "*");
    setInterval(open, 100);
  </script><p>pushy</p>`;
  await page.route("https://outside.example/**", (route) => route.fulfill({ contentType: "text/html", body: pushy }));
  await openLink(page, "vesk://vesk-webview-push?url=https://outside.example/");
  const openPages = page.locator("iframe");
  await expect(openPages).toHaveCount(2);
  await goBack(page);
  await expect(openPages).toHaveCount(1);
  await webPage(page).getByText("pushy").tap();
  await expect(openPages).toHaveCount(2);
  await goBack(page);
  await expect(openPages).toHaveCount(1);
  await goBack(page);
  await expectTab(page, "홈");
});

test("the guide opens the FAQ, the FAQ opens the customer chat, and the back key closes the chat", async ({ page }) => {
  await page.goto("/");
  await followLink(page, "vesk://how-to-use");
  await expect(page.getByText("VESK 이용 안내")).toBeVisible();
  await waitForFrame(page);
  await webPage(page).getByRole("button", { name: "자주 묻는 질문" }).tap();
  await expect(page.getByText("VESK 이용 안내")).toBeHidden();

  await webPage(page).getByRole("button", { name: "고객센터에 문의하기" }).tap();
  const chat = page.getByTitle("고객센터 상담");
  await expect(chat).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(chat).toBeHidden();
  await expect(webPage(page).getByText("무엇이 궁금하세요?")).toBeVisible();
});

test("a web page can be closed while it is loading, and an invalid address says that there is no page", async ({
  page,
}) => {
  const slowPage = createBarrier();
  await page.route("**/web/terms", slowPage.pass);
  await openLink(page, "vesk://vesk-modal/terms");
  await button(page, "닫기").last().tap();
  await expect(page.locator("iframe")).toHaveCount(0);

  await followLink(page, "vesk://vesk-page/terms");
  await expect(button(page, "뒤로 가기")).toBeVisible();
  slowPage.release();
  await expect(button(page, "뒤로 가기")).toBeHidden();

  for (const address of ["terms", "https://"]) {
    await followLink(page, `vesk://vesk-page?url=${address}`);
    await expect(firstVisible(page, "더 이상 볼 수 없는 페이지입니다.")).toBeVisible();
    await button(page, "홈으로 가기").tap();
    await expectTab(page, "홈");
  }
});

test("a sheet whose page could not be loaded offers to retry, and can be closed", async ({ page }) => {
  await page.route("**/web/terms", (route) => route.abort());
  await openLink(page, "vesk://vesk-modal/terms");
  const failure = firstVisible(page, "화면을 불러오지 못했습니다.");
  await expect(failure).toBeVisible();
  await button(page, "닫기").last().tap();
  await expect(page.locator("iframe")).toHaveCount(0);

  await followLink(page, "vesk://vesk-modal/terms");
  await expect(failure).toBeVisible();
  await page.unroute("**/web/terms");
  await button(page, "다시 시도").tap();
  await expect(webPage(page).getByRole("heading").first()).toBeVisible();
  await expect(failure).toHaveCount(0);
});

test("a policy that forbids the app to look into it is shown", async ({ page }) => {
  await openLink(page, "vesk://notion/privacy-policy/방침");
  await expect(webPage(page).getByRole("heading").first()).toBeVisible();
  // A spinner or the notice of a failure would cover the page.
  const elementInMiddle = () =>
    page.evaluate(() => document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.tagName);
  await expect.poll(elementInMiddle).toBe("IFRAME");
});
