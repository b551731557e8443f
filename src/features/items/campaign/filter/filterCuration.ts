import { makeVar } from "@apollo/client/cache";
import type { ItemConditionEnum } from "@/api/graphql/enums";

/** The orders that the filter offers: what is shown is what is kept. */
export const EnumFilterBrandEndSort = {
  CreatedAtDesc: "최신순",
  PriceAmountAsc: "낮은 가격순",
  PriceAmountDesc: "높은 가격순",
  ViewCountDesc: "조회순",
  LikeCountDesc: "인기순",
  RecommendationScore: "추천순",
  Basic: "베스크 추천순",
} as const;
export type EnumFilterBrandEndSort = (typeof EnumFilterBrandEndSort)[keyof typeof EnumFilterBrandEndSort];

/** What is applied. */
export interface CurationSnapshot {
  sort: EnumFilterBrandEndSort;
  selectedConditions: readonly ItemConditionEnum[];
  /** In units of 10,000 won. */
  priceLow: number | null;
  priceHigh: number | null;
  /** By id, in the order in which they were picked. */
  selectedDesigners: readonly { id: string; name: string }[];
}

export const defaultSnapshot: CurationSnapshot = {
  sort: EnumFilterBrandEndSort.Basic,
  selectedConditions: [],
  priceLow: null,
  priceHigh: null,
  selectedDesigners: [],
};

/** The filter of the campaign section on screen. */
export const filterCuration = makeVar({ snapshot: defaultSnapshot });

export function applyCurationFilter(choice: Partial<CurationSnapshot>) {
  filterCuration({ snapshot: { ...filterCuration().snapshot, ...choice } });
}

export function resetCurationFilter() {
  filterCuration({ snapshot: defaultSnapshot });
}
