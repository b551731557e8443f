import type { Page } from "@playwright/test";
import { expect, test } from "./support/fixtures";
import { tab } from "./support/locators";
import { mentions } from "./support/requests";

const BUYER = "오후의수집가";
const NEWCOMER = "새벽산책";
const STRANGER = "처음 온 사람";

const opened = (page: Page, name: string) => expect(tab(page, name)).toHaveAttribute("aria-selected", "true");
const naver = (page: Page) => page.getByRole("button", { name: "네이버로 시작하기" });

/** Answers the page of the outside service that lies over the app. */
async function choose(page: Page, name: string) {
  await page.frameLocator("iframe[title$=로그인]").getByRole("button", { name }).tap();
}

for (const [provider, button] of [
  ["naver", "네이버로 시작하기"],
  ["kakao", "카카오로 시작하기"],
  ["apple", "Apple로 로그인"],
]) {
  test(`after a sign-in with ${provider}, the tab that asked for it opens by itself`, async ({ page, operator }) => {
    await page.goto("/");
    await tab(page, "관심").tap();
    await page.getByRole("button", { name: button }).tap();
    await choose(page, BUYER);
    await opened(page, "관심");
    await expect(naver(page)).toHaveCount(0);

    const signIns = async () =>
      (await operator.reports("analytics")).filter(({ event }) => event === "log_in" || event === "login");
    await expect
      .poll(signIns)
      .toEqual([
        expect.objectContaining({ event: "login", parameters: { method: provider } }),
        expect.objectContaining({ event: "log_in", parameters: expect.objectContaining({ login_type: provider }) }),
      ]);

    await page.reload();
    await tab(page, "나의베스크").tap();
    await opened(page, "나의베스크");
  });
}

test("who cancels at the service can try again or leave", async ({ page }) => {
  await page.goto("/");
  await tab(page, "관심").tap();
  for (const button of ["네이버로 시작하기", "카카오로 시작하기", "Apple로 로그인"]) {
    await page.getByRole("button", { name: button }).tap();
    await choose(page, "취소");
    await expect(page.locator("iframe")).toHaveCount(0);
  }
  await page.goBack();
  await expect(naver(page)).toHaveCount(0);

  await tab(page, "관심").tap();
  await page.getByRole("dialog").getByRole("button", { name: "닫기" }).last().tap();
  await expect(naver(page)).toHaveCount(0);
  await opened(page, "홈");
});

test("a refused sign-in is none", async ({ page, operator }) => {
  const registrations: string[] = [];
  await page.route(/\/graphql$/, async (route) => {
    const sent = route.request().postData() ?? "";
    if (sent.includes("userUpdateDeviceWithSignIn")) registrations.push(sent);
    if (!sent.includes("userSignInWithNaver")) return route.continue();
    const userSignInWithNaver = {
      accessToken: null,
      errorMessage: "정지된 계정입니다.",
      isSuccess: false,
      needSignUp: false,
    };
    await route.fulfill({ json: { data: { userSignInWithNaver } } });
  });
  await page.goto("/");
  await tab(page, "관심").tap();
  const refusal = page.waitForResponse((response) => mentions(response.request(), "userSignInWithNaver"));
  await naver(page).tap();
  await choose(page, BUYER);
  await refusal;

  // A sign-in that the shop accepts is the first that counts.
  await page.getByRole("button", { name: "카카오로 시작하기" }).tap();
  await choose(page, BUYER);
  await opened(page, "관심");
  const methods = async () =>
    (await operator.reports("analytics")).filter(({ event }) => event === "login").map(({ parameters }) => parameters);
  await expect.poll(methods).toEqual([{ method: "kakao" }]);
  await expect.poll(() => registrations).toHaveLength(1);
});

test("who is new goes on to sign up", async ({ page, operator }) => {
  await page.goto("/");
  await tab(page, "관심").tap();
  await naver(page).tap();
  await choose(page, STRANGER);
  await expect(naver(page)).toHaveCount(0);
  const screens = async () => (await operator.reports("analytics")).filter(({ event }) => event === "screen_view");
  await expect
    .poll(async () => (await screens()).at(-1))
    .toMatchObject({ parameters: { screen_name: "ScreenSignUpFront" } });
});

test("the next person on the phone finds nothing of the last one", async ({ page, operator }) => {
  const hearts = page.getByRole("switch", { name: "관심 아이템" });
  const likedHearts = page.getByRole("switch", { name: "관심 아이템", checked: true });
  const newsDot = tab(page, "관심").locator("svg + div");
  const unreadChats = page.getByRole("button", { name: "채팅, 새 소식 있음" });
  const signIn = async (name: string) => {
    await tab(page, "나의베스크").tap();
    await naver(page).tap();
    await choose(page, name);
    await opened(page, "나의베스크");
    await tab(page, "홈").tap();
  };

  await page.goto("/");
  await signIn(BUYER);
  await expect(unreadChats).toBeVisible();
  await hearts.first().tap();
  await expect(hearts.first()).toBeChecked();
  await expect(newsDot).toHaveCount(1);

  await operator.signEveryoneOut();
  await hearts.first().tap();
  await expect(likedHearts).toHaveCount(0);
  await expect(newsDot).toHaveCount(0);
  await expect(unreadChats).toHaveCount(0);

  await signIn(NEWCOMER);
  await expect(likedHearts).toHaveCount(0);
  await expect(newsDot).toHaveCount(0);
  await expect(unreadChats).toHaveCount(0);
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).toContain(NEWCOMER);
  expect(stored).not.toContain(BUYER);
});
