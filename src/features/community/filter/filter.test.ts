// @vitest-environment jsdom
import { expect, test } from "vitest";
import { onSelectBrand } from "@/features/community/filter/brand/useMomentFilterBrand";
import { createChips } from "@/features/community/filter/chips";
import {
  handlePostSearchFilter,
  type PostFilter,
  postSearchFilter,
} from "@/features/community/filter/postSearchFilter";
import { BrandChanelId, BrandHermesId } from "@/features/community/service/catalogue";
import { indexBrands } from "@/features/filters/brandIndex";
import { handleMomentDesigners, PcPdDesignerVar } from "@/state/messages/community";

const emptyFilter: PostFilter = { designerIds: [], categoryIds: [], lineupIds: [], orderType: "CREATED_AT" };

test("brands are sorted by code units, and a letter has the index of its first brand", () => {
  const brands = ["자수", "corde", "Zara", "Corde", "3.1", "Alba"].map((name) => ({ id: `id-${name}`, name }));
  const { sorted, letters, letterIndices } = indexBrands(brands);
  expect(sorted.map(({ name }) => name)).toEqual(["3.1", "Alba", "Corde", "Zara", "corde", "자수"]);
  expect(letters).toEqual(["3", "A", "C", "Z", "자"]);
  expect(letterIndices).toMatchObject({ C: 2, "id-corde": 4 });
});

test("the brand row shows one second-tier brand, and selecting a brand resets the other filters", () => {
  const brand = (id: string, tier: "TIER_ONE" | "TIER_TWO") =>
    ({
      id,
      tier,
      name: id,
      idx: 1,
      type: "DESIGNER",
      status: "ACTIVE",
      nameForKorean: id,
      nameForEnglish: id,
      designerImage: null,
    }) as const;
  handleMomentDesigners([brand("B", "TIER_TWO"), brand("C", "TIER_TWO"), brand("A", "TIER_ONE")]);
  const selectAndReadRow = (id: string) => {
    onSelectBrand(id);
    return PcPdDesignerVar().flatMap((entry) => (entry.tier === "TIER_ONE" ? entry.id : []));
  };

  expect(selectAndReadRow("B")).toEqual(["All", "A", "B", "More"]);
  expect(selectAndReadRow("B")).toEqual(["All", "A", "B", "More"]);
  expect(selectAndReadRow("C")).toEqual(["All", "A", "C", "More"]);
  expect(selectAndReadRow("All")).toEqual(["All", "A", "C", "More"]);
  expect(postSearchFilter()).toMatchObject(emptyFilter);

  handlePostSearchFilter({ categoryIds: ["bag"], lineupIds: ["boy"], orderType: "VIEW_COUNT" });
  expect(selectAndReadRow("A")).toEqual(["All", "A", "C", "More"]);
  expect(postSearchFilter()).toMatchObject({ ...emptyFilter, designerIds: ["A"] });
});

test.each<[Partial<PostFilter>, string[]]>([
  [{}, ["카테고리", "모델명", "최신순"]],
  [{ designerIds: [BrandChanelId], categoryIds: ["bag"], lineupIds: ["boy"] }, ["[가방]", "[보이백]", "최신순"]],
  [{ designerIds: [BrandHermesId] }, ["카테고리", "최신순"]],
  [{ designerIds: ["other"], orderType: "LATEST_COMMENT" }, ["카테고리", "[최신 댓글 순]"]],
  [{ categoryIds: ["unknown"] }, ["[]", "모델명", "최신순"]],
])("the chips of %j are %j", (choice, labels) => {
  const chips = createChips(
    { ...emptyFilter, ...choice },
    {
      designers: [{ id: BrandChanelId }, { id: "other" }],
      categories: [{ id: "bag", name: "BAG", nameForKorean: "가방" }],
      lineups: [{ id: "boy", name: "보이백" }],
    },
  );
  expect(chips.map(({ label, isActive }) => (isActive ? `[${label}]` : label))).toEqual(labels);
});
