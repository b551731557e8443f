// @vitest-environment jsdom
import { expect, test } from "vitest";
import { SearchItemParams_OrderType } from "@/api/protocol/records/itemSearch";
import { amountOf, isMinAboveMax, priceField, priceTitle, typedPrice } from "@/features/filters/panels/priceFields";
import { chipsOf } from "@/features/filters/sections";
import { defaultFilterData, type FilterSections } from "@/state/slices/filter";

test.each([
  { typed: ["", ""], title: "가격", amounts: [0, 0] },
  { typed: ["1000", ""], title: "1,000만원", amounts: [10_000_000, 0] },
  { typed: ["", "30만"], title: "30만원", amounts: [0, 300_000] },
  { typed: ["5", "005"], title: "5만원", amounts: [50_000, 50_000] },
  { typed: ["10", "1500"], title: "10만원~1,500만원", amounts: [100_000, 15_000_000] },
  { typed: ["0", ""], title: "0만원", amounts: [0, 0] },
])("prices typed as $typed read $title", ({ typed, title, amounts }) => {
  const [least = "", most = ""] = typed.map(typedPrice);
  expect(isMinAboveMax(least, most)).toBe(false);
  expect(priceTitle(least, most)).toBe(title);
  expect([least, most].map(amountOf)).toEqual(amounts);
  expect(amounts.map(priceField)).toEqual([least, most].map((field) => (field === "0" ? "" : field)));
});

test("a lowest price above the highest one is refused, by value and not by its letters", () => {
  expect(isMinAboveMax("10", "5")).toBe(true);
  expect(isMinAboveMax("9", "1,000")).toBe(false);
  expect(isMinAboveMax("10", "")).toBe(false);
});

const { CREATED_AT, ENTRUST, PRICE_AMOUNT } = SearchItemParams_OrderType;
const order = (selectedOrderType: SearchItemParams_OrderType) => ({ order: { buttonTitle: "", selectedOrderType } });
const price = (amount: number) => ({
  price: { buttonTitle: "0만원", selectedMinPriceAmount: { amount, currency: 0 as const } },
});

test.each<[string, FilterSections, FilterSections | undefined, string[]]>([
  ["nothing", defaultFilterData, undefined, []],
  ["a lowest price of 0", price(0), undefined, []],
  ["a lowest price", price(1), undefined, ["price"]],
  ["another order", order(PRICE_AMOUNT), order(CREATED_AT), ["order"]],
  ["the order that the server prefers", order(ENTRUST), order(ENTRUST), []],
  [
    "the best grade, which is number 0",
    { conditions: { buttonTitle: "SS", selectedConditions: [0] } },
    undefined,
    ["conditions"],
  ],
])("chips know what is chosen: %s", (_, sections, standard, chosen) => {
  const chips = chipsOf(sections, standard);
  expect(chips.filter(({ isChosen }) => isChosen).map(({ option }) => option)).toEqual(chosen);
});
