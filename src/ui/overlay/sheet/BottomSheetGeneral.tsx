import { type PropsWithChildren, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors } from "@/tokens/colors";
import { screenHeight, screenWidth } from "@/tokens/screenSize";
import { useSheetBottomPadding } from "@/ui/overlay/screenSheet/useSheetBottomPadding";
import { useKeepToastsAbove } from "@/ui/overlay/toast/coveredHeight";

interface BottomSheetGeneralProps {
  /** Removes the maximum height. */
  autoHeight?: boolean;
  /** For a sheet that ends at the bottom edge of the window, not below it. */
  defaultInsets?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The white panel of the bottom modal and similar sheets. */
export function BottomSheetGeneral(props: PropsWithChildren<BottomSheetGeneralProps>) {
  const { autoHeight = false, defaultInsets = false, style, children } = props;
  const { bottom } = useSafeAreaInsets();
  const bottomPadding = useSheetBottomPadding();
  const [height, setHeight] = useState(0);
  useKeepToastsAbove(height);

  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.panel,
        !autoHeight && styles.limited,
        { paddingBottom: defaultInsets ? bottom : bottomPadding },
        style,
      ]}
    >
      {children}
    </View>
  );
}

/** The same panel for the modal stack, whose sheets end at the bottom edge of the window. */
export function StackBottomSheetGeneral({ autoHeight = false, children }: PropsWithChildren<{ autoHeight?: boolean }>) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.panel, !autoHeight && styles.limited, { paddingBottom: bottom }]}>{children}</View>;
}

const styles = StyleSheet.create({
  panel: {
    width: screenWidth,
    paddingTop: 20,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.white,
  },
  limited: { maxHeight: screenHeight * 0.7 },
});
