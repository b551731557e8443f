import { memo } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useBottomTabVisible } from "@/routes/currentRoute";
import { BOTTOM_TAB_HEIGHT } from "@/tokens/bottomTabSize";
import { colors } from "@/tokens/colors";

/** The root view of every screen. Adds padding for the safe area and, while it is visible, for the bottom tab bar. */
export const VeskRootView = memo(function VeskRootView({ children, style, ...rest }: ViewProps) {
  const insets = useSafeAreaInsets();
  const isTabVisible = useBottomTabVisible();

  return (
    <View {...rest} style={[styles.root, { paddingTop: insets.top, paddingBottom: insets.bottom }, style]}>
      {children}
      {isTabVisible && <View style={styles.tabSpace} />}
    </View>
  );
});

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: colors.white },
  tabSpace: { height: BOTTOM_TAB_HEIGHT },
});
