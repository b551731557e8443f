import { useAtomValue } from "jotai";
import { StyleSheet, Text } from "react-native";
import { BtnMoreSmall } from "@/assets/icons/arrows";
import type { Order } from "@/features/orders/order";
import { hasPassedInspection } from "@/features/orders/progress/steps";
import { handleOpenBottomWebview } from "@/navigation/links/linkVariables";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { NOTION_INSPECTION } from "@/navigation/links/webPages";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

/**
 * Opens the inspection report if the item has passed and the viewer is the buyer. Otherwise, opens the inspection
 * rules.
 */
export function InspectionLink({ purchase, mayReadReport }: { purchase: Order; mayReadReport: boolean }) {
  const { buttonText, deepLink } = useAtomValue(serverlessServiceControllerAtom).inspectionReportButton ?? {};
  const { routeDeepLink } = useDeepLinkHandle();
  const hasReport = hasPassedInspection(purchase) && !purchase.penalty && (purchase.deliveries?.length ?? 0) >= 2;

  if (mayReadReport && hasReport && buttonText && deepLink) {
    return (
      <PressArea style={styles.report} onPress={() => routeDeepLink(`${deepLink}/${purchase.item.id}`)}>
        <Text style={styles.reportText}>{buttonText}</Text>
      </PressArea>
    );
  }
  return (
    <PressArea
      reach={13}
      style={styles.rules}
      onPress={() => handleOpenBottomWebview(NOTION_INSPECTION, "검수 기준 안내")}
    >
      <Text style={styles.rulesText}>정품 검수 거래 기준이 궁금하다면</Text>
      <BtnMoreSmall color={colors.gray.gray600} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  report: {
    height: 44,
    marginTop: 20,
    borderRadius: 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.green.green700,
  },
  reportText: { ...fonts.label.semiBold14, color: colors.white },
  rules: { flexDirection: "row", alignSelf: "center", alignItems: "center", gap: 2, marginTop: 24 },
  rulesText: { ...fonts.body.l13, color: colors.gray.gray600 },
});
