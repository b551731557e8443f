import { expect, test } from "vitest";
import { commissionTexts } from "@/features/orders/seller/price/commissionTexts";

const advertised = {
  sellerCommissionRate: 7.5,
  sellerCommissionDiscountRate: 7.5,
  discountCommissionDescriptionLineResult: { key: "첫 판매" },
};

test.each([
  ["no commission", 0, 10_000, {}, null, "0원", false, undefined],
  ["a discount that the item does not show", 30_000, 10_000, {}, null, "20,000원", false, undefined],
  ["a shown discount", 30_000, 10_000, advertised, null, "30,000원", true, "20,000원"],
  ["a full discount", 30_000, 30_000, advertised, null, "30,000원", true, "무료"],
  ["a discount rate without an amount", 30_000, 0, advertised, null, "30,000원", true, undefined],
  ["a full discount and a penalty", 30_000, 30_000, advertised, {}, "30,000원", false, undefined],
])("describes the commission with %s", (_case, full, off, item, penalty, commission, isStruck, net) => {
  const sale = {
    item,
    penalty,
    sellerCommissionPrice: { amount: full },
    sellerDiscountCommissionPrice: { amount: off },
  };
  expect(commissionTexts(sale)).toEqual({ commission, isStruck, discount: net && { badge: "첫 판매", net } });
});
