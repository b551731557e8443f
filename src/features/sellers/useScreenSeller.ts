import { useReactiveVar } from "@apollo/client/react";
import { useAtomValue } from "jotai";
import { useEffect, useRef, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { readBanState, useCheckBanState } from "@/features/chat/banState";
import { showInTradePopup } from "@/features/chat/report/showInTradePopup";
import { useSellingUserQuery } from "@/features/sellers/useSellingUserQuery";
import { EnumMyType } from "@/routes/sellerTabs";
import { useRouteParam } from "@/routes/useRouteParam";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { userVar } from "@/state/user/session";
import { handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const STYLE_TAB = 1;
/** The scroll position from which the nickname in the profile is no longer visible. */
const TITLE_OFFSET = 35;

export function useScreenSeller(sellerId: string) {
  const { screen, initialTab } = useRouteParam("ScreenSeller");
  const logEvent = useLogEvent();
  const watchScreen = useWatchScreen();
  const { data: profile } = useSellingUserQuery({ sellerId });
  const [isScrolled, setIsScrolled] = useState(false);
  const [isReportOpen, setIsReportOpen] = useState(false);
  const { isUserBan, isSellerBan } = useBanState(sellerId);
  const isOwn = useReactiveVar(userVar)?.id === sellerId;
  const isOradelSeller = useAtomValue(serverlessServiceControllerAtom).oradelSellerIds?.includes(sellerId);

  const logView = useStableCallback(() =>
    logEvent({ event_id: EnumBrazeEventIds.ViewSellerPage, peer_id: sellerId, screen }),
  );
  useEffect(() => void logView(), [logView]);

  async function openBlockReport() {
    const isStillInFront = watchScreen();
    const state = await readBanState(sellerId).catch((error) => showFailureToast(error));
    if (!state || !isStillInFront()) return;
    if (!state.isAvailableUserBan) return showInTradePopup();
    setIsReportOpen(true);
    logEvent({ event_id: EnumBrazeEventIds.TapBlock, peer_id: sellerId, screen });
  }

  function onIndexChange(index: number) {
    if (index !== STYLE_TAB) return;
    logEvent({ event_id: EnumBrazeEventIds.TapMenuMomentList, screen: EnumAmplitudeReferral.SellerPage });
  }

  return {
    title: isScrolled ? profile?.seller?.seller?.nickname : "",
    isGone: sellerId === "" || profile === null,
    openMenu: isOradelSeller || isOwn ? undefined : () => handleOpenBottomModal("Report", openBlockReport, sellerId),
    isUserBan,
    isSellerBan,
    report: { open: isReportOpen, setter: setIsReportOpen },
    tabs: {
      initialIndex: initialTab === EnumMyType.Moment ? STYLE_TAB : 0,
      onIndexChange,
      mark: { offset: TITLE_OFFSET, onPassed: setIsScrolled },
    },
  };
}

/** Fetches the block state again when the user signs in, because it depends on the user. */
function useBanState(sellerId: string) {
  const userId = useReactiveVar(userVar)?.id;
  const lastUserId = useRef(userId);
  useEffect(() => {
    if (sellerId && userId !== lastUserId.current) readBanState(sellerId).catch(() => undefined);
    lastUserId.current = userId;
  }, [sellerId, userId]);
  return useCheckBanState(sellerId);
}
