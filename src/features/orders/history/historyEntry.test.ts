import { expect, test } from "vitest";
import { ItemDto_Status } from "@/api/protocol/records/item";
import { bannerOf } from "@/features/orders/history/historyEntry";

test.each([
  [{ closeReason: "PENALTY", transactionType: "DIRECT" }, "거래취소"],
  [{ closeReason: 1, purchaseStatus: 6 }, "거래취소"],
  [{ closeReason: "EXPIRED", purchaseStatus: "CLOSED" }, undefined],
  [{ transactionType: 1, purchaseStatus: "PAID" }, "직거래 예약"],
  [{ transactionType: "DIRECT", purchaseStatus: 5 }, "거래완료"],
  [{ transactionType: 0, purchaseStatus: 3 }, "거래완료"],
  [{ item: { status: ItemDto_Status.SOLD_EXTERNAL } }, "거래완료"],
  [{ purchaseStatus: "ACCEPTED", item: { status: ItemDto_Status.CONCLUDED } }, "구매 진행중"],
  [{ item: { status: ItemDto_Status.PUBLISHED } }, undefined],
])("shows for the entry %j the banner %s", (entry, text) => {
  expect(bannerOf(entry)?.text).toBe(text);
});
