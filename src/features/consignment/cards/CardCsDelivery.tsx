import { StyleSheet, Text } from "react-native";
import { ButtonRow, CustomButton, GrayBoxContainer } from "@/features/consignment/cards/blocks";
import { trackRequest } from "@/features/consignment/cards/trackRequest";
import { inspectionRemark } from "@/features/consignment/rules/facts";
import type { RequestProps } from "@/features/consignment/service/requestedItem";
import { THE_FAQ } from "@/navigation/links/webPages";
import { linkNavigator } from "@/routes/linkNavigator";
import { useFrontNavigation } from "@/routes/useTypeCastedNavigate";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";

/** Shown while the item is being shipped to or from VESK's warehouse. */
export function CardCsDelivery({ commissionItem }: RequestProps) {
  // An unsold item has passed the inspection, so its remark is not the reason for the return.
  const remark = commissionItem.status === "EXPIRED" ? "" : inspectionRemark(commissionItem);
  return (
    <>
      {remark !== "" && <InspectionResultBox content={remark} />}
      <ButtonRow>
        <FaqButton />
        <CustomButton border buttonText="배송 조회" onPress={() => trackRequest(commissionItem)} />
      </ButtonRow>
    </>
  );
}

export function FaqButton() {
  const { push } = linkNavigator(useFrontNavigation());
  return (
    <CustomButton border buttonText="자주 묻는 질문" onPress={() => push("ScreenCommonWebView", { path: THE_FAQ })} />
  );
}

function InspectionResultBox({ content }: { content: string }) {
  return (
    <GrayBoxContainer>
      <Text style={styles.title}>검수 결과 아래와 같은 사유로 반송되었습니다.</Text>
      <Text style={styles.reason}>{`사유 : ${content}`}</Text>
    </GrayBoxContainer>
  );
}

const styles = StyleSheet.create({
  title: { ...appFontStyle.Body["14_SemiBold"], color: designColors.Gray[90] },
  reason: { ...appFontStyle.Body["13_Regular"], color: designColors.Gray[75] },
});
