import { useState } from "react";
import { View } from "react-native";
import { EnumScreenNames } from "@/config/screenNames";
import { Button } from "@/features/checkout/orderType/Button";
import { useSheetPurchase } from "@/features/checkout/orderType/sheetPurchase";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { handleSetPurchaseData, type Purchase } from "@/state/buying/checkout";
import { type ChatPurchase, chatPurchaseVar } from "@/state/messages/chat";
import { userVar } from "@/state/user/session";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";

/** The seller sees another version of the same purchase. */
function isBuyerPurchase(purchase: ChatPurchase): purchase is Partial<Purchase> {
  return purchase.item?.seller?.id !== userVar()?.id;
}

/** For consigned items, which VESK stores and sends itself. */
export function BottomContentOrderTypeVeskLab({ closeThen }: BottomModalProps) {
  const { isFromChat, item, id } = useSheetPurchase();
  // The sheet may close because a link opens another chat room.
  const [chatPurchase] = useState(() => chatPurchaseVar());
  const navigate = useTypeCastedNavigate();

  function goToCheckout() {
    if (isFromChat && isBuyerPurchase(chatPurchase)) handleSetPurchaseData(chatPurchase);
    navigate(EnumScreenNames.ScreenPurchase, { item, purchaseId: id });
  }

  return (
    <View>
      <BottomSheetHeaderGeneral
        title="바로배송으로 거래가 진행됩니다."
        subTitle="VESK LAB에서 정품 검수 완료된 상품 당일 출고 배송됩니다. (15시 이전 결제시 / 주말, 공휴일 제외)"
      />
      <Button buttonText="다음" type="bottomSheet" link={closeThen(goToCheckout)} />
    </View>
  );
}
