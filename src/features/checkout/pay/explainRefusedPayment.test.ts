// @vitest-environment jsdom
import { beforeEach, expect, test } from "vitest";
import { explainRefusedPayment } from "@/features/checkout/pay/explainRefusedPayment";
import type { PayOrder } from "@/features/checkout/pay/payOptions";
import {
  handleSetPurchaseData,
  handleVisibleVirtualBankModal,
  type Purchase,
  visibleVirtualBankModalVar,
} from "@/state/buying/checkout";
import { modalStack } from "@/ui/overlay/modalStack/modalStack";
import { closePopup, closerOf, popupVar } from "@/ui/overlay/popup/centerPopup";

const purchase = { id: "PU0000000001", item: { name: "카드지갑" } } as Purchase;
const card: Omit<PayOrder, "payType"> = { paymentMethod: "IAMPORT_CARD", promotionCardList: [] };

beforeEach(() => {
  closePopup();
  handleVisibleVirtualBankModal(false);
  handleSetPurchaseData(purchase);
  modalStack({ stack: [], action: null });
});

test.each<[PayOrder["payType"], title: string, alert: string, opensAccountForm: boolean]>([
  ["VirtualBank", "환불 계좌를 확인해 주세요.", "은행이 맞지 않습니다.", true],
  ["VirtualBank", "", "계좌번호를 조회할 수 없습니다.", true],
  ["VirtualBank", "오류", "예금주명이 일치하지 않습니다.", true],
  ["VirtualBank", "오류", "은행을 다시 선택해 주세요.", true],
  ["VirtualBank", "구매할 수 없는 상품입니다.", "다른 회원이 결제하고 있는 상품입니다.", false],
  ["VirtualBank", "오류", "가상계좌를 발급할 수 없습니다.", false],
  ["VirtualBank", "오류", "은행 서비스 시간이 아닙니다.", false],
  ["VirtualBank", "점검 중인 은행입니다.", "잠시 후 다시 시도해 주세요.", false],
  ["VirtualBank", "오류", "계좌를 조회할 수 없습니다.\n은행에 장애가 있습니다.", false],
  ["General", "오류", "계좌 잔액이 부족합니다.", false],
])("explains a refusal of %s in the server's words: %s %s", (payType, title, alert, opensAccountForm) => {
  explainRefusedPayment({ errors: [{ message: { title, alert } }] }, { payType, ...card }, purchase, true);
  const { payload } = popupVar();
  expect(payload).toMatchObject({ open: true, title, subTitle: alert });
  payload.action?.(closerOf(payload));
  expect([popupVar().payload.open, visibleVirtualBankModalVar().modalOpen]).toEqual([false, opensAccountForm]);
});

test("offers sign-in after an expired session, and does not blame the refund account", () => {
  const message = { title: "다시 로그인해주세요.", code: "ACCESS_TOKEN_REVISION_UNMATCHED" };
  explainRefusedPayment({ errors: [{ message }] }, { payType: "VirtualBank", ...card }, purchase, true);
  expect(modalStack().stack).toMatchObject([{ category: "Login" }]);
  expect(popupVar().payload.open).toBe(false);
});
