/*
 * Renders a developer page with a button for each entry of `kinds`. The entry is at once the React
 * key, the visible label and the argument of `playHaptic`, so no mapping is needed.
 */
import { StyleSheet, Text, View } from "react-native";
import { playHaptic } from "@/platform/haptics";
import type { HapticKind } from "@/platform/haptics/types";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { PressArea } from "@/ui/press/PressArea";

/**
 * Sets the order of the buttons. The type rejects unknown names but does not report a missing one,
 * so a new `HapticKind` must be added here by hand. Duplicates would clash as keys.
 */
const kinds: HapticKind[] = [
  "impactLight",
  "impactMedium",
  "impactHeavy",
  "rigid",
  "soft",
  "notificationSuccess",
  "notificationWarning",
  "notificationError",
];

/** Buttons that play each haptic feedback of the app. */
export function Haptic() {
  return (
    <VeskRootView>
      <HeaderCommon title="Haptic" />
      <View style={styles.page}>
        <Text style={styles.caption}>Ios / Android</Text>
        {kinds.map((kind) => (
          <PressArea key={kind} style={styles.button} onPress={() => playHaptic(kind)}>
            <Text style={styles.kind}>{kind}</Text>
          </PressArea>
        ))}
      </View>
    </VeskRootView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20 },
  caption: { ...fonts.body.m16, color: colors.red.red800 },
  button: { paddingVertical: 10 },
  kind: { ...fonts.body.m14, color: colors.gray.gray900 },
});
