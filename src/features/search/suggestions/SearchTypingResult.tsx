import { useAtomValue } from "jotai";
import { SearchRelatedAtom } from "@/features/search/entry/atoms";
import type { OnSearch } from "@/features/search/keywords/useOnSearch";
import { BrandSection } from "@/features/search/suggestions/BrandSection";
import { CategorySection } from "@/features/search/suggestions/CategorySection";
import { ItemSection } from "@/features/search/suggestions/ItemSection";
import { modelsFor } from "@/features/search/suggestions/modelsFor";
import { useSearchTypingResult } from "@/features/search/suggestions/useSearchTypingResult";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";

/** What the typed text may mean. */
export function SearchTypingResult({ onSearch }: { onSearch: OnSearch }) {
  const inputValue = useAtomValue(SearchRelatedAtom);
  const { filteredDesigners, relatedProductsName, ...brands } = useSearchTypingResult(inputValue);
  const { searchTab } = useAtomValue(serverlessServiceControllerAtom);
  const [leadDesigner] = filteredDesigners;
  const models = modelsFor(inputValue, leadDesigner?.id, searchTab?.searchCategoryNumber);

  return (
    <>
      <BrandSection designers={filteredDesigners} {...brands} />
      <CategorySection models={models} leadDesigner={leadDesigner} onSearch={onSearch} />
      <ItemSection inputValue={inputValue} names={relatedProductsName} onSearch={onSearch} />
    </>
  );
}
