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

const none: ItemEntity[] = [];

async function fetchLikedItems(showAll: boolean, fromAt: number = GLOBAL_FROM_AT) {
  const askedAt = performance.now();
  const { data } = await graphqlClient.query({
    query: USER_LIST_FOLLOW_ITEMS,
    variables: {
      listFollowItems: { fromAt, statusIn: showAll ? ["PUBLISHED", "PAID", "SOLD", "SOLD_EXTERNAL"] : ["PUBLISHED"] },
    },
    fetchPolicy: "no-cache",
  });
  handleNotiVarChangeIsUnreadFollow(false);
  return { count: 0, items: none, nextFromAt: null, ...data?.userListFollowItems, askedAt };
}

/** The person's liked items, the latest first. One that is unliked anywhere leaves the list. */
export function useLikedItems(showAll: boolean) {
  const list = usePagedList({
    queryKey: queryKeys.products.liked({ showAll, list: useId() }),
    fetchPage: (fromAt?: number) => fetchLikedItems(showAll, fromAt),
    // By the first page's count: later ones have shrunk by what was unliked meanwhile.
    nextCursor(last, pages) {
      const received = pages.flatMap(({ items }) => items).length;
      return last.items.length > 0 && received < (pages[0]?.count ?? 0) ? last.nextFromAt : undefined;
    },
    itemsOf: (page) => page.items,
    idOf: (item) => item.id,
    placeholderData: keepPreviousData,
    gcTime: 0,
    retry: false,
    refetchOnWindowFocus: false,
  });
  const { count, askedAt = 0 } = list.pages[0] ?? {};
  const unlikedAt = useUnlikeTimes();
  const items = useMemo(
    () => list.items.filter(({ id }) => (unlikedAt[id] ?? 0) <= askedAt),
    [list.items, unlikedAt, askedAt],
  );

  const unliked = list.items.length - items.length;
  return { ...list, items, count: count === undefined ? undefined : Math.max(0, count - unliked) };
}

function useUnlikeTimes() {
  const change = useReactiveVar(needUdpateFollowIdVar);
  const earlier = useRef(change);
  const [times, setTimes] = useState<Record<string, number>>({});

  useEffect(() => {
    if (!change || change.status || change === earlier.current) return;
    const now = performance.now();
    setTimes((before) => ({ ...before, [change.id]: now }));
  }, [change]);

  return times;
}
