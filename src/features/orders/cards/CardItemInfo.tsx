import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, View } from "react-native";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import { useCreateChatRoomMutation } from "@/features/chat/operations";
import { OrderedItem } from "@/features/orders/cards/OrderedItem";
import { isCalledOff, type Order } from "@/features/orders/order";
import { enterRoom } from "@/navigation/links/chatRoom";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { useWatchScreen } from "@/routes/watchScreen";
import { userVar } from "@/state/person/session";
import { VeskButton } from "@/ui/button/VeskButton";
import { toastFailure } from "@/ui/popup/explainFailure";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { PressArea } from "@/ui/press/PressArea";
import { useSendOnce } from "@/ui/timing/sendOnce";

interface CardItemInfoProps {
  purchase: Order;
  /** The page on which the card stands. */
  screenInfo: EnumAmplitudeReferral;
  /** While the item is being bought there is no way to the chat. */
  isPurchaseScreen?: boolean;
}

/** The ordered item, and the way to the chat with the other side. */
export function CardItemInfo({ purchase, screenInfo, isPurchaseScreen = false }: CardItemInfoProps) {
  const { item, buyer, status } = purchase;
  const userId = useReactiveVar(userVar)?.id ?? "";
  const navigate = useTypeCastedNavigate();
  const watchScreen = useWatchScreen();
  const { mutateAsync: createChatRoom } = useCreateChatRoomMutation();

  const [openChat] = useSendOnce(async () => {
    if (isCalledOff(purchase)) return handleOpenToastMessage("거래가 취소되어 채팅이 불가능합니다.");
    if (!buyer?.nickname) return;
    const isStillInFront = watchScreen();
    const answer = await createChatRoom({ purchaseId: purchase.id }).catch((error) => toastFailure(error));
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
