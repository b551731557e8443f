import type { RefObject } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { ConsignmentSellCommissionTable } from "@/features/commission/ConsignmentSellCommissionTable";
import { VeskButton } from "@/ui/button/VeskButton";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { DefaultShortListBottomSheetHeader } from "@/ui/overlay/sheet/header";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";

/** The commission rates, for a sheet with a ref. */
export function CommissionFeeModalContetns({ bottomSheetRef }: { bottomSheetRef: RefObject<SheetHandle | null> }) {
  return <CommissionFees onConfirm={() => bottomSheetRef.current?.close()} />;
}

/** The commission rates, for the bottom modal. */
export function ModalBottomCommissionFee({ close }: BottomModalProps) {
  const { height } = useWindowDimensions();
  return (
    <ScrollView style={{ maxHeight: height * 0.85 }} contentContainerStyle={styles.modal}>
      <CommissionFees bullet="•" onConfirm={close()} />
    </ScrollView>
  );
}

function CommissionFees({ bullet, onConfirm }: { bullet?: string; onConfirm: () => void }) {
  return (
    <View>
      <DefaultShortListBottomSheetHeader
        title="위탁 수수료"
        subtitle={"브랜드, 모델에 따라 수수료가 차등 적용됩니다.\n(VAT 별도)"}
      />
      <ConsignmentSellCommissionTable bullet={bullet} />
      <View style={styles.foot}>
        <VeskButton text="확인" sizeType="XLarge" colorType="Black" onPress={onConfirm} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  modal: { paddingHorizontal: 20, paddingBottom: 20 },
  foot: { flexDirection: "row", marginTop: 20 },
});
