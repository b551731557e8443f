import { StyleSheet, Text } from "react-native";
import type { DesignerDto } from "@/api/protocol/records/catalogue";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { CheckBox } from "@/ui/choice/CheckBox";

export const DESIGNER_ROW_HEIGHT = 46;

interface DesignerRowProps {
  designer: Pick<DesignerDto, "name" | "nameForKorean">;
  isChosen: boolean;
  onPress: () => void;
}

export function DesignerRow({ designer, isChosen, onPress }: DesignerRowProps) {
  return (
    <CheckBox checked={isChosen} label={designer.name} style={styles.row} onPress={onPress}>
      <Text numberOfLines={1} style={styles.name}>
        {designer.name}
      </Text>
      <Text numberOfLines={1} style={styles.koreanName}>
        {designer.nameForKorean}
      </Text>
    </CheckBox>
  );
}

const styles = StyleSheet.create({
  row: { height: DESIGNER_ROW_HEIGHT, gap: 10, paddingHorizontal: 20 },
  name: { ...fonts.body.b15, flexShrink: 1, color: colors.gray.gray900 },
  koreanName: { ...fonts.body.l13, flexShrink: 2, color: colors.gray.gray600 },
});
