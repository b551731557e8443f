import { StyleSheet } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { CheckBox } from "@/ui/choice/CheckBox";

/** A check box that hides completed trades in a list. */
export function HideSoldCheck({ isShowAll, onPress }: { isShowAll: boolean; onPress: () => void }) {
  return (
    <CheckBox
      size="small"
      label="거래완료 안보기"
      checked={!isShowAll}
      reach={8}
      style={styles.check}
      labelStyle={styles.label}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  check: { flexDirection: "row", alignItems: "center", gap: 4 },
  label: { ...fonts.body.l13, color: colors.gray.gray700 },
});
