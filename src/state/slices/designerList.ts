import { createSlice } from "@reduxjs/toolkit";
import { onGetApiData, requireAnswer } from "@/api/gateway/client";
import { DiscoveryListDesignersRequest_UsageType } from "@/api/protocol/discovery";
import type { DesignerDto } from "@/api/protocol/records/catalogue";
import { createLoad, notLoaded, withLoad } from "./load";

type Designers = {
  /** All brands. */
  designerList: { designers: DesignerDto[] };
  /** The brands that the filter shows first. */
  mainDesignerList: { designers: DesignerDto[] };
  /** The brands' first letters, sorted. */
  letters: string[];
};

function onGetDiscoveryListDesigners() {
  const { ITEM_SEARCH_FILTER, ITEM_SEARCH_FILTER_HIGHLIGHT } = DiscoveryListDesignersRequest_UsageType;
  return onGetApiData([
    { discoveryListDesigners: { usageType: ITEM_SEARCH_FILTER } },
    { discoveryListDesigners: { usageType: ITEM_SEARCH_FILTER_HIGHLIGHT } },
  ]);
}

/**
 * Takes the longer list as the list of all brands, because the response does not say which list is which. Throws if one is
 * missing, because the other could be either of them.
 */
async function loadDesigners(): Promise<Designers> {
  const { results } = (await onGetDiscoveryListDesigners()).data;
  const one = requireAnswer(results[0], "discoveryListDesigners").designers;
  const other = requireAnswer(results[1], "discoveryListDesigners").designers;
  const [all, main] = one.length > other.length ? [one, other] : [other, one];
  return { designerList: { designers: all }, mainDesignerList: { designers: main }, letters: getInitialLetters(all) };
}

function getInitialLetters(designers: DesignerDto[]) {
  const letters = designers.map(({ name }) => name.toUpperCase().charAt(0));
  return [...new Set(letters)].filter(Boolean).sort();
}

export const onSetDesignerList = createLoad({
  type: "designer-list/set-designer-list",
  slice: "designerListSlice",
  fetchData: loadDesigners,
});

const slice = createSlice({
  name: "designerListSlice",
  initialState: notLoaded<Designers>({
    designerList: { designers: [] },
    mainDesignerList: { designers: [] },
    letters: [],
  }),
  reducers: {},
});
export const designerListReducer = withLoad(slice.reducer, onSetDesignerList);
