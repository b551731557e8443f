import BottomSheet, { type BottomSheetBackdropProps, type BottomSheetProps } from "@gorhom/bottom-sheet";
import { useLayoutEffect } from "react";
import { Pressable, StyleSheet, useWindowDimensions } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { colors } from "@/tokens/colors";
import { CoveringLayer } from "@/ui/popup/layer/CoveringLayer";
import { useIsOpening } from "@/ui/popup/layer/useIsOpening";
import type { PresentedSheet } from "@/ui/popup/sheet/sheetHandle";
import { unnamedSheet } from "@/ui/popup/sheet/unnamedSheet";
import { useBottomSheetBackHandler } from "@/ui/popup/sheet/useBottomSheetBackHandler";

type SheetBodyProps = PresentedSheet &
  Pick<BottomSheetProps, "children" | "footerComponent"> & { maxDynamicContentSize?: number };

function Backdrop({ animatedIndex, style }: BottomSheetBackdropProps) {
  const appearance = useAnimatedStyle(() => ({ opacity: 1 + Math.min(animatedIndex.value, 0) }));
  return <Animated.View style={[style, styles.dim, appearance]} />;
}

/** The sheet itself: as high as its content up to a limit, closed by a swipe, the back key or a press beside it. */
export function SheetBody(props: SheetBodyProps) {
  const { sheet, dismiss, onMove, onGone, maxDynamicContentSize, footerComponent, children } = props;
  const { height } = useWindowDimensions();
  const isOpening = useIsOpening();
  const { handleSheetPositionChange } = useBottomSheetBackHandler(dismiss);
  // The sheet tells of its first position only once it has come to rest.
  useLayoutEffect(() => handleSheetPositionChange(0), [handleSheetPositionChange]);

  return (
    <CoveringLayer label="메뉴">
      <GestureHandlerRootView style={StyleSheet.absoluteFill}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          disabled={isOpening}
          onPress={dismiss}
        />
        <BottomSheet
          ref={sheet}
          {...unnamedSheet}
          index={0}
          enableDynamicSizing
          enablePanDownToClose
          maxDynamicContentSize={maxDynamicContentSize ?? height * 0.7}
          keyboardBlurBehavior="restore"
          backgroundStyle={styles.ground}
          handleIndicatorStyle={styles.indicator}
          backdropComponent={Backdrop}
          footerComponent={footerComponent}
          onAnimate={(_from, to) => onMove(to)}
          onChange={handleSheetPositionChange}
          onClose={onGone}
        >
          {children}
        </BottomSheet>
      </GestureHandlerRootView>
    </CoveringLayer>
  );
}

const styles = StyleSheet.create({
  dim: { backgroundColor: "rgba(0, 0, 0, 0.15)", pointerEvents: "none" },
  ground: { borderRadius: 10, backgroundColor: colors.white },
  indicator: { backgroundColor: "transparent" },
});
