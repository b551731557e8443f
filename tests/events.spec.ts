import { BAG, openCheckout } from "./support/buying";
import { expect, test } from "./support/fixtures";
import { openLink } from "./support/followLink";
import { pullDown, waitForRender } from "./support/gestures";
import { button, expectTab, firstVisible, radio, tab } from "./support/locators";
import { nextAnswer, refuseOperation, refuseRequests } from "./support/requests";
import { BUYER, NEWCOMER, signIn } from "./support/signIn";
import { expectNoToast, expectToast } from "./support/toasts";

const ATTENDANCE = "vesk://attendance-campaigns/AC0000000001";
const DRAW = "vesk://lucky-draw-campaign";

test("a visitor signs in, checks in on their third day and receives points", async ({ page }) => {
  await page.goto("/");
  await page.getByRole("link", { name: "출석체크" }).tap();
  await button(page, "출석 체크하기").tap();
  await signIn(page, BUYER);
  await button(page, "알림 켜기").tap();
  await expect(firstVisible(page, "3일차 출석체크가 완료 되어 포인트가 지급되었습니다.")).toBeVisible();
  await expect(button(page, "오늘 출석 완료")).toBeDisabled();
  await button(page, "홈으로 이동").tap();
  await expectTab(page, "홈");
});

test("an attendance page that failed to load reloads when pulled down, and then checks in as its link says", async ({
  page,
  signInAs,
}) => {
  await refuseOperation(page, "userGetAttendanceCampaign");
  await signInAs("newcomer");
  await openLink(page, `${ATTENDANCE}/participate`);
  await expect(firstVisible(page, "이벤트를 불러오지 못했습니다.")).toBeVisible();
  await page.unrouteAll();
  await refuseOperation(page, "userParticipateAttendanceCampaign", 1);
  await pullDown(page, 150);
  await expectToast(page, "요청을 처리하지 못했습니다.");
  await button(page, "출석 체크하기").tap();
  await expect(firstVisible(page, "1일차 출석체크 완료")).toBeVisible();
  await expect(page.getByRole("img", { name: /출석 전/ })).toHaveCount(2);
});

test("a lucky draw is entered only once after signing in, even if the entry fails", async ({ page }) => {
  const entries = await refuseRequests(page, "userParticipateLuckyDrawCampaign");
  await openLink(page, DRAW);
  await button(page, "응모하기").tap();
  await button(page, "확인").tap();
  await signIn(page, NEWCOMER);
  await expect.poll(entries).toBe(1);
  await expect(firstVisible(page, "응모하지 못했습니다.")).toBeVisible();
  await button(page, "확인").tap();
  const timer = page.getByRole("timer");
  for (const _tick of [1, 2]) await expect(timer).not.toHaveText((await timer.textContent()) ?? "");
  expect(entries()).toBe(1);

  await page.unrouteAll();
  await button(page, "응모하기").tap();
  await expect(firstVisible(page, "응모가 완료되었습니다.")).toBeVisible();
  await expect(button(page, "응모완료")).toBeDisabled();
});

test("a finished lucky draw shows its winners, even if the next one is already announced", async ({ page }) => {
  await page.request.post("/operator/lucky-draw/end");
  await openLink(page, DRAW);
  await button(page, "당첨자 확인하기").tap();
  await expect(firstVisible(page, "한남동옷장")).toBeVisible();
});

test("the calendar's notification button stays after an error, and a keyword draw needs three keywords", async ({
  page,
  signInAs,
}) => {
  await page.request.post("/operator/lucky-draw/next");
  await signInAs("newcomer");
  await openLink(page, DRAW);
  await tab(page, "캘린더").tap();
  await refuseRequests(page, "userUpsertMarketingAcceptance");
  const refused = nextAnswer(page, "userUpsertMarketing");
  await button(page, "다음 럭키드로우 알림 받기").tap();
  await refused;
  await waitForRender(page);
  await expectNoToast(page, "앱 푸시 동의");
  await page.unrouteAll();
  await button(page, "다음 럭키드로우 알림 받기").tap();
  await expectToast(page, "앱 푸시 동의");
  await expect(button(page, "다음 럭키드로우 알림 받기")).toHaveCount(0);

  await page.getByRole("button", { name: /골드 워치.*진행중/ }).tap();
  await button(page, "응모하기").tap();
  for (const name of ["샤넬 플랩백", "구찌 로퍼", "롤렉스 시계"]) {
    await expect(button(page, "관심 키워드 등록하고 응모하기")).toBeDisabled();
    await page.getByRole("checkbox", { name }).tap();
  }
  await button(page, "관심 키워드 등록하고 응모하기").tap();
  await expect(firstVisible(page, "응모가 완료되었습니다.")).toBeVisible();
  await button(page, "홈으로 가기").tap();
  await expect(tab(page, "캘린더")).toHaveCount(0);
  await expectTab(page, "홈");
});

test("a visitor from a partner signs in and receives the points of the promotion", async ({
  page,
  context,
  operator,
}) => {
  const data = { isDeferred: true, data: { deep_link_sub1: "WELCOME2024" } };
  await page.request.post("/operator/attribution-link", { data });
  // The offer of notifications opens while the promotions are being read.
  await context.addInitScript(() =>
    Object.defineProperty(Notification, "permission", { value: "default", configurable: true }),
  );
  await operator.setNetworkFault({ path: "appServerlessData", delay: 2000 });
  await page.goto("/");
  await expect(button(page, "혜택 알림 켜기")).toBeVisible();
  await expect(button(page, "확인")).toBeVisible();
  await button(page, "닫기").last().tap();
  await button(page, "확인").tap();
  await signIn(page, NEWCOMER);
  await expect(firstVisible(page, "WELCOME2024")).toBeVisible();

  const field = page.getByRole("textbox", { name: "초대코드 입력" });
  await field.fill("WRONG!");
  await expect(field).toHaveValue("WRONG");
  await button(page, "확인").tap();
  await expect(firstVisible(page, "유효하지 않은 초대코드입니다.")).toBeVisible();
  await field.fill("WELCOME2024");
  await button(page, "확인").tap();
  await expect(firstVisible(page, "+30,000P")).toBeVisible();
  await expect(firstVisible(page, /^30,000P$/)).toBeVisible();
  await expect(button(page, "초대코드 입력")).toHaveCount(0);
});

test("a points balance that fails to load is not shown as a number", async ({ page, signInAs }) => {
  await refuseRequests(page, "userGetPayablePointAmount");
  await signInAs("buyer");
  await openLink(page, "vesk://vesk-points");
  await expect(firstVisible(page, "소멸예정")).toBeVisible();
  await expect(page.getByText(/^[\d,]+P$/)).toHaveCount(0);
});

test("a registered coupon code lowers the price in the checkout", async ({ page, signInAs }) => {
  await signInAs("newcomer");
  await openLink(page, "vesk://my-page/coupons?couponCode=unknown&openCouponCodeRegister=true");
  await button(page, "등록").tap();
  await expect(firstVisible(page, "존재하지 않는 쿠폰 코드입니다.")).toBeVisible();
  const field = page.getByRole("textbox", { name: "쿠폰 등록" });
  await field.fill("thank you");
  await expect(firstVisible(page, "영문 대소문자와 숫자만 입력 가능합니다.")).toBeVisible();
  await field.fill("thankyou");
  await button(page, "등록").tap();
  await expect(button(page, "전체 쿠폰 1개")).toBeVisible();

  await openCheckout(page, BAG);
  await expect(firstVisible(page, "815,930원")).toBeVisible();
});

test("a downloaded coupon stays in the list of downloadable coupons", async ({ page, signInAs }) => {
  await signInAs("buyer");
  await openLink(page, "vesk://my-page/coupons");
  await button(page, "전체 쿠폰 3개").tap();
  await radio(page, "다운로드 가능 쿠폰").tap();
  await page.getByRole("button", { name: /받기$/ }).tap();
  await expectToast(page, "쿠폰을 받았습니다.");
  await expect(page.getByRole("button", { name: /받기$/ })).toHaveCount(0);
  await expect(firstVisible(page, "안심구매 수수료 50% 할인")).toBeVisible();
});
