import { useReactiveVar } from "@apollo/client/react";
import { memo, type PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors } from "@/tokens/colors";
import { screenHeight, screenWidth } from "@/tokens/screenSize";
import { keyboardHeightVar } from "@/ui/keyboard/keyboard";
import { SheetLayer } from "@/ui/overlay/screenSheet/SheetLayer";

interface BottomSheetLBGeneralProps {
  isVisible?: boolean;
  onPress?: () => void;
  modalHide?: () => void;
  closesOnLink?: boolean;
  /** Removes the maximum height. */
  autoHeight?: boolean;
  /** Removes the bottom padding, for content that ends at the keyboard. */
  insetsNone?: boolean;
}

/** A white sheet at the bottom of the window. It stays above the keyboard. */
export const BottomSheetLBGeneral = memo(function BottomSheetLBGeneral(
  props: PropsWithChildren<BottomSheetLBGeneralProps>,
) {
  const {
    isVisible = false,
    onPress,
    modalHide,
    closesOnLink,
    autoHeight = false,
    insetsNone = false,
    children,
  } = props;
  const insets = useSafeAreaInsets();
  const keyboardHeight = useReactiveVar(keyboardHeightVar);

  return (
    <SheetLayer {...{ isVisible, onPress, modalHide, closesOnLink }} bottom={keyboardHeight ?? 0}>
      <View style={[styles.sheet, !autoHeight && styles.limited, { paddingBottom: insetsNone ? 0 : insets.bottom }]}>
        {children}
      </View>
    </SheetLayer>
  );
});

const styles = StyleSheet.create({
  sheet: {
    width: screenWidth,
    paddingTop: 20,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.white,
  },
  limited: { maxHeight: screenHeight * 0.7 },
});
