import type { Page } from "@playwright/test";
import { BAG } from "./support/buying";
import { expect, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import { outlastTimers, pullDown, scrollBy } from "./support/gestures";
import { button, cards, expectTab, goBack, heading, heartOf, tab } from "./support/locators";
import {
  answerRequests,
  holdAnswers,
  holdRequests,
  nextAnswer,
  refuseRequests,
  sentVariables,
  waitForNetworkIdle,
} from "./support/requests";
import { formTitle, openSellTab } from "./support/selling";
import { answerSignIn, BUYER, NEWCOMER, SELLER, signIn, UNREGISTERED } from "./support/signIn";

const naver = (page: Page) => button(page, "네이버로 시작하기");

for (const [provider, label] of [
  ["naver", "네이버로 시작하기"],
  ["kakao", "카카오로 시작하기"],
  ["apple", "Apple로 로그인"],
] as const) {
  test(`after signing in with ${provider}, the tab that required it opens`, async ({ page, operator }) => {
    await page.goto("/");
    await tab(page, "관심").tap();
    await button(page, label).tap();
    await answerSignIn(page, BUYER);
    await expectTab(page, "관심");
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
    await expectTab(page, "나의베스크");
  });
}

for (const [place, link] of [
  ["a brand's page", "vesk://designers/DGCHANEL0001"],
  ["a seller's page", "vesk://users/UR0000000002"],
  ["the search", "vesk://search?queries=CHANEL"],
] as const) {
  test(`${place} that a visitor has opened shows the likes of the user who signs in`, async ({ page, operator }) => {
    const found = nextAnswer(page, place === "the search" ? '"queries":["CHANEL"]' : "discoverySearchItems");
    await openLink(page, link);
    const { results } = await (await found).json();
    const [item] = results[0].discoverySearchItems.result.items;
    await operator.queryAs("newcomer", `mutation { userFollowItem(followItem: { itemId: "${item.id}" }) { id } }`);
    const heart = heartOf(cards(page).first());
    await expect(heart).not.toBeChecked();

    await followLink(page, "vesk://notifications");
    await signIn(page, NEWCOMER);
    await expect(heading(page, /^알림/)).toBeVisible();
    await goBack(page);
    await expect(heart).toBeChecked();
  });
}

test("a seller who signs in on the page of an own item cannot buy it", async ({ page }) => {
  await openLink(page, `vesk://items/${BAG}`);
  await expect(button(page, "구매하기")).toBeVisible();
  await followLink(page, "vesk://notifications");
  await signIn(page, SELLER);
  await expect(heading(page, /^알림/)).toBeVisible();
  await goBack(page);
  await expect(button(page, "구매하기")).toBeHidden();
});

test("the sign-in shows that it is working until the page opens that required it", async ({ page }) => {
  await openSellTab(page);
  await page.getByRole("button", { name: /^직접 판매/ }).tap();
  const draft = await holdRequests(page, "mutation SellerUpdateSellingItem");
  await signIn(page, SELLER);
  await expect.poll(draft.count).toBe(1);
  await expect(page.getByLabel("불러오는 중").filter({ visible: true })).toBeInViewport();
  draft.release();
  await expect(formTitle(page)).toBeVisible();
  await expect(naver(page)).toHaveCount(0);
  await expect(page.getByLabel("불러오는 중")).toHaveCount(0);
});

test("a user who cancels at the sign-in service can try again or close the sign-in", async ({ page }) => {
  await page.goto("/");
  await tab(page, "관심").tap();
  for (const label of ["네이버로 시작하기", "카카오로 시작하기", "Apple로 로그인"]) {
    await button(page, label).tap();
    await answerSignIn(page, "취소");
    await expect(page.locator("iframe")).toHaveCount(0);
  }
  await page.goBack();
  await expect(naver(page)).toHaveCount(0);

  await tab(page, "관심").tap();
  await page.getByRole("dialog").getByRole("button", { name: "닫기" }).last().tap();
  await expect(naver(page)).toHaveCount(0);
  await expectTab(page, "홈");
});

test("of two sign-ins only the last one counts, although the first one is answered later", async ({
  page,
  operator,
}) => {
  await page.goto("/");
  await tab(page, "나의베스크").tap();
  const first = await holdAnswers(page, "userSignInWithNaver");
  const last = await holdAnswers(page, "userSignInWithKakao");
  await signIn(page, BUYER);
  await expect.poll(first.count).toBe(1);
  // The first button ignores double taps.
  await outlastTimers(page, 1000);
  await button(page, "카카오로 시작하기").tap();
  await answerSignIn(page, NEWCOMER);
  await expect.poll(last.count).toBe(1);

  const answered = nextAnswer(page, "userSignInWithNaver");
  last.release();
  first.release();
  await answered;
  await expect(page.getByText(NEWCOMER)).toBeVisible();
  expect(await operator.events("login")).toEqual([{ method: "kakao" }]);
});

test("a refused sign-in shows the reason, and is neither stored nor reported", async ({ page, operator }) => {
  const sent = sentVariables(page);
  const refused = { accessToken: null, errorMessage: "정지된 계정입니다.", isSuccess: false, needSignUp: false };
  await answerRequests(page, "userSignInWithNaver", { data: { userSignInWithNaver: refused } });
  await page.goto("/");
  await tab(page, "관심").tap();
  const refusal = nextAnswer(page, "userSignInWithNaver");
  await signIn(page, BUYER);
  await refusal;
  await expect(page.getByText("정지된 계정입니다.")).toBeVisible();
  await button(page, "확인").tap();

  // Only the accepted sign-in is reported.
  await button(page, "카카오로 시작하기").tap();
  await answerSignIn(page, BUYER);
  await expectTab(page, "관심");
  await expect.poll(() => operator.events("login")).toEqual([{ method: "kakao" }]);
  await expect.poll(() => sent("userUpdateDeviceWithSignIn")).toHaveLength(1);
});

test("an unregistered user gets to the sign-up", async ({ page, operator }) => {
  await page.goto("/");
  await tab(page, "관심").tap();
  await signIn(page, UNREGISTERED);
  await expect(naver(page)).toHaveCount(0);
  await expect
    .poll(async () => (await operator.events("screen_view")).at(-1))
    .toMatchObject({ screen_name: "ScreenSignUpFront" });
});

test("after the session has ended, another user who signs in sees no data of the previous one", async ({
  page,
  operator,
}) => {
  const hearts = page.getByRole("switch", { name: "관심 아이템" });
  const likedHearts = page.getByRole("switch", { name: "관심 아이템", checked: true });
  const newsDot = tab(page, "관심").locator("svg + div");
  const unreadChats = page.getByRole("button", { name: "채팅, 새 소식 있음" });
  const enter = async (name: string) => {
    await tab(page, "나의베스크").tap();
    await signIn(page, name);
    await expectTab(page, "나의베스크");
    await tab(page, "홈").tap();
  };

  await page.goto("/");
  await enter(BUYER);
  await expect(unreadChats).toBeVisible();
  await hearts.first().tap();
  await expect(hearts.first()).toBeChecked();
  await expect(newsDot).toHaveCount(1);

  // The next tap must discover the end of the session, not a request that is still pending.
  await waitForNetworkIdle(page);
  const reloadOfHome = await holdAnswers(page, "discoveryGetDeck", 1);
  await scrollBy(page, -2000);
  await pullDown(page, 250);
  await expect.poll(reloadOfHome.count).toBe(1);
  await operator.endSessions();
  await hearts.first().tap();
  await expect(page.getByText("로그인이 만료되었습니다.")).toBeVisible();

  await signIn(page, NEWCOMER);
  await expect(naver(page)).toHaveCount(0);
  await expectTab(page, "홈");
  reloadOfHome.release();
  await waitForNetworkIdle(page);
  await expect(likedHearts).toHaveCount(0);
  await expect(newsDot).toHaveCount(0);
  await expect(unreadChats).toHaveCount(0);
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).toContain(NEWCOMER);
  expect(stored).not.toContain(BUYER);
});

test("a sign-in whose user could not be loaded says so, and can be repeated", async ({ page }) => {
  await page.goto("/");
  await tab(page, "관심").tap();
  await waitForNetworkIdle(page);
  await refuseRequests(page, "UserGetUser", 1);
  await signIn(page, BUYER);
  await expect(page.getByText("로그인하지 못했습니다.")).toBeVisible();
  await button(page, "확인").tap();

  await signIn(page, BUYER);
  await expectTab(page, "관심");
});
