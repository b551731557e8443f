import type { PropsWithChildren } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { BtnHeaderBackBlack } from "@/assets/icons/header";
import { colors } from "@/tokens/colors";
import { PressArea } from "@/ui/press/PressArea";
import type { Reach } from "@/ui/press/reach";

interface BackBarProps {
  onBack: () => void;
  backReach?: Reach;
  style?: StyleProp<ViewStyle>;
}

/** A bar with a back button, for pages that render their own title. */
export function BackBar({ onBack, backReach, style, children }: PropsWithChildren<BackBarProps>) {
  return (
    <View style={[styles.bar, style]}>
      <PressArea kind="back" label="뒤로 가기" reach={backReach} style={styles.back} onPress={onBack}>
        <BtnHeaderBackBlack />
      </PressArea>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 56, alignItems: "center", justifyContent: "center", backgroundColor: colors.white },
  back: {
    position: "absolute",
    left: 0,
    top: 0,
    width: 55,
    height: 55,
    alignItems: "center",
    justifyContent: "center",
  },
});
