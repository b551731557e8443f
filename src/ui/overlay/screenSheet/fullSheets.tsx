import { memo, type PropsWithChildren } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors } from "@/tokens/colors";
import { useSheetBottomPadding } from "@/ui/overlay/screenSheet/useSheetBottomPadding";

/** Panels for full-screen sheets. */

export function FullSheetGeneral({ children }: PropsWithChildren) {
  return <FullSheetCustom>{children}</FullSheetCustom>;
}

/** The sheet is lower than the window by `customHeight`. */
export function FullSheetCustom({ customHeight = 0, children }: PropsWithChildren<{ customHeight?: number }>) {
  const paddingBottom = useSheetBottomPadding();
  return <View style={[styles.white, { marginTop: customHeight, paddingBottom }]}>{children}</View>;
}

/** For content that ends with a `FixedFullBottomCTA`, which has its own bottom padding. */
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
