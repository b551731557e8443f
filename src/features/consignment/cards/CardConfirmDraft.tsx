import { useRef } from "react";
import { StyleSheet, Text } from "react-native";
import { IcSortArrow } from "@/assets/icons/arrows";
import { CommissionFeeModalContetns } from "@/features/commission/CommissionFeeModalContetns";
import {
  BoxButtons,
  ConsignmentNote,
  CustomButton,
  FactLine,
  GrayBoxContainer,
  InspectionFeeLine,
  PriceLine,
} from "@/features/consignment/cards/blocks";
import { useCardConfirmDraft } from "@/features/consignment/cards/useCardConfirmDraft";
import { gradeText, isBuyoutOpen } from "@/features/consignment/rules/facts";
import { moneyFormat } from "@/features/consignment/rules/money";
import type { RequestProps } from "@/features/consignment/service/requestedItem";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { screenHeight } from "@/tokens/screenSize";
import { BaseContentBottomSheet } from "@/ui/overlay/sheet/BaseContentBottomSheet";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";
import { PressArea } from "@/ui/press/PressArea";

/** The final estimate. The seller agrees to the sale or asks for the item's return. */
export function CardConfirmDraft(props: RequestProps) {
  const { commissionItem } = props;
  const { askToReturn, askToSell } = useCardConfirmDraft(props);
  const price = commissionItem.confirmCost?.amount ?? 0;

  return (
    <GrayBoxContainer>
      <PriceLine label="최종 견적" price={`${moneyFormat(price)}원`} />
      <FactLine label="상품 등급" value={gradeText(commissionItem)} />
      <InspectionFeeLine price={price} />
      <FactLine label="위탁 수수료">
        <CommissionRates />
      </FactLine>
      {isBuyoutOpen(commissionItem) && <ConsignmentNote />}
      <BoxButtons>
        <CustomButton border buttonText="반송받기" onPress={askToReturn} />
        <CustomButton buttonText="판매하기" onPress={askToSell} />
      </BoxButtons>
    </GrayBoxContainer>
  );
}

function CommissionRates() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <PressArea reach={12} style={styles.rates} onPress={() => sheet.current?.present()}>
        <Text style={styles.ratesText}>차등 적용</Text>
        <IcSortArrow />
      </PressArea>
      <BaseContentBottomSheet
        bottomSheetRef={sheet}
        scrollable
        maxDynamicContentSize={screenHeight * 0.9}
        ContentComponent={<CommissionFeeModalContetns bottomSheetRef={sheet} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  rates: { flexDirection: "row", alignItems: "center", gap: 2 },
  ratesText: { ...appFontStyle.Body["13_Medium"], color: designColors.Gray[90] },
});
