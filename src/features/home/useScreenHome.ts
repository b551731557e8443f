import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useMemo, useRef } from "react";
import { DiscoveryListDecksForInitRequest_Type } from "@/api/protocol/discovery";
import { onSignOut } from "@/session/signOut";
import { isMainDeck, onInitDiscoveryListDecks, onSetDiscoveryGetDeck } from "@/state/slices/homeDecks";
import { removeStackParams, setHomePagerViewCurrentFocusedPage } from "@/state/slices/interface";
import { EnumThunkApiStatus, selectDiscoveryListDecks, useAppDispatch, useAppSelector } from "@/state/store";
import type { PagedScrollHandle } from "@/ui/carousel/PagedScroll";

/** The pages of Home. */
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

  const changeFocusedPage = useCallback(
    (value: number) => void dispatch(setHomePagerViewCurrentFocusedPage({ value })),
    [dispatch],
  );

  // Reloads the main page after sign-out, because it contains the user's recently viewed items.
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
    // Home is never empty, so an empty list is a failure of the server.
    hasFailed: !isLoaded && status !== EnumThunkApiStatus.Pending,
    retry,
    changeFocusedPage,
  };
}

/** The deck id in a deep link to Home, while the screen is focused. */
function useLinkedDeck(): string | undefined {
  const isFocused = useIsFocused();
  const deepLink = useAppSelector((state) => state.stackParamsSlice.home?.deepLink);
  if (!isFocused || !(deepLink instanceof Object) || !("deckId" in deepLink)) return undefined;
  return typeof deepLink.deckId === "string" ? deepLink.deckId : undefined;
}
