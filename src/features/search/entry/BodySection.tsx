/*
 * Chooses what stands under the search field by its text: keywords and brands while it is empty,
 * results for the typed text otherwise.
 */
import { useAtomValue } from "jotai";
import { SearchRelatedAtom } from "@/features/search/entry/atoms";
import { SearchInitial } from "@/features/search/entry/SearchInitial";
import { useScreenSearchRelated } from "@/features/search/entry/useScreenSearchRelated";
import { SearchTypingResult } from "@/features/search/suggestions/SearchTypingResult";

export function BodySection() {
  const { onSearch } = useScreenSearchRelated();
  // The text is not trimmed, so a single space already counts as typing.
  const isTyping = useAtomValue(SearchRelatedAtom) !== "";
  if (!isTyping) return <SearchInitial onSearch={onSearch} />;
  return <SearchTypingResult onSearch={onSearch} />;
}
