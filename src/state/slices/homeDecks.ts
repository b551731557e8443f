import { createAsyncThunk, createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { onGetApiData, requireAnswer } from "@/api/gateway/client";
import {
  type DiscoveryGetDeckRequest,
  type DiscoveryGetDeckResult_Deck,
  DiscoveryGetDeckResult_Deck_Block_BlockType,
  DiscoveryGetDeckResult_Deck_Block_ItemGroup_Type,
  type DiscoveryListDecksForInitRequest,
  DiscoveryListDecksForInitRequest_Type,
  type DiscoveryListDecksRequest,
  type DiscoveryListDecksResult,
} from "@/api/protocol/discovery";
import type { ItemDto } from "@/api/protocol/records/item";
import { EnumThunkApiStatus } from "./apiStatus";
import { createLoad, notLoaded, withLoad } from "./load";
import { withoutItem } from "./recentlyViewed";
import { userSignedOut } from "./userSignedOut";

function onGetDiscoveryListDecksForInit(discoveryListDecksForInit: DiscoveryListDecksForInitRequest) {
  return onGetApiData([{ discoveryListDecksForInit }]);
}

function onGetDiscoveryListDecks(discoveryListDecks: DiscoveryListDecksRequest) {
  return onGetApiData([{ discoveryListDecks }]);
}

function onGetDiscoveryGetDeck(discoveryGetDeck: DiscoveryGetDeckRequest) {
  return onGetApiData([{ discoveryGetDeck }]);
}

let prefetchedDecks: ReturnType<typeof onGetDiscoveryListDecksForInit> | undefined;

/** Requests Home's decks before its first frame is rendered. `onInitDiscoveryListDecks` uses the response. */
export function prefetchHomeDecks() {
  prefetchedDecks = onGetDiscoveryListDecksForInit({ type: DiscoveryListDecksForInitRequest_Type.APP_TAB });
  // Prevents an unhandled rejection. `onInitDiscoveryListDecks` still receives the error.
  prefetchedDecks.catch(() => undefined);
}

/** Loads the decks at start. A response without decks counts as a failure, so that Home retries. */
export const onInitDiscoveryListDecks = createLoad({
  type: "deck-list/get-discovery-list-decks-for-init",
  slice: "discoveryListDecksSlice",
  fetchData: async (request: DiscoveryListDecksForInitRequest) => {
    const response = prefetchedDecks ?? onGetDiscoveryListDecksForInit(request);
    prefetchedDecks = undefined;
    return requireAnswer((await response).data.results[0], "discoveryListDecksForInit");
  },
});

const onSetDiscoveryListDecks = createAsyncThunk(
  "deck-list/set-discovery-list-decks",
  async (request: DiscoveryListDecksRequest) =>
    requireAnswer((await onGetDiscoveryListDecks(request)).data.results[0], "discoveryListDecks"),
);

/** Reloads one deck. The old one stays visible until the new one arrives. */
export const onSetDiscoveryGetDeck = createAsyncThunk(
  "deck-list/set-discovery-get-deck",
  async (request: DiscoveryGetDeckRequest) =>
    requireAnswer((await onGetDiscoveryGetDeck(request)).data.results[0], "discoveryGetDeck"),
);

const defaultDiscoveryListDecksState = notLoaded<DiscoveryListDecksResult>({ decks: [] });

const slice = createSlice({
  name: "discoveryListDecksSlice",
  initialState: defaultDiscoveryListDecksState,
  reducers: {
    updateRecentlyView({ data }, { payload: item }: PayloadAction<ItemDto | undefined>) {
      const recentlyViewed = data.decks.find(isMainDeck)?.blocks.map(getRecentlyViewed).find(Boolean);
      if (item && recentlyViewed) recentlyViewed.items = [item, ...withoutItem(recentlyViewed.items, item.id)];
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(onSetDiscoveryListDecks.fulfilled, (state, { payload }) => {
        Object.assign(state, { data: payload, error: null, status: EnumThunkApiStatus.Fulfilled });
      })
      .addCase(onSetDiscoveryGetDeck.fulfilled, ({ data }, { payload }) => {
        const index = data.decks.findIndex(({ id }) => id === payload.deck?.id);
        if (payload.deck && index >= 0) data.decks[index] = payload.deck;
      })
      .addCase(userSignedOut, ({ data }) => {
        for (const block of data.decks.flatMap(({ blocks }) => blocks)) {
          const page = block.itemGroup?.itemGroup;
          if (page) page.items = getRecentlyViewed(block) ? [] : page.items.map(withoutFollow);
        }
      });
  },
});
export const { updateRecentlyView } = slice.actions;
export const discoveryListDecksReducer = withLoad(slice.reducer, onInitDiscoveryListDecks);

export function isMainDeck({ link }: DiscoveryGetDeckResult_Deck) {
  return link?.urlLink?.value === "MAIN";
}

/** Always returns a new object, so that lists notice the change and show the page from its start. */
function withoutFollow(item: ItemDto): ItemDto {
  return { ...item, isFollowed: false };
}

function getRecentlyViewed({ type, itemGroup }: DiscoveryGetDeckResult_Deck["blocks"][number]) {
  const isGrid = type === DiscoveryGetDeckResult_Deck_Block_BlockType.GRID_ITEMS;
  const isRecentlyViewed = itemGroup?.type === DiscoveryGetDeckResult_Deck_Block_ItemGroup_Type.RECENTLY_VIEWED;
  return isGrid && isRecentlyViewed ? itemGroup.itemGroup : undefined;
}
