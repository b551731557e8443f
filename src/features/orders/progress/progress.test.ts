// @vitest-environment jsdom
import { expect, test } from "vitest";
import { penaltyInfoOf, whoWasPenalised, whyPenalised } from "@/features/orders/progress/penalty";
import { type Course, directSteps, inspectionSteps, normalSteps } from "@/features/orders/progress/steps";
import { trackingAddress } from "@/features/orders/progress/tracking";

const toCentre = { type: "S2I", status: "ARRIVED", company: "HANJIN", invoiceNumber: "1" } as const;
const toBuyer = { type: "I2B", status: "ON_GOING", company: "CJGLS", invoiceNumber: "2" } as const;
const sent = { type: "S2B", status: "ON_GOING", company: "CJGLS", invoiceNumber: "3" } as const;

const fakeUnpunished: Course = {
  status: "SOLD",
  deliveries: [toBuyer, toCentre],
  inspection: { status: "COMPLETED", isFake: true },
};

test.each([
  ["a fake without a penalty, for its buyer", inspectionSteps(fakeUnpunished, "buyer"), "결제 완료,,불합격"],
  ["the same for its seller", inspectionSteps(fakeUnpunished, "seller"), "결제 완료,,불합격,반송 조회,구매 확정"],
  ["a closed order without a penalty", inspectionSteps({ ...fakeUnpunished, status: "CLOSED" }, "buyer"), "거래취소"],
  ["a direct trade closed with a penalty", directSteps({ status: "CLOSED", penalty: {} }), "결제 완료"],
  ["an inspected order without a list of parcels", inspectionSteps({ status: "PAID" }, "buyer"), undefined],
  ["a plain order with two parcels", normalSteps({ status: "ON_DELIVERY", deliveries: [sent, sent] }), undefined],
])("the steps reached by %s", (_case, steps, reached) => {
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
])("the penalty %o is told to its viewer", (penalty, who, why) => {
  const info = penaltyInfoOf(penalty);
  expect([whoWasPenalised(info, "seller", "me"), whyPenalised(info)]).toEqual([who, why]);
});
