import { useReactiveVar } from "@apollo/client/react";
import { memo } from "react";
import { Platform } from "react-native";
import { AttributionOverlay, MarketingOverlay } from "@/app/navigators/debugOverlays";
import { FilterSheets } from "@/features/filters/FilterSheets";
import { useFrontPopup } from "@/features/greetings/front/useFrontPopup";
import { NotificationChat, NotificationInfo } from "@/features/notifications/banners/NotificationBanners";
import { ScreenStack } from "@/navigation/navigators/ScreenStack";
import { tabWrapperScreens } from "@/navigation/navigators/stackScreens";
import { useOfflineToast } from "@/navigation/navigators/useOfflineToast";
import { appStateVar } from "@/state/person/session";
import { FloatingKeyboardDismiss } from "@/ui/keyboard/FloatingKeyboardDismiss";
import { ModalBottomSheetApp } from "@/ui/popup/bottomModal/ModalBottomSheetApp";
import { DropdownBottomSheet } from "@/ui/popup/dropdownSheet/DropdownBottomSheet";
import { Floors, GroundFloor } from "@/ui/popup/layer/floors";
import { FloatingPriceInput } from "@/ui/popup/price/FloatingPriceInput";
import { InFrontHost } from "@/ui/popup/sheet/InFront";
import { StackModal } from "@/ui/popup/stack/StackModal";
import { ToastHost } from "@/ui/popup/ToastHost";

/**
 * The stack in which the app lives: the tabs, and every screen that opens over them. What follows it lies above it,
 * the last one on top.
 */
export const NavigatorStackTabWrapper = memo(function NavigatorStackTabWrapper() {
  useFrontPopup();
  useOfflineToast();

  return (
    <Floors>
      <GroundFloor>
        <ScreenStack screens={tabWrapperScreens} />
      </GroundFloor>
      <InFrontHost />
      <FilterSheets />
      <ModalBottomSheetApp />
      <DropdownBottomSheet />
      <Foreground />
      <StackModal />
      <FloatingPriceInput />
      {Platform.OS === "ios" && <FloatingKeyboardDismiss />}
    </Floors>
  );
});

/** What tells of things in passing. Android drops it while the app lies in the background. */
function Foreground() {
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
