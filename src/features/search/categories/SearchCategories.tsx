import { ScrollView, StyleSheet, Text, View } from "react-native";
import { ALL_CATEGORIES, useSearchCategories } from "@/features/search/categories/useSearchCategories";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

export function SearchCategories() {
  const { searchCategoryList, selectedCategoryIds, selectedCategory, onPressCategory, categoriesScrollRef } =
    useSearchCategories();

  return (
    <ScrollView
      ref={categoriesScrollRef}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      <CategoryChip
        name={ALL_CATEGORIES}
        isActive={selectedCategoryIds.length === 0}
        onPress={() => onPressCategory()}
      />
      {searchCategoryList.data.categories.map((category, index) => (
        <CategoryChip
          key={category.id}
          name={category.nameForKorean}
          isActive={selectedCategory(category)}
          onPress={() => onPressCategory(category, index)}
        />
      ))}
    </ScrollView>
  );
}

interface CategoryChipProps {
  name: string;
  isActive: boolean;
  onPress: () => void;
}

function CategoryChip({ name, isActive, onPress }: CategoryChipProps) {
  return (
    <PressArea aria-current={isActive} reach={{ left: 8, right: 8 }} style={styles.chip} onPress={onPress}>
      <Text style={[styles.name, isActive && styles.activeName]}>{name}</Text>
      {isActive && <View style={styles.bar} />}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: colors.gray.gray300, backgroundColor: colors.white },
  chips: { gap: 18, paddingHorizontal: 16 },
  chip: { height: 42, justifyContent: "center" },
  name: { ...fonts.body.m14, color: colors.gray.gray600 },
  activeName: { fontFamily: fonts.body.b14.fontFamily, color: colors.gray.gray900 },
  bar: { position: "absolute", left: 0, right: 0, bottom: 0, height: 2, backgroundColor: colors.gray.gray900 },
});
