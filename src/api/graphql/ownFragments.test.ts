// @vitest-environment jsdom
import { readFileSync } from "node:fs";
import { buildSchema, type DocumentNode, graphql, print, validate } from "graphql";
import { expect, test, vi } from "vitest";
import graphqlClient from "./client";
import { BUYER_CREATE_PURCHASE } from "./documents/checkout";
import { USER_COMPLETE_IMAGE_UPLOAD } from "./documents/image";
import { BUYER_GET_PURCHASE, SELLER_GET_PURCHASE } from "./documents/purchase";
import { CHECK_BANNED_USER } from "./documents/seller";
import { USER_UPDATE_SHIPPING_ADDRESS } from "./documents/shippingAddress";
import { USER_GET_USER } from "./documents/user";

const ourSchema = readFileSync("schema/pd.graphql", "utf8");
/** The default service with other names for these types. */
const schema = buildSchema(ourSchema.replace(/\b(UserBanState|PaymentTxEntity|Price)\b/g, "Their$1"));
const asSent = (document: DocumentNode) => graphqlClient.documentTransform.transformDocument(document);

test("a service with another type name accepts the query, and the cache returns the response", async () => {
  const checkBannedUser = { isAvailableUserBan: true, isTargetBannedUser: false, isUserBannedTarget: true };
  vi.stubGlobal("fetch", async (_address: string, init: RequestInit) => {
    const { query: source, variables: variableValues } = JSON.parse(String(init.body));
    return Response.json(await graphql({ schema, source, variableValues, rootValue: { checkBannedUser } }));
  });
  const request = {
    query: CHECK_BANNED_USER,
    variables: { checkBannedUserInput: { userId: "US1", isChattingRoom: true } },
  };

  await graphqlClient.query(request);
  const { data } = await graphqlClient.query({ ...request, fetchPolicy: "cache-only" });
  expect(data).toMatchObject({ checkBannedUser });
});

test("an agreed fragment is sent as a fragment, without the other type names", () => {
  expect(validate(schema, asSent(BUYER_CREATE_PURCHASE))).toEqual([]);
  expect(print(asSent(BUYER_CREATE_PURCHASE))).toContain("fragment CommonPurchaseFields on PurchaseEntity");
});

test.each([
  ["ImageEntity", "bannerImages", BUYER_GET_PURCHASE],
  ["ImageEntity", "userCompleteImageUpload", USER_COMPLETE_IMAGE_UPLOAD],
  ["PurchaseEntity", "sellerGetPurchase", SELLER_GET_PURCHASE],
  ["SettlementMethodEntity", "settlementMethod", SELLER_GET_PURCHASE],
  ["ShippingAddressEntity", "shippingAddresses", USER_GET_USER],
  ["ShippingAddressEntity", "userUpdateShippingAddress", USER_UPDATE_SHIPPING_ADDRESS],
])("a service may use another name for %s in %s", (type, field, document) => {
  const twin = ourSchema.match(new RegExp(`type ${type} {[^}]*}`))?.[0].replace(type, "Twin");
  const theirs = ourSchema.replace(new RegExp(`(\\b${field}\\b.*: \\[?)${type}`), "$1Twin");

  expect(theirs).not.toBe(ourSchema);
  expect(validate(buildSchema(theirs + twin), asSent(document))).toEqual([]);
});
