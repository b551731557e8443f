import { StyleSheet, Text, View } from "react-native";
import { BtnArrowMoreMyBlack } from "@/assets/icons/arrows";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface CardLinkTextProps {
  title: string;
  /** Opens the full list. */
  onPress?: () => void;
  onSetting?: () => void;
}

/** The title of a row of items. */
export function CardLinkText({ title, onPress, onSetting }: CardLinkTextProps) {
  return (
    <View style={styles.row}>
      <PressArea
        role={onPress ? "button" : "heading"}
        disabled={!onPress}
        reach={10}
        style={styles.link}
        onPress={onPress}
      >
        <Text style={styles.title}>{title}</Text>
        {onPress && <BtnArrowMoreMyBlack />}
      </PressArea>
      {onSetting && (
        <PressArea reach={12} onPress={onSetting}>
          <Text style={styles.setting}>설정</Text>
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 56,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 20,
  },
  link: { flexDirection: "row", alignItems: "center", gap: 2 },
  title: { ...fonts.label.bold17, color: colors.gray.gray900 },
  setting: { ...fonts.body.l14, color: colors.gray.gray600 },
});
