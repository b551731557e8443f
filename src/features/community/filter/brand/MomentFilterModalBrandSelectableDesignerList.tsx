import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { CheckOptionBlack } from "@/assets/icons/checks";
import {
  type EnumPcFilterTarget,
  filterPcTargetModal,
  PcSelectableDesignersVar,
} from "@/features/community/filter/brand/pickerState";
import type { MomentDesignerGroup } from "@/state/messages/community";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

const ROW = 48;
const ABOVE = 20;
const SHEET_RISEN_MS = 300;

interface Props {
  target: EnumPcFilterTarget;
  onPress: (designer: MomentDesignerGroup) => void;
}

/** Every brand. The list opens at the chosen one and then follows the index of letters. */
export function MomentFilterModalBrandSelectableDesignerList({ target, onPress }: Props) {
  const designers = useReactiveVar(PcSelectableDesignersVar);
  const {
    letter = "",
    letterIndices,
    letterSelectedAt,
    selectedDesignerIds,
  } = useReactiveVar(filterPcTargetModal[target]);
  const list = useRef<ScrollView>(null);

  const [opening] = useState({ at: letterSelectedAt, chosenId: Object.keys(selectedDesignerIds)[0] });
  const chosenId = letterSelectedAt === opening.at ? opening.chosenId : undefined;
  const place = letterIndices[chosenId ?? letter];

  // biome-ignore lint/correctness/useExhaustiveDependencies: every press leads to the letter's brands
  useEffect(() => {
    if (place === undefined) return;
    const timer = setTimeout(
      () => list.current?.scrollTo({ y: place && ABOVE + place * ROW }),
      chosenId ? SHEET_RISEN_MS : 0,
    );
    return () => clearTimeout(timer);
  }, [place, chosenId, letterSelectedAt]);

  return (
    <ScrollView ref={list} contentContainerStyle={styles.rows}>
      {designers.map((designer) => (
        <MomentFilterModalBrandSelectableDesigner
          key={designer.id}
          designer={designer}
          isChosen={designer.id in selectedDesignerIds}
          onPress={() => onPress(designer)}
        />
      ))}
    </ScrollView>
  );
}

interface RowProps {
  designer: MomentDesignerGroup;
  isChosen: boolean;
  onPress: () => void;
}

function MomentFilterModalBrandSelectableDesigner({ designer: { name, nameForKorean }, isChosen, onPress }: RowProps) {
  return (
    <PressArea role="radio" aria-checked={isChosen} style={styles.row} onPress={onPress}>
      <Text numberOfLines={1} style={styles.name}>
        {name.toUpperCase()}
      </Text>
      <Text numberOfLines={1} style={styles.koreanName}>
        {nameForKorean || name}
      </Text>
      {isChosen && <CheckOptionBlack />}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  rows: { paddingTop: ABOVE, paddingBottom: 40, paddingHorizontal: 20 },
  row: { height: ROW, flexDirection: "row", alignItems: "center", gap: 6 },
  name: { ...fonts.label.bold16, flexShrink: 1, color: colors.gray.gray900 },
  koreanName: { ...fonts.body.l13, flex: 1, color: colors.gray.gray600 },
});
