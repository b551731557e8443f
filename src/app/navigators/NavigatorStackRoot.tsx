import { StatusBar } from "expo-status-bar";
import { memo, type PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { AnalyticsOverlay } from "@/app/navigators/debugOverlays";
import { PopupOneTimeWrapper } from "@/features/greetings/oneTime/PopupOneTimeWrapper";
import { BottomSheetPopup } from "@/features/greetings/promotion/BottomSheetPopup";
import { ScreenStack } from "@/navigation/navigators/ScreenStack";
import { rootScreens } from "@/navigation/navigators/stackScreens";
import { colors } from "@/tokens/colors";
import { PopupWrapper } from "@/ui/popup/centre/PopupWrapper";
import { PopUpConfirmWrapper } from "@/ui/popup/confirm/PopUpConfirmWrapper";
import { PopUpConfirmPickerImage } from "@/ui/popup/imageConfirm/PopUpConfirmPickerImage";
import { LoadingHost } from "@/ui/popup/LoadingHost";
import { Floors, GroundFloor } from "@/ui/popup/layer/floors";

/**
 * The outermost navigator: the tabs with all that opens over them, and the picture screens above even those. What
 * follows it lies above every screen, the last one on top. Its children draw nothing and start last.
 */
export const NavigatorStackRoot = memo(function NavigatorStackRoot({ children }: PropsWithChildren) {
  return (
    <View style={styles.root}>
      <StatusBar style="dark" />
      <Floors>
        <GroundFloor>
          <ScreenStack screens={rootScreens} screenOptions={{ headerTitleAlign: "center" }} />
        </GroundFloor>
        <AnalyticsOverlay />
        <LoadingHost />
        <BottomSheetPopup />
        <PopUpConfirmPickerImage />
        <PopUpConfirmWrapper />
        <PopupWrapper />
        <PopupOneTimeWrapper />
      </Floors>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: colors.white } });
