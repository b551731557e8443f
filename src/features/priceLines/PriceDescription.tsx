import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { QualityInspectionFeeModalContents, SafePurchaseFeeModalContents } from "@/features/priceLines/feeSheets";
import { type FeeSheet, INSPECTION_FEE, type PriceLine, SAFE_PURCHASE_FEE } from "@/features/priceLines/priceLine";
import { RowComponent } from "@/features/priceLines/RowComponent";
import { hideKeyboard } from "@/platform/keyboard";
import { colors } from "@/tokens/colors";
import { BaseContentBottomSheet } from "@/ui/overlay/sheet/BaseContentBottomSheet";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";

/** Shows the price lines of a purchase, with a sheet that explains the fees. */
export function PriceDescription({
  priceDescriptionLines: lines,
}: {
  priceDescriptionLines?: readonly PriceLine[] | null;
}) {
  const sheet = useRef<SheetHandle>(null);
  const [openFee, setOpenFee] = useState<FeeSheet>("safePurchaseFee");
  const logEvent = useLogEvent();
  if (!lines) return null;

  const informationOf = (label: string) => lines.find(({ key }) => key === label)?.information;

  function explain(fee: FeeSheet) {
    hideKeyboard();
    logEvent({ event_id: EnumBrazeEventIds.ViewSafetyFeeInfo });
    setOpenFee(fee);
    sheet.current?.present();
  }

  return (
    <View style={styles.lines}>
      {lines.map((line) => (
        <RowComponent key={line.key} priceDescriptionLine={line} onPressIcon={explain} />
      ))}
      <BaseContentBottomSheet
        bottomSheetRef={sheet}
        ContentComponent={
          openFee === "safePurchaseFee" ? (
            <SafePurchaseFeeModalContents feePercentage={informationOf(SAFE_PURCHASE_FEE) ?? "0.0"} />
          ) : (
            <QualityInspectionFeeModalContents qualityInspectionFee={informationOf(INSPECTION_FEE) ?? "0"} />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 12, paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: colors.gray.gray300 },
});
