import { useAtomValue } from "jotai";
import { SearchRelatedAtom } from "@/features/search/entry/atoms";
import type { OnSearch } from "@/features/search/keywords/useOnSearch";
import { BrandSection } from "@/features/search/suggestions/BrandSection";
import { CategorySection } from "@/features/search/suggestions/CategorySection";
import { ItemSection } from "@/features/search/suggestions/ItemSection";
import { suggestModels } from "@/features/search/suggestions/suggestModels";
import { useSearchTypingResult } from "@/features/search/suggestions/useSearchTypingResult";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";

/** The suggestions for the typed text: brands, models and products. */
export function SearchTypingResult({ onSearch }: { onSearch: OnSearch }) {
  const inputValue = useAtomValue(SearchRelatedAtom);
  const { filteredDesigners, relatedProductsName, ...brands } = useSearchTypingResult(inputValue);
  const { searchTab } = useAtomValue(serverlessServiceControllerAtom);
  const [leadDesigner] = filteredDesigners;
  const models = suggestModels(inputValue, leadDesigner?.id, searchTab?.searchCategoryNumber);

  return (
    <>
      <BrandSection designers={filteredDesigners} {...brands} />
      <CategorySection models={models} leadDesigner={leadDesigner} onSearch={onSearch} />
      <ItemSection inputValue={inputValue} names={relatedProductsName} onSearch={onSearch} />
    </>
  );
}
