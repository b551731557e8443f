import { useReactiveVar } from "@apollo/client/react";
import { useState } from "react";
import { categoryVar } from "@/state/search/searchSelection";
import { useDebounced } from "@/ui/timing/debounce";

const DEBOUNCE_MS = 1000;

/** The category and keyword of a brand's page. Typed keywords are debounced; a lineup's name is applied at once. */
export function useBrandSelection() {
  const categories = useReactiveVar(categoryVar);
  const [categoryIdx, chooseCategory] = useState(0);
  const [keyword, setKeyword] = useState("");
  const [inputKeyword, setInputKeyword] = useState("");
  const setKeywordLater = useDebounced(setKeyword, DEBOUNCE_MS);

  function typeKeyword(text: string) {
    setInputKeyword(text);
    setKeywordLater(text);
  }

  function chooseKeyword(text: string) {
    // Also restarts the debounce, so that earlier typing cannot replace this keyword.
    typeKeyword(text);
    setKeyword(text);
  }

  return {
    categories,
    categoryIdx,
    /** Undefined if all categories are shown. */
    category: categoryIdx === 0 ? undefined : categories[categoryIdx],
    chooseCategory,
    keyword,
    inputKeyword,
    typeKeyword,
    chooseKeyword,
  };
}

export type BrandSelection = ReturnType<typeof useBrandSelection>;
