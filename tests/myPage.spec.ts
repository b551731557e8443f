import type { Page } from "@playwright/test";
import { stopClock } from "./support/clock";
import { expect, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import {
  button,
  cards,
  checkbox,
  expectTab,
  field,
  goBack,
  heading,
  heartOf,
  photo,
  tab,
  visibleText,
} from "./support/locators";
import {
  alterAnswers,
  answerRequests,
  dropNext,
  holdRequests,
  nextRequest,
  refuseRequests,
  sentVariables,
  waitForNetworkIdle,
} from "./support/requests";
import { watchSearches } from "./support/searches";
import { answerSignIn, BUYER, NEWCOMER } from "./support/signIn";
import { expectToast } from "./support/toasts";

const BY_LIKES = 3;

const openSettings = (page: Page) => openLink(page, "vesk://my-page/settings");
const storage = (page: Page) => page.evaluate(() => JSON.stringify({ ...localStorage }));
const keep = (page: Page, key: string, text: string) =>
  page.evaluate(([name, value]) => localStorage.setItem(`VeskStorage/${name}`, JSON.stringify(value)), [key, text]);

test("unliking an item updates its card and the count, and a late answer for another filter is ignored", async ({
  page,
  signInAs,
  operator,
}) => {
  await signInAs("seller");
  await page.goto("/");
  // Photos from a partner are not loaded through the image resizer.
  await alterAnswers(
    page,
    "nextFromAt",
    ({ data }) => {
      data.userListFollowItems.items[0].thumbnailImage.urlW1XH1 = "https://partner.example/US42.jpg";
    },
    1,
  );
  await Promise.all([page.waitForRequest("**/m/EXTRA/US42.jpg"), tab(page, "관심").tap()]);
  await expect(heartOf(cards(page).first())).toBeChecked();
  const count = visibleText(page, /^상품 \d+$/);
  const before = Number((await count.innerText()).replace(/\D/g, ""));
  const unliked = await cards(page).first().innerText();
  const columns = () => Promise.all([0, 1, 2].map(async (index) => (await cards(page).nth(index).boundingBox())?.x));
  const columnsBefore = await columns();
  await heartOf(cards(page).first()).tap();
  await expect(count).toHaveText(`상품 ${before - 1}`);
  await expect(cards(page).first()).not.toHaveText(unliked, { useInnerText: true });
  await expect.poll(columns).toEqual(columnsBefore);

  let answerLate = async () => {};
  await page.route("**/graphql", (route) => {
    if (!/SOLD_EXTERNAL.*nextFromAt|nextFromAt.*SOLD_EXTERNAL/s.test(route.request().postData() ?? ""))
      return route.fallback();
    answerLate = () =>
      route.fulfill({ json: { data: { userListFollowItems: { count: 777, nextFromAt: null, items: [] } } } });
    return undefined;
  });
  const hideSold = checkbox(page, "거래완료 안보기");
  await Promise.all([nextRequest(page, "nextFromAt"), hideSold.tap()]);
  await expect(hideSold).not.toBeChecked();
  await expect(cards(page).first()).toBeVisible();
  await hideSold.tap();
  await answerLate();
  await expect(count).toHaveText(`상품 ${before - 1}`);
  await tab(page, "나의베스크").tap();
  await expect(button(page, `관심 ${before - 1}`)).toBeVisible();
  await button(page, "모델 찾기").tap();
  await expect.poll(() => operator.events("tap_search_bar")).toMatchObject([{ screen: "LineUpMain" }]);
});

test("signing out removes all data of the user before the next one signs in", async ({ page, signInAs }) => {
  await signInAs("buyer");
  await page.goto("/");
  await keep(page, "@veskUserData", "naver-token");
  await tab(page, "나의베스크").tap();
  await expect(visibleText(page, "12,000 P")).toBeVisible();
  await expect(visibleText(page, /\d초 후 자동 구매확정/)).toBeVisible();
  await checkbox(page, "에르메스 버킨").tap();
  await button(page, "관심 키워드 상품").tap();
  await expect(visibleText(page, "등록된 관심 키워드 3개")).toBeVisible();
  await expect(cards(page).first()).toContainText("버킨");
  await tab(page, "나의베스크").tap();
  await tab(page, "스타일").tap();
  await expect(button(page, "글쓰기")).toBeVisible();

  await button(page, "사용자 설정").tap();
  const askedWithoutToken: string[] = [];
  page.on("request", (request) => {
    const asksTheShop = /\/(graphql|GatewayBatch)$/.test(request.url());
    if (asksTheShop && !request.headers().authorization) askedWithoutToken.push(request.postData() ?? "");
  });
  const device = await holdRequests(page, "userSignOut2308");
  await button(page, "로그아웃").tap();
  await button(page, "확인").tap();
  // The app does not wait for the server's answer.
  await expectTab(page, "홈");
  await expect(visibleText(page, "지금 많이 보는 상품")).toBeVisible();
  await expect(page.getByText("최근 본 상품")).toHaveCount(0);
  await expect.poll(() => storage(page)).not.toMatch(/@veskAccessToken|@veskUserInfo|naver-token|오후의수집가/);
  expect(device.count()).toBe(1);
  device.release();

  await tab(page, "나의베스크").tap();
  await button(page, "카카오로 시작하기").tap();
  await expect.poll(() => askedWithoutToken.join()).toContain("UserGetUser");
  expect(askedWithoutToken.filter((asked) => /notification|userListFollowItems|UserCoupons/.test(asked))).toEqual([]);
  await answerSignIn(page, NEWCOMER);
  await expect(visibleText(page, "새벽산책")).toBeVisible();
  for (const name of ["구매 0", "관심 0", "쿠폰 0"]) await expect(button(page, name)).toBeVisible();
  await expect(visibleText(page, /^0 P$/)).toBeVisible();
  await expect(visibleText(page, "최근 본 상품이 없습니다.")).toBeVisible();
  await expect(page.getByText(/오후의수집가|자동 구매확정|에르메스 버킨/)).toHaveCount(0);

  // A user without recently viewed items is offered the most liked ones.
  const searches = watchSearches(page);
  await visibleText(page, "인기 아이템 보러가기 >").tap();
  await expect(button(page, "인기순")).toBeVisible();
  await expect.poll(() => searches.at(-1)).toMatchObject({ orderType: BY_LIKES, orderDesc: true, queries: [] });
});

test("the profile sheet stays open after errors, and then saves the new name and picture", async ({
  page,
  signInAs,
}) => {
  await signInAs("buyer");
  await page.goto("/");
  await tab(page, "나의베스크").tap();
  const avatar = page.getByRole("img", { name: "프로필 사진", exact: true }).locator("img").last();
  const oldPicture = await avatar.getAttribute("src");
  await button(page, "사용자 설정").tap();
  await button(page, "회원 정보").tap();

  await refuseRequests(page, "userInsertOradelNaverCafeId");
  await field(page, "오라델 카페 아이디").pressSequentially("my.id");
  await button(page, "저장하기").tap();
  await expectToast(page, "저장하지 못했습니다.");
  await expect(field(page, "오라델 카페 아이디")).toHaveValue("myid");
  await page.unrouteAll();

  await button(page, "프로필 사진 변경").tap();
  await photo(page, 1).tap();
  await button(page, "완료").tap();
  await expect(photo(page, 1)).toBeHidden();
  await field(page, "닉네임").fill("한남동옷장");
  await button(page, "저장하기").tap();
  await expect(visibleText(page, "이미 사용중인 닉네임입니다.")).toBeVisible();
  await field(page, "닉네임").fill("저녁의수집가");
  await expect(visibleText(page, "이미 사용중인 닉네임입니다.")).toBeHidden();
  await button(page, "저장하기").tap();
  await expect(field(page, "닉네임")).toBeHidden();

  await goBack(page);
  await expect(visibleText(page, "저녁의수집가")).toBeVisible();
  await expect(avatar).not.toHaveAttribute("src", oldPicture ?? "");
});

test("an account can be deleted only without penalties, consigned items and open trades", async ({
  page,
  signInAs,
}) => {
  await signInAs("newcomer");
  await openSettings(page);
  await keep(page, "@completedSignUp", "1");

  async function expectRefusal(field: string, json: object, title: string, confirm = false) {
    await answerRequests(page, field, json);
    await button(page, "회원탈퇴").tap();
    if (confirm) await button(page, "확인").tap();
    await expect(visibleText(page, title)).toBeVisible();
    await button(page, "확인").tap();
    await expect(visibleText(page, title)).toBeHidden();
    await page.unrouteAll();
  }

  const penalty = {
    __typename: "PenaltyEntity",
    id: "PN1",
    amount: 5000,
    penaltyReason: "FAKE_ITEM",
    executedAt: null,
  };
  const trading = JSON.stringify({ title: "거래", alert: "나중에" });
  await expectRefusal(
    "userListPenalties",
    { data: { userListPenaltiesInPendingStatus: [penalty] } },
    "페널티 결제를 완료해주세요.",
  );
  await expectRefusal("userCheckAvailableRequested", { errors: [{ message: "down" }] }, "위탁건이 있습니다.");
  await expectRefusal("userDeleteUser2308", { errors: [{ message: trading }] }, "진행중인 거래가 있습니다.", true);

  await button(page, "회원탈퇴").tap();
  await button(page, "확인").tap();
  await expectTab(page, "홈");
  await expect.poll(() => storage(page)).not.toMatch(/@veskAccessToken|@veskUserInfo|@completedSignUp/);
});

test("a deleted account is signed out on Home, although the answer to the deletion was lost", async ({
  page,
  signInAs,
}) => {
  await signInAs("newcomer");
  await openSettings(page);
  await dropNext(page, "answer", "userDeleteUser2308");
  await button(page, "회원탈퇴").tap();
  await button(page, "확인").tap();
  await expect.poll(() => storage(page)).not.toMatch(/@veskAccessToken|@veskUserInfo/);
  await expectTab(page, "홈");
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("when the server ends the session, the tokens of the sign-in providers are deleted too", async ({
  page,
  signInAs,
  operator,
}) => {
  await signInAs("buyer");
  await page.goto("/");
  await keep(page, "@veskUserData", "naver-token");
  await keep(page, "@veskKakaoUser", "kakao-token");
  await operator.endSessions();
  await page.reload();
  await expect.poll(() => storage(page)).not.toMatch(/@veskAccessToken|naver-token|kakao-token/);
});

test("a seller can give feedback on the app, and the shipping reminder opens the order", async ({
  page,
  signInAs,
  operator,
}) => {
  const modules = { inAppReview: false };
  await operator.setSwitch("appControllerData", { moduleController: { ios: modules, aos: modules } });
  await signInAs("seller");
  await page.goto("/");
  await tab(page, "나의베스크").tap();
  await button(page, "개선이 필요해요").tap();
  const feedback = page.getByPlaceholder("사유를 입력해주세요");
  await feedback.fill("검색이 느려요");
  await followLink(page, "vesk://items/IT0000000003");
  await button(page, "뒤로 가기").tap();
  await expect(feedback).toHaveValue("검색이 느려요");
  await button(page, "확인").tap();
  await expectToast(page, "의견을 전달하였습니다.");
  await visibleText(page, "판매된 상품의 운송장 번호를 등록해 주세요.").tap();
  await expect(heading(page, "판매 정보")).toBeVisible();
  await expect(button(page, "운송장 번호 등록")).toBeEnabled();
});

test("My page opens if the footer's list of links is null", async ({ page, signInAs, operator }) => {
  await operator.setSwitch("serviceControllerData", { footerServiceController: null });
  await signInAs("buyer");
  await page.goto("/");
  await waitForNetworkIdle(page);
  await tab(page, "나의베스크").tap();
  await expect(button(page, "사업자 정보")).toBeVisible();
});

test("the developer tools show an event, and list it in the history after a restart", async ({ page, signInAs }) => {
  await signInAs("buyer");
  await page.clock.install();
  await openSettings(page);
  await button(page, "[*DEBUG] Amplitude (Currently OFF)").tap();
  await button(page, "[*DEBUG] Braze (Currently OFF)").tap();
  // The banner of the event disappears after a second.
  await stopClock(page);
  await button(page, "서비스 이용 약관").tap();
  await page.getByRole("button", { name: "Braze [view_tos]" }).dispatchEvent("click");
  await page.clock.resume();
  await expect(visibleText(page, /^event_id: view_tos\nscreen: my_main$/)).toBeVisible();

  await openSettings(page);
  await button(page, "[*DEBUG] Amplitude (Currently ON)").tap();
  await button(page, "[*DEBUG] Amplitude Event History").tap();
  await expect(page.getByRole("listitem").first()).toContainText("created_at");
  expect(await storage(page)).toContain("view_tos");
  expect(await storage(page)).not.toContain("@veskAmplitudeNotificationsOn");
});

test("the actions in the developer tools reach their servers, and do not delete the account", async ({
  page,
  context,
  signInAs,
}) => {
  await context.grantPermissions(["clipboard-read", "clipboard-write"]);
  await signInAs("buyer");
  await openSettings(page);
  const sent = sentVariables(page);
  async function answerTo(row: string, asked: string) {
    const answer = page.waitForResponse((to) => `${to.url()} ${to.request().postData()}`.includes(asked));
    await button(page, row).tap();
    return answer;
  }

  const left = await answerTo("[*DEBUG] 모든 채팅방을 나가기", "firebaseExitEntireChatRoomWithUser");
  expect(await left.json()).not.toHaveProperty("errors");
  const erased = await answerTo("[*DEBUG] 브랜드페이 동의 기록 지우기", "userDeleteBrandPayAgreement");
  expect(await erased.json()).not.toHaveProperty("errors");
  expect(sent("userDeleteUser")).toEqual([]);
  const checked = await answerTo("CHECK IMP UID STATUS", "/iamport/payments/check");
  expect(checked.request().postDataJSON()).toEqual({ imp_uid: "imp_000000000000" });

  await button(page, "[*DEBUG] Access Token 복사하기").tap();
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toMatch(/^Bearer /);
  await keep(page, "@appReviewState", "1");
  await button(page, "인앱리뷰 로컬 기록 지우기").tap();
  await expect.poll(() => storage(page)).not.toContain("@appReviewState");

  for (const [row, alert] of [
    ["네이버 글작성 API", "업로드 완료"],
    ["네이버 카페 회원 체크", "가입 완료"],
  ] as const) {
    await button(page, row).tap();
    await answerSignIn(page, BUYER);
    await expect(visibleText(page, alert)).toBeVisible();
    await button(page, "확인").tap();
  }

  await Promise.all([page.waitForEvent("load"), button(page, "[*DEBUG] 공지사항 팝업 재노출").tap()]);
  expect(await storage(page)).toContain("@veskAccessToken");
});
