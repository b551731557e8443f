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
import { personLeft } from "./personLeft";
import { withoutItem } from "./recentlyViewed";

function onGetDiscoveryListDecksForInit(discoveryListDecksForInit: DiscoveryListDecksForInitRequest) {
  return onGetApiData([{ discoveryListDecksForInit }]);
}

function onGetDiscoveryListDecks(discoveryListDecks: DiscoveryListDecksRequest) {
  return onGetApiData([{ discoveryListDecks }]);
}

export function onGetDiscoveryGetDeck(discoveryGetDeck: DiscoveryGetDeckRequest) {
  return onGetApiData([{ discoveryGetDeck }]);
}

let earlyAnswer: ReturnType<typeof onGetDiscoveryListDecksForInit> | undefined;

/** Asks for Home's decks while its first frame is still being drawn. The load at start takes the answer over. */
export function askForHomeDecksEarly() {
  earlyAnswer = onGetDiscoveryListDecksForInit({ type: DiscoveryListDecksForInitRequest_Type.APP_TAB });
  // Whoever takes it over hears of a failure; until then nobody does.
  earlyAnswer.catch(() => undefined);
}

/** Loads the decks at start. A reply that holds none is a failure, so that Home asks again. */
export const onInitDiscoveryListDecks = createLoad({
  type: "deck-list/get-discovery-list-decks-for-init",
  slice: "discoveryListDecksSlice",
  ask: async (request: DiscoveryListDecksForInitRequest) => {
    const answer = earlyAnswer ?? onGetDiscoveryListDecksForInit(request);
    earlyAnswer = undefined;
    return requireAnswer((await answer).data.results[0], "discoveryListDecksForInit");
  },
});

const onSetDiscoveryListDecks = createAsyncThunk(
  "deck-list/set-discovery-list-decks",
  async (request: DiscoveryListDecksRequest) =>
    (await onGetDiscoveryListDecks(request)).data.results[0]?.discoveryListDecks,
);

/** Loads one deck anew; the old one stays on the screen until then. */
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
      const viewed = data.decks.find(isMainDeck)?.blocks.map(recentlyViewedIn).find(Boolean);
      if (item && viewed) viewed.items = [item, ...withoutItem(viewed.items, item.id)];
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(onSetDiscoveryListDecks.fulfilled, (state, { payload }) => {
        if (payload) Object.assign(state, { data: payload, error: null, status: EnumThunkApiStatus.Fulfilled });
      })
      .addCase(onSetDiscoveryGetDeck.fulfilled, ({ data }, { payload }) => {
        const place = data.decks.findIndex(({ id }) => id === payload.deck?.id);
        if (payload.deck && place >= 0) data.decks[place] = payload.deck;
      })
      .addCase(personLeft, ({ data }) => {
        for (const block of data.decks.flatMap(({ blocks }) => blocks)) {
          const page = block.itemGroup?.itemGroup;
          if (page) page.items = recentlyViewedIn(block) ? [] : page.items.map(asSeenByVisitors);
        }
      });
  },
});
export const { updateRecentlyView } = slice.actions;
export const discoveryListDecksReducer = withLoad(slice.reducer, onInitDiscoveryListDecks);

export function isMainDeck({ link }: DiscoveryGetDeckResult_Deck) {
  return link?.urlLink?.value === "MAIN";
}

/** A new record each time, so that whoever shows the page begins with it again. */
function asSeenByVisitors(item: ItemDto): ItemDto {
  return { ...item, isFollowed: false };
}

function recentlyViewedIn({ type, itemGroup }: DiscoveryGetDeckResult_Deck["blocks"][number]) {
  const isGrid = type === DiscoveryGetDeckResult_Deck_Block_BlockType.GRID_ITEMS;
  const isViewed = itemGroup?.type === DiscoveryGetDeckResult_Deck_Block_ItemGroup_Type.RECENTLY_VIEWED;
  return isGrid && isViewed ? itemGroup.itemGroup : undefined;
}
