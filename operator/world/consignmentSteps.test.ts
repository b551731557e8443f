/*
 * Plays sequences of steps on one consignment request and checks where it ends: the status of the
 * request, the status of its item among the shop's items, and the steps open next. Names found in
 * `sellersSteps` go through GraphQL with the seller's id, the others straight to
 * `takeConsignmentStep`, so both ways of changing a request are tested together.
 */
import type { DocumentNode } from "graphql";
import { expect, test } from "vitest";
import { REQUEST_FIRST_SETTLEMENT, REQUEST_SALES_EXTENSION } from "@/api/graphql/documents/consignment";
import { openShop } from "../graphql/testShop";
import { availableConsignmentSteps, takeConsignmentStep } from "./consignmentSteps";

const AT_THE_CENTRE = "RI0000000003";
const sellersSteps = new Map<string, DocumentNode>([
  ["agree", REQUEST_FIRST_SETTLEMENT],
  ["extend", REQUEST_SALES_EXTENSION],
]);

// The third column is undefined while the shop does not list the item: a draft exists only on the
// request until "publish", and a rejected request has no item.
test.each([
  ["pass estimate agree", "HALF_SETTLE", undefined, ["publish"]],
  ["pass estimateBuyout agree", "CONFIRM", undefined, []],
  ["pass estimateBoth agree publish", "HALF_SETTLE", "PUBLISHED", ["sell", "expire"]],
  ["pass estimate agree publish sell settle", "REST_SETTLE", "SOLD", []],
  ["pass estimate agree publish expire extend", "EXTEND", "PUBLISHED", ["sell", "expire"]],
  ["pass estimate agree publish expire extend expire extend", "EXPIRED", "HIDE", ["sendBack"]],
  ["reject sendBack", "CANCELED", undefined, []],
])("after '%s' the request is %s and its item %s", async (steps, status, inShop, next) => {
  const { world, send } = openShop();
  const request = world.consignments.getOrThrow(AT_THE_CENTRE);
  for (const step of steps.split(" ")) {
    const mutation = sellersSteps.get(step);
    if (mutation) await send(mutation, { requestedItemId: request.id }, request.sellerId);
    else takeConsignmentStep(world, request, step);
  }
  expect([request.status, world.items.get(request.item?.id)?.status]).toEqual([status, inShop]);
  expect(availableConsignmentSteps(request).map(([name]) => name)).toEqual(next);
});
