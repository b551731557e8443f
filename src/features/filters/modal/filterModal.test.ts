// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from "vitest";
import type { EventProperties } from "@/analytics/logEvent";
import { EnumFilterCategory as Category, EnumFilterTarget, filterModalVar } from "@/state/search/filterModals";
import {
  defaultFilter,
  defaultSelectedConditions,
  EnumLastClickedFilterList,
  type FilterColor,
  type FilterDesigner,
  type FilterState,
} from "@/state/search/filterState";
import { toastVar } from "@/ui/overlay/toast/toast";
import { indexBrands } from "../brandIndex";
import { applyShownPanel } from "./apply";
import { appliedSelection, defaultSortOf, withBrandToggled, withSort } from "./changes";
import { changeFilter, filterCuration, filterSearch } from "./filterTargets";

const target = EnumFilterTarget.Search;
const brand = (name: string): FilterDesigner => ({
  id: `DG${name}`,
  name,
  localizedName: "",
  bannerImages: [],
  iconImages: [],
});
const color = (type: FilterColor["type"], nameForKorean: string, position: number): FilterColor => ({
  type,
  nameForKorean,
  position,
  rColor: 0,
  gColor: 0,
  bColor: 0,
});

function apply(category: Category, working: Partial<FilterState> = {}) {
  const logEvent = vi.fn<(event: EventProperties) => void>();
  changeFilter(target, () => working);
  filterModalVar({ open: true, target, category });
  applyShownPanel(logEvent);
  return logEvent.mock.calls[0]?.[0];
}

beforeEach(() => void filterSearch(defaultFilter));

test.each([
  [30, null, "30만원 이상"],
  [null, 1500, "1,500만원 이하"],
  [100, 100, "100만원"],
  [0, 50, "0만원~50만원"],
  [0, 0, ""],
  [null, null, ""],
])("prices from %s to %s are applied as %j", (priceLow, priceHigh, title) => {
  apply(Category.Price, { priceLow, priceHigh });
  expect(filterSearch()).toMatchObject({ selectorTitlePrice: title, snapshot: { priceLow, priceHigh } });
  expect(filterModalVar().open).toBe(false);
});

test.each([10, 0])("a minimum price of 50 with a maximum of %i is refused, and the modal stays open", (priceHigh) => {
  apply(Category.Price, { priceLow: 50, priceHigh });
  expect(toastVar().text).toBe("최소금액이 최대금액보다 높습니다.");
  expect(filterSearch().snapshot).toBeNull();
  expect(filterModalVar().open).toBe(true);
});

test("brands are listed alphabetically, and a second press deselects a brand", () => {
  for (const name of ["PRADA", "DIOR", "GUCCI", "CELINE", "DIOR"]) {
    changeFilter(target, (current) => withBrandToggled(current, brand(name), EnumLastClickedFilterList.DesignerList));
  }
  expect(apply(Category.Brand)).toMatchObject({ screen: "search_page", designer: ["CELINE", "GUCCI", "PRADA"] });
  expect(filterSearch()).toMatchObject({ selectorTitleBrand: "CELINE 외 2개", mainDesigner: null });
  expect(Object.keys(filterSearch().snapshot?.selectedDesignerIds ?? {})).toEqual(["DGPRADA", "DGGUCCI", "DGCELINE"]);
});

test("colours are applied in the order of their positions", () => {
  const [gold, white] = [color("GOLD", "골드", 3), color("WHITE", "화이트", 1)];
  expect(apply(Category.Color, { selectedColorFilterArray: [gold, white] })).toMatchObject({ color: "화이트,골드" });
  expect(filterSearch()).toMatchObject({
    selectorTitleColor: "화이트 외 1개",
    selectedColorFilterArray: [white, gold],
  });
});

test.each([
  [["DIRECT", "DELIVERY"], "택배거래 외 1개", "택배거래와 직거래,택배거래"],
  [["CONSIGNMENT", "DIRECT"], "택배거래+직거래 외 1개", "바로배송,택배거래와 직거래"],
  [["CONSIGNMENT"], "바로 배송", "바로배송"],
  [[], "", "-"],
] as const)("the transaction types %j", (selectorTransactionType, title, purchaseType) => {
  expect(apply(Category.TransactionType, { selectorTransactionType })).toMatchObject({
    purchase_type_filter: purchaseType,
  });
  expect(filterSearch().selectorTitleTransactionType).toBe(title);
});

test("only the open panel is applied, and closing discards the rest", () => {
  const selectedConditions = { ...defaultSelectedConditions, A: true, SS: true };
  apply(Category.Condition, { selectedConditions, priceLow: 30, selectorTransactionType: ["DIRECT"] });
  changeFilter(target, appliedSelection);
  expect(filterSearch()).toMatchObject({
    selectorTitleCondition: "SS, A",
    selectedConditions,
    priceLow: null,
    selectorTransactionType: [],
  });
});

test.each([
  [EnumFilterTarget.Curation, false, "베스크 추천순", ""],
  [EnumFilterTarget.Curation, false, "최신순", "최신순"],
  [EnumFilterTarget.Curation, true, "최신순", ""],
  [EnumFilterTarget.Search, false, "최신순", ""],
] as const)("target %i with newIn=%s: the order %s has the title %j", (list, newIn, sort, selectorTitleSort) => {
  expect(withSort(defaultFilter, sort, defaultSortOf(list, newIn))).toEqual({
    sort,
    snapshot: { sort },
    selectorTitleSort,
  });
});

test("the target `None` cannot change the curation list's filter", () => {
  changeFilter(EnumFilterTarget.None, () => ({ priceLow: 5 }));
  expect(filterCuration().priceLow).toBeNull();
});

test("each initial has the index of its first brand, also if a name starts with a lower-case letter", () => {
  const { sorted, letters, letterIndices } = indexBrands(["agnes b.", "CHLOE", "", "CELINE", "AMI"].map(brand));
  expect(sorted.map(({ name }) => name)).toEqual(["", "AMI", "CELINE", "CHLOE", "agnes b."]);
  expect(letters).toEqual(["A", "C"]);
  expect(letterIndices).toMatchObject({ A: 1, C: 2, DGCHLOE: 3 });
});
