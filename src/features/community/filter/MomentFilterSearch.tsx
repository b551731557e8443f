import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, Text, View } from "react-native";
import { BtnArrowDropdownDownGray } from "@/assets/icons/arrows";
import { BtnDeleteGray10 } from "@/assets/icons/search";
import { type Chip, createChips, type FilterSheet } from "@/features/community/filter/chips";
import {
  handlePostSearchFilter,
  postSearchFilter,
  resetPostSearchFilter,
} from "@/features/community/filter/postSearchFilter";
import { FilterChipRow } from "@/features/filters/chips/FilterChipRow";
import { FilterResetButton, FilterResetContainer } from "@/features/filters/chips/FilterReset";
import { PcPdCatergoryVar, PcPdDesignerVar, PcPdLineupsVar } from "@/state/messages/community";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

/** The chips that filter and sort the feed's posts. */
export function MomentFilterSearch({ onOpen }: { onOpen: (sheet: FilterSheet) => void }) {
  const filter = useReactiveVar(postSearchFilter);
  const chips = createChips(filter, {
    designers: useReactiveVar(PcPdDesignerVar),
    categories: useReactiveVar(PcPdCatergoryVar),
    lineups: useReactiveVar(PcPdLineupsVar),
  });

  return (
    <FilterChipRow style={styles.row} contentStyle={styles.chips}>
      {chips.some(({ isActive }) => isActive) && <MomentFilterButtonReset />}
      {chips.map((chip) => (
        <FilterButton key={chip.sheet} chip={chip} onPress={() => onOpen(chip.sheet)} />
      ))}
    </FilterChipRow>
  );
}

function FilterButton({ chip: { label, isActive, removal }, onPress }: { chip: Chip; onPress: () => void }) {
  return (
    <View style={[styles.chip, isActive && styles.activeChip]}>
      <PressArea reach={{ top: 6, bottom: 6 }} style={styles.opener} onPress={onPress}>
        <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
        {!removal && <BtnArrowDropdownDownGray width={12} />}
      </PressArea>
      {removal && (
        <PressArea
          kind="delete"
          label={`${label} 해제`}
          reach={{ top: 6, bottom: 6 }}
          style={styles.remove}
          onPress={() => handlePostSearchFilter(removal)}
        >
          <BtnDeleteGray10 />
        </PressArea>
      )}
    </View>
  );
}

function MomentFilterButtonReset() {
  return (
    <FilterResetContainer>
      <FilterResetButton onPress={() => resetPostSearchFilter(postSearchFilter().designerIds)} />
    </FilterResetContainer>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: -16 },
  chips: { paddingVertical: 12, paddingHorizontal: 16 },
  chip: { height: 32, flexDirection: "row", borderWidth: 1, borderRadius: 4, borderColor: colors.gray.gray300 },
  activeChip: { borderColor: colors.gray.gray900 },
  opener: { flexDirection: "row", alignItems: "center", gap: 4, paddingHorizontal: 10 },
  label: { ...fonts.body.m13, color: colors.gray.gray700 },
  activeLabel: { ...fonts.body.b13, color: colors.gray.gray900 },
  remove: { justifyContent: "center", marginLeft: -10, paddingLeft: 6, paddingRight: 10 },
});
