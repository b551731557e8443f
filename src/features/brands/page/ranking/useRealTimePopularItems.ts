/*
 * Loads a brand's ranking, numbers and groups its products, and hands the pages to the carousel
 * with a handler for taps. React Query holds the result under a key for the brand, while the
 * GraphQL client is used only to fetch. A pull-to-refresh reaches the query through the
 * `brandendRefresh` flag, because the page's own refresh does not call this hook directly.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import graphqlClient from "@/api/graphql/client";
import { reportAndRethrow } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import {
  type RankedProduct,
  USER_LIST_TOP10_PRODUCTS_FOR_HOUR_BY_DESIGNER,
} from "@/features/brands/page/ranking/documents";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { uncachedQueryOptions } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { chunked } from "@/ui/list/arrays";

const ROWS_ON_A_PAGE = 3;

export interface Ranked {
  rank: number;
  product: RankedProduct;
}

export interface RankingProps {
  designerId: string;
  /** Whether pull-to-refresh is running. */
  brandendRefresh: boolean;
}

/**
 * "no-cache" keeps the answer out of the GraphQL client's cache, so each refetch goes to the
 * server. A missing answer or product list becomes an empty list, and a missing time becomes an
 * empty string.
 */
async function fetchRanking(designerId: string) {
  const { data } = await graphqlClient
    .query({
      query: USER_LIST_TOP10_PRODUCTS_FOR_HOUR_BY_DESIGNER,
      variables: { userListTop10ProductIntput: { designerId } },
      fetchPolicy: "no-cache",
    })
    .catch(reportAndRethrow(EnumResolverName.userListTop10ProductsForHourByDesigners));
  const { products, fromAt } = data?.userListTop10ProductsForHourByDesigners ?? {};
  return { bannerData: pagesOf(products ?? []), fromAt: fromAt ?? "" };
}

/**
 * Ranks come from the order of the answer and are set before the split, so they continue across
 * pages: seven products give 1 to 3, 4 to 6, and 7 alone.
 */
function pagesOf(products: readonly RankedProduct[]): Ranked[][] {
  const ranked = products.map((product, index) => ({ rank: index + 1, product }));
  return chunked(ranked, ROWS_ON_A_PAGE);
}

/** A brand's most popular products of the hour, in pages for the carousel. Old data stays after a failure. */
export function useRealTimePopularItems({ designerId, brandendRefresh }: RankingProps) {
  const logEvent = useLogEvent();
  const navigate = useTypeCastedNavigate();
  const { data, isPending, refetch } = useQuery({
    ...uncachedQueryOptions,
    queryKey: queryKeys.products.ranking(designerId),
    queryFn: () => fetchRanking(designerId),
  });

  // Refetches when the flag turns true. The run after it turns false does nothing.
  useEffect(() => {
    if (brandendRefresh) void refetch();
  }, [brandendRefresh, refetch]);

  function open({ rank, product }: Ranked) {
    logEvent({
      event_id: EnumBrazeEventIds.tap_realtime_hot_items,
      screen: EnumAmplitudeReferral.DesignerEndPage,
      lineup: product.name,
      ranking: rank,
    });
    navigate("ScreenPopularItemList", { title: product.name, product, designerId });
  }

  // `fromAt` stays undefined until an answer has arrived, while the pages fall back to an empty
  // list.
  return { bannerData: data?.bannerData ?? [], fromAt: data?.fromAt, isPending, open };
}
