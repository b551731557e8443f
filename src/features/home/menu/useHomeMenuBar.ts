import { useIsFocused } from "@react-navigation/native";
import { type RefObject, useCallback, useEffect, useMemo } from "react";
import { EnumAppsFlyerEventIds } from "@/analytics/attributionEvents";
import { useAppsFlyerLogEvent } from "@/analytics/useAppsFlyerLogEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { toRoutableDeepLink } from "@/features/home/blocks/toRoutableDeepLink";
import { type HomeMenuEntry, homeMenuOf } from "@/features/home/menu/homeMenu";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { onSetHomeMenuHighlights } from "@/state/slices/homeMenuHighlights";
import { setHomePagerViewCurrentFocusedPage } from "@/state/slices/interface";
import { selectDiscoveryListDecks, selectHomePagerView, useAppDispatch, useAppSelector } from "@/state/store";
import type { PagedScrollHandle } from "@/ui/carousel/PagedScroll";

export function useHomeMenuBar(pagerViewRef: RefObject<PagedScrollHandle | null>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { routeDeepLink } = useDeepLinkHandle();
  const logEvent = useLogEvent<string>();
  const logAppsFlyerEvent = useAppsFlyerLogEvent();
  const { decks } = useAppSelector(selectDiscoveryListDecks()).data;
  const { currentFocusedPage } = useAppSelector(selectHomePagerView()).value;

  const homeMenu = useMemo(() => homeMenuOf(decks), [decks]);
  const current = homeMenu.find(({ index }) => index === currentFocusedPage);

  const markAsSeen = useCallback(
    ({ id, highlightAt }: HomeMenuEntry) => void dispatch(onSetHomeMenuHighlights({ key: id, highlightAt })),
    [dispatch],
  );
  useEffect(() => {
    if (current) markAsSeen(current);
  }, [current, markAsSeen]);
  useEffect(() => {
    if (isFocused && current) logAppsFlyerEvent(EnumAppsFlyerEventIds.ViewHomeTab, { tab: current.name });
  }, [isFocused, current, logAppsFlyerEvent]);

  const onPressMenu = useCallback(
    async (entry: HomeMenuEntry) => {
      if (entry.nameTag) logEvent({ event_id: entry.nameTag, screen: EnumAmplitudeReferral.HomeMain });
      if (entry.deepLink) {
        markAsSeen(entry);
        await routeDeepLink(toRoutableDeepLink(entry.deepLink));
        return;
      }
      dispatch(setHomePagerViewCurrentFocusedPage({ value: entry.index }));
      pagerViewRef.current?.setPage(entry.index);
    },
    [dispatch, logEvent, markAsSeen, pagerViewRef, routeDeepLink],
  );

  return { homeMenu, current, onPressMenu };
}
