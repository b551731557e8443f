// @vitest-environment jsdom
import { expect, test } from "vitest";
import { penaltyInfoOf, penaltyReasonText, penaltyTitle } from "@/features/orders/progress/penalty";
import { directSteps, inspectionSteps, normalSteps, type OrderProgress } from "@/features/orders/progress/steps";
import { trackingAddress } from "@/features/orders/progress/tracking";

const toCentre = { type: "S2I", status: "ARRIVED", company: "HANJIN", invoiceNumber: "1" } as const;
const toBuyer = { type: "I2B", status: "ON_GOING", company: "CJGLS", invoiceNumber: "2" } as const;
const sent = { type: "S2B", status: "ON_GOING", company: "CJGLS", invoiceNumber: "3" } as const;

const fakeUnpunished: OrderProgress = {
  status: "SOLD",
  deliveries: [toBuyer, toCentre],
  inspection: { status: "COMPLETED", isFake: true },
};

test.each([
  ["a fake item without a penalty, for the buyer", inspectionSteps(fakeUnpunished, "buyer"), "결제 완료,,불합격"],
  [
    "a fake item without a penalty, for the seller",
    inspectionSteps(fakeUnpunished, "seller"),
    "결제 완료,,불합격,반송 조회,구매 확정",
  ],
  ["a closed order without a penalty", inspectionSteps({ ...fakeUnpunished, status: "CLOSED" }, "buyer"), "거래취소"],
  ["a direct trade closed with a penalty", directSteps({ status: "CLOSED", penalty: {} }), "결제 완료"],
  ["an inspected order without deliveries", inspectionSteps({ status: "PAID" }, "buyer"), undefined],
  [
    "an order without inspection and with two deliveries",
    normalSteps({ status: "ON_DELIVERY", deliveries: [sent, sent] }),
    undefined,
  ],
])("returns the reached steps of %s", (_case, steps, reached) => {
  expect(steps?.flatMap(({ active, status = "" }) => (active ? status : [])).join()).toBe(reached);
});

const couriers = [{ type: "CJGLS", name: "CJ대한통운", isOnlyNumeric: true }] as const;

test.each([
  ["inspection", true, [toBuyer, toCentre], "CJ대한통운 2"],
  ["inspection", true, [toCentre], " 1"],
  ["normal", true, [toCentre], " "],
  ["normal", false, [sent, { ...sent, invoiceNumber: "4" }], "CJ대한통운 4"],
  ["normal", false, [{ ...sent, invoiceNumber: "5&where=x#y+z" }], "CJ대한통운 5&where=x#y+z"],
] as const)("the %s bar (inspected: %s) tracks the right parcel: %#", (bar, needInspection, deliveries, query) => {
  const { searchParams } = new URL(trackingAddress({ needInspection, deliveries }, bar, couriers));
  expect([...searchParams]).toEqual([
    ["where", "m"],
    ["query", query],
  ]);
});

test.each([
  [
    { userId: "me", amount: 0, penaltyReason: "WITHOUT_COMPONENT" },
    "페널티가 부과 되었습니다.",
    "사유: 부속품 누락을 판매글에 명시하지 않음 (최초 1회)",
  ],
  [
    { userId: "seller", amount: 100, penaltyReason: "constructor" },
    "판매자에게 페널티가 부과 되었습니다.",
    "사유: 페널티가 부과되었습니다.",
  ],
  [{ amount: 0 }, "구매자에게 페널티가 부과 되었습니다", "사유: 페널티가 부과되었습니다."],
])("describes the penalty %o", (penalty, title, reason) => {
  const info = penaltyInfoOf(penalty);
  expect([penaltyTitle(info, "seller", "me"), penaltyReasonText(info)]).toEqual([title, reason]);
});
