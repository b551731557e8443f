import { StyleSheet, View } from "react-native";
import { type StatementLink, statementsFor } from "@/features/checkout/agreements/statements";
import { HintText, InlineLink, Lines, StrongText } from "@/features/checkout/blocks";
import { handleOpenBottomWebview } from "@/navigation/links/linkVariables";
import { NOTION_INSPECTION } from "@/navigation/links/webPages";
import { handleSetCheckList, type Purchase } from "@/state/buying/checkout";
import { fonts } from "@/tokens/fonts";
import { CheckBox } from "@/ui/choice/CheckBox";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/popup/bottomModal";

const links: Record<StatementLink, () => void> = {
  "페널티 정책": () => handleOpenBottomModal(EnumBottomModalCategory.PenaltyGuide),
  "검수 기준": () => handleOpenBottomWebview(NOTION_INSPECTION, "검수 기준 안내"),
};

/** What the buyer must acknowledge, one by one, before paying. */
export function PurchaseCheckList({ purchase, checkList }: { purchase: Purchase; checkList: boolean[] }) {
  return (
    <View style={styles.list}>
      {statementsFor(purchase).map(({ title, description: [text, link, rest] }, place) => (
        <CheckBox
          key={title}
          size="large"
          markAt="end"
          label={title}
          checked={checkList[place] ?? false}
          style={styles.statement}
          onPress={() => handleSetCheckList(place)}
        >
          <Lines>
            <StrongText style={fonts.label.semiBold14}>{title}</StrongText>
            <HintText>
              {text}
              {link && <InlineLink onPress={links[link]}>{link}</InlineLink>}
              {rest}
            </HintText>
          </Lines>
        </CheckBox>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 20 }, statement: { alignItems: "flex-start", gap: 16 } });
