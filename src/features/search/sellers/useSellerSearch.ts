import { useAtomValue } from "jotai";
import { SearchRelatedAtom } from "@/features/search/entry/atoms";
import { defaultSearchUsersRequestBody, useSearchUsersQuery } from "@/features/search/sellers/useSearchUsersQuery";
import { useDebouncedValue } from "@/ui/timing/debounce";

const REST_MS = 300;

/** The sellers for what is typed, asked for once the typing rests. */
export function useSellerSearch() {
  const typed = useAtomValue(SearchRelatedAtom);
  const keyword = useDebouncedValue(typed, REST_MS, "");
  const { items, isFetching, loadMore } = useSearchUsersQuery({ ...defaultSearchUsersRequestBody, keyword });

  return {
    sellers: typed === "" ? [] : items,
    isFetching,
    getMoreSellers: loadMore,
  };
}
