// @vitest-environment jsdom
import { beforeEach, expect, test } from "vitest";
import { explainRefusedPayment } from "@/features/checkout/pay/explainRefusedPayment";
import type { PayOrder } from "@/features/checkout/pay/payOptions";
import { modalStack } from "@/ui/overlay/modalStack/modalStack";
import { closePopup, popupVar } from "@/ui/overlay/popup/centerPopup";

const PURCHASE = "PU0000000001";
const ACCOUNT_UNKNOWN = "환불 계좌를 조회 할 수 없습니다.";

const card: Omit<PayOrder, "payType"> = { paymentMethod: "IAMPORT_CARD", promotionCardList: [] };

beforeEach(() => {
  closePopup();
  modalStack({ stack: [], action: null });
});

test.each<[PayOrder["payType"], { title?: string; alert: string }, object]>([
  ["VirtualBank", { title: "오류", alert: "조회 실패" }, { title: ACCOUNT_UNKNOWN }],
  ["VirtualBank", { alert: "조회 실패" }, { title: ACCOUNT_UNKNOWN }],
  ["General", { title: "오류", alert: "한도 초과" }, { title: "오류", subTitle: "한도 초과" }],
  ["General", { alert: "직거래 상품입니다." }, { title: "", subTitle: "직거래 상품입니다." }],
])("explains that %s was refused with %o", (payType, message, popup) => {
  explainRefusedPayment({ errors: [{ message }] }, { payType, ...card }, PURCHASE);
  expect(popupVar().payload).toMatchObject({ open: true, ...popup });
});

test("offers sign-in after an expired session, and does not blame the refund account", () => {
  const message = { title: "다시 로그인해주세요.", code: "ACCESS_TOKEN_REVISION_UNMATCHED" };
  explainRefusedPayment({ errors: [{ message }] }, { payType: "VirtualBank", ...card }, PURCHASE);
  expect(modalStack().stack).toMatchObject([{ category: "Login" }]);
  expect(popupVar().payload.open).toBe(false);
});
