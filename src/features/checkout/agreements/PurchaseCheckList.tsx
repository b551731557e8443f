import { StyleSheet, View } from "react-native";
import { type StatementLink, statementsFor } from "@/features/checkout/agreements/statements";
import { HintText, InlineLink, Lines, StrongText } from "@/features/checkout/blocks";
import { handleOpenBottomWebview } from "@/navigation/links/linkVariables";
import { NOTION_INSPECTION } from "@/navigation/links/webPages";
import { handleSetCheckList, type Purchase } from "@/state/buying/checkout";
import { fonts } from "@/tokens/fonts";
import { CheckBox } from "@/ui/choice/CheckBox";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { PressArea } from "@/ui/press/PressArea";

const links: Record<StatementLink, () => void> = {
  "페널티 정책": () => handleOpenBottomModal(EnumBottomModalCategory.PenaltyGuide),
  "검수 기준": () => handleOpenBottomWebview(NOTION_INSPECTION, "검수 기준 안내"),
};

/**
 * The statements that the buyer must accept before paying. A press on the text also toggles the check box. The text is
 * not inside the check box, because a screen reader could not reach its link there.
 */
export function PurchaseCheckList({ purchase, checkList }: { purchase: Purchase; checkList: boolean[] }) {
  return (
    <View style={styles.list}>
      {statementsFor(purchase).map(({ title, description: [text, link, rest] }, index) => (
        <PressArea
          key={title}
          accessible={false}
          role="none"
          tabIndex={-1}
          style={styles.statement}
          onPress={() => handleSetCheckList(index)}
        >
          <Lines>
            <StrongText style={fonts.label.semiBold14}>{title}</StrongText>
            <HintText>
              {text}
              {link && <InlineLink onPress={links[link]}>{link}</InlineLink>}
              {rest}
            </HintText>
          </Lines>
          <CheckBox
            size="large"
            name={title}
            checked={checkList[index] ?? false}
            onPress={() => handleSetCheckList(index)}
          />
        </PressArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 20 },
  statement: { flexDirection: "row", alignItems: "flex-start", justifyContent: "space-between", gap: 16 },
});
