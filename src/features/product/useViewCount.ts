import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_VIEW_ITEM, VIEW_COUNT } from "@/api/graphql/documents/item";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import type { ItemDto } from "@/api/protocol/records/item";
import { onSellingViewCountExternalItems } from "@/features/product/productRequests";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { updateRecentlyView } from "@/state/slices/homeDecks";
import { addRecentlyViewItem } from "@/state/slices/recentlyViewed";
import { store } from "@/state/store";
import { userVar } from "@/state/user/session";

/** Reports a view of the item and adds it to the recently viewed items. Runs again when the user signs in. */
export function useViewCount(itemId: string, isPartners: boolean, item?: ItemDto) {
  const viewerId = useReactiveVar(userVar)?.id;
  const initial = useRef({ isPartners, item });

  useEffect(() => {
    if (!itemId) return;
    const { isPartners, item } = initial.current;
    if (item && viewerId && viewerId !== item.sellerId) {
      store.dispatch(updateRecentlyView(item));
      store.dispatch(addRecentlyViewItem({ item }));
    }
    reportView(itemId, isPartners).catch(() => undefined);
  }, [itemId, viewerId]);
}

async function reportView(itemId: string, isPartners: boolean) {
  if (isPartners) await onSellingViewCountExternalItems({ externalItemId: itemId });
  else await graphqlClient.mutate({ mutation: VIEW_COUNT, variables: { viewItem: { itemId } } });

  if (!VeskStorage.getString(VeskStorageIds.AccessToken)) return;
  await graphqlClient
    .mutate({ mutation: USER_VIEW_ITEM, variables: { userAddRecentlyViewedItemInput: { itemId } } })
    .catch((error) => sendError(EnumResolverName.userAddRecentlyViewedItem, error));
}
