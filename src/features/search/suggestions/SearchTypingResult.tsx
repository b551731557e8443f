import { useAtomValue } from "jotai";
import { StyleSheet, Text } from "react-native";
import { SearchRelatedAtom } from "@/features/search/entry/atoms";
import type { OnSearch } from "@/features/search/keywords/useOnSearch";
import { BrandSection } from "@/features/search/suggestions/BrandSection";
import { CategorySection } from "@/features/search/suggestions/CategorySection";
import { ItemSection } from "@/features/search/suggestions/ItemSection";
import { modelsFor } from "@/features/search/suggestions/modelsFor";
import { useSearchTypingResult } from "@/features/search/suggestions/useSearchTypingResult";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

interface SearchTypingResultProps {
  onSearch: OnSearch;
  /** Below, no seller will be listed for the text. */
  isNobodyFound: boolean;
}

/** What the typed text may mean. */
export function SearchTypingResult({ onSearch, isNobodyFound }: SearchTypingResultProps) {
  const inputValue = useAtomValue(SearchRelatedAtom);
  const { filteredDesigners, relatedProductsName, isSearching, ...brands } = useSearchTypingResult(inputValue);
  const { searchTab } = useAtomValue(serverlessServiceControllerAtom);
  const [leadDesigner] = filteredDesigners;
  const models = modelsFor(inputValue, leadDesigner?.id, searchTab?.searchCategoryNumber);
  const isEmpty = filteredDesigners.length + models.length + relatedProductsName.length === 0;

  return (
    <>
      <BrandSection designers={filteredDesigners} {...brands} />
      <CategorySection models={models} leadDesigner={leadDesigner} onSearch={onSearch} />
      <ItemSection inputValue={inputValue} names={relatedProductsName} onSearch={onSearch} />
      {isEmpty && !isSearching && isNobodyFound && (
        <Text style={styles.nothing}>입력한 검색어에 맞는 추천이 없습니다.</Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  nothing: { ...fonts.body.l14, paddingTop: 32, textAlign: "center", color: colors.gray.gray600 },
});
