import { expect } from "@playwright/test";
import type { Rows, Scene } from "../table";

async function visitTabs({ phone }: Scene) {
  await phone.find(/후 자동 구매확정/);
  await phone.find("12,000 P");
  await phone.tap("스타일");
  await phone.find("글쓰기");
}

async function visitKeywords({ phone }: Scene) {
  await phone.tap("키워드");
  await phone.find("등록된 관심 키워드 3개");
}

async function managePayMethods({ phone }: Scene) {
  await phone.tap("베스크페이 관리");
  const view = await phone.webView();
  await view.requestNavigation("bankapp://register");
  expect(JSON.stringify(phone.callsOf(phone.isAndroid ? "startActivity" : "openURL"))).toContain("bankapp://register");
  await view.post({ success: false });
  await phone.find("판매자 등급");
}

async function rename({ phone, shop, me }: Scene) {
  await phone.type("아이디 입력", "collector");
  await phone.tap("저장하기");
  await phone.waitUntilGone("오라델 카페 아이디");
  expect(shop.accounts.getOrThrow(me).cafeId).toBe("collector");
}

async function openEachPopup({ phone }: Scene) {
  for (const [sample, text] of [
    ["대표 사진 썸네일 Click", "썸네일 확인하기"],
    ["분할 결제 실패 Click", "미결제"],
    ["럭키드로우 Click", "홈으로 가기"],
  ] as const) {
    await phone.tap(sample);
    await phone.find(text);
  }
}

export const rows: Rows = {
  routes: {
    ScreenMy: { shows: "VESK 포인트", interact: visitTabs },
    ScreenMyLike: { shows: "거래완료 안보기", interact: visitKeywords },
    ScreenMySetting: { shows: "판매자 등급", interact: managePayMethods },
    ScreenHaptic: { shows: "Ios / Android", interact: ({ phone }) => phone.tap("rigid") },
    ScreenPopupExample: { shows: "팝업 개선", interact: openEachPopup },
  },
  bottomModals: {
    MyProfile: { shows: "오라델 카페 아이디", field: "아이디 입력", interact: rename },
    SellerLevel: { shows: "나의 판매자 등급" },
  },
  stackedSheets: {
    Amplitude: { params: { value: { body: "screen: my_main" } }, shows: "screen: my_main" },
    Braze: { params: { value: { event_id: "tap_chat" } }, shows: "event_id: tap_chat" },
    AppsFlyerDebug: { params: { value: { eventName: "af_login" } }, shows: "eventName: af_login" },
    AmplitudeHistory: { shows: "Amplitude Event History" },
    FontCheck: { shows: "Pretendard Bold" },
  },
};
