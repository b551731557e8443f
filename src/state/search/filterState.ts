import type { ResultOf } from "gql.tada";
import type { USER_LIST_COLORS } from "@/api/graphql/documents/color";
import type { GET_MAIN_DESIGNERS } from "@/api/graphql/documents/designer";
import type { ItemConditionEnum, TransactionTypeEnum } from "@/api/graphql/enums";

export type FilterDesigner = ResultOf<typeof GET_MAIN_DESIGNERS>["userListMainDesigners"][number];
export type FilterColor = ResultOf<typeof USER_LIST_COLORS>["userListColors"][number];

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

/** Where in the brand panel a brand was pressed last. The other list then moves to it. */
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

/** What the panels edit, and what counts only once it is applied. */
export interface Selection {
  /** By id, in the order in which they were picked. */
  selectedDesignerIds: Readonly<Record<string, FilterDesigner>>;
  /** The same brands, as the cards of the main brands look them up. */
  selectedMainDesignerIds: Readonly<Record<string, FilterDesigner>>;
  selectedConditions: typeof defaultSelectedConditions;
  /** In units of 10,000 won. */
  priceLow: number | null;
  priceHigh: number | null;
  selectedColorFilterArray: readonly FilterColor[];
  selectorTransactionType: readonly TransactionTypeEnum[];
}

/** Where the lists of the brand panel stand. A new time moves them there once more. */
interface BrandPlace {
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

/** What the chips say of what is applied. A chip without a title says what it is for. */
export const noTitles = {
  selectorTitleBrand: "",
  selectorTitlePrice: "",
  selectorTitleCondition: "",
  selectorTitleSort: "",
  selectorTitleColor: "",
  selectorTitleTransactionType: "",
};
export type Titles = typeof noTitles;

interface Choices extends Selection, BrandPlace {
  sort: EnumFilterBrandEndSort;
}

/** What is applied. One that was begun after a reset holds only what has been applied since. */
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

/** The filter of one list. Nothing in it is changed in place, so its parts can be shared. */
export interface FilterState extends Choices, Titles {
  snapshot: Snapshot | null;
  letters: readonly string[];
  firstLetter: string;
  /** For each initial and each brand's id, its row in the list of all brands. */
  letterIndices: Readonly<Record<string, number>>;
}

export const defaultFilter: FilterState = {
  ...defaultSnapshot,
  ...noTitles,
  snapshot: null,
  letters: [],
  firstLetter: "",
  letterIndices: {},
};
