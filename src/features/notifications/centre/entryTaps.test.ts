// @vitest-environment jsdom
import { expect, test } from "vitest";
import { type NotificationDto, NotificationDto_ViewType } from "@/api/protocol/records/notification";
import { destinationOf, notiTypeOf } from "@/features/notifications/centre/entryTaps";

const { ACTIVITY, KEYWORD, TRANSACTION, CHAT } = NotificationDto_ViewType;
const entry = (fields: Partial<NotificationDto>): NotificationDto => ({
  id: "NO1",
  viewType: ACTIVITY,
  status: 0,
  action: "",
  itemId: "",
  title: "새 상품",
  body: "",
  images: [],
  imageUrl: "",
  registeredAt: 0,
  ...fields,
});

test.each([
  [{ deepLink: { value: "vesk://items/IT1" } }, { item: { id: "IT1", campaign: "새 상품" } }],
  [{ deepLink: { value: "vesk://purchases/PU1" } }, { link: "vesk://purchases/PU1" }],
  [{ deepLink: { value: "vesk://rejected-items/IT1" } }, { link: "vesk://rejected-items/IT1" }],
  [{ viewType: KEYWORD, deepLink: { value: "" } }, { link: "" }],
  [{ viewType: KEYWORD, itemId: "IT2" }, { item: { id: "IT2" } }],
  [{ viewType: KEYWORD }, { item: { id: "NO1" } }],
  [{ itemId: "IT2" }, undefined],
])("a tap on the notification %j opens %j", (fields, destination) => {
  expect({ destination: destinationOf(entry(fields)) }).toMatchObject({ destination });
});

test.each([
  [KEYWORD, "", "keyword_item"],
  [ACTIVITY, "BuyerFollowItemPriceCut", "wish_price_down"],
  [ACTIVITY, "BuyerPurchasePaid", undefined],
  [TRANSACTION, "", "buy"],
  [TRANSACTION, "sellerPurchasePaid", "sell"],
  [TRANSACTION, "BuyerNotifyPenaltyRewardVeskPointCreated", "penalty"],
  [TRANSACTION, "UserPenalty", undefined],
  [CHAT, "BuyerPurchasePaid", undefined],
])("a tap on type %i with the action '%s' is logged as %s", (viewType, action, type) => {
  expect(notiTypeOf(entry({ viewType, action }))).toBe(type);
});
