import { expect, test } from "vitest";
import { createWorld } from "../localWorld";
import { confirm, refund } from "./fulfilment";
import { openSteps, takeStep } from "./orderSteps";
import { preparedOrderId, type Stage } from "./seed/orderCourses";
import { BUYER_ID } from "./seed/people";

function orderIn(stage: Stage) {
  const world = createWorld();
  return { world, buyer: world.users.need(BUYER_ID), purchase: world.purchases.need(preparedOrderId(stage)) };
}

test.each<[Stage, steps: string, order: string, item: string, stillOpen: string]>([
  ["paid", "ship parcel parcel unconfirmed settle", "SOLD", "SOLD", ""],
  ["paid", "overdue", "CLOSED", "HIDE", "penalty"],
  ["toInspect", "ship parcel parcel pass parcel", "ON_DELIVERY", "PAID", "parcel"],
  ["atInspection", "reject penalty parcel parcel", "CLOSED", "HIDE", ""],
  ["atInspection", "fake", "CLOSED", "FAKE", "penalty"],
  ["directAsked", "unanswered", "PAID", "PAID", ""],
])("an order that is '%s' takes the steps %s", (stage, steps, orderStatus, itemStatus, stillOpen) => {
  const { world, purchase } = orderIn(stage);
  for (const step of steps.split(" ")) takeStep(world, purchase, step);
  const open = openSteps(purchase).map(([name]) => name);
  expect([purchase.status, world.items.need(purchase.itemId).status, open.join()]).toEqual([
    orderStatus,
    itemStatus,
    stillOpen,
  ]);
});

test("no step is taken out of its turn, by the staff or by the buyer", () => {
  const { world, buyer, purchase } = orderIn("registered");
  expect(() => takeStep(world, purchase, "settle")).toThrow("지금 할 수 없는");
  expect(() => confirm(world, buyer, purchase.id)).toThrow("구매확정 대상 상품이 아닙니다.");
  expect(() => refund(world, buyer, purchase.id)).toThrow("취소가 불가");
});

test("a buyer may withdraw three times a day, however much was confirmed meanwhile", () => {
  const { world, buyer, purchase: arrived } = orderIn("arrived");
  confirm(world, buyer, arrived.id);
  const withdraw = (stage: Stage) =>
    refund(world, buyer, Object.assign(world.purchases.need(preparedOrderId(stage)), { paidAt: Date.now() }).id);
  for (const stage of ["paid", "toInspect", "overseas"] as const) withdraw(stage);
  expect(() => withdraw("direct")).toThrow("하루에 최대 3회");
});
