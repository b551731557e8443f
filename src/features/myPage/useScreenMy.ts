import { useCallback, useEffect, useRef, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { loadDirectDescription } from "@/features/directTrade/directDescription";
import { useGetDeliveryAlram } from "@/features/myPage/deadline/useGetDeliveryAlram";
import { useRefreshing } from "@/state/serverLists/useRefreshing";
import { handleStackScrollToTop } from "@/state/shell/tabStacks";
import { EnumMyTabMenuType, inviteTooltipVar, myTapMenuColorVar } from "@/state/user/myPage";
import { pause } from "@/ui/timing/pause";

const STICKY_TABS_OFFSET = 125;
const REFRESH_MS = 300;

export function useScreenMy() {
  const logEvent = useLogEvent();
  const [myTabMenu, setMyTabMenu] = useState<EnumMyTabMenuType>(EnumMyTabMenuType.MyShoppingItem);
  const scrollRef = useRef<ScrollView>(null);
  const deadline = useGetDeliveryAlram();
  const hasDeadline = deadline.inCompleteAlarm !== null;

  const scrollToTop = useCallback(() => scrollRef.current?.scrollTo({ y: 0 }), []);
  const scrollToTopWithoutAnimation = () => scrollRef.current?.scrollTo({ y: 0, animated: false });

  useEffect(() => {
    handleStackScrollToTop("my", scrollToTop);
    return () => handleStackScrollToTop("my", null);
  }, [scrollToTop]);

  useEffect(() => {
    logEvent({ event_id: EnumBrazeEventIds.view_my_main, screen: EnumAmplitudeReferral.MyMain });
    inviteTooltipVar(true);
  }, [logEvent]);

  useEffect(() => {
    if (!hasDeadline) loadDirectDescription();
  }, [hasDeadline]);

  // Each part of the page reloads itself while `refreshing` is true. The indicator does not wait for them.
  const [refreshing, onRefresh] = useRefreshing(async () => {
    await pause(REFRESH_MS);
    deadline.countDownRefetch();
    loadDirectDescription();
  });

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    myTapMenuColorVar(nativeEvent.contentOffset.y > STICKY_TABS_OFFSET);
  }

  const tabMenu = { myTabMenu, setMyTabMenu, scrollToTop, scrollToTopWithoutAnimation };
  return { myTabMenu, tabMenu, scrollRef, onScroll, refreshing, onRefresh, deadline };
}
