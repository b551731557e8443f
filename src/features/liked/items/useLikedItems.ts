import { useReactiveVar } from "@apollo/client/react";
import { keepPreviousData } from "@tanstack/react-query";
import { useEffect, useId, useMemo, useRef, useState } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_LIST_FOLLOW_ITEMS } from "@/api/graphql/documents/item";
import type { ItemEntity } from "@/features/items/opening/itemEntity";
import { handleNotiVarChangeIsUnreadFollow } from "@/state/messages/notifications";
import { needUdpateFollowIdVar } from "@/state/search/follow";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { usePagedList } from "@/state/serverLists/usePagedList";
import { GLOBAL_FROM_AT } from "@/ui/format/time";

const noItems: ItemEntity[] = [];

async function fetchLikedItems(showAll: boolean, fromAt: number = GLOBAL_FROM_AT) {
  const requestedAt = performance.now();
  const { data } = await graphqlClient.query({
    query: USER_LIST_FOLLOW_ITEMS,
    variables: {
      listFollowItems: { fromAt, statusIn: showAll ? ["PUBLISHED", "PAID", "SOLD", "SOLD_EXTERNAL"] : ["PUBLISHED"] },
    },
    fetchPolicy: "no-cache",
  });
  handleNotiVarChangeIsUnreadFollow(false);
  return { count: 0, items: noItems, nextFromAt: null, ...data?.userListFollowItems, requestedAt };
}

/** The user's liked items, the latest first. Removes an item as soon as it is unliked on any screen. */
export function useLikedItems(showAll: boolean) {
  const list = usePagedList({
    queryKey: queryKeys.products.liked({ showAll, list: useId() }),
    fetchPage: (fromAt?: number) => fetchLikedItems(showAll, fromAt),
    // Use the first page's count, because later counts no longer include items that were unliked since.
    nextCursor(last, pages) {
      const received = pages.flatMap(({ items }) => items).length;
      return last.items.length > 0 && received < (pages[0]?.count ?? 0) ? last.nextFromAt : undefined;
    },
    itemsOf: (page) => page.items,
    idOf: (item) => item.id,
    placeholderData: keepPreviousData,
    gcTime: 0,
    refetchOnWindowFocus: false,
  });
  const { count, requestedAt = 0 } = list.pages[0] ?? {};
  const unlikedAt = useUnlikeTimes();
  const items = useMemo(
    () => list.items.filter(({ id }) => (unlikedAt[id] ?? 0) <= requestedAt),
    [list.items, unlikedAt, requestedAt],
  );

  const unlikedCount = list.items.length - items.length;
  return { ...list, items, count: count === undefined ? undefined : Math.max(0, count - unlikedCount) };
}

function useUnlikeTimes() {
  const change = useReactiveVar(needUdpateFollowIdVar);
  const initialChange = useRef(change);
  const [times, setTimes] = useState<Record<string, number>>({});

  useEffect(() => {
    if (!change || change.status || change === initialChange.current) return;
    const now = performance.now();
    setTimes((previous) => ({ ...previous, [change.id]: now }));
  }, [change]);

  return times;
}
