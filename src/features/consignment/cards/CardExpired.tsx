import { useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import { PbRequestedItemStatusEnum } from "@/api/graphql/consignmentEnums";
import { CustomButton } from "@/features/consignment/cards/blocks";
import { CardHalfSettle, CardOnSale } from "@/features/consignment/cards/CardHalfSettle";
import { MaintainSalesModalContents } from "@/features/consignment/cards/MaintainSalesModalContents";
import { RETURN_QUESTION, useAskForReturn } from "@/features/consignment/cards/useAskForReturn";
import { decisionDeadline, timeLeftText } from "@/features/consignment/rules/deadlines";
import type { RequestProps } from "@/features/consignment/service/requestedItem";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { ask } from "@/ui/overlay/popup/ask";
import { BaseContentBottomSheet } from "@/ui/overlay/sheet/BaseContentBottomSheet";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";
import { useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";

/**
 * Shown when the item was not sold in time. The seller asks for its return or extends the sale. Also shows the extended
 * sale, because the sheet would otherwise disappear without its closing animation.
 */
export function CardExpired(props: RequestProps) {
  const { commissionItem, refresh } = props;
  const { confirmCostGuideAt, status } = commissionItem;
  const isExtended = status === PbRequestedItemStatusEnum.Extend;
  const keepSellingSheet = useRef<SheetHandle>(null);
  const askForReturn = useAskForReturn(props);

  async function askToReturn() {
    if (await ask(RETURN_QUESTION, "confirm")) askForReturn();
  }

  return (
    <>
      {isExtended ? (
        <CardOnSale {...props} />
      ) : (
        <CardHalfSettle request={commissionItem}>
          <CustomButton border buttonText="상품 반송 받기" onPress={askToReturn} />
          <CustomButton buttonText="판매 유지하기" onPress={() => keepSellingSheet.current?.present()} />
        </CardHalfSettle>
      )}
      {!isExtended && confirmCostGuideAt ? (
        <ExpiredDescription deadline={decisionDeadline(confirmCostGuideAt)} refresh={refresh} />
      ) : null}
      <BaseContentBottomSheet
        bottomSheetRef={keepSellingSheet}
        ContentComponent={<MaintainSalesModalContents {...props} bottomSheetRef={keepSellingSheet} />}
      />
    </>
  );
}

function ExpiredDescription({ deadline, refresh }: { deadline: number; refresh: () => void }) {
  // Only a deadline that passes while the card is shown changes the request.
  const wasBeforeDeadline = useRef(deadline > Date.now());
  const timeLeft = useCurrentLeftTime(deadline, () => wasBeforeDeadline.current && refresh());
  if (timeLeft === 0) return null;

  return (
    <View style={styles.note}>
      <Text style={styles.text}>*</Text>
      <View style={styles.lines}>
        <Text style={styles.text}>
          반송 및 재판매에 대한 결정은 <Text style={styles.strong}>7일 이내</Text>로 가능하며, 미결정 상태로 7일 경과 시
          상품은 <Text style={styles.strong}>자동 반송</Text> 진행됩니다.
        </Text>
        <Text role="timer" style={styles.time}>{`(${timeLeftText(timeLeft)})`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: "row", gap: 4 },
  lines: { flex: 1, gap: 2 },
  text: { ...appFontStyle.Caption["12_Regular"], color: designColors.Gray[75] },
  strong: { ...appFontStyle.Caption["12_SemiBold"], color: designColors.Gray[90] },
  time: { ...appFontStyle.Caption["12_Medium"], color: designColors.Red[70], fontVariant: ["tabular-nums"] },
});
