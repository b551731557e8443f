import { StyleSheet, Text } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { type ItemDto, itemDto_ConditionToJSON } from "@/api/protocol/records/item";
import { IconArrowStep } from "@/assets/icons/arrows";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { PressArea } from "@/ui/press/PressArea";

interface InstallmentLineProps {
  item?: ItemDto;
  /** The maximum number of interest-free months. */
  months?: number;
}

export function InstallmentLine({ item, months }: InstallmentLineProps) {
  const logEvent = useLogEvent();

  function handlePressInstallment() {
    logEvent({
      event_id: EnumBrazeEventIds.TapInstallmentInfo,
      screen: EnumAmplitudeReferral.ItemPage,
      designer: item?.designer?.name,
      category: item?.designer?.nameTag,
      condition: item && itemDto_ConditionToJSON(item.condition),
      item_price: item?.priceAmount?.amount,
    });
    handleOpenBottomModal("Installment");
  }

  return (
    <PressArea reach={{ top: 3, bottom: 3 }} style={styles.line} onPress={handlePressInstallment}>
      <Text style={styles.text}>최대 {months ?? "-"}개월 무이자 할부</Text>
      <IconArrowStep />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 2 },
  text: { ...fonts.bodyText.regular14, color: colors.gray.gray800, textDecorationLine: "underline" },
});
