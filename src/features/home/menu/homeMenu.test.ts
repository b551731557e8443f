import { expect, test } from "vitest";
import { DiscoveryGetDeckResult_Deck } from "@/api/protocol/discovery";
import { hasNews, homeMenuOf } from "@/features/home/menu/homeMenu";

test("links have no page index", () => {
  const menu = homeMenuOf([
    DiscoveryGetDeckResult_Deck.create({ id: "a" }),
    DiscoveryGetDeckResult_Deck.create({ id: "b", link: { deepLink: { value: "vesk://faq" } } }),
    DiscoveryGetDeckResult_Deck.create({ id: "c", link: { deepLink: { value: "" } } }),
  ]);
  expect(menu.map(({ id, index, deepLink }) => [id, index, deepLink])).toEqual([
    ["a", 0, undefined],
    ["b", -1, "vesk://faq"],
    ["c", 1, undefined],
  ]);
});

test.each([
  ["no deck was ever seen", 5, null, false],
  ["the deck was never seen", 5, {}, true],
  ["it was seen before", 5, { a: 4 }, true],
  ["it was seen after the news", 5, { a: 5 }, false],
  ["it has no news", 0, {}, false],
])("the dot when %s", (_when, highlightAt, seen, isShown) => {
  expect(hasNews({ id: "a", name: "", index: 0, nameTag: "", highlightAt }, seen)).toBe(isShown);
});
