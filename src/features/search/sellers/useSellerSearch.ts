import { useAtomValue } from "jotai";
import { SearchRelatedAtom } from "@/features/search/entry/atoms";
import { defaultSearchUsersRequestBody, useSearchUsersQuery } from "@/features/search/sellers/useSearchUsersQuery";
import { useDebouncedValue } from "@/ui/timing/debounce";

const DEBOUNCE_MS = 300;

/** The sellers that match the typed text. The search is debounced. */
export function useSellerSearch() {
  const typed = useAtomValue(SearchRelatedAtom);
  const keyword = useDebouncedValue(typed, DEBOUNCE_MS, "");
  const { items, isFetching, loadMore } = useSearchUsersQuery({ ...defaultSearchUsersRequestBody, keyword });

  return {
    sellers: typed === "" ? [] : items,
    isFetching,
    getMoreSellers: loadMore,
  };
}
