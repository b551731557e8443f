import type { ResultOf } from "gql.tada";
import type { USER_LIST_COLORS } from "@/api/graphql/documents/color";
import type { GET_MAIN_DESIGNERS } from "@/api/graphql/documents/designer";
import type { ItemConditionEnum, TransactionTypeEnum } from "@/api/graphql/enums";

export type FilterDesigner = ResultOf<typeof GET_MAIN_DESIGNERS>["userListMainDesigners"][number];
export type FilterColor = ResultOf<typeof USER_LIST_COLORS>["userListColors"][number];

/** The sort options. Their values are the labels on the screen. */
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

/** The list of the brand panel in which a brand was last pressed. The other list then scrolls to the same brand. */
export enum EnumLastClickedFilterList {
  None = 0,
  MainDesignerList = 1,
  DesignerList = 2,
}

export const defaultSelectedConditions: Readonly<Record<ItemConditionEnum, boolean>> = {
  A: false,
  B: false,
  C: false,
  D: false,
  S: false,
  SS: false,
  UNKNOWN: false,
  V: false,
};

/** The selection in the panels. It has no effect until it is applied. */
export interface Selection {
  /** By id, in the order of selection. */
  selectedDesignerIds: Readonly<Record<string, FilterDesigner>>;
  /** The same brands, for the cards of the main brands. */
  selectedMainDesignerIds: Readonly<Record<string, FilterDesigner>>;
  selectedConditions: typeof defaultSelectedConditions;
  /** In units of 10,000 won. */
  priceLow: number | null;
  priceHigh: number | null;
  selectedColorFilterArray: readonly FilterColor[];
  selectorTransactionType: readonly TransactionTypeEnum[];
}

/** The scroll positions of the lists in the brand panel. A new time scrolls to the same position again. */
interface BrandListPosition {
  letter: string;
  letterSelectedAt: number;
  mainDesigner: string | null;
  mainDesignerSelectedAt: number;
  lastClickedFilterList: EnumLastClickedFilterList;
}

export const emptySelection: Selection = {
  selectedDesignerIds: {},
  selectedMainDesignerIds: {},
  selectedConditions: defaultSelectedConditions,
  priceLow: null,
  priceHigh: null,
  selectedColorFilterArray: [],
  selectorTransactionType: [],
};

/** The chips' titles for the applied filter. A chip with an empty title shows its default label. */
export const emptyTitles = {
  selectorTitleBrand: "",
  selectorTitlePrice: "",
  selectorTitleCondition: "",
  selectorTitleSort: "",
  selectorTitleColor: "",
  selectorTitleTransactionType: "",
};
export type Titles = typeof emptyTitles;

interface Choices extends Selection, BrandListPosition {
  sort: EnumFilterBrandEndSort;
}

/** The applied filter. After a reset, it has only the fields that were applied since. */
export type Snapshot = Partial<Choices>;

export const defaultSnapshot: Choices = {
  ...emptySelection,
  sort: EnumFilterBrandEndSort.CreatedAtDesc,
  letter: "A",
  letterSelectedAt: 0,
  mainDesigner: null,
  mainDesignerSelectedAt: 0,
  lastClickedFilterList: EnumLastClickedFilterList.None,
};

/** The filter of one list. Immutable, so that its parts can be shared. */
export interface FilterState extends Choices, Titles {
  snapshot: Snapshot | null;
  letters: readonly string[];
  firstLetter: string;
  /** The row index in the list of all brands, by first letter and by brand id. */
  letterIndices: Readonly<Record<string, number>>;
}

export const defaultFilter: FilterState = {
  ...defaultSnapshot,
  ...emptyTitles,
  snapshot: null,
  letters: [],
  firstLetter: "",
  letterIndices: {},
};
