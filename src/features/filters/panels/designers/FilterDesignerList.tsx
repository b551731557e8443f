import { useEffect, useRef } from "react";
import { FlatList, StyleSheet } from "react-native";
import type { DesignerDto } from "@/api/protocol/records/catalogue";
import { DESIGNER_ROW_HEIGHT, DesignerRow } from "@/features/filters/panels/designers/DesignerRow";
import { isSelected, type SelectionProps, withToggled } from "@/features/filters/panels/designers/selectedDesigners";
import { selectDesignerList, useAppSelector } from "@/state/store";

const designerLists = selectDesignerList();
const VISIBLE_ROWS = 6.5;

/** All brands. The list scrolls to the selected initial and to the brand last selected by its picture. */
export function FilterDesignerList({ filterSelectedDesigner, setFilterSelectedDesigner }: SelectionProps) {
  const { designers } = useAppSelector(designerLists).data.designerList;
  const { selectedLetter, letterPresses, selectedMainDesigner } = filterSelectedDesigner;
  const list = useRef<FlatList<DesignerDto>>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: every press on a letter scrolls, also on the same letter
  useEffect(() => {
    const index = designers.findIndex(({ name }) => name.toUpperCase().startsWith(selectedLetter));
    if (index >= 0) list.current?.scrollToIndex({ index });
  }, [designers, selectedLetter, letterPresses]);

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
      getItemLayout={(_designers, index) => ({
        length: DESIGNER_ROW_HEIGHT,
        offset: DESIGNER_ROW_HEIGHT * index,
        index,
      })}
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

const styles = StyleSheet.create({
  list: { height: DESIGNER_ROW_HEIGHT * VISIBLE_ROWS, flexGrow: 0 },
});
