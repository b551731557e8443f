import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { ItemDto } from "@/api/protocol/records/item";
import {
  SearchItemParams_ItemStatus,
  SearchItemParams_OrderType,
  SearchItemParams_SearchType,
} from "@/api/protocol/records/itemSearch";
import type { FollowUpdate } from "@/state/search/follow";
import { defaultSearchParams } from "@/state/search/searchParams";
import { createLoad } from "./load";
import { emptyItemList, withPages } from "./pagedList";
import { searchItems } from "./searchItemList";

const { PUBLISHED, PAID, SOLD, CONCLUDED } = SearchItemParams_ItemStatus;

export const recentlyViewedParams = {
  ...defaultSearchParams,
  statuses: [PUBLISHED, PAID, SOLD, CONCLUDED],
  orderType: SearchItemParams_OrderType.ENTRUST,
  searchType: SearchItemParams_SearchType.RECENTLY_VIEWED,
  limit: { value: 21 },
};

export const onSetRecentlyViewItemList = createLoad({
  type: "item-list/set-recently-view-item-list",
  slice: "searchRecentlyViewItemSlice",
  fetchData: () => searchItems({ params: recentlyViewedParams }),
});

const slice = createSlice({
  name: "searchRecentlyViewItemSlice",
  initialState: emptyItemList,
  reducers: {
    addRecentlyViewItem({ data }, { payload: { item } }: PayloadAction<{ item?: ItemDto }>) {
      if (item) data.items = [item, ...withoutItem(data.items, item.id)];
    },
    followRecentlyViewItem({ data }, { payload }: PayloadAction<FollowUpdate>) {
      for (const item of data.items) if (item.id === payload.itemId) item.isFollowed = payload.isFollowed;
    },
  },
});
export const { addRecentlyViewItem, followRecentlyViewItem } = slice.actions;
export const searchRecentlyViewItemReducer = withPages(slice.reducer, { first: onSetRecentlyViewItemList });

export function withoutItem(items: ItemDto[], id: string) {
  return items.filter((item) => item.id !== id);
}
