import { StyleSheet, Text, View } from "react-native";
import { fieldTexts, SelectBoxContainer } from "@/features/selling/fields/blocks";
import { BottomSheetColorPicker } from "@/features/selling/fields/colors/BottomSheetColorPicker";
import { ColorDisc } from "@/features/selling/fields/colors/ColorDisc";
import { visibleSelectBoxColorModalVar } from "@/features/selling/form/formState";
import { useDraft } from "@/state/selling/draft";

export function ItemSelectBoxColor() {
  const chosen = useDraft(({ representativeColors }) => representativeColors) ?? [];

  return (
    <>
      <SelectBoxContainer placeholder="색상 (최대 3개 선택 가능)" onPress={() => visibleSelectBoxColorModalVar(true)}>
        {chosen.length > 0 &&
          chosen.map((color) => (
            <View key={color.type} style={styles.color}>
              <ColorDisc color={color} diameter={20} />
              <Text style={fieldTexts.value}>{color.nameForKorean}</Text>
            </View>
          ))}
      </SelectBoxContainer>
      <BottomSheetColorPicker />
    </>
  );
}

const styles = StyleSheet.create({ color: { flexDirection: "row", alignItems: "center", gap: 6, marginRight: 4 } });
