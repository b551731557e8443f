import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_VIEW_ITEM, VIEW_COUNT } from "@/api/graphql/documents/item";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import type { ItemDto } from "@/api/protocol/records/item";
import { onSellingViewCountExternalItems } from "@/features/product/productRequests";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { userVar } from "@/state/person/session";
import { updateRecentlyView } from "@/state/slices/homeDecks";
import { addRecentlyViewItem } from "@/state/slices/recentlyViewed";
import { store } from "@/state/store";

/** Counts the look at an item, again for whoever signs in meanwhile, and puts it first among those seen lately. */
export function useViewCount(itemId: string, isPartners: boolean, item?: ItemDto) {
  const viewerId = useReactiveVar(userVar)?.id;
  const given = useRef({ isPartners, item });

  useEffect(() => {
    if (!itemId) return;
    const { isPartners, item } = given.current;
    if (item && viewerId && viewerId !== item.sellerId) {
      store.dispatch(updateRecentlyView(item));
      store.dispatch(addRecentlyViewItem({ item }));
    }
    count(itemId, isPartners).catch(() => undefined);
  }, [itemId, viewerId]);
}

async function count(itemId: string, isPartners: boolean) {
  if (isPartners) await onSellingViewCountExternalItems({ externalItemId: itemId });
  else await graphqlClient.mutate({ mutation: VIEW_COUNT, variables: { viewItem: { itemId } } });

  if (!VeskStorage.getString(VeskStorageIds.AccessToken)) return;
  await graphqlClient
    .mutate({ mutation: USER_VIEW_ITEM, variables: { userAddRecentlyViewedItemInput: { itemId } } })
    .catch((error) => sendError(EnumResolverName.userAddRecentlyViewedItem, error));
}
