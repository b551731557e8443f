import { StyleSheet, Text, View } from "react-native";
import { EnumScreenNames } from "@/config/screenNames";
import { Button } from "@/features/checkout/orderType/Button";
import { changeTransactionType, explainRefusedChange } from "@/features/checkout/orderType/changeTransactionType";
import { useSheetPurchase } from "@/features/checkout/orderType/sheetPurchase";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { useIsLayerOpen } from "@/ui/overlay/layer/useLayer";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** For items from abroad, which are always inspected. */
export function BottomContentOrderTypeOnlyInspection({ close }: BottomModalProps) {
  const { id, item } = useSheetPurchase();
  const navigate = useTypeCastedNavigate();
  const isOpen = useIsLayerOpen();

  const [goToCheckout] = useSendOnce(async () => {
    try {
      await changeTransactionType(id, "INSPECTION");
      if (!isOpen()) return;
      close()();
      navigate(EnumScreenNames.ScreenPurchase, { item, purchaseId: id });
    } catch (error) {
      if (explainRefusedChange(error)) close()();
    }
  });

  return (
    <View>
      <BottomSheetHeaderGeneral
        title="검수 거래로 진행됩니다."
        subTitle="본 상품은 해외 부티크에서 베스크가 직접 선별한 상품입니다. 베스크 자체 검수센터에서 검수 진행 후 안전하게 배송해 드립니다."
      />
      <Text style={styles.fee}>• 검수 거래 수수료 별도 부과</Text>
      <Button buttonText="다음" type="bottomSheet" link={() => goToCheckout()} />
    </View>
  );
}

const styles = StyleSheet.create({
  fee: { ...fonts.bodyText.regular13, paddingHorizontal: 20, color: colors.gray.gray600 },
});
