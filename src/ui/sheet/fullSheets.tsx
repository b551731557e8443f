import { memo, type PropsWithChildren } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors } from "@/tokens/colors";
import { screenHeight, screenWidth } from "@/tokens/screenSize";
import { useSheetFoot } from "@/ui/sheet/useSheetFoot";

/** The frames that the sheet hosts give to contents as high as the window. */

const frame = { width: screenWidth, height: screenHeight };
const whiteFrame = { ...frame, backgroundColor: colors.white };

export function FullSheetGeneral({ children }: PropsWithChildren) {
  return <FullSheetCustom>{children}</FullSheetCustom>;
}

/** `customHeight` is what the sheet lacks to the window's height. */
export function FullSheetCustom({ customHeight = 0, children }: PropsWithChildren<{ customHeight?: number }>) {
  const paddingBottom = useSheetFoot();
  return <View style={[whiteFrame, { height: screenHeight - customHeight, paddingBottom }]}>{children}</View>;
}

/** For a content that ends in a `FixedFullBottomCTA`, which brings its own foot. */
export function FullSheetFixedCTALayout({ children }: PropsWithChildren) {
  return <View style={whiteFrame}>{children}</View>;
}

export const FullSheetCustomStyle = memo(function FullSheetCustomStyle({
  style,
  children,
}: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const { top } = useSafeAreaInsets();
  return <View style={[frame, { paddingBottom: top }, style]}>{children}</View>;
});

export function FullSheetStackItem({ children }: PropsWithChildren) {
  const { top } = useSafeAreaInsets();
  return <View style={[whiteFrame, { height: screenHeight - top }]}>{children}</View>;
}
