/*
 * Drives prepared orders through sequences of steps and checks the resulting statuses, the
 * notifications and the refusals. Every case starts from a new world, so changes to one order
 * cannot affect another case.
 */
import { expect, test } from "vitest";
import { createWorld } from "../localWorld";
import { confirmPurchase, refund } from "./fulfilment";
import { availableSteps, takeStep } from "./orderSteps";
import type { Purchase } from "./purchases";
import { preparedOrderId, type Stage } from "./seed/orderTemplates";
import { BUYER_ID, SELLER_ID } from "./seed/people";

function orderIn(stage: Stage) {
  const world = createWorld();
  return {
    world,
    buyer: world.users.getOrThrow(BUYER_ID),
    purchase: world.purchases.getOrThrow(preparedOrderId(stage)),
  };
}

// The steps are names separated by spaces, and the last column lists what is still open
// afterwards, joined by commas. In the first row, the two parcel steps take the delivery from
// PENDING to ON_GOING to ARRIVED, which opens unconfirmed; that sells the item and opens settle.
test.each<[Stage, steps: string, order: string, item: string, stillOpen: string]>([
  ["paid", "ship parcel parcel unconfirmed settle", "SOLD", "SOLD", ""],
  ["paid", "overdue", "CLOSED", "HIDE", "penalty"],
  ["toInspect", "ship parcel parcel pass parcel", "ON_DELIVERY", "PAID", "parcel"],
  ["atInspection", "reject penalty parcel parcel", "CLOSED", "HIDE", ""],
  ["atInspection", "fake", "CLOSED", "FAKE", "penalty"],
  ["directAsked", "unanswered", "PAID", "PAID", ""],
])("an order in the stage '%s' after the steps '%s'", (stage, steps, orderStatus, itemStatus, stillOpen) => {
  const { world, purchase } = orderIn(stage);
  // takeStep throws if a step is not open, so this also checks that each step makes the next one
  // available.
  for (const step of steps.split(" ")) takeStep(world, purchase, step);
  const open = availableSteps(world, purchase).map(([name]) => name);
  expect([purchase.status, world.items.getOrThrow(purchase.itemId).status, open.join()]).toEqual([
    orderStatus,
    itemStatus,
    stillOpen,
  ]);
});

/**
 * Puts an order prepared as paid back to where deposit is available, since that step looks only at
 * the status.
 */
const unpaid = { status: "ACCEPTED" } as const;

test.each<[Stage, step: string, toBuyer: string, toSeller: string, changes?: Partial<Purchase>]>([
  ["paid", "deposit", "BuyerPurchasePaid", "SellerPurchasePaid", unpaid],
  ["toInspect", "deposit", "BuyerPurchasePaidWithInspection", "SellerPurchasePaidWithInspection", unpaid],
  ["toCentre", "parcel", "BuyerDeliveryS2IArrived", "SellerDeliveryS2IArrived"],
  ["atInspection", "pass", "BuyerInspectionReal", "SellerInspectionReal"],
  ["sent", "parcel", "BuyerDeliveryArrived", "SellerDelivery2BArrived"],
])("an order in the stage '%s': the step '%s' sends %s and %s", (stage, step, toBuyer, toSeller, changes) => {
  const { world, buyer, purchase } = orderIn(stage);
  Object.assign(purchase, changes);
  // Counted after the world is set up, so that the slice below holds only what the step adds.
  const before = world.notifications.size;
  takeStep(world, purchase, step);
  const notified = world.notifications.all.slice(before).map(({ userId, action }) => [userId, action]);
  // The order matters: the buyer is notified before the seller.
  expect(notified).toEqual([
    [buyer.id, toBuyer],
    [SELLER_ID, toSeller],
  ]);
});

test("refuses steps that the order's status does not allow", () => {
  const { world, buyer, purchase } = orderIn("registered");
  expect(() => takeStep(world, purchase, "settle")).toThrow("지금 할 수 없는");
  expect(() => confirmPurchase(world, buyer, purchase.id)).toThrow("구매확정 대상 상품이 아닙니다.");
  expect(() => refund(world, buyer, purchase.id)).toThrow("취소가 불가");
});

test("a buyer can cancel three purchases a day; confirmed ones do not count", () => {
  const { world, buyer, purchase: arrived } = orderIn("arrived");
  // Comes before the cancellations: if a confirmed purchase counted, the third withdrawal below
  // would already be refused.
  confirmPurchase(world, buyer, arrived.id);
  const withdraw = (stage: Stage) =>
    refund(world, buyer, Object.assign(world.purchases.getOrThrow(preparedOrderId(stage)), { paidAt: Date.now() }).id);
  // These three use up the day's allowance, each with a payment dated now so that the cancellation
  // window is still open.
  for (const stage of ["paid", "toInspect", "overseas"] as const) withdraw(stage);
  expect(() => withdraw("direct")).toThrow("하루에 최대 3회");
});
