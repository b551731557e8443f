// @vitest-environment jsdom
import { expect, test } from "vitest";
import { SearchItemParams_OrderType } from "@/api/protocol/records/itemSearch";
import {
  amountToField,
  fieldToAmount,
  formatTypedPrice,
  isMinAboveMax,
  priceTitle,
} from "@/features/filters/panels/priceFields";
import { chipsOf } from "@/features/filters/sections";
import { defaultFilterData, type FilterSections } from "@/state/slices/filter";

test.each([
  { typed: ["", ""], title: "가격", amounts: [0, 0] },
  { typed: ["1000", ""], title: "1,000만원", amounts: [10_000_000, 0] },
  { typed: ["", "30만"], title: "30만원", amounts: [0, 300_000] },
  { typed: ["5", "005"], title: "5만원", amounts: [50_000, 50_000] },
  { typed: ["10", "1500"], title: "10만원~1,500만원", amounts: [100_000, 15_000_000] },
  { typed: ["0", ""], title: "0만원", amounts: [0, 0] },
])("prices typed as $typed have the title $title", ({ typed, title, amounts }) => {
  const [min = "", max = ""] = typed.map(formatTypedPrice);
  expect(isMinAboveMax(min, max)).toBe(false);
  expect(priceTitle(min, max)).toBe(title);
  expect([min, max].map(fieldToAmount)).toEqual(amounts);
  expect(amounts.map(amountToField)).toEqual([min, max].map((field) => (field === "0" ? "" : field)));
});

test("a minimum price above the maximum is detected by number, not by text", () => {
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
  ["a minimum price of 0", price(0), undefined, []],
  ["a minimum price", price(1), undefined, ["price"]],
  ["an order that is not the default", order(PRICE_AMOUNT), order(CREATED_AT), ["order"]],
  ["the default order of the list", order(ENTRUST), order(ENTRUST), []],
  [
    "the best condition, whose number is 0",
    { conditions: { buttonTitle: "SS", selectedConditions: [0] } },
    undefined,
    ["conditions"],
  ],
])("chips with a choice are highlighted: %s", (_, sections, defaults, chosen) => {
  const chips = chipsOf(sections, defaults);
  expect(chips.filter(({ isChosen }) => isChosen).map(({ option }) => option)).toEqual(chosen);
});
