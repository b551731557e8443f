import { useRef, useState } from "react";
import { FlatList, ScrollView, StyleSheet, Text } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { DesignerDto } from "@/api/protocol/records/catalogue";
import { DESIGNER_ROW_HEIGHT, DesignerRow } from "@/features/filters/panels/designers/DesignerRow";
import { PanelFooter } from "@/features/filters/panels/PanelFooter";
import type { PanelProps } from "@/features/items/campaign/filter/panelProps";
import { selectDesignerList, useAppSelector } from "@/state/store";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

const initialOf = ({ name }: DesignerDto) => name.toUpperCase().charAt(0);
const selectDesigners = selectDesignerList();

/** Every brand by its name, with the initials above it to jump to. */
export function BrandPanel({ applied, onApply }: PanelProps) {
  const logEvent = useLogEvent();
  const { designerList, letters } = useAppSelector(selectDesigners).data;
  const designers = [...designerList.designers].sort((one, other) => (one.name < other.name ? -1 : 1));
  const [chosen, setChosen] = useState(applied.selectedDesigners);
  const list = useRef<FlatList<DesignerDto>>(null);

  const isChosen = ({ id }: DesignerDto) => chosen.some((designer) => designer.id === id);

  function toggle(designer: DesignerDto) {
    const { id, name } = designer;
    setChosen(isChosen(designer) ? chosen.filter((other) => other.id !== id) : [...chosen, { id, name }]);
  }

  function jumpTo(letter: string) {
    const index = designers.findIndex((designer) => initialOf(designer) === letter);
    if (index >= 0) list.current?.scrollToIndex({ index });
  }

  function apply() {
    logEvent({
      event_id: EnumBrazeEventIds.TapDesignerFilterApply,
      screen: EnumAmplitudeReferral.CurationPage,
      designer: chosen.map(({ name }) => name).sort(),
    });
    onApply({ selectedDesigners: chosen });
  }

  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.letters}>
        {letters.map((letter) => (
          <PressArea key={letter} style={styles.letter} onPress={() => jumpTo(letter)}>
            <Text style={styles.initial}>{letter}</Text>
          </PressArea>
        ))}
      </ScrollView>
      <FlatList
        ref={list}
        data={designers}
        extraData={chosen}
        keyExtractor={({ id }) => id}
        getItemLayout={(_rows, index) => ({
          length: DESIGNER_ROW_HEIGHT,
          offset: DESIGNER_ROW_HEIGHT * index,
          index,
        })}
        renderItem={({ item }) => (
          <DesignerRow designer={item} isChosen={isChosen(item)} onPress={() => toggle(item)} />
        )}
        style={styles.list}
      />
      <PanelFooter canReset={chosen.length > 0} onReset={() => setChosen([])} onApply={apply} />
    </>
  );
}

const styles = StyleSheet.create({
  letters: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: colors.gray.gray300 },
  letter: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  initial: { ...fonts.body.b15, color: colors.gray.gray900 },
  list: { height: 334, flexGrow: 0 },
});
