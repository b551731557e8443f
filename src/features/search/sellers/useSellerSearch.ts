import { useAtomValue } from "jotai";
import { useMemo, useState } from "react";
import { SearchRelatedAtom } from "@/features/search/entry/atoms";
import { useDeboucedEffect } from "@/features/search/sellers/useDeboucedEffect";
import { defaultSearchUsersRequestBody, useSearchUsersQuery } from "@/features/search/sellers/useSearchUsersQuery";

const REST_MS = 300;

/** The sellers for what is typed, asked for once the typing rests. */
export function useSellerSearch() {
  const typed = useAtomValue(SearchRelatedAtom);
  const [request, setRequest] = useState(defaultSearchUsersRequestBody);
  useDeboucedEffect(
    () => {
      if (typed !== request.keyword) setRequest({ ...request, keyword: typed });
    },
    REST_MS,
    typed,
  );

  const { data, isFetching, hasNextPage, fetchNextPage } = useSearchUsersQuery(request, {
    enabled: request.keyword !== "",
  });
  const sellers = useMemo(() => data?.pages.flatMap((page) => page.sellers) ?? [], [data]);

  return {
    sellers: typed === "" ? [] : sellers,
    isFetching,
    /** Whether the shop has answered for what is typed now, and knows nobody of that name. */
    isNobodyFound: typed === request.keyword && !isFetching && sellers.length === 0,
    getMoreSellers: () => {
      if (hasNextPage && !isFetching) void fetchNextPage();
    },
  };
}
