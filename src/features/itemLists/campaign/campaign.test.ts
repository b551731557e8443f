// @vitest-environment jsdom
import { expect, test } from "vitest";
import type { CampaignSection } from "@/api/graphql/documents/campaignSection";
import { defaultSelectedConditions } from "@/state/search/filterState";
import { isNewInSection, sectionInfoOf } from "./sectionInfo";
import { campaignFilter } from "./useFilter";

test.each([
  [0, 50, null, 500_000],
  [1500, null, 15_000_000, null],
  [30, 30, 300_000, 300_000],
  [30, 10, null, null],
])("prices from %s to %s", (priceLow, priceHigh, minimumPriceAmount, maximumPriceAmount) => {
  expect(campaignFilter({ priceLow, priceHigh }, false).priceAmount).toEqual({
    minimumPriceAmount,
    maximumPriceAmount,
  });
});

test.each([
  [undefined, false, "ACCURACY", true],
  ["베스크 추천순", true, "CREATED_AT", true],
  ["최신순", false, "CREATED_AT", true],
  ["낮은 가격순", true, "PRICE_AMOUNT", false],
] as const)("order %s, new arrivals: %s", (order, isNewIn, sort, isDesc) => {
  expect(campaignFilter({ sort: order }, isNewIn)).toMatchObject({ sort, isDesc });
});

test("conditions are sent in alphabetical order", () => {
  const selectedConditions = { ...defaultSelectedConditions, V: true, SS: true, A: true };
  expect(campaignFilter({ selectedConditions }, false).conditionArray).toEqual(["A", "SS", "V"]);
});

const text = (content: string, fontHexColor: string) => ({ content, fontHexColor, fontType: "PRETENDARD" }) as const;

test.each<[string, Partial<CampaignSection>, string | undefined, string | undefined]>([
  ["its title", {}, "제목", "#111"],
  ["its subtitle when the title is empty", { title: text("", "#111") }, "부제", "#999"],
  ["its seller", { seller: { id: "UR1", nickname: "한남동옷장" } }, "한남동옷장", "#111"],
  ["nothing without a title", { title: null }, undefined, undefined],
  ["nothing without a subtitle", { subTitle: null }, undefined, undefined],
])("the title of a section is %s", (_what, given, title, fontColor) => {
  const section = { id: "CS1", nameTag: null, description: null, seller: null };
  const info = sectionInfoOf({ ...section, title: text("제목", "#111"), subTitle: text("부제", "#999"), ...given });
  expect(info).toMatchObject({ title, fontColor });
});

test("new arrivals are recognised by the general tag and by the tag in the build settings", () => {
  expect(["new_in", "CSNEWARRIVAL", "seller_pick", "", null].map(isNewInSection)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});
