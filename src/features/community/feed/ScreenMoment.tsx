import { useReactiveVar } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumScreenNames } from "@/config/screenNames";
import { FloatingButtonWrite } from "@/features/community/feed/FloatingButtonWrite";
import { MomentItemList } from "@/features/community/feed/MomentItemList";
import { MomentFilterBrand } from "@/features/community/filter/brand/MomentFilterBrand";
import { loadMomentUserLevel } from "@/features/community/service/permissions";
import { useLatestMomentListHooks } from "@/features/community/sync/useLatestMomentListHooks";
import { useRouteParam } from "@/routes/useRouteParam";
import { userVar } from "@/state/user/session";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";

/** The community's feed. */
export function ScreenMoment() {
  const params = useRouteParam("ScreenMoment");
  const { goBack } = useLatestMomentListHooks();
  useFeedVisit();

  return (
    <VeskRootView>
      <HeaderCommon borderNone title={params?.title || "구매 리뷰"} leftAction={goBack} />
      <MomentFilterBrand />
      <MomentItemList />
      <FloatingButtonWrite screen={EnumScreenNames.ScreenMoment} />
    </VeskRootView>
  );
}

function useFeedVisit() {
  const isFocused = useIsFocused();
  const userId = useReactiveVar(userVar)?.id;
  const logEvent = useLogEvent();

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again when another user signs in
  useEffect(() => {
    if (!isFocused) return;
    logEvent({ event_id: EnumBrazeEventIds.ViewMomentMain });
    void loadMomentUserLevel();
  }, [isFocused, userId, logEvent]);
}
