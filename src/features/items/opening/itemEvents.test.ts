// @vitest-environment jsdom
import { expect, test } from "vitest";
import { ItemDto } from "@/api/protocol/records/item";
import { tapItemThumBrazeParams, viewItemPageBrazeParams, wishItemParams } from "./itemEvents";

/**
 * Two colours are needed to show the separator: the names are joined by a comma without a space.
 */
const colors = [{ nameForKorean: "검정" }, { nameForKorean: "금색" }];

// Each row holds a label, the fields given to `ItemDto.create` and the expected part of the event.
// Properties not named in a row are not checked.
test.each<[string, Parameters<typeof ItemDto.create>[0], object]>([
  ["colours", { representativeColors: colors }, { item_color: "검정,금색" }],
  ["no colours", {}, { item_color: undefined }],
  ["a public name", { name: "플랩백", publicName: { value: "클래식 플랩백" } }, { product_name: "클래식 플랩백" }],
  ["no sub-name", { name: "플랩백" }, { product_name: "플랩백 " }],
  ["a partner's item", { isExternalItem: true }, { source: "오라델 카페" }],
  ["the shop's item", {}, { source: "베스크앱" }],
])("the event for a tap on a card reports %s", (_what, item, expected) => {
  expect(tapItemThumBrazeParams({ item: ItemDto.create(item) })).toMatchObject(expected);
});

test("the best condition, whose number is 0, is reported by name", () => {
  const item = ItemDto.create({ condition: 0 });
  // A check for truthiness would drop the 0, so the name must come from the enum's own conversion.
  expect(wishItemParams({ item }).condition).toBe("SS");
  expect(viewItemPageBrazeParams({ item })).toMatchObject({ condition: "SS", source: "베스크 앱" });
  // An empty section must leave the key out, not set it to an empty text.
  expect(viewItemPageBrazeParams({ item, section: "" })).not.toHaveProperty("section");
});
