import { useReactiveVar } from "@apollo/client/react";
import { memo, useRef } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { BtnArrowDropdownDownGray } from "@/assets/icons/arrows";
import { IconRefresh18 } from "@/assets/icons/search";
import { chipTitles, type FilterPanel, ownSort, panelTitles } from "@/features/items/campaign/filter/chipTitles";
import { filterCuration, resetCurationFilter } from "@/features/items/campaign/filter/filterCuration";
import { colors } from "@/tokens/colors";
import { PressArea } from "@/ui/press/PressArea";

interface CampaignFilterRowProps {
  /** Whether the section shows new arrivals. */
  newIn: boolean;
  onOpen: (panel: FilterPanel) => void;
}

const panels: readonly FilterPanel[] = ["brand", "condition", "price", "sort"];

const tapEvents = {
  brand: EnumBrazeEventIds.TapDesignerFilter,
  condition: EnumBrazeEventIds.TapConditionFilter,
  price: EnumBrazeEventIds.TapPriceFilter,
  sort: EnumBrazeEventIds.TapOrderFilter,
} satisfies Record<FilterPanel, string>;

/** The chips above a campaign section's items. */
export const CampaignFilterRow = memo(function CampaignFilterRow({ newIn, onOpen }: CampaignFilterRowProps) {
  const { snapshot } = useReactiveVar(filterCuration);
  const logEvent = useLogEvent();
  const scroller = useRef<ScrollView>(null);
  const chosen = chipTitles(snapshot, newIn);
  const plain: Record<FilterPanel, string> = { ...panelTitles, sort: ownSort(newIn) };

  function open(panel: FilterPanel) {
    logEvent({ event_id: tapEvents[panel], screen: EnumAmplitudeReferral.CurationPage });
    onOpen(panel);
  }

  return (
    <ScrollView
      ref={scroller}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => scroller.current?.scrollTo({ x: 0 })}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {panels.some((panel) => chosen[panel]) && (
        <PressArea label="필터 초기화" reach={6} style={styles.reset} onPress={resetCurationFilter}>
          <IconRefresh18 width={16} color={colors.gray.gray800} />
        </PressArea>
      )}
      {panels.map((panel) => (
        <PressArea
          key={panel}
          reach={{ top: 6, bottom: 6 }}
          style={[styles.chip, Boolean(chosen[panel]) && styles.chosenChip]}
          onPress={() => open(panel)}
        >
          <Text style={[styles.title, Boolean(chosen[panel]) && styles.chosenTitle]}>
            {chosen[panel] || plain[panel]}
          </Text>
          <BtnArrowDropdownDownGray width={12} />
        </PressArea>
      ))}
    </ScrollView>
  );
});

const chip = { height: 32, borderRadius: 4, alignItems: "center", justifyContent: "center" } as const;

const styles = StyleSheet.create({
  row: { flexGrow: 0, backgroundColor: colors.white },
  chips: { gap: 8, paddingTop: 12, paddingBottom: 8, paddingHorizontal: 10 },
  reset: { ...chip, width: 32, backgroundColor: colors.gray.gray200 },
  chip: {
    ...chip,
    flexDirection: "row",
    gap: 4,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.gray.gray300,
  },
  chosenChip: { borderColor: colors.gray.gray900 },
  title: { fontFamily: "Pretendard-Regular", fontSize: 13, lineHeight: 18, color: colors.gray.gray700 },
  chosenTitle: { fontFamily: "Pretendard-Medium", color: colors.gray.gray900 },
});
