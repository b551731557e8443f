import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { ItemDto_Status } from "@/api/protocol/records/item";
import { tapItemThumBrazeParams } from "@/features/items/opening/itemEvents";
import { useMoveToScreenProductDetail } from "@/features/items/opening/useMoveToScreenProductDetail";
import { type HistoryEntry, purchaseIdOf } from "@/features/orders/history/historyEntry";
import { isSeller } from "@/features/orders/history/predicates";
import { useMoveToSellInfoPage } from "@/navigation/links/sellInfoPage";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { userVar } from "@/state/user/session";

/** Returns the press handler of a history card. It opens the order, or the item if there is no order yet. */
export function useOpenEntry() {
  const navigate = useTypeCastedNavigate();
  const moveToSellInfoPage = useMoveToSellInfoPage();
  const moveToItem = useMoveToScreenProductDetail();
  const logEvent = useLogEvent();

  return function goToBuySellInfoScreen(entry: HistoryEntry) {
    const { item } = entry;
    if (!item) return;
    const purchaseId = purchaseIdOf(entry);
    const isOwn = isSeller(item.sellerId, userVar()?.id);
    const screen = isOwn ? EnumAmplitudeReferral.MySellPage : EnumAmplitudeReferral.MyOrderPage;
    const event = tapItemThumBrazeParams({ item, screen });

    if (!purchaseId || (!isOwn && item.status === ItemDto_Status.CONCLUDED)) {
      return moveToItem({
        itemId: item.id,
        itemDtoData: item,
        previousScreen: isOwn ? "ScreenMySell" : "ScreenMyBuy",
        amplitudeReferral: screen,
        amplitudeEvent: event,
      });
    }
    logEvent(event);
    if (isOwn) return moveToSellInfoPage(purchaseId);
    navigate("ScreenBuyInfo", { purchaseId });
  };
}
