import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import graphqlClient from "@/api/graphql/client";
import { BUYER_GET_PURCHASE_CHAT, SELLER_GET_PURCHASE_CHAT } from "@/api/graphql/documents/chat";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { loadUntilDone } from "@/api/recovery";
import type { Room } from "@/features/chat/room/useRoom";
import { useConnection } from "@/platform/network";
import { doNothing } from "@/state/doNothing";
import { chatVar, handleChatPurchase, handleChatVarUpdate } from "@/state/messages/chat";

async function readPurchase(purchaseId: string, myRole: Room["myRole"]) {
  const request = {
    variables: { purchaseId },
    fetchPolicy: "network-only",
    // Without this, an earlier query could be reused whose response does not include the last change.
    context: { queryDeduplication: false },
  } as const;
  if (myRole === "Buyer") {
    return (await graphqlClient.query({ ...request, query: BUYER_GET_PURCHASE_CHAT })).data?.buyerGetPurchase;
  }
  return (await graphqlClient.query({ ...request, query: SELLER_GET_PURCHASE_CHAT })).data?.sellerGetPurchase;
}

/**
 * Fetches the room's purchase when the room comes to the front, when the network returns, and when a notice or a message
 * from the other user arrives, because the order or the price may have changed. Retries after an outage. Returns a
 * function that fetches it again.
 */
export function useGetPurchaseInfo({ firebaseId, purchaseId, myRole }: Room, newestReceivedIdx?: number) {
  const isOffline = useConnection() === "disconnected";

  const load = useCallback(async () => {
    try {
      const purchase = await readPurchase(purchaseId, myRole);
      // Another room may have been opened during the request.
      if (!purchase || chatVar().firebaseSourceId !== firebaseId) return;
      handleChatPurchase(purchase);
      handleChatVarUpdate({ itemId: purchase.item?.id ?? "" });
    } catch (error) {
      trackErrorBase({ error });
      throw error;
    }
  }, [firebaseId, purchaseId, myRole]);

  useFocusEffect(useCallback(() => (isOffline ? undefined : loadUntilDone(load)), [isOffline, load]));

  const seenIdx = useRef(newestReceivedIdx);
  useEffect(() => {
    const isNew = seenIdx.current !== undefined && newestReceivedIdx !== seenIdx.current;
    seenIdx.current = newestReceivedIdx;
    return isNew ? loadUntilDone(load) : undefined;
  }, [newestReceivedIdx, load]);

  const stopReload = useRef(doNothing);
  useEffect(() => () => stopReload.current(), []);
  return useCallback(() => {
    stopReload.current();
    stopReload.current = loadUntilDone(load);
  }, [load]);
}
