import { type PropsWithChildren, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors } from "@/tokens/colors";
import { screenHeight, screenWidth } from "@/tokens/screenSize";
import { useSheetFoot } from "@/ui/sheet/useSheetFoot";
import { useOccupiedFoot } from "@/ui/toast/occupiedFoot";

interface BottomSheetGeneralProps {
  /** As high as its content, with no limit. */
  autoHeight?: boolean;
  /** For a sheet whose foot is the window's, not below it. */
  defaultInsets?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The white panel of the app-wide bottom modal and its kin. */
export function BottomSheetGeneral(props: PropsWithChildren<BottomSheetGeneralProps>) {
  const { autoHeight = false, defaultInsets = false, style, children } = props;
  const { bottom } = useSafeAreaInsets();
  const foot = useSheetFoot();
  const [height, setHeight] = useState(0);
  useOccupiedFoot(height);

  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.panel, !autoHeight && styles.limited, { paddingBottom: defaultInsets ? bottom : foot }, style]}
    >
      {children}
    </View>
  );
}

/** The same panel for the sheets of the modal stack, which end at the window's foot. */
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
