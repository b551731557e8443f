import type { Page } from "@playwright/test";
import { stopClock } from "./support/clock";
import { expect, test } from "./support/fixtures";
import { followLink, openLink } from "./support/followLink";
import { outlastTimers } from "./support/gestures";
import { button, firstVisible, goBack, tab } from "./support/locators";
import { answerRequests, holdRequests, refuseOperation } from "./support/requests";
import { expectToast } from "./support/toasts";

const banner = (page: Page, text: string) => page.getByRole("status").getByRole("button", { name: text });
const keywordField = (page: Page) => page.getByPlaceholder("키워드를 입력해주세요.");

/**
 * Call this with the clock stopped. It runs the clock only until the banner is visible, and resumes it after the tap.
 */
async function tapBanner(page: Page, text: string) {
  await expect(banner(page, text)).toBeAttached();
  await expect(async () => {
    await page.clock.runFor(100);
    expect((await banner(page, text).boundingBox())?.y).toBeGreaterThanOrEqual(0);
  }).toPass({ intervals: [100] });
  await banner(page, text).tap();
  await page.clock.resume();
}

test("a new item triggers a keyword alarm, whose banner and list entry open the item", async ({
  page,
  operator,
  signInAs,
}) => {
  // A draft of the seller. See operator/world/seed/items.ts.
  const item = { id: "IT0000000022", name: "몽테인 30" };
  await signInAs("newcomer");
  await page.clock.install();
  await openLink(page, "vesk://keyword-noti-setting");
  await keywordField(page).fill(item.name);
  await button(page, "등록").tap();
  await expect(page.getByRole("switch", { name: `${item.name} 알림` })).toBeChecked();

  await stopClock(page);
  await operator.queryAs("seller", `mutation { sellerRequestItemReview(itemId: "${item.id}") { id } }`);
  await tapBanner(page, "새 상품이 등록되었어요");
  await expect(button(page, "구매하기")).toBeVisible();

  await openLink(page, "vesk://notifications");
  await tab(page, "관심 키워드 알림").tap();
  await expect(firstVisible(page, "등록된 관심 키워드 1개")).toBeVisible();
  await page.getByRole("button", { name: "새 상품이 등록되었어요" }).tap();
  await expect(button(page, "구매하기")).toBeVisible();
});

const receivePush = (page: Page, title: string, data: object) =>
  page.request.post("/operator/push", { data: { message: { notification: { title, body: title }, data } } });

test("in an open chat, a message of another chat shows a banner that opens it, and an own message shows none", async ({
  page,
  signInAs,
}) => {
  const room = (purchaseId: string) => `UR0000000001-${purchaseId}-UR0000000002`;
  const chat = (purchaseId: string) => receivePush(page, purchaseId, { type: "CHAT", chatRoomId: room(purchaseId) });
  await signInAs("buyer");
  await page.clock.install();
  await openLink(page, `vesk://chat-room/${room("PUASKED1")}`);
  await expect(button(page, "사진 보내기")).toBeVisible();

  await stopClock(page);
  await chat("PUOVERDUE");
  await chat("PUASKED1");
  await tapBanner(page, "PUOVERDUE");
  await expect(button(page, "구매 정보 보기")).toBeVisible();
  await stopClock(page);
  await chat("PUASKED1");
  await chat("PUOVERDUE");
  await expect(banner(page, "PUASKED1")).toBeVisible();
});

test("the banner for a payment is shown with a delay, and replaces a newer banner", async ({ page, signInAs }) => {
  await signInAs("buyer");
  await page.clock.install();
  await openLink(page, "vesk://my-page/coupons");
  await expect(button(page, "전체 쿠폰 3개")).toBeVisible();
  await stopClock(page);
  await receivePush(page, "첫 소식", {});
  await tapBanner(page, "첫 소식");

  await stopClock(page);
  await receivePush(page, "결제 완료", { action: "BuyerPurchasePaidWithInspection", deeplink: "vesk://vesk-points" });
  await receivePush(page, "다른 소식", {});
  await expect(banner(page, "다른 소식")).toBeAttached();
  await page.clock.runFor(1900);
  await expect(banner(page, "결제 완료")).toHaveCount(0);
  await page.clock.runFor(200);
  await tapBanner(page, "결제 완료");
  await expect(firstVisible(page, "포인트 이용 내역")).toBeVisible();
});

test("a banner is shown above an open sheet, which closes when the banner opens its page", async ({
  page,
  signInAs,
}) => {
  await signInAs("buyer");
  await page.clock.install();
  await openLink(page, "vesk://vesk-moment");
  await button(page, "모델명").tap();
  const sheet = page.getByRole("dialog", { name: "모델명" });
  await expect(sheet).toBeVisible();

  await stopClock(page);
  await receivePush(page, "새 소식", { deeplink: "vesk://vesk-points" });
  await tapBanner(page, "새 소식");
  await expect(firstVisible(page, "포인트 이용 내역")).toBeVisible();
  await expect(sheet).toHaveCount(0);
});

test("without permission, the notification switches are disabled and a check-in explains the settings", async ({
  page,
  signInAs,
}) => {
  await signInAs("buyer");
  await page.goto("/");
  await tab(page, "나의베스크").tap();
  await button(page, "사용자 설정").tap();
  await page.evaluate(() => {
    Object.defineProperty(Notification, "permission", { value: "denied" });
    Notification.requestPermission = async () => "denied";
  });
  await button(page, "알림").tap();
  await expect(firstVisible(page, "알림을 켜주세요.")).toBeVisible();
  await expect(page.getByRole("switch", { name: "채팅 알림" })).toBeDisabled();

  await followLink(page, "vesk://attendance-campaigns/AC0000000001/participate");
  await button(page, "알림 켜기").tap();
  await expect(firstVisible(page, "브라우저의 사이트 설정에서")).toBeVisible();
  await expect(button(page, "알림 켜기")).toHaveCount(0);
  await expect(firstVisible(page, "출석 체크하기")).toBeVisible();
});

test("opening the notification list marks its entries as read and removes the dot from the bell", async ({
  page,
  signInAs,
}) => {
  await signInAs("buyer");
  await page.goto("/");
  await button(page, "알림, 새 소식 있음").tap();
  await expect(page.getByRole("button", { name: "정품 검수 안내" })).toHaveCSS(
    "background-color",
    "rgb(255, 255, 255)",
  );
  await expect(tab(page, "활동 알림")).toHaveAccessibleName("활동 알림");
  await goBack(page);
  await expect(button(page, "알림")).toBeVisible();
});

test("marking all as read is not repeated forever if the server ignores it", async ({ page, signInAs }) => {
  const result = { results: [{ notificationSetReadAllNotifications: {} }] };
  const readAlls = await answerRequests(page, "notificationSetReadAllNotifications", result);
  await signInAs("buyer");
  await openLink(page, "vesk://notifications");
  await expect.poll(readAlls).toBe(2);

  await page.getByRole("button", { name: "포인트가 적립되었어요" }).tap();
  await expect(firstVisible(page, "포인트 이용 내역")).toBeVisible();
  expect(readAlls()).toBe(2);
});

test("keywords stay if deleting them fails", async ({ page, signInAs }) => {
  await signInAs("buyer");
  await openLink(page, "vesk://keyword-noti-setting");
  await button(page, "플랩백 삭제").tap();
  await expect(firstVisible(page, "등록한 관심 키워드 2")).toBeVisible();

  const attempts = await refuseOperation(page, "notificationClearAllKeywordNotification");
  await button(page, "전체삭제").tap();
  await button(page, "확인").tap();
  await expect.poll(attempts).toBe(1);
  await keywordField(page).fill("에르메스 버킨");
  await button(page, "등록").tap();
  await expectToast(page, "이미 추가된 키워드입니다.");

  await page.unrouteAll();
  await button(page, "전체삭제").tap();
  await button(page, "확인").tap();
  await expect(firstVisible(page, "등록된 관심 키워드가 없습니다.")).toBeVisible();
});

test("the next keyword can be registered while the first one is on its way, whose answer leaves the text alone", async ({
  page,
  signInAs,
}) => {
  await signInAs("newcomer");
  await openLink(page, "vesk://keyword-noti-setting");
  const first = await holdRequests(page, "notificationRegisterKeywordNotification", 1);
  await keywordField(page).fill("까르띠에");
  await button(page, "등록").tap();
  await expect.poll(first.count).toBe(1);
  await outlastTimers(page, 1000);
  await keywordField(page).fill("러브링");
  await button(page, "등록").tap();
  await expect(firstVisible(page, "등록한 관심 키워드 1")).toBeVisible();
  await expect(keywordField(page)).toHaveValue("");

  await keywordField(page).pressSequentially("탱");
  first.release();
  await expect(firstVisible(page, "등록한 관심 키워드 2")).toBeVisible();
  await expect(keywordField(page)).toHaveValue("탱");
  await expect(keywordField(page)).toBeFocused();
});

test("a keyword that is registered late does not close the keyboard on the next page", async ({ page, signInAs }) => {
  await signInAs("newcomer");
  await openLink(page, "vesk://keyword-noti-setting");
  const registration = await holdRequests(page, "notificationRegisterKeywordNotification");
  await keywordField(page).fill("까르띠에");
  await button(page, "등록").tap();
  await expect.poll(registration.count).toBe(1);
  await goBack(page);
  await page.getByRole("link", { name: /브랜드명/ }).tap();
  const search = page.getByRole("textbox", { name: "검색어" });
  await search.pressSequentially("샤");
  registration.release();
  await expectToast(page, "관심 키워드로 등록되었습니다.");
  await expect(search).toBeFocused();
});

test("a keyword is not shown as registered after a cancelled sign-in", async ({ page }) => {
  await openLink(page, "vesk://search?queries=없는물건");
  await button(page, "관심 키워드 등록").tap();
  await expect(button(page, "네이버로 시작하기")).toBeVisible();
  await page.goBack();
  await expect(button(page, "네이버로 시작하기")).toHaveCount(0);
  await expect(button(page, "관심 키워드 등록")).toBeEnabled();
});
