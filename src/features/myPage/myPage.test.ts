import { expect, test } from "vitest";
import { countdownText, getAlarm } from "@/features/myPage/deadline/deadlines";
import { getInviteOffer } from "@/features/myPage/profile/getInviteOffer";
import { countText, couponCountText } from "@/features/myPage/shopping/countTexts";

const DAY = 86_400_000;

test.each([
  [DAY + 7_384_000, "1일 02시간 03분 04초"],
  [309_000, "0시간 05분 09초"],
  [7_200_000, "02시간 0분 00초"],
  [DAY + 30_000, "1일 0시간 0분 30초"],
  [0, "0시간 0분 0초"],
])("%i ms before a deadline is formatted as %s", (left, text) => {
  expect(countdownText(left)).toBe(text);
});

const bought = { id: "bought" };
const sold = { id: "sold" };

test.each([
  [
    "the seller's order, even if its deadline is later",
    sold,
    bought,
    { type: "SELLER_DUE_INSERT_SHIPPING_INVOICE", purchaseId: "sold", endAt: 2 },
  ],
  [
    "the buyer's order if the other one no longer exists",
    null,
    bought,
    { type: "BUYER_DUE_PURCHASE_CONFIRM", purchaseId: "bought", endAt: 1 },
  ],
  ["nothing if both orders no longer exist", null, null, null],
])("the notice is about %s", (_, sale, purchase, shown) => {
  const alarm = getAlarm({
    buyerDuePurchaseConfirmAt: { purchase, endAt: 1 },
    sellerGetDueInsertShippingInvoiceNumberAt: { purchase: sale, endAt: 2 },
  });
  expect(alarm).toEqual(shown);
});

test.each([
  { text: "친구초대", numberOfDays: 0, days: 1, mayEnterCode: false, offer: "buttonAndTooltip" },
  { text: "친구초대", numberOfDays: 0, days: 2, mayEnterCode: true, offer: "nothing" },
  { text: "친구초대", numberOfDays: 3, days: 2, mayEnterCode: false, offer: "button" },
  { text: "코드 입력", numberOfDays: 3, days: 0, mayEnterCode: true, offer: "button" },
  { text: "코드 입력", numberOfDays: 3, days: 0, mayEnterCode: false, offer: "nothing" },
])("$text for $numberOfDays days, on day $days: $offer", ({ text, numberOfDays, days, mayEnterCode, offer }) => {
  expect(getInviteOffer({ veskTapButtonText: text, numberOfDays }, days * DAY, mayEnterCode)).toBe(offer);
});

test("counts are capped at their limits", () => {
  expect([null, 0, 1_000_000, 1_000_001].map(countText)).toEqual(["-", "0", "1,000,000", "999,999"]);
  expect([100, 101].map(couponCountText)).toEqual(["100", "99+"]);
});
