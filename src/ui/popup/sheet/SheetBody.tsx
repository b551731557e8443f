import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetProps,
} from "@gorhom/bottom-sheet";
import { useEffect } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import type { PresentedSheet } from "@/ui/popup/sheet/ModalSheet";
import { useBottomSheetBackHandler } from "@/ui/popup/sheet/useBottomSheetBackHandler";
import { colors } from "@/ui/tokens/colors";

type SheetBodyProps = PresentedSheet &
  Pick<BottomSheetProps, "children" | "footerComponent"> & { maxDynamicContentSize?: number };

function Backdrop(props: BottomSheetBackdropProps) {
  return <BottomSheetBackdrop {...props} opacity={0.15} appearsOnIndex={0} disappearsOnIndex={-1} />;
}

/** The sheet itself: as high as its content up to a limit, closed by a swipe, the back key or a press beside it. */
export function SheetBody(props: SheetBodyProps) {
  const { sheet, dismiss, onGone, maxDynamicContentSize, footerComponent, children } = props;
  const { height } = useWindowDimensions();
  const { handleSheetPositionChange } = useBottomSheetBackHandler(dismiss);
  // The sheet tells of its first position only once it has come to rest.
  useEffect(() => handleSheetPositionChange(0), [handleSheetPositionChange]);

  return (
    <GestureHandlerRootView style={styles.window}>
      <BottomSheet
        ref={sheet}
        index={0}
        enableDynamicSizing
        enablePanDownToClose
        maxDynamicContentSize={maxDynamicContentSize ?? height * 0.7}
        keyboardBlurBehavior="restore"
        backgroundStyle={styles.ground}
        handleIndicatorStyle={styles.indicator}
        backdropComponent={Backdrop}
        footerComponent={footerComponent}
        onChange={handleSheetPositionChange}
        onClose={onGone}
      >
        {children}
      </BottomSheet>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" },
  ground: { borderRadius: 10, backgroundColor: colors.white },
  indicator: { backgroundColor: "transparent" },
});
