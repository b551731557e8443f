/*
 * Draws the tabs of the sell screen and reports a change of tab. It keeps no state: the parent
 * passes the current page in and receives the new one through onChange, so the marked tab moves
 * only when the parent updates page.
 */
import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { PressArea } from "@/ui/press/PressArea";

/**
 * The order here is the order on screen. SellPage derives from this list, so a new key also needs
 * an entry in labels to compile.
 */
const tabList = ["sell", "draft"] as const;
type SellPage = (typeof tabList)[number];

interface TabBarProps {
  page: SellPage;
  draftItemLength: number;
  onChange: (page: SellPage) => void;
}

/**
 * The count is capped to keep the label short: 99 shows as 99, 100 as 99+, and 0 shows no number.
 */
function draftsLabel(count: number): string {
  if (count === 0) return "임시 저장글";
  return `임시 저장글 ${count > 99 ? "99+" : count}`;
}

export function TabBarComponent({ page, draftItemLength, onChange }: TabBarProps) {
  const logEvent = useLogEvent();
  const labels = { sell: "판매하기", draft: draftsLabel(draftItemLength) };

  // A press on the current tab is ignored, so it logs no event.
  function choose(tabName: SellPage) {
    if (tabName === page) return;
    logEvent({ event_id: EnumBrazeEventIds.chage_sell_main_screen_tab, tabName });
    onChange(tabName);
  }

  return (
    <View role="tablist" style={styles.bar}>
      {tabList.map((key) => (
        <PressArea key={key} role="tab" aria-selected={key === page} style={styles.tab} onPress={() => choose(key)}>
          <Text style={key === page ? styles.shownLabel : styles.label}>{labels[key]}</Text>
          {key === page && <View style={styles.indicator} />}
        </PressArea>
      ))}
    </View>
  );
}

/**
 * The indicator's bottom of -1 lays it over the bar's 1-wide bottom border instead of above it.
 */
const styles = StyleSheet.create({
  bar: {
    height: 48,
    flexDirection: "row",
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: designColors.Gray[40],
  },
  tab: { flex: 1, alignItems: "center", justifyContent: "center" },
  label: { ...appFontStyle.Body["15_Regular"], color: designColors.Gray[70] },
  shownLabel: { ...appFontStyle.Body["15_SemiBold"], color: designColors.Gray[90] },
  indicator: { position: "absolute", left: 0, right: 0, bottom: -1, height: 2, backgroundColor: designColors.Gray[90] },
});
