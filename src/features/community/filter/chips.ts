import { DEFAULT_ORDER, type PostFilter, postOrderTypeKRTable } from "@/features/community/filter/postSearchFilter";
import { BrandChanelId, BrandHermesId } from "@/features/community/service/catalogue";
import type { MomentCategoryGroup, MomentLineup } from "@/state/messages/community";

interface Catalogue {
  designers: readonly { id: string }[];
  categories: readonly Pick<MomentCategoryGroup, "id" | "name" | "nameForKorean">[];
  lineups: readonly Pick<MomentLineup, "id" | "name">[];
}

export type FilterSheet = "category" | "model" | "order";

export interface Chip {
  sheet: FilterSheet;
  label: string;
  isActive: boolean;
  /** The filter change when the chip's remove icon is pressed. Without it there is no icon. */
  removal?: Partial<PostFilter>;
}

export const removeLineBreaks = (name: string) => name.replace(/\r?\n/g, "");

function findNamedByIds<Entry extends { id: string; name: string }>(entries: readonly Entry[], ids: string[]) {
  return entries.filter(({ id, name }) => name && ids.includes(id));
}

function getSelectedCategoriesNamesByCategoryIds(categories: Catalogue["categories"], ids: string[]) {
  return findNamedByIds(categories, ids)
    .map(({ nameForKorean }) => nameForKorean)
    .join(",");
}

function getSelectedLineupsNamesByCategoryIds(lineups: Catalogue["lineups"], ids: string[]) {
  return findNamedByIds(lineups, ids)
    .map(({ name }) => name)
    .join(",");
}

function createCategoryChip({ categoryIds }: PostFilter, { categories }: Catalogue): Chip {
  if (categoryIds.length === 0) return { sheet: "category", label: "카테고리", isActive: false };
  const label = getSelectedCategoriesNamesByCategoryIds(categories, categoryIds);
  return { sheet: "category", label, isActive: true, removal: { categoryIds: [] } };
}

function createModelChip({ lineupIds }: PostFilter, { lineups }: Catalogue): Chip {
  if (lineupIds.length === 0) return { sheet: "model", label: "모델명", isActive: false };
  const label = getSelectedLineupsNamesByCategoryIds(lineups, lineupIds);
  return { sheet: "model", label, isActive: true, removal: { lineupIds: [] } };
}

function createOrderChip({ orderType }: PostFilter): Chip {
  const label = postOrderTypeKRTable.find((row) => row.orderType === orderType)?.korean ?? "";
  return { sheet: "order", label, isActive: orderType !== DEFAULT_ORDER };
}

function isModelChipShown({ designerIds: [brandId] }: PostFilter, { designers }: Catalogue): boolean {
  if (brandId === undefined) return true;
  return [BrandChanelId, BrandHermesId].includes(brandId) && designers.some(({ id }) => id === brandId);
}

/** The chips of the feed's filter row, from left to right. */
export function createChips(filter: PostFilter, catalogue: Catalogue): Chip[] {
  const modelChips = isModelChipShown(filter, catalogue) ? [createModelChip(filter, catalogue)] : [];
  return [createCategoryChip(filter, catalogue), ...modelChips, createOrderChip(filter)];
}
