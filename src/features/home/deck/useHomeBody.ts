import { useIsFocused } from "@react-navigation/native";
import { type RefObject, useEffect, useMemo, useRef, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import type { DiscoveryGetDeckResult_Deck } from "@/api/protocol/discovery";
import type { DeckListRef } from "@/features/home/deck/DeckList";
import { homeDeckOptions } from "@/features/home/deck/DeckOptions";
import { useDeckLoad } from "@/features/home/deck/useDeckLoad";
import { doNothing } from "@/state/doNothing";
import { handleStackScrollToTop } from "@/state/shell/tabStacks";
import { useAppSelector } from "@/state/store";
import type { PagedScrollHandle } from "@/ui/carousel/PagedScroll";

export interface HomeBodyProps {
  deck: DiscoveryGetDeckResult_Deck;
  /** The page's index. */
  index: number;
  totalPagerLength: number;
  pagerViewRef: RefObject<PagedScrollHandle | null>;
}

export function useHomeBody({ deck, index, totalPagerLength, pagerViewRef }: HomeBodyProps) {
  const isFocusedPage = useAppSelector((state) => state.homePagerViewSlice.value.currentFocusedPage === index);
  const isFocusedOrAdjacent = useAppSelector(
    (state) => Math.abs(state.homePagerViewSlice.value.currentFocusedPage - index) <= 1,
  );
  const { progress, load } = useDeckLoad(deck.id);
  const isEmpty = deck.blocks.length === 0;

  useEffect(() => {
    if (isFocusedPage && isEmpty) void load();
  }, [isFocusedPage, isEmpty, load]);
  const isLoaded = !isEmpty || progress === "loaded";

  return {
    options: useMemo(() => homeDeckOptions(deck.id), [deck.id]),
    isFocusedPage,
    isFocusedOrAdjacent,
    hasFailed: !isLoaded && progress === "failed",
    isLoaded,
    load,
    ...useRefresh(load),
    ...useTabPress({ isFocusedPage, index, totalPagerLength, pagerViewRef }),
  };
}

/** Pull-to-refresh for the deck. The indicator is hidden when the user leaves the screen. */
function useRefresh(load: () => Promise<void>) {
  const isScreenFocused = useIsFocused();
  const [refreshing, setRefreshing] = useState(false);

  useEffect(() => {
    if (!isScreenFocused) setRefreshing(false);
  }, [isScreenFocused]);

  const onRefresh = async () => {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  };
  return { refreshing, onRefresh };
}

/** Pressing the active tab scrolls the page to the top, or opens the next page if it is at the top already. */
function useTabPress(page: Omit<HomeBodyProps, "deck"> & { isFocusedPage: boolean }) {
  const { isFocusedPage, index, totalPagerLength, pagerViewRef } = page;
  const homeBodyFlatListRef = useRef<DeckListRef>(null);
  const offset = useRef(0);

  useEffect(() => {
    if (!isFocusedPage) return;
    handleStackScrollToTop("home", () => {
      if (offset.current > 0) homeBodyFlatListRef.current?.scrollToOffset({ offset: 0, animated: true });
      else pagerViewRef.current?.setPage((index + 1) % totalPagerLength);
    });
    return () => handleStackScrollToTop("home", doNothing);
  }, [isFocusedPage, index, totalPagerLength, pagerViewRef]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
  };
  return { homeBodyFlatListRef, onScroll };
}
