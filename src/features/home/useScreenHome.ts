import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useMemo, useRef } from "react";
import { DiscoveryListDecksForInitRequest_Type } from "@/api/protocol/discovery";
import { useAskAgain } from "@/features/home/useAskAgain";
import { onSignOut } from "@/session/signOut";
import { isMainDeck, onInitDiscoveryListDecks, onSetDiscoveryGetDeck } from "@/state/slices/homeDecks";
import { removeStackParams, setHomePagerViewCurrentFocusedPage } from "@/state/slices/interface";
import { EnumThunkApiStatus, selectDiscoveryListDecks, useAppDispatch, useAppSelector } from "@/state/store";
import type { PagedScrollHandle } from "@/ui/carousel/PagedScroll";

/** The pages of Home. As long as they cannot be had, they are asked for again. */
export function useScreenHome() {
  const dispatch = useAppDispatch();
  const pagerViewRef = useRef<PagedScrollHandle>(null);
  const { data, status } = useAppSelector(selectDiscoveryListDecks());

  const loopingPageDeck = useMemo(() => data.decks.filter(({ link }) => !link?.deepLink?.value), [data.decks]);
  const retry = useCallback(
    () => void dispatch(onInitDiscoveryListDecks({ type: DiscoveryListDecksForInitRequest_Type.APP_TAB })),
    [dispatch],
  );
  const isLoaded = data.decks.length > 0;
  const isMissed = useAskAgain({ isThere: isLoaded, hasFailed: status === EnumThunkApiStatus.Rejected, ask: retry });

  const changeFocusedPage = useCallback(
    (value: number) => void dispatch(setHomePagerViewCurrentFocusedPage({ value })),
    [dispatch],
  );

  // A visitor's main page has no recently viewed items.
  const mainDeckId = data.decks.find(isMainDeck)?.id;
  useEffect(() => {
    if (!mainDeckId) return;
    return onSignOut(() => void dispatch(onSetDiscoveryGetDeck({ deckId: mainDeckId })));
  }, [mainDeckId, dispatch]);

  const linkedDeckId = useLinkedDeck();
  useEffect(() => {
    if (!linkedDeckId || loopingPageDeck.length === 0) return;
    dispatch(removeStackParams("home"));
    const page = loopingPageDeck.findIndex(({ id }) => id === linkedDeckId);
    if (page >= 0) pagerViewRef.current?.setPage(page);
  }, [linkedDeckId, loopingPageDeck, dispatch]);

  return {
    loopingPageDeck,
    pagerViewRef,
    isLoaded,
    isMissed,
    retry,
    changeFocusedPage,
  };
}

/** The deck that a link to Home names, once the screen is in front. */
function useLinkedDeck(): string | undefined {
  const isFocused = useIsFocused();
  const deepLink = useAppSelector((state) => state.stackParamsSlice.home?.deepLink);
  if (!isFocused || !(deepLink instanceof Object) || !("deckId" in deepLink)) return undefined;
  return typeof deepLink.deckId === "string" ? deepLink.deckId : undefined;
}
