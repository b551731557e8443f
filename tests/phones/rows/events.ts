import { expect } from "@playwright/test";
import { findOrThrow } from "../findOrThrow";
import { KEYBOARD_HEIGHT } from "../native/keyboard";
import { WINDOW } from "../native/view";
import type { Rows, Scene } from "../table";

async function followBanner({ phone }: Scene) {
  await phone.receivePush({
    notification: { title: "쿠폰이 도착했어요" },
    data: { deeplink: "vesk://my-page/coupons" },
  });
  await phone.tap("쿠폰이 도착했어요");
  await phone.find("+ 쿠폰등록");
}

async function addKeyword({ phone }: Scene) {
  await phone.type("키워드를 입력해주세요.", "까르띠에");
  await phone.pressReturn("키워드를 입력해주세요.");
  await phone.find("까르띠에 삭제");
}

async function consentToEmails({ phone, shop, me }: Scene) {
  await phone.tap("이메일");
  await phone.find(/VESK 수신 동의/);
  expect(shop.accounts.getOrThrow(me).marketing.email.isGiven).toBe(true);
}

async function checkIn({ phone }: Scene) {
  await phone.tap("출석 체크하기");
  await phone.find("포인트 지급 완료");
}

async function registerCoupon({ phone }: Scene) {
  await phone.tap("+ 쿠폰등록");
  await phone.typeLetters("예시) VESK123", "packwelcome");
  await phone.pressReturn("예시) VESK123");
  await phone.find("전체 쿠폰 5개");
}

async function enterInviteCode({ phone }: Scene) {
  await phone.type("초대코드", "WELCOME2024");
  const aboveKeyboard = await phone.bottomOf("확인");
  await phone.tap("확인");
  await phone.find("+30,000P");
  await phone.waitUntilGone("확인");
  expect(aboveKeyboard).toBeLessThanOrEqual(WINDOW.height - KEYBOARD_HEIGHT);
}

export const rows: Rows = {
  routes: {
    ScreenNotification: { shows: "정품 검수 안내", interact: followBanner },
    ScreenKeywordSetting: { shows: "에르메스 버킨", interact: addKeyword },
    MyNotiSetting: { as: "newcomer", shows: "스타일 활동 알림", interact: consentToEmails },
    ScreenLuckyDrawLanding: { shows: "응모하기", interact: ({ phone }) => phone.scroll("응모방법", 400) },
    ScreenLuckDraw: { shows: "응모하기" },
    ScreenAttendanceCampaign: {
      params: { attendanceCampaignId: "AC0000000001" },
      shows: "출석 체크하기",
      interact: checkIn,
    },
    ScreenMyPoint: { shows: "소멸예정" },
    ScreenMyCouponList: { shows: "전체 쿠폰 3개", interact: registerCoupon },
    ScreenCouponCodeRegister: { shows: "My Coupon List" },
  },
  bottomModals: {
    LuckyDrawEnd: { shows: "한남동옷장" },
    PointGuide: { shows: /^[\d,]+P$/ },
    InviteCode: {
      openedFrom: "ScreenMyPoint",
      taps: ["초대코드 입력"],
      shows: "확인",
      field: "초대코드",
      interact: enterInviteCode,
    },
    ExternalPromotion: { shows: "확인" },
  },
  stackedSheets: {
    ModalLuckyDraw: {
      openedFrom: "ScreenLuckyDrawLanding",
      taps: ["캘린더", "발표대기"],
      shows: "- 마감된 이벤트입니다 -",
    },
    LuckyKeyword: {
      arrange: (shop) =>
        Object.assign(
          findOrThrow(shop.luckyDraws, ({ keywords }) => keywords.length > 0),
          { startAt: 0 },
        ),
      openedFrom: "ScreenLuckyDrawLanding",
      taps: ["응모하기"],
      shows: "구찌 로퍼",
    },
  },
  popupBodies: {
    LuckyDrawNotice: { as: "newcomer", shows: "다음 럭키드로우 알림 받기" },
  },
};
