import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { TextList } from "@/features/checkout/blocks";
import { safePurchaseServices } from "@/features/priceLines/feeSheets";
import { bottomModalDataVar } from "@/state/shell/sheets";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";

/** Explains the safe-purchase fee. `bottomModalDataVar` can hold more lines to show below. */
export function BottomContentPurchaseFee() {
  const extraLines = useReactiveVar(bottomModalDataVar);
  useEffect(() => () => void bottomModalDataVar(null), []);

  return (
    <>
      <BottomSheetHeaderGeneral
        title="안심구매 수수료"
        subTitle={"안심구매 수수료를 통해 안전하게 거래할 수 있는 서비스를\n만들어갑니다."}
      />
      <View style={styles.body}>
        <TextList texts={safePurchaseServices} textStyle={styles.text} />
        <View style={styles.rule} />
        <TextList texts={extraLines ?? []} textStyle={styles.text} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: 4, paddingHorizontal: 20, paddingBottom: 28 },
  text: { ...fonts.body.l14, color: colors.gray.gray800 },
  rule: { height: 1, marginVertical: 12, backgroundColor: colors.gray.gray300 },
});
