import { ScrollView, StyleSheet, Text } from "react-native";
import type { SelectionProps } from "@/features/filters/panels/designers/selectedDesigners";
import { selectDesignerList, useAppSelector } from "@/state/store";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

const designerLists = selectDesignerList();

/** The initials of the brands, to jump to. */
export function FilterDesignerLetterList({ filterSelectedDesigner, setFilterSelectedDesigner }: SelectionProps) {
  const { letters } = useAppSelector(designerLists).data;
  const { selectedLetter, letterPresses } = filterSelectedDesigner;

  const choose = (letter: string) =>
    setFilterSelectedDesigner({
      ...filterSelectedDesigner,
      selectedLetter: letter,
      letterPresses: letterPresses + 1,
    });

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.letters}
    >
      {letters.map((letter) => {
        const isHere = letter === selectedLetter;
        return (
          <PressArea
            key={letter}
            aria-current={isHere}
            style={[styles.cell, isHere && styles.underlined]}
            onPress={() => choose(letter)}
          >
            <Text style={[styles.letter, isHere && styles.black]}>{letter}</Text>
          </PressArea>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: colors.gray.gray300 },
  letters: { paddingHorizontal: 10 },
  cell: {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderBottomWidth: 2,
    borderBottomColor: "transparent",
  },
  underlined: { borderBottomColor: colors.black },
  letter: { ...fonts.body.b15, color: colors.gray.gray500 },
  black: { color: colors.black },
});
