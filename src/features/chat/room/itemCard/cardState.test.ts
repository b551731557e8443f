import { expect, test } from "vitest";
import { cardState, type Deal } from "./cardState";

const deal = (changes: Partial<Deal>): Deal => ({
  myRole: "Buyer",
  itemStatus: "PUBLISHED",
  purchaseStatus: "NEGOTIATING",
  isPenalized: false,
  isBlocked: false,
  ...changes,
});

test.each<[Partial<Deal>, seller: string | undefined, buyer: string | undefined]>([
  [{}, "editPrice", "buy"],
  [{ itemStatus: "UNDER_REVIEW" }, "editPrice", "buy"],
  [{ purchaseStatus: "CLOSED" }, "editPrice", undefined],
  [{ itemStatus: "CONCLUDED", purchaseStatus: "ACCEPTED" }, undefined, undefined],
  [{ itemStatus: "PAID", purchaseStatus: "PAID" }, "sellInfo", "buyInfo"],
  [{ itemStatus: "SOLD", purchaseStatus: undefined }, "sellInfo", "buyInfo"],
  [{ itemStatus: "SOLD" }, undefined, undefined],
  [{ itemStatus: "SOLD_EXTERNAL", purchaseStatus: "CLOSED" }, undefined, undefined],
  [{ itemStatus: "CANCELED" }, undefined, undefined],
  [{ itemStatus: "CANCELED", isPenalized: true }, "sellInfo", "buyInfo"],
  [{ itemStatus: "FAKE" }, "sellInfo", "buyInfo"],
  [{ isBlocked: true }, "editPrice", undefined],
  [{ isBlocked: true, itemStatus: "SOLD", purchaseStatus: "SOLD" }, "sellInfo", "buyInfo"],
])("%j offers the seller %s and the buyer %s", (changes, seller, buyer) => {
  const actions = (["Seller", "Buyer", "Unknown"] as const).map(
    (myRole) => cardState(deal({ ...changes, myRole })).action,
  );
  expect(actions).toEqual([seller, buyer, undefined]);
});

test.each<[Partial<Deal>, object]>([
  [{ itemStatus: "FAKE" }, { stamp: "거래\n취소", isRejected: true, isPriceStruck: true, isDeleted: false }],
  [{ itemStatus: "CANCELED" }, { stamp: "삭제됨", isDeleted: true, isPriceStruck: false, canBeOpened: false }],
  [{ isBlocked: true }, { stamp: "삭제됨", isDeleted: true, canBeOpened: false }],
  [
    { isBlocked: true, myRole: "Seller" },
    { stamp: undefined, isDeleted: false, canBeOpened: true },
  ],
  [
    { isBlocked: true, itemStatus: "SOLD", purchaseStatus: "SOLD" },
    { stamp: "거래\n완료", isDeleted: false, canBeOpened: false },
  ],
])("%j looks like %j", (changes, look) => {
  expect(cardState(deal(changes))).toMatchObject(look);
});
