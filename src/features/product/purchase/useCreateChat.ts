import graphqlClient from "@/api/graphql/client";
import { SELLER_GET_ACTIVE_PURCHASE_FOR_CHAT } from "@/api/graphql/documents/purchase";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { readServerError } from "@/api/serverError";
import { useCreateChatRoomMutation } from "@/features/chat/operations";
import { createPurchase } from "@/features/items/buying";
import { enterRoom } from "@/navigation/links/chatRoom";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { useWatchScreen } from "@/routes/watchScreen";
import type { Purchase } from "@/state/buying/checkout";
import { userVar } from "@/state/person/session";
import { explainFailure, toastFailure } from "@/ui/popup/explainFailure";
import { handleOpenToastMessage } from "@/ui/popup/toast";

interface Chatting {
  isSeller: boolean;
  itemId: string;
  /** Runs first when the person had to sign in. */
  handleLoginPathSetCallback?: () => void;
}

/** Opens the chat about an item: a buyer's with its seller, or a seller's with whoever is buying. */
export function useCreateChat() {
  const openRoom = useOpenRoom();
  const watchScreen = useWatchScreen();

  async function chatAsSeller(itemId: string) {
    const isStillInFront = watchScreen();
    try {
      // An answer that the phone holds may be about a former buyer.
      const { data } = await graphqlClient.query({
        query: SELLER_GET_ACTIVE_PURCHASE_FOR_CHAT,
        variables: { itemId },
        fetchPolicy: "network-only",
      });
      if (data?.sellerGetActivePurchase) await openRoom(data.sellerGetActivePurchase, isStillInFront);
    } catch (error) {
      toastFailure(error);
      sendError(EnumResolverName.sellerGetActivePurchase, error);
    }
  }

  async function chatAsBuyer(itemId: string) {
    const isStillInFront = watchScreen();
    const purchase = await createPurchase(itemId).catch(explainRefusedChat);
    if (purchase) await openRoom(purchase, isStillInFront);
  }

  return ({ isSeller, itemId, handleLoginPathSetCallback }: Chatting) => {
    if (!itemId) return;
    if (isSeller) return chatAsSeller(itemId);
    return whenSignedIn(
      () => chatAsBuyer(itemId),
      () => {
        handleLoginPathSetCallback?.();
        return chatAsBuyer(itemId);
      },
    );
  };
}

const OWN_ITEM = "판매자는 구매자가";

function explainRefusedChat(error: unknown) {
  if (readServerError(error).message.includes(OWN_ITEM)) {
    handleOpenToastMessage("내가 올린 판매글은 채팅이 불가능합니다.", { position: "bottom", bottomOffset: 96 });
  } else {
    explainFailure(error, "채팅을 시작할 수 없습니다.");
    sendError(EnumResolverName.buyerCreatePurchase, error);
  }
}

function useOpenRoom() {
  const navigate = useTypeCastedNavigate();
  const { mutateAsync: createChatRoom } = useCreateChatRoomMutation();

  return async (purchase: Purchase, isStillInFront: () => boolean) => {
    const answer = await createChatRoom({ purchaseId: purchase.id }).catch((error) => toastFailure(error));
    if (!isStillInFront()) return;
    enterRoom(answer?.chatRoom, purchase, userVar()?.id ?? "", { navigate });
  };
}
