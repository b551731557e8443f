import { expect } from "@playwright/test";
import { KEYBOARD_HEIGHT } from "../native/keyboard";
import { INSETS } from "../native/view";
import type { Rows, Scene } from "../table";

/** See operator/world/seed/orderTemplates.ts. */
const TO_SEND = "PUPAID";

async function registerInvoice({ phone, shop }: Scene) {
  await phone.tap("선택하세요.");
  await phone.tap("한진택배");
  await phone.tap(/발송 정보를 정확히/);
  await phone.tap(/안전하게 포장하여 선불/);
  const atRest = await phone.bottomOf("등록하기");
  await phone.type("- 없이 입력하세요.", "512345678901");
  expect(Math.round(atRest - (await phone.bottomOf("등록하기")))).toBeGreaterThanOrEqual(
    KEYBOARD_HEIGHT - INSETS.bottom,
  );

  await phone.tap("등록하기");
  await phone.find("운송장 번호가 등록되었습니다.");
  expect(shop.purchases.getOrThrow(TO_SEND).deliveries).toMatchObject([{ company: "HANJIN" }]);
  if (phone.device.isAndroid) await phone.pressBack();
  else await phone.tap("확인");
  await phone.waitUntilGone("운송장 번호가 등록되었습니다.");
  await phone.waitUntilGone("등록하기");
}

export const rows: Rows = {
  routes: {
    ScreenBuyInfo: { params: { purchaseId: "PUINSPECTED" }, shows: "합격" },
    ScreenSellInfo: { as: "seller", params: { purchaseId: TO_SEND }, shows: "보내실 곳" },
    ScreenMyBuy: { shows: "거래완료" },
    ScreenMySell: { as: "seller", shows: /^[1-9]\d*개의 상품/ },
  },
  bottomModals: {
    DeliveryAdd: {
      openedFrom: "ScreenSellInfo",
      taps: ["운송장 번호 등록"],
      shows: "택배사",
      field: "- 없이 입력하세요.",
      interact: registerInvoice,
    },
    StarReview: { params: { option: "buyer" }, shows: "구매가 완료 되었습니다." },
  },
};
