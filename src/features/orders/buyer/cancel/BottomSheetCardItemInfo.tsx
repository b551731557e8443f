import { StyleSheet, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { OrderedItem } from "@/features/orders/cards/OrderedItem";
import type { BoughtPurchase } from "@/features/orders/order";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { VeskButton } from "@/ui/button/VeskButton";
import { Heading } from "@/ui/heading/Heading";

interface BottomSheetCardItemInfoProps {
  purchase: BoughtPurchase;
  closeFunc: () => void;
}

/** Offers to buy the item again after the order was cancelled. */
export function BottomSheetCardItemInfo({ purchase: { item }, closeFunc }: BottomSheetCardItemInfoProps) {
  const navigate = useTypeCastedNavigate();

  function buyAgain() {
    closeFunc();
    navigate("ScreenProductDetail", { id: item.id, screen: EnumAmplitudeReferral.BuyInfoPage });
  }

  return (
    <View style={styles.sheet}>
      <Heading style={styles.title}>{"구매가 취소되었습니다.\n다시 구매하시겠어요?"}</Heading>
      <OrderedItem item={item} />
      <View style={styles.buttons}>
        <VeskButton text="닫기" sizeType="XLarge" colorType="Gray" onPress={closeFunc} />
        <VeskButton text="다시 구매하기" sizeType="XLarge" onPress={buyAgain} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 20, paddingTop: 8, paddingHorizontal: 20, paddingBottom: 16 },
  title: { ...fonts.label.semiBold18, color: colors.gray.gray900 },
  buttons: { flexDirection: "row", gap: 8, marginTop: 4 },
});
