import { createAsyncThunk, createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { onGetApiData, requireAnswer } from "@/api/gateway/client";
import {
  type BuyingCountBuyingItemsRequest,
  type BuyingGetItemRequest,
  type BuyingSearchBuyingItemsRequest,
  BuyingSearchBuyingItemsRequest_PurchaseStatusIn,
  type BuyingSearchBuyingItemsResult,
} from "@/api/protocol/buying";
import type { StringValue } from "@/api/protocol/records/values";
import {
  type SellingCountSellingItemsRequest,
  type SellingGetItemRequest,
  type SellingSearchSellingItemsRequest,
  SellingSearchSellingItemsRequest_ItemStatusIn,
  SellingSearchSellingItemsRequest_PurchaseStatusIn,
  type SellingSearchSellingItemsResult,
} from "@/api/protocol/selling";
import { createLoad, notLoaded, withLoad } from "./load";
import { emptyList, withPages } from "./pagedList";

type HistoryPage = { items: unknown[]; nextToken?: StringValue };

/** Also true for an empty page or a repeated token, because the server may send those at the end of a history. */
function isLast(page: HistoryPage, previous: HistoryPage) {
  return !page.nextToken || page.items.length === 0 || page.nextToken.value === previous.nextToken?.value;
}

// Bought items

function onGetBuyingSearchBuyingItems(buyingSearchBuyingItems: BuyingSearchBuyingItemsRequest) {
  return onGetApiData([{ buyingSearchBuyingItems }]);
}

function onGetBuyingGetItem(buyingGetItem: BuyingGetItemRequest) {
  return onGetApiData([{ buyingGetItem }]);
}

const buying = {
  slice: "myBuyingItemListSlice",
  fetchData: async (request: BuyingSearchBuyingItemsRequest) =>
    requireAnswer((await onGetBuyingSearchBuyingItems(request)).data.results[0], "buyingSearchBuyingItems"),
};
export const onSetMyBuyingItemList = createLoad({ type: "item-list/set-my-buying-item-list", ...buying });
export const onGetMoreBuyingItemList = createLoad({ type: "item-list/more-get-my-buying-item-list", ...buying });

/** Reloads one purchase in the list. */
export const onUpdateMyBuyingItemListItem = createAsyncThunk(
  "item-list/update-my-buying-item-list-item",
  async (request: BuyingGetItemRequest) =>
    requireAnswer((await onGetBuyingGetItem(request)).data.results[0], "buyingGetItem"),
);

const buyingSlice = createSlice({
  name: "myBuyingItemListSlice",
  initialState: emptyList<BuyingSearchBuyingItemsResult>({ items: [], totalCount: "" }),
  reducers: {},
  extraReducers: (builder) => {
    builder.addCase(onUpdateMyBuyingItemListItem.fulfilled, ({ data }, { payload }) => {
      const updated = payload.item;
      if (updated) data.items = data.items.map((row) => (row.purchaseId === updated.purchaseId ? updated : row));
    });
  },
});
export const myBuyingItemListReducer = withPages(buyingSlice.reducer, {
  first: onSetMyBuyingItemList,
  next: onGetMoreBuyingItemList,
  isLast,
});

// Items on sale and sold items

export function onGetSellingSearchSellingItems(sellingSearchSellingItems: SellingSearchSellingItemsRequest) {
  return onGetApiData([{ sellingSearchSellingItems }]);
}

function onGetSellingGetItem(sellingGetItem: SellingGetItemRequest) {
  return onGetApiData([{ sellingGetItem }]);
}

const selling = {
  slice: "mySellingItemListSlice",
  fetchData: async (request: SellingSearchSellingItemsRequest) =>
    requireAnswer((await onGetSellingSearchSellingItems(request)).data.results[0], "sellingSearchSellingItems"),
};
export const onSetMySellingItemList = createLoad({ type: "item-list/set-my-selling-item-list", ...selling });
export const onGetMoreSellingItemList = createLoad({ type: "item-list/more-get-my-selling-item-list", ...selling });

/** Reloads one item in the list. */
export const onUpdateMySellingItemListItem = createAsyncThunk(
  "item-list/update-my-selling-item-list-item",
  async (request: SellingGetItemRequest) =>
    requireAnswer((await onGetSellingGetItem(request)).data.results[0], "sellingGetItem"),
);

const sellingSlice = createSlice({
  name: "mySellingItemListSlice",
  initialState: emptyList<SellingSearchSellingItemsResult>({ items: [], totalCount: "" }),
  reducers: {
    deleteMySellingItem({ data }, { payload: { itemId } }: PayloadAction<{ itemId?: string }>) {
      if (!itemId) return;
      data.items = data.items.filter((row) => row.item?.id !== itemId);
      if (Number(data.totalCount) > 0) data.totalCount = String(Number(data.totalCount) - 1);
    },
  },
  extraReducers: (builder) => {
    builder.addCase(onUpdateMySellingItemListItem.fulfilled, ({ data }, { payload }) => {
      const updated = payload.item;
      if (updated) data.items = data.items.map((row) => (row.item?.id === updated.item?.id ? updated : row));
    });
  },
});
export const { deleteMySellingItem } = sellingSlice.actions;
export const mySellingItemListReducer = withPages(sellingSlice.reducer, {
  first: onSetMySellingItemList,
  next: onGetMoreSellingItemList,
  isLast,
});

// Counts of both lists

type CountRequests = {
  buyingCountBuyingItems: BuyingCountBuyingItemsRequest;
  sellingCountSellingItems: SellingCountSellingItemsRequest;
};

function getDefaultBuyingSellingCountsArgs(): CountRequests {
  const { CLOSED, ON_DELIVERY, PAID, SOLD } = BuyingSearchBuyingItemsRequest_PurchaseStatusIn;
  const { PURCHASE_CLOSED, PURCHASE_ON_DELIVERY, PURCHASE_PAID, PURCHASE_SOLD } =
    SellingSearchSellingItemsRequest_PurchaseStatusIn;
  const { ITEM_PUBLISHED, ITEM_PAID, ITEM_SOLD } = SellingSearchSellingItemsRequest_ItemStatusIn;
  return {
    buyingCountBuyingItems: { purchaseStatuses: [CLOSED, ON_DELIVERY, PAID, SOLD] },
    sellingCountSellingItems: {
      purchaseStatuses: [PURCHASE_CLOSED, PURCHASE_ON_DELIVERY, PURCHASE_PAID, PURCHASE_SOLD],
      itemStatuses: [ITEM_PUBLISHED, ITEM_PAID, ITEM_SOLD],
    },
  };
}

function onGetBuyingSellingCounts({ buyingCountBuyingItems, sellingCountSellingItems }: CountRequests) {
  return onGetApiData([{ buyingCountBuyingItems }, { sellingCountSellingItems }]);
}

/** A count that could not be loaded is missing, because 0 would look like a real count. */
type Counts = { [Count in keyof CountRequests]?: { totalCount: string } };

export const onSetMyBuyingSellingCount = createLoad({
  type: "my/buying-selling-count",
  slice: "myBuyingSellingCountSlice",
  fetchData: async (): Promise<Counts> => {
    const { data } = await onGetBuyingSellingCounts(getDefaultBuyingSellingCountsArgs());
    // Searches all results, because a failed count has no entry and shifts the indexes.
    return {
      buyingCountBuyingItems: data.results.find((entry) => entry.buyingCountBuyingItems)?.buyingCountBuyingItems,
      sellingCountSellingItems: data.results.find((entry) => entry.sellingCountSellingItems)?.sellingCountSellingItems,
    };
  },
});
const countSlice = createSlice({
  name: "myBuyingSellingCountSlice",
  initialState: notLoaded<Counts>({}),
  reducers: {},
});
export const myBuyingSellingCountReducer = withLoad(countSlice.reducer, onSetMyBuyingSellingCount, {
  keepDataWhileLoading: true,
  keepDataAfterFailure: true,
});
