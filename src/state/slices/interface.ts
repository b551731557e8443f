import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { SearchItemParams_OrderType } from "@/api/protocol/records/itemSearch";

const { CREATED_AT, PRICE_AMOUNT, VIEW_COUNT, FOLLOW_COUNT } = SearchItemParams_OrderType;

export type SortOption = { title: string; desc: boolean; orderType: SearchItemParams_OrderType };

export const builtInSortOptions: SortOption[] = [
  { title: "최신순", desc: true, orderType: CREATED_AT },
  { title: "낮은 가격순", desc: false, orderType: PRICE_AMOUNT },
  { title: "높은 가격순", desc: true, orderType: PRICE_AMOUNT },
  { title: "조회순", desc: true, orderType: VIEW_COUNT },
  { title: "인기순", desc: true, orderType: FOLLOW_COUNT },
];

const builtInOptions: Record<string, { order: SortOption[] }> = { search: { order: builtInSortOptions } };

type FilterOptions = { filterType: string; filterOptionType: string; filterOptions: SortOption[] };

/** The sort options of the filter sheet, by filter type. */
export const filterOptionsSlice = createSlice({
  name: "filterOptionsSlice",
  initialState: builtInOptions,
  reducers: {
    setSearchFilterOption(state, { payload }: PayloadAction<FilterOptions | undefined>) {
      const options = payload && state[payload.filterType];
      if (options && payload.filterOptionType === "order") options.order = payload.filterOptions;
    },
  },
});
export const { setSearchFilterOption } = filterOptionsSlice.actions;

/** The index of Home's visible page. */
export const homePagerViewSlice = createSlice({
  name: "homePagerViewSlice",
  initialState: { value: { currentFocusedPage: 0 } },
  reducers: {
    setHomePagerViewCurrentFocusedPage(state, { payload }: PayloadAction<{ value: number } | undefined>) {
      if (payload) state.value.currentFocusedPage = payload.value;
    },
  },
});
export const { setHomePagerViewCurrentFocusedPage } = homePagerViewSlice.actions;

export const splashScreenControllerSlice = createSlice({
  name: "splashScreenControllerSlice",
  initialState: { visible: true },
  reducers: { hideSplashScreen: () => ({ visible: false }) },
});
/** @notUsedYet */
export const { hideSplashScreen } = splashScreenControllerSlice.actions;

type StackParams = Record<string, Record<string, unknown> | undefined>;
const noStackParams: StackParams = {};

/** Parameters that a link passes to the first screen of a tab. */
export const stackParamsSlice = createSlice({
  name: "stackParamsSlice",
  initialState: noStackParams,
  reducers: {
    setStackParams(
      state,
      { payload }: PayloadAction<{ stackType: string; data: Record<string, unknown> } | undefined>,
    ) {
      if (payload) state[payload.stackType] = payload.data;
    },
    removeStackParams(state, { payload }: PayloadAction<string | undefined>) {
      if (payload) delete state[payload];
    },
  },
});
export const { setStackParams, removeStackParams } = stackParamsSlice.actions;
