// @vitest-environment jsdom
import { afterEach, expect, test, vi } from "vitest";
import graphqlClient from "@/api/graphql/client";
import { BUYER_REFUND_PURCHASE } from "@/api/graphql/documents/order";
import { type Fault, startShop } from "@/api/graphql/shop.fixture";
import { changeOrder } from "@/features/orders/buyer/changeOrder";
import { watchVar } from "@/state/watchVar";
import { toastVar } from "@/ui/overlay/toast/toast";
import { preparedOrderId, type Stage } from "../../../../operator/world/seed/orderTemplates";
import { BUYER_ID } from "../../../../operator/world/seed/people";

afterEach(() => void vi.useRealTimers());

/** An order can be refunded only while it is "justPaid", which lasts five minutes. */
async function refund(stage: Stage, ...faults: [field: string, fault: Fault][]) {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "Date"], shouldAdvanceTime: true, advanceTimeDelta: 20 });
  const { world, injectFault } = await startShop(BUYER_ID);
  for (const fault of faults) injectFault(...fault);
  const purchaseId = preparedOrderId(stage === "justPaid" ? "paid" : stage);
  const order = world.purchases.getOrThrow(purchaseId);
  if (stage === "justPaid") order.paidAt = Date.now();
  const result = changeOrder(purchaseId, "CLOSED", () =>
    graphqlClient.mutate({ mutation: BUYER_REFUND_PURCHASE, variables: { purchaseId } }),
  ).catch(() => "refused");
  return { result, order };
}

test.each<[expected: boolean | "refused", stage: Stage, ...faults: [field: string, fault: Fault][]]>([
  [true, "justPaid"],
  [true, "justPaid", ["buyerRefundPurchase", "answer lost"]],
  [false, "justPaid", ["buyerRefundPurchase", "request lost"]],
  ["refused", "paid"],
  // An earlier request has already refunded it.
  [true, "withdrawn"],
])("returns %s for the refund of an order that is '%s', after the fault %s", async (expected, ...args) => {
  const { result, order } = await refund(...args);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(await result).toBe(expected);
  expect(order.status === "CLOSED").toBe(expected === true);
});

test("says once that the result is unknown, and finds it out however late the network is back", async () => {
  const toasts: string[] = [];
  const stop = watchVar(toastVar, () => void toasts.push(toastVar().text));
  const { result } = await refund(
    "justPaid",
    ["buyerRefundPurchase", "answer lost"],
    ["buyerGetPurchase", "request lost"],
  );
  await vi.waitFor(() => expect(toasts).toHaveLength(2));
  const online = fetch;
  vi.stubGlobal("fetch", () => Promise.reject(new TypeError("Network request failed")));
  await vi.advanceTimersByTimeAsync(60 * 60_000);
  vi.stubGlobal("fetch", online);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(await result).toBe(true);
  expect(toasts).toEqual([
    expect.stringContaining("확인하고 있습니다"),
    expect.stringContaining("아직 알 수 없습니다"),
  ]);
  stop();
});
