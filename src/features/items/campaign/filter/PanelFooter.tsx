/*
 * Draws the two buttons beneath a filter panel, one to reset and one to apply. It holds no draft
 * of its own and only passes presses to the callbacks, so the panel decides what each one means.
 */
import { StyleSheet, Text, View } from "react-native";
import { IconRefresh18 } from "@/assets/icons/search";
import { PressArea } from "@/ui/press/PressArea";
import { colors } from "@/ui/tokens/colors";
import { fonts } from "@/ui/tokens/fonts";

interface PanelFooterProps {
  /** Whether there is something to reset. */
  canReset: boolean;
  onReset: () => void;
  onApply: () => void;
}

export function PanelFooter({ canReset, onReset, onApply }: PanelFooterProps) {
  // Without anything to reset, the button ignores presses and its icon and label fade. Its grey
  // background keeps full strength, because the opacity is on the inner view.
  return (
    <View style={styles.row}>
      <PressArea disabled={!canReset} style={styles.reset} onPress={onReset}>
        <View style={[styles.resetContent, !canReset && styles.faint]}>
          <IconRefresh18 width={16} color={colors.gray.gray800} />
          <Text style={styles.resetLabel}>초기화</Text>
        </View>
      </PressArea>
      <PressArea style={styles.apply} onPress={onApply}>
        <Text style={styles.applyLabel}>적용하기</Text>
      </PressArea>
    </View>
  );
}

/**
 * The literal types matter: widened to string, "center" would no longer fit the style types where
 * this is spread.
 */
const button = { height: 52, alignItems: "center", justifyContent: "center" } as const;

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 8, paddingVertical: 12, paddingHorizontal: 20 },
  reset: { ...button, width: 108, backgroundColor: colors.gray.gray200 },
  resetContent: { flexDirection: "row", alignItems: "center", gap: 4 },
  faint: { opacity: 0.3 },
  resetLabel: { ...fonts.body.m15, color: colors.gray.gray900 },
  apply: { ...button, flex: 1, backgroundColor: colors.gray.gray900 },
  applyLabel: { ...fonts.body.b16, color: colors.white },
});
