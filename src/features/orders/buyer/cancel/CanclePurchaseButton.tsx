import { useMemo } from "react";
import { StyleSheet, Text } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { type OnRefunded, useBuyerCanclePurchase } from "@/features/orders/buyer/cancel/useBuyerCanclePurchase";
import type { BoughtPurchase } from "@/features/orders/order";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { getDateParts } from "@/ui/format/time";
import { EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { PressArea } from "@/ui/press/PressArea";
import { MINUTE } from "@/ui/timing/durations";
import { Tooltip } from "@/ui/tooltip/Tooltip";

const CANCELABLE_MS = 5 * MINUTE;

interface CanclePurchaseButtonProps {
  purchase: BoughtPurchase;
  onCancleCallback: OnRefunded;
}

/** Cancels an order within five minutes after the payment. The label does not change while the page is open. */
export function CanclePurchaseButton({ purchase, onCancleCallback }: CanclePurchaseButtonProps) {
  const { paidAt, isFirstPaidPurchase } = purchase;
  const isCancelable = useMemo(() => paidAt !== null && Date.now() < paidAt + CANCELABLE_MS, [paidAt]);
  const cancel = useBuyerCanclePurchase();
  const logEvent = useLogEvent();

  async function press(explain: () => void) {
    logEvent({ event_id: EnumBrazeEventIds.tap_purchase_cancel });
    const isTooLate = paidAt !== null && Date.now() > paidAt + CANCELABLE_MS;
    if (!isTooLate) await cancel(purchase, onCancleCallback);
    else if (isCancelable) showTooLate();
    else explain();
  }

  return (
    <Tooltip
      title={"구매 완료 시점으로부터\n5분 이내 취소가 가능합니다."}
      subTitle={isCancelable && paidAt ? purchaseTimeText(paidAt) : "(취소 가능시간 종료)"}
      isShownOnMount={isFirstPaidPurchase && isCancelable}
    >
      {(explain) => (
        <PressArea reach={13} onPress={() => press(explain)}>
          <Text style={[styles.label, !isCancelable && styles.over]}>
            {isCancelable ? "구매 취소하기" : "구매취소 시간 종료"}
          </Text>
        </PressArea>
      )}
    </Tooltip>
  );
}

function purchaseTimeText(paidAt: number): string {
  const { hour, minute } = getDateParts(paidAt);
  return `구매 시각 : ${hour}시 ${minute}분`;
}

function showTooLate() {
  openPopup({
    open: true,
    category: EnumPopupCategory.Popup,
    title: "거래 취소가 불가합니다",
    subTitle: "거래가 시작되어 취소가 불가합니다. 자주묻는질문(FAQ)을 통해 고객센터로 문의해 주세요.",
  });
}

const styles = StyleSheet.create({
  label: { ...fonts.body.l13, color: colors.gray.gray700, textDecorationLine: "underline" },
  over: { opacity: 0.3 },
});
