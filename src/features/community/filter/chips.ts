import { DEFAULT_ORDER, type PostChoice, postOrderTypeKRTable } from "@/features/community/filter/postSearchFilter";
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
  /** What its remove mark does to the filter. */
  removal?: Partial<PostChoice>;
}

export const onOneLine = (name: string) => name.replace(/\r?\n/g, "");

function chosen<Entry extends { id: string; name: string }>(entries: readonly Entry[], ids: string[]) {
  return entries.filter(({ id, name }) => name && ids.includes(id));
}

function getSelectedCategoriesNamesByCategoryIds(categories: Catalogue["categories"], ids: string[]) {
  return chosen(categories, ids)
    .map(({ nameForKorean }) => nameForKorean)
    .join(",");
}

function getSelectedLineupsNamesByCategoryIds(lineups: Catalogue["lineups"], ids: string[]) {
  return chosen(lineups, ids)
    .map(({ name }) => name)
    .join(",");
}

function categoryChip({ categoryIds }: PostChoice, { categories }: Catalogue): Chip {
  if (categoryIds.length === 0) return { sheet: "category", label: "카테고리", isActive: false };
  const label = getSelectedCategoriesNamesByCategoryIds(categories, categoryIds);
  return { sheet: "category", label, isActive: true, removal: { categoryIds: [] } };
}

function modelChip({ lineupIds }: PostChoice, { lineups }: Catalogue): Chip {
  if (lineupIds.length === 0) return { sheet: "model", label: "모델명", isActive: false };
  const label = getSelectedLineupsNamesByCategoryIds(lineups, lineupIds);
  return { sheet: "model", label, isActive: true, removal: { lineupIds: [] } };
}

function orderChip({ orderType }: PostChoice): Chip {
  const label = postOrderTypeKRTable.find((row) => row.orderType === orderType)?.korean ?? "";
  return { sheet: "order", label, isActive: orderType !== DEFAULT_ORDER };
}

function offersModels({ designerIds: [brandId] }: PostChoice, { designers }: Catalogue): boolean {
  if (brandId === undefined) return true;
  return [BrandChanelId, BrandHermesId].includes(brandId) && designers.some(({ id }) => id === brandId);
}

/** The chips of the feed's filter row, from left to right. */
export function chipsOf(choice: PostChoice, catalogue: Catalogue): Chip[] {
  const models = offersModels(choice, catalogue) ? [modelChip(choice, catalogue)] : [];
  return [categoryChip(choice, catalogue), ...models, orderChip(choice)];
}
