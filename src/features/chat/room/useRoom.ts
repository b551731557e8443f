import { useReactiveVar } from "@apollo/client/react";
import { useMemo } from "react";
import { getMyRole, parseFirebaseId } from "@/features/chat/sourceId";
import { useRouteParam } from "@/routes/useRouteParam";
import { type ChatPurchase, chatPurchaseVar } from "@/state/messages/chat";
import { userVar } from "@/state/user/session";

/** Returns which room the screen shows, and the roles of its two users. */
export function useRoom() {
  const params = useRouteParam("ScreenChatRoom");
  const userId = useReactiveVar(userVar)?.id ?? "";

  return useMemo(() => {
    const ids = parseFirebaseId(params.firebaseId);
    const myRole = getMyRole(userId, params.firebaseId);
    return { ...params, ...ids, userId, myRole, peerId: myRole === "Buyer" ? ids.sellerId : ids.buyerId };
  }, [params, userId]);
}
export type Room = ReturnType<typeof useRoom>;

const emptyPurchase: ChatPurchase = {};

/** Empty until it has loaded, and while another room is open above this one. */
export function useRoomPurchase(): ChatPurchase {
  const { purchaseId } = useRoom();
  const purchase = useReactiveVar(chatPurchaseVar);
  return purchase.id === purchaseId ? purchase : emptyPurchase;
}
