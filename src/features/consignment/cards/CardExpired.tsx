import { useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import { CustomButton } from "@/features/consignment/cards/blocks";
import { CardHalfSettle } from "@/features/consignment/cards/CardHalfSettle";
import { MaintainSalesModalContents } from "@/features/consignment/cards/MaintainSalesModalContents";
import { RETURN_QUESTION, useAskForReturn } from "@/features/consignment/cards/useAskForReturn";
import { decisionDeadline, timeLeftText } from "@/features/consignment/rules/deadlines";
import type { RequestProps } from "@/features/consignment/service/requestedItem";
import { colors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { EnumPopUpModalCategory, handleModalVarDismissPop, handleModalVarPop } from "@/ui/popup/confirmPopup";
import { BaseContentBottomSheet } from "@/ui/popup/sheet/BaseContentBottomSheet";
import type { SheetHandle } from "@/ui/popup/sheet/sheetHandle";
import { useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";

/** The item was not sold in its time: the seller takes it back, or leaves it on sale. */
export function CardExpired(props: RequestProps) {
  const { commissionItem, refresh } = props;
  const { confirmCostGuideAt } = commissionItem;
  const keepSellingSheet = useRef<SheetHandle>(null);
  const askForReturn = useAskForReturn(props);

  const askToReturn = () =>
    handleModalVarPop({
      open: true,
      category: EnumPopUpModalCategory.ConfirmCancel,
      title: RETURN_QUESTION.title,
      subtitle: RETURN_QUESTION.explanation,
      confirmButtonText: RETURN_QUESTION.answer,
      cancelButtonText: "취소",
      onClick() {
        handleModalVarDismissPop();
        askForReturn();
      },
    });

  return (
    <>
      <CardHalfSettle request={commissionItem}>
        <CustomButton border buttonText="상품 반송 받기" onPress={askToReturn} />
        <CustomButton buttonText="판매 유지하기" onPress={() => keepSellingSheet.current?.present()} />
      </CardHalfSettle>
      {confirmCostGuideAt ? (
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
  // A reload draws the card anew: one for a deadline that had passed before would never end.
  const wasAhead = useRef(deadline > Date.now());
  const timeLeft = useCurrentLeftTime(deadline, () => wasAhead.current && refresh());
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
  text: { ...appFontStyle.Caption["12_Regular"], color: colors.Gray[75] },
  strong: { ...appFontStyle.Caption["12_SemiBold"], color: colors.Gray[90] },
  time: { ...appFontStyle.Caption["12_Medium"], color: colors.Red[70], fontVariant: ["tabular-nums"] },
});
