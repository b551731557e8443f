import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { ImgMultipleColors } from "@/assets/images/selling";
import type { DraftColor } from "@/state/selling/draft";
import { colors } from "@/tokens/colors";

export function ColorDisc({ color, diameter, children }: PropsWithChildren<{ color: DraftColor; diameter: number }>) {
  const parts = [color.rColor, color.gColor, color.bColor];
  const backgroundColor = parts.every((part) => typeof part === "number") ? `rgb(${parts.join(", ")})` : undefined;
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2 };

  if (color.type === "MULTIPLE") {
    return (
      <View style={circle}>
        <ImgMultipleColors diameter={diameter} />
        <View style={[StyleSheet.absoluteFill, styles.centred]}>{children}</View>
      </View>
    );
  }
  return (
    <View style={[circle, styles.centred, { backgroundColor }, parts.every((part) => part === 255) && styles.ring]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: "center", justifyContent: "center" },
  ring: { borderWidth: 1, borderColor: colors.gray.gray300 },
});
