import { useEffect, useRef } from "react";
import { FlatList, StyleSheet, Text } from "react-native";
import type { DesignerDto } from "@/api/protocol/records/catalogue";
import { BtnCheckMediumNormal, BtnCheckMediumSelected } from "@/assets/icons/checks";
import { isSelected, type SelectionProps, withToggled } from "@/features/filters/panels/designers/selectedDesigners";
import { selectDesignerList, useAppSelector } from "@/state/store";
import { PressArea } from "@/ui/press/PressArea";
import { colors } from "@/ui/tokens/colors";
import { fonts } from "@/ui/tokens/fonts";

const designerLists = selectDesignerList();
const ROW_HEIGHT = 46;
const ROWS_IN_SIGHT = 6.5;

/** Every brand. The list follows the chosen initial and the picture last chosen. */
export function FilterDesignerList({ filterSelectedDesigner, setFilterSelectedDesigner }: SelectionProps) {
  const { designers } = useAppSelector(designerLists).data.designerList;
  const { selectedLetter, selectedMainDesigner } = filterSelectedDesigner;
  const list = useRef<FlatList<DesignerDto>>(null);

  useEffect(() => {
    const index = designers.findIndex(({ name }) => name.toUpperCase().startsWith(selectedLetter));
    if (index >= 0) list.current?.scrollToIndex({ index });
  }, [designers, selectedLetter]);

  useEffect(() => {
    const index = designers.findIndex(({ id }) => id === selectedMainDesigner?.id);
    if (index >= 0) list.current?.scrollToIndex({ index });
  }, [designers, selectedMainDesigner]);

  return (
    <FlatList
      ref={list}
      data={designers}
      extraData={filterSelectedDesigner}
      keyExtractor={({ id }) => id}
      getItemLayout={(_designers, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
      renderItem={({ item }) => (
        <DesignerRow
          designer={item}
          isChosen={isSelected(filterSelectedDesigner, item)}
          onPress={() => setFilterSelectedDesigner(withToggled(filterSelectedDesigner, item))}
        />
      )}
      style={styles.list}
    />
  );
}

interface DesignerRowProps {
  designer: DesignerDto;
  isChosen: boolean;
  onPress: () => void;
}

function DesignerRow({ designer, isChosen, onPress }: DesignerRowProps) {
  return (
    <PressArea role="checkbox" aria-checked={isChosen} label={designer.name} style={styles.row} onPress={onPress}>
      {isChosen ? <BtnCheckMediumSelected /> : <BtnCheckMediumNormal />}
      <Text numberOfLines={1} style={styles.name}>
        {designer.name}
      </Text>
      <Text numberOfLines={1} style={styles.koreanName}>
        {designer.nameForKorean}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  list: { height: ROW_HEIGHT * ROWS_IN_SIGHT, flexGrow: 0 },
  row: { height: ROW_HEIGHT, flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: 20 },
  name: { ...fonts.body.b15, flexShrink: 1, color: colors.gray.gray900 },
  koreanName: { ...fonts.body.l13, flexShrink: 2, color: colors.gray.gray600 },
});
