import { useState } from "react";
import { StyleSheet, Text } from "react-native";
import type { ItemConditionEnum } from "@/api/graphql/enums";
import { CheckRow } from "@/features/items/campaign/filter/CheckRow";
import { grades } from "@/features/items/campaign/filter/chipTitles";
import { PanelFooter } from "@/features/items/campaign/filter/PanelFooter";
import type { PanelProps } from "@/features/items/campaign/filter/panelProps";
import { Conditions } from "@/ui/picture/Conditions";
import { colors } from "@/ui/tokens/colors";
import { fonts } from "@/ui/tokens/fonts";

const labels: Partial<Record<ItemConditionEnum, string>> = {
  SS: "새 상품",
  S: "상태 최상",
  A: "상태 양호",
  B: "상태 보통",
  V: "빈티지",
};

export function ConditionPanel({ applied, onApply }: PanelProps) {
  const [chosen, setChosen] = useState(applied.selectedConditions);

  function toggle(grade: ItemConditionEnum) {
    setChosen(chosen.includes(grade) ? chosen.filter((other) => other !== grade) : [...chosen, grade]);
  }

  return (
    <>
      {grades.map((grade) => (
        <CheckRow key={grade} isChecked={chosen.includes(grade)} onPress={() => toggle(grade)}>
          <Conditions condition={grade} />
          <Text style={styles.label}>{labels[grade]}</Text>
        </CheckRow>
      ))}
      <PanelFooter
        canReset={chosen.length > 0}
        onReset={() => setChosen([])}
        onApply={() => onApply({ selectedConditions: chosen })}
      />
    </>
  );
}

const styles = StyleSheet.create({ label: { ...fonts.body.m15, color: colors.gray.gray900 } });
