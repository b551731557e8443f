import { StyleSheet, Text } from "react-native";
import type { OnSearch } from "@/features/search/keywords/useOnSearch";
import type { BrandModel } from "@/features/search/suggestions/brandModelTable";
import { SuggestionSection } from "@/features/search/suggestions/SuggestionSection";
import { selectDesignerList, useAppSelector } from "@/state/store";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface CategorySectionProps {
  models: readonly BrandModel[];
  /** The first brand that matches the typed text. */
  leadDesigner?: { id?: string | null; name?: string | null };
  onSearch: OnSearch;
}

const designerLists = selectDesignerList();

/** Popular models with their brands. */
export function CategorySection({ models, leadDesigner, onSearch }: CategorySectionProps) {
  const { designers } = useAppSelector(designerLists).data.designerList;
  if (models.length === 0) return null;

  const labelOf = (designerId: string) =>
    leadDesigner?.name || (designers.find(({ id }) => id === designerId)?.name ?? "");

  return (
    <SuggestionSection title="추천 카테고리">
      {models.map(({ id, name__1: model }) => {
        const label = labelOf(id);
        return (
          <PressArea key={`${id} ${model}`} style={styles.row} onPress={() => onSearch(`${label} ${model}`)}>
            <Text style={styles.label}>{label}</Text>
            <Text numberOfLines={1} style={styles.model}>
              {model}
            </Text>
          </PressArea>
        );
      })}
    </SuggestionSection>
  );
}

const styles = StyleSheet.create({
  row: { height: 44, flexDirection: "row", alignItems: "center", gap: 8 },
  label: { ...fonts.body.b16, color: colors.gray.gray900 },
  model: { ...fonts.body.l14, flexShrink: 1, color: colors.gray.gray900 },
});
