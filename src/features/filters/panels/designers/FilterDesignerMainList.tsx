import { Image } from "expo-image";
import { ScrollView, StyleSheet } from "react-native";
import type { DesignerDto } from "@/api/protocol/records/catalogue";
import { designerImageUrl } from "@/features/filters/designerImageUrl";
import { isSelected, type SelectionProps, withToggled } from "@/features/filters/panels/designers/selectedDesigners";
import { selectDesignerList, useAppSelector } from "@/state/store";
import { colors } from "@/tokens/colors";
import { PressArea } from "@/ui/press/PressArea";

const designerLists = selectDesignerList();

/** The brands that the shop puts first, by their pictures. */
export function FilterDesignerMainList({ filterSelectedDesigner, setFilterSelectedDesigner }: SelectionProps) {
  const { designers } = useAppSelector(designerLists).data.mainDesignerList;

  function choose(designer: DesignerDto) {
    const selectedMainDesigner = isSelected(filterSelectedDesigner, designer) ? undefined : designer;
    setFilterSelectedDesigner({ ...withToggled(filterSelectedDesigner, designer), selectedMainDesigner });
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.pictures}
    >
      {designers.map((designer) => (
        <PressArea
          key={designer.id}
          label={designer.nameForKorean || designer.name}
          aria-pressed={isSelected(filterSelectedDesigner, designer)}
          style={styles.disc}
          onPress={() => choose(designer)}
        >
          <Image source={designerImageUrl(designer)} priority="normal" contentFit="cover" style={styles.picture} />
        </PressArea>
      ))}
    </ScrollView>
  );
}

const DIAMETER = 52;

const styles = StyleSheet.create({
  row: { flexGrow: 0, borderBottomWidth: 8, borderBottomColor: colors.gray.gray200 },
  pictures: { gap: 12, paddingHorizontal: 20, paddingBottom: 16 },
  disc: {
    width: DIAMETER,
    height: DIAMETER,
    borderRadius: DIAMETER / 2,
    overflow: "hidden",
    backgroundColor: colors.gray.gray200,
  },
  picture: { width: "100%", height: "100%" },
});
