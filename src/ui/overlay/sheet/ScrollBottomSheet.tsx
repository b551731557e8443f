import { LinearGradient } from "expo-linear-gradient";
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { hasNotch } from "@/platform/device";
import { colors } from "@/tokens/colors";

/** @notUsedYet */
export function ScrollBottomSheetContents({ children }: PropsWithChildren) {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ paddingBottom: hasNotch() ? bottom : bottom + 40 }}>{children}</View>;
}

/** Place this after a scrolling list. It fades out the rows at the bottom edge of the sheet. */
export function ScrollBottomSheetFooter() {
  return (
    <View>
      <LinearGradient pointerEvents="none" colors={["rgba(255, 255, 255, 0)", colors.white]} style={styles.band} />
    </View>
  );
}

const styles = StyleSheet.create({ band: { position: "absolute", bottom: 0, left: 0, width: "100%", height: 20 } });
