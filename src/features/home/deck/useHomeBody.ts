import { useIsFocused } from "@react-navigation/native";
import { type RefObject, useEffect, useMemo, useRef, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import type { DiscoveryGetDeckResult_Deck } from "@/api/protocol/discovery";
import type { DeckListRef } from "@/features/home/deck/DeckList";
import { homePlace } from "@/features/home/deck/DeckPlace";
import { useDeckLoad } from "@/features/home/deck/useDeckLoad";
import { useAskAgain } from "@/features/home/useAskAgain";
import { doNothing } from "@/state/doNothing";
import { handleStackScrollToTop } from "@/state/shell/tabStacks";
import { useAppSelector } from "@/state/store";
import type { PagedScrollHandle } from "@/ui/carousel/PagedScroll";

export interface HomeBodyProps {
  deck: DiscoveryGetDeckResult_Deck;
  /** The page's number, and how many there are. */
  index: number;
  totalPagerLength: number;
  pagerViewRef: RefObject<PagedScrollHandle | null>;
}

export function useHomeBody({ deck, index, totalPagerLength, pagerViewRef }: HomeBodyProps) {
  const isFocusedPage = useAppSelector((state) => state.homePagerViewSlice.value.currentFocusedPage === index);
  const isNear = useAppSelector((state) => Math.abs(state.homePagerViewSlice.value.currentFocusedPage - index) <= 1);
  const { progress, load } = useDeckLoad(deck.id);
  const isEmpty = deck.blocks.length === 0;

  useEffect(() => {
    if (isFocusedPage && isEmpty) void load();
  }, [isFocusedPage, isEmpty, load]);
  const isLoaded = !isEmpty || progress === "loaded";
  const isMissed = useAskAgain({ isThere: isLoaded, hasFailed: isFocusedPage && progress === "failed", ask: load });

  return {
    place: useMemo(() => homePlace(deck.id), [deck.id]),
    isFocusedPage,
    isNear,
    isMissed,
    isLoaded,
    load,
    ...useRefresh(load),
    ...useSecondTap({ isFocusedPage, index, totalPagerLength, pagerViewRef }),
  };
}

/** Pulling the page loads its deck anew. Whoever leaves the screen meanwhile does not find it still turning. */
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

/** A second tap on the tab brings the page back to its top, and from there turns to the next page. */
function useSecondTap(page: Omit<HomeBodyProps, "deck"> & { isFocusedPage: boolean }) {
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
