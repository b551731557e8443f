import { StyleSheet, Text } from "react-native";
import { askGateway } from "@/api/gateway/client";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { EnumScreenNames } from "@/config/screenNames";
import { changeTransactionType, storePurchase } from "@/features/checkout/orderType/changeTransactionType";
import type { SheetPurchase } from "@/features/checkout/orderType/sheetPurchase";
import { createPurchase, readPurchase } from "@/features/payment/purchase/requests";
import { enterRoom } from "@/navigation/links/chatRoom";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { useWatchScreen } from "@/routes/watchScreen";
import { userVar } from "@/state/person/session";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/popup/centrePopup";
import { handleOpenToastMessage, sayFailed } from "@/ui/popup/toast";
import { sendOnce } from "@/ui/timing/sendOnce";

const CHAT_FIRST = "판매자와 채팅 후 직거래하실 수 있습니다.";

/** Trading from hand to hand: buyer and seller must have talked before anything is paid. */
export function useDirectTrade({ id, item, isFromChat }: SheetPurchase) {
  const navigate = useTypeCastedNavigate();
  const watchScreen = useWatchScreen();

  async function goToCheckout() {
    const isStillInFront = watchScreen();
    const purchase = await changeTransactionType(id, "DIRECT");
    if (!isStillInFront()) return;
    closePopup();
    navigate(EnumScreenNames.ScreenPurchase, { item, purchaseId: purchase.id });
  }

  async function goToChat(itemId: string) {
    const isStillInFront = watchScreen();
    const terms = { id, item: { id: itemId }, needInspection: false, transactionType: "DIRECT" } as const;
    const purchase = await createPurchase(terms).catch(() => undefined);
    const userId = userVar()?.id;
    if (!purchase?.item?.seller?.id || !userId) return sayFailed();
    const { chatRoom } = await askGateway("chattingCreateChatRoom", { purchaseId: purchase.id });
    if (!isStillInFront()) return;
    enterRoom(chatRoom, purchase, userId, { navigate });
    handleOpenToastMessage(CHAT_FIRST);
  }

  async function talkFirst() {
    const purchase = await readPurchase(id);
    if (!purchase) return;
    if (purchase.item?.isAllowDirectTransaction) {
      await goToChat(purchase.item.id).finally(closePopup);
      return;
    }
    storePurchase(purchase);
    closePopup();
    handleOpenToastMessage("선택할 수 없는 거래방법입니다.");
  }

  const reported = (work: () => Promise<void>) => () =>
    work().catch((error) => {
      trackErrorBase({ error });
      sayFailed();
    });

  return (hasChatted: boolean) => {
    if (isFromChat) {
      if (hasChatted) reported(goToCheckout)();
      else handleOpenToastMessage(CHAT_FIRST);
      return;
    }
    openPopup({
      open: true,
      category: EnumPopupCategory.ContentAndCancel,
      title: "판매자와 직거래 약속하셨나요?",
      content: <Appointment />,
      okText: "확인",
      action: reported(sendOnce(hasChatted ? goToCheckout : talkFirst)),
    });
  };
}

function Appointment() {
  return (
    <Text style={styles.text}>
      판매자와<Text style={styles.highlight}> 거래 일시 및 장소 협의 </Text>후 직거래 결제를 진행해주세요.
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...fonts.body.l14, textAlign: "center", color: colors.gray.gray900 },
  highlight: { color: colors.red.red800 },
});
