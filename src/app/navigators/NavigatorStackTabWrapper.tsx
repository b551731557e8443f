import { useReactiveVar } from "@apollo/client/react";
import { memo } from "react";
import { Platform } from "react-native";
import { AttributionOverlay, MarketingOverlay } from "@/app/navigators/debugOverlays";
import { FilterSheets } from "@/features/filters/FilterSheets";
import { NotificationChat, NotificationInfo } from "@/features/notifications/banners/NotificationBanners";
import { useFrontPopup } from "@/features/startupPopups/front/useFrontPopup";
import { ScreenStack } from "@/navigation/navigators/ScreenStack";
import { tabWrapperScreens } from "@/navigation/navigators/stackScreens";
import { useOfflineToast } from "@/navigation/navigators/useOfflineToast";
import { appStateVar } from "@/state/user/session";
import { FloatingKeyboardDismiss } from "@/ui/keyboard/FloatingKeyboardDismiss";
import { ModalBottomSheetApp } from "@/ui/overlay/bottomModal/ModalBottomSheetApp";
import { DropdownBottomSheet } from "@/ui/overlay/dropdown/DropdownBottomSheet";
import { LayerStack, PageLayer } from "@/ui/overlay/layer/LayerStack";
import { StackModal } from "@/ui/overlay/modalStack/StackModal";
import { FloatingPriceInput } from "@/ui/overlay/price/FloatingPriceInput";
import { AboveScreensHost } from "@/ui/overlay/sheet/AboveScreens";
import { ToastHost } from "@/ui/overlay/toast/ToastHost";

/**
 * The stack of the tabs and of the screens that open over them. The components after the screen stack are shown above
 * it, the last one on top.
 */
export const NavigatorStackTabWrapper = memo(function NavigatorStackTabWrapper() {
  useFrontPopup();
  useOfflineToast();

  return (
    <LayerStack>
      <PageLayer>
        <ScreenStack screens={tabWrapperScreens} />
      </PageLayer>
      <AboveScreensHost />
      <FilterSheets />
      <ModalBottomSheetApp />
      <DropdownBottomSheet />
      <ForegroundNotices />
      <StackModal />
      <FloatingPriceInput />
      {Platform.OS === "ios" && <FloatingKeyboardDismiss />}
    </LayerStack>
  );
});

/** Notifications and toasts. Android removes them while the app is in the background. */
function ForegroundNotices() {
  const isActive = useReactiveVar(appStateVar) === "active";
  if (Platform.OS === "android" && !isActive) return null;
  return (
    <>
      <NotificationChat />
      <NotificationInfo />
      <MarketingOverlay />
      <AttributionOverlay />
      <ToastHost />
    </>
  );
}
