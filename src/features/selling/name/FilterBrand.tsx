import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useMemo, useRef, useState } from "react";
import { FlatList, StyleSheet, Text, View } from "react-native";
import { indexBrands } from "@/features/filters/brandIndex";
import { BrandImage, BrandImageRow } from "@/features/filters/panels/designers/BrandImageRow";
import { LetterStrip } from "@/features/filters/panels/designers/LetterStrip";
import { ROW_HEIGHT, stepStyles } from "@/features/selling/name/listSteps";
import { uploadItemModalVar } from "@/features/selling/name/pickerState";
import { onPressBrand } from "@/features/selling/name/steps";
import { designerVar } from "@/state/search/searchSelection";
import type { CatalogueEntry } from "@/state/selling/draft";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { ScrollBottomSheetFooter } from "@/ui/overlay/sheet/ScrollBottomSheet";
import { PressArea } from "@/ui/press/PressArea";

const getItemLayout = (_brands: unknown, index: number) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index });

/** The main brands as logos, and all brands in a list by name. */
export function FilterBrand() {
  const brands = useReactiveVar(designerVar);
  const { sorted, letters } = useMemo(() => indexBrands(brands), [brands]);
  // An object, so that choosing the same letter again scrolls back to its brands.
  const [selected, setSelected] = useState({ letter: "A" });

  return (
    <View style={[stepStyles.step, styles.step]}>
      <FilterBrandShortcutDesignerList />
      <LetterStrip letters={letters} chosen={selected.letter} onChoose={(letter) => setSelected({ letter })} />
      <FilterBrandSelectableDesignerList sorted={sorted} selected={selected} />
      <ScrollBottomSheetFooter />
    </View>
  );
}

function FilterBrandShortcutDesignerList() {
  const { mainDesigner } = useReactiveVar(uploadItemModalVar);

  return (
    <BrandImageRow gap={10}>
      {mainDesigner.map((designer) => (
        <BrandImage
          key={designer.id}
          name={designer.name}
          imageUrl={designer.iconImages[0]?.url}
          diameter={60}
          // Only the full list contains `nameTag`, which analytics events need.
          onPress={() => onPressBrand(designerVar().find(({ id }) => id === designer.id) ?? designer)}
        />
      ))}
    </BrandImageRow>
  );
}

interface DesignerListProps {
  sorted: readonly CatalogueEntry[];
  selected: { letter: string };
}

function FilterBrandSelectableDesignerList({ sorted, selected }: DesignerListProps) {
  const list = useRef<FlatList<CatalogueEntry>>(null);

  useEffect(() => {
    const index = sorted.findIndex(({ name }) => name.startsWith(selected.letter));
    if (index >= 0) list.current?.scrollToIndex({ index });
  }, [sorted, selected]);

  return (
    <FlatList
      ref={list}
      data={sorted}
      keyExtractor={({ id }) => id}
      getItemLayout={getItemLayout}
      initialNumToRender={20}
      renderItem={({ item }) => <FilterBrandSelectableDesigner designer={item} />}
    />
  );
}

function FilterBrandSelectableDesigner({ designer }: { designer: CatalogueEntry }) {
  return (
    <PressArea style={[stepStyles.row, styles.row]} onPress={() => onPressBrand(designer)}>
      <Text numberOfLines={1} style={stepStyles.name}>
        {designer.name}
      </Text>
      <Text numberOfLines={1} style={styles.localName}>
        {designer.localizedName}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  step: { paddingTop: 8 },
  row: { height: ROW_HEIGHT },
  localName: { ...fonts.bodyText.regular14, flexShrink: 2, color: colors.gray.gray600 },
});
