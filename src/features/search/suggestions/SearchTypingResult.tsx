import { useAtomValue } from "jotai";
import { SearchRelatedAtom } from "@/features/search/entry/atoms";
import type { OnSearch } from "@/features/search/keywords/useOnSearch";
import { BrandSection } from "@/features/search/suggestions/BrandSection";
import { CategorySection } from "@/features/search/suggestions/CategorySection";
import { ItemSection } from "@/features/search/suggestions/ItemSection";
import { useSearchTypingResult } from "@/features/search/suggestions/useSearchTypingResult";

/** What the typed text may mean. */
export function SearchTypingResult({ onSearch }: { onSearch: OnSearch }) {
  const inputValue = useAtomValue(SearchRelatedAtom);
  const { filteredDesigners, relatedProductsName, ...brands } = useSearchTypingResult(inputValue);
  return (
    <>
      <BrandSection designers={filteredDesigners} {...brands} />
      <CategorySection inputValue={inputValue} leadDesigner={filteredDesigners[0]} onSearch={onSearch} />
      <ItemSection inputValue={inputValue} names={relatedProductsName} onSearch={onSearch} />
    </>
  );
}
