import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, View } from "react-native";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import { useCreateChatRoomMutation } from "@/features/chat/operations";
import { OrderedItem } from "@/features/orders/cards/OrderedItem";
import { isCancelledOrder, type Order } from "@/features/orders/order";
import { enterRoom } from "@/navigation/links/chatRoom";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { userVar } from "@/state/user/session";
import { VeskButton } from "@/ui/button/VeskButton";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { PressArea } from "@/ui/press/PressArea";
import { useSendOnce } from "@/ui/timing/sendOnce";

interface CardItemInfoProps {
  purchase: Order;
  /** The page that shows the card. */
  screenInfo: EnumAmplitudeReferral;
  /** Hides the chat button during the purchase. */
  isPurchaseScreen?: boolean;
}

/** Shows the ordered item, with a button that opens the chat with the buyer or seller. */
export function CardItemInfo({ purchase, screenInfo, isPurchaseScreen = false }: CardItemInfoProps) {
  const { item, buyer, status } = purchase;
  const userId = useReactiveVar(userVar)?.id ?? "";
  const navigate = useTypeCastedNavigate();
  const watchScreen = useWatchScreen();
  const { mutateAsync: createChatRoom } = useCreateChatRoomMutation();

  const [openChat] = useSendOnce(async () => {
    if (isCancelledOrder(purchase)) return handleOpenToastMessage("거래가 취소되어 채팅이 불가능합니다.");
    if (!buyer?.nickname) return;
    const isStillInFront = watchScreen();
    const answer = await createChatRoom({ purchaseId: purchase.id }).catch((error) => showFailureToast(error));
    if (isStillInFront()) enterRoom(answer?.chatRoom, purchase, userId, { navigate });
  });

  return (
    <View>
      <PressArea
        style={styles.item}
        onPress={() => navigate("ScreenProductDetail", { id: item.id, screen: screenInfo })}
      >
        <OrderedItem item={item} isCancelled={status === "CLOSED" || item.status === "FAKE"} />
      </PressArea>
      {!isPurchaseScreen && (
        <View style={styles.chat}>
          <VeskButton
            text={userId === item.seller?.id ? "구매자와 채팅하기" : "판매자와 채팅하기"}
            sizeType="Small"
            colorType="Ghost"
            onPress={openChat}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { padding: 16 },
  chat: { flexDirection: "row", paddingHorizontal: 16, paddingBottom: 20 },
});
