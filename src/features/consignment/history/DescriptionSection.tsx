/*
 * Puts the state of a request into words. statusText picks the text and a shipping mark: "missed"
 * adds a line about the passed deadline, "due" adds the deadline and the expected duration, and
 * anything else adds nothing.
 */
import { StyleSheet, Text, View } from "react-native";
import { deadlineText, shipByDeadline } from "@/features/consignment/rules/deadlines";
import { statusText } from "@/features/consignment/rules/statusText";
import type { RequestedItem } from "@/features/consignment/service/requestedItem";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";

export function DescriptionSection({ commissionItem }: { commissionItem: RequestedItem }) {
  const description = statusText(commissionItem);
  // A status without a text, such as HALF_REQUEST in the card's test, leaves out the whole
  // section, so no empty view takes up the card's gap.
  if (!description) return null;

  return (
    <View style={styles.section}>
      <Text style={styles.main}>{description.text}</Text>
      {description.shipping === "missed" && <Text style={[styles.line, styles.missed]}>기한 마감</Text>}
      {description.shipping === "due" && (
        <View>
          <Text style={styles.line}>
            발송 기한 : <Text style={styles.deadline}>{deadlineText(shipByDeadline(commissionItem))}</Text>까지
          </Text>
          <Text style={styles.line}>소요 기간 : 입고 및 견적가 책정까지 3-5일 소요</Text>
        </View>
      )}
    </View>
  );
}

/**
 * In a missed deadline's line, missed overrides just the color of line, Gray[70] for Gray[75].
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  main: { ...appFontStyle.Body["17_SemiBold"], color: designColors.Gray[90] },
  line: { ...appFontStyle.Body["13_Regular"], lineHeight: 20, color: designColors.Gray[75] },
  deadline: { ...appFontStyle.Body["13_SemiBold"], color: designColors.Gray[90] },
  missed: { color: designColors.Gray[70] },
});
