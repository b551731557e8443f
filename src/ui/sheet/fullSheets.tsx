import { memo, type PropsWithChildren } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors } from "@/tokens/colors";
import { useSheetFoot } from "@/ui/sheet/useSheetFoot";

/**
 * The frames that the sheet hosts give to contents as high as the window. They fill the host's column, which is that
 * high on every phone.
 */

export function FullSheetGeneral({ children }: PropsWithChildren) {
  return <FullSheetCustom>{children}</FullSheetCustom>;
}

/** `customHeight` is what the sheet lacks to the window's height. */
export function FullSheetCustom({ customHeight = 0, children }: PropsWithChildren<{ customHeight?: number }>) {
  const paddingBottom = useSheetFoot();
  return <View style={[styles.white, { marginTop: customHeight, paddingBottom }]}>{children}</View>;
}

/** For a content that ends in a `FixedFullBottomCTA`, which brings its own foot. */
export function FullSheetFixedCTALayout({ children }: PropsWithChildren) {
  return <View style={styles.white}>{children}</View>;
}

export const FullSheetCustomStyle = memo(function FullSheetCustomStyle({
  style,
  children,
}: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const { top } = useSafeAreaInsets();
  return <View style={[styles.whole, { paddingBottom: top }, style]}>{children}</View>;
});

export function FullSheetStackItem({ children }: PropsWithChildren) {
  const { top } = useSafeAreaInsets();
  return <View style={[styles.white, { marginTop: top }]}>{children}</View>;
}

const styles = StyleSheet.create({ whole: { flex: 1 }, white: { flex: 1, backgroundColor: colors.white } });
