// @vitest-environment jsdom
import { afterEach, expect, test, vi } from "vitest";
import graphqlClient from "@/api/graphql/client";
import { BUYER_REFUND_PURCHASE } from "@/api/graphql/documents/order";
import { type Fault, serveShop } from "@/api/graphql/shop.fixture";
import { changeOrder } from "@/features/orders/buyer/changeOrder";
import { modalVar } from "@/ui/popup/confirmPopup";
import { preparedOrderId, type Stage } from "../../../../operator/world/seed/orderCourses";
import { BUYER_ID } from "../../../../operator/world/seed/people";

afterEach(() => void vi.useRealTimers());

/** An order is "justPaid" for five minutes, in which it can be refunded. */
async function refund(stage: Stage, ...faults: [field: string, fault: Fault][]) {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "Date"], shouldAdvanceTime: true, advanceTimeDelta: 20 });
  const { world, disturb } = await serveShop(BUYER_ID);
  for (const fault of faults) disturb(...fault);
  const purchaseId = preparedOrderId(stage === "justPaid" ? "paid" : stage);
  const order = world.purchases.need(purchaseId);
  if (stage === "justPaid") order.paidAt = Date.now();
  const result = changeOrder(purchaseId, "CLOSED", () =>
    graphqlClient.mutate({ mutation: BUYER_REFUND_PURCHASE, variables: { purchaseId } }),
  ).catch(() => "refused");
  return { result, order };
}

test.each<[told: boolean | "refused", stage: Stage, ...faults: [field: string, fault: Fault][]]>([
  [true, "justPaid"],
  [true, "justPaid", ["buyerRefundPurchase", "answer lost"]],
  [false, "justPaid", ["buyerRefundPurchase", "request lost"]],
  ["refused", "paid"],
  // An earlier request has done it.
  [true, "withdrawn"],
])("what the buyer is told of a refund is %s, as the order stands: %s %s", async (told, ...given) => {
  const { result, order } = await refund(...given);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(await result).toBe(told);
  expect(order.status === "CLOSED").toBe(told === true);
});

test("while the order cannot be read, the result is called unknown", async () => {
  const { result } = await refund(
    "justPaid",
    ["buyerRefundPurchase", "answer lost"],
    ["buyerGetPurchase", "request lost"],
  );
  await vi.waitFor(() => expect(modalVar().popModal.title).toBe("처리 결과를 아직 알 수 없습니다."));
  await vi.advanceTimersByTimeAsync(2000);
  expect(await result).toBe(true);
  expect(modalVar().popModal.open).toBe(false);
});
