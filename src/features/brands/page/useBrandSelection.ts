import { useReactiveVar } from "@apollo/client/react";
import { useState } from "react";
import { categoryVar } from "@/state/search/searchSelection";
import { useDebounced } from "@/ui/timing/debounce";

const TYPING_REST_MS = 1000;

/** What one brand page is narrowed to. A typed keyword counts once the typing has rested, a lineup's name at once. */
export function useBrandSelection() {
  const categories = useReactiveVar(categoryVar);
  const [categoryIdx, chooseCategory] = useState(0);
  const [keyword, setKeyword] = useState("");
  const [inputKeyword, setInputKeyword] = useState("");
  const setKeywordLater = useDebounced(setKeyword, TYPING_REST_MS);

  function typeKeyword(text: string) {
    setInputKeyword(text);
    setKeywordLater(text);
  }

  function chooseKeyword(text: string) {
    // Whatever was typed just before must not come after it.
    typeKeyword(text);
    setKeyword(text);
  }

  return {
    categories,
    categoryIdx,
    /** Absent while all are shown. */
    category: categoryIdx === 0 ? undefined : categories[categoryIdx],
    chooseCategory,
    keyword,
    inputKeyword,
    typeKeyword,
    chooseKeyword,
  };
}

export type BrandSelection = ReturnType<typeof useBrandSelection>;
