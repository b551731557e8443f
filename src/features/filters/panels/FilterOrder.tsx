import { StyleSheet, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { appliedScreen } from "@/features/filters/filterEvents";
import { type PanelProps, useFilterPanel } from "@/features/filters/panels/useFilterPanel";
import { builtInSortOptions, type SortOption } from "@/state/slices/interface";
import { selectFilterOptions, useAppSelector } from "@/state/store";
import { fonts } from "@/tokens/fonts";
import { RadioRow } from "@/ui/choice/RadioRow";

const filterOptions = selectFilterOptions();

/** A choice counts at once. */
export function FilterOrder({ filterType }: PanelProps) {
  const { stored, apply } = useFilterPanel(filterType);
  const options = useAppSelector((state) => filterOptions(state)[filterType]?.order) ?? builtInSortOptions;
  const logEvent = useLogEvent();

  const isChosen = ({ desc, orderType }: SortOption) =>
    stored.order?.selectedOrderType === orderType && stored.order.selectedOrderDesc === desc;

  function choose({ title, desc, orderType }: SortOption) {
    const screen = filterType === "brandEnd" ? EnumAmplitudeReferral.DesignerEndPage : appliedScreen(filterType);
    logEvent({ event_id: EnumBrazeEventIds.TapOrderFilterApply, screen, order: title });
    apply({ order: { buttonTitle: title, selectedOrderDesc: desc, selectedOrderType: orderType } });
  }

  return (
    <View style={styles.options}>
      {options.map((option) => (
        <RadioRow
          key={option.title}
          look="tick"
          markAt="end"
          label={option.title}
          checked={isChosen(option)}
          style={styles.option}
          labelStyle={fonts.label.semiBold16}
          onPress={() => choose(option)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  options: { paddingBottom: 20 },
  option: { paddingVertical: 12, paddingHorizontal: 20 },
});
