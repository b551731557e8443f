import { useNavigation } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { type RefObject, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { useGoCs } from "@/features/customerChat/useGoCs";
import { handleOpenBottomWebview } from "@/navigation/links/linkVariables";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { DIDIRERUD_REGISTRATION, SHOWROOM_URL } from "@/navigation/links/webPages";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { linkNavigator } from "@/routes/linkNavigator";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";
import { useTapGuard } from "@/ui/timing/useTapGuard";

export interface ApplicationSheetProps {
  bottomSheetRef: RefObject<SheetHandle | null>;
  /** Called before the selected application method opens. */
  onPressApplyButtonCallback?: () => void;
}

type ApplicationMethod = "offline" | "online" | "bulk";

export function useApplication({ bottomSheetRef, onPressApplyButtonCallback }: ApplicationSheetProps) {
  const [selectedMethod, setSelectedMethod] = useState<ApplicationMethod>("offline");
  const { offlineBookingUrl } = useAtomValue(serverlessServiceControllerAtom);
  // Not `useFrontNavigation`, because the callback may already have left the screen.
  const { push } = linkNavigator(useNavigation());
  const { routeDeepLink } = useDeepLinkHandle();
  const goCs = useGoCs();
  const logEvent = useLogEvent();
  const guard = useTapGuard();

  const openMethod: Record<ApplicationMethod, () => void> = {
    offline: () => void routeDeepLink(offlineBookingUrl),
    online: () => whenSignedIn(() => push("ScreenCommonWebView", { path: DIDIRERUD_REGISTRATION })),
    bulk: goCs,
  };

  return {
    getOptionProps: (method: ApplicationMethod) => ({
      selected: method === selectedMethod,
      onPressItem: () => setSelectedMethod(method),
    }),

    apply: () =>
      guard(() => {
        onPressApplyButtonCallback?.();
        bottomSheetRef.current?.close();
        logEvent({ event_id: EnumBrazeEventIds.tap_consignment_sell_bottomsheet_button, type: selectedMethod });
        openMethod[selectedMethod]();
      }),

    openShowroomPage() {
      bottomSheetRef.current?.close();
      logEvent({ event_id: EnumBrazeEventIds.tap_sell_type_offline_more_info });
      handleOpenBottomWebview(SHOWROOM_URL, "베스크 쇼룸");
    },
  };
}
