import { StyleSheet, View } from "react-native";
import { DeliveryDirectGuide } from "@/features/directTrade/DeliveryDirectGuide";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";

/** Explains the direct-trade option to a seller who registers an item. */
export function ModalBottomDirectTransactionInfo() {
  return (
    <>
      <BottomSheetHeaderGeneral
        title="직거래 옵션이란?"
        subTitle="직거래 가능을 체크하면 구매자가 결제 시 거래방법으로 직거래를 선택할 수 있습니다. 직거래 가능시 상세 글에 직거래 가능 지역을 반드시 기재해주세요."
      />
      <View style={styles.steps}>
        <DeliveryDirectGuide title="진행단계" partner="구매자" />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ steps: { paddingHorizontal: 20, paddingBottom: 32 } });
