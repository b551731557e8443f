import { StyleSheet, Text, View } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { IconRefresh18 } from "@/assets/icons/search";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface FooterButton {
  title: string;
  onPress: () => void;
}

interface FilterBottomSheetFooterProps {
  applyButton?: FooterButton;
  /** `active`: whether there is something to reset. */
  resetButton?: FooterButton & { active: boolean };
}

export function FilterBottomSheetFooter({ applyButton, resetButton }: FilterBottomSheetFooterProps) {
  return (
    <View style={styles.row}>
      {resetButton && (
        <PressArea disabled={!resetButton.active} style={styles.reset} onPress={resetButton.onPress}>
          <Animated.View style={[styles.resetContent, fading.content, { opacity: resetButton.active ? 1 : 0.3 }]}>
            <IconRefresh18 width={16} color={colors.gray.gray800} />
            <Text style={styles.resetTitle}>{resetButton.title}</Text>
          </Animated.View>
        </PressArea>
      )}
      {applyButton && (
        <PressArea style={styles.apply} onPress={applyButton.onPress}>
          <Text style={styles.applyTitle}>{applyButton.title}</Text>
        </PressArea>
      )}
    </View>
  );
}

const button = { height: 52, borderRadius: 4, alignItems: "center", justifyContent: "center" } as const;

const styles = StyleSheet.create({
  row: { width: "100%", flexDirection: "row", gap: 8, paddingVertical: 12, paddingHorizontal: 20 },
  reset: { ...button, width: 108, backgroundColor: colors.gray.gray200 },
  resetContent: { flexDirection: "row", alignItems: "center", gap: 4 },
  resetTitle: { ...fonts.body.m15, color: colors.gray.gray900 },
  apply: { ...button, flex: 1, backgroundColor: colors.gray.gray900 },
  applyTitle: { ...fonts.body.b16, color: colors.white },
});

const fading = css.create({ content: { transitionProperty: "opacity", transitionDuration: "100ms" } });
