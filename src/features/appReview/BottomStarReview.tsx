import { StyleSheet, Text, View } from "react-native";
import { useStarReview } from "@/features/appReview/useStarReview";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { VeskButton } from "@/ui/button/VeskButton";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";
import { PressArea } from "@/ui/press/PressArea";

/** Asks for an opinion on the app after a trade. */
export function BottomStarReview({ close }: BottomModalProps) {
  const { option, openSystemReviewPopup, openReportPopup, closeBottomModal } = useStarReview(close);

  return (
    <>
      <BottomSheetHeaderGeneral
        title={`${option === "buyer" ? "구매" : "판매"}가 완료 되었습니다.`}
        subTitle="오라델 앱 사용은 어떠셨나요?"
      />
      <View style={styles.choices}>
        <View style={styles.row}>
          <VeskButton text="만족해요" sizeType="XLarge" onPress={openSystemReviewPopup} />
        </View>
        <View style={styles.row}>
          <VeskButton text="개선이 필요해요" sizeType="XLarge" colorType="Gray" onPress={openReportPopup} />
        </View>
        <PressArea style={styles.later} onPress={closeBottomModal}>
          <Text style={styles.laterText}>다음에 응답하기</Text>
        </PressArea>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  choices: { gap: 8, paddingHorizontal: 20, paddingBottom: 12 },
  row: { flexDirection: "row" },
  later: { alignSelf: "center", padding: 13 },
  laterText: { ...fonts.body.l13, color: colors.gray.gray700, textDecorationLine: "underline" },
});
