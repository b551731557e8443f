import { StyleSheet, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { appliedScreen } from "@/features/filters/filterEvents";
import { OrderRow } from "@/features/filters/panels/OrderRow";
import { type PanelProps, useFilterPanel } from "@/features/filters/panels/useFilterPanel";
import { filterKindOf } from "@/state/slices/filter";
import { builtInSortOptions, type SortOption } from "@/state/slices/interface";
import { selectFilterOptions, useAppSelector } from "@/state/store";

const filterOptions = selectFilterOptions();

/** A choice is applied at once, without a button. */
export function FilterOrder({ filterType }: PanelProps) {
  const { stored, apply } = useFilterPanel(filterType);
  const options = useAppSelector((state) => filterOptions(state)[filterType]?.order) ?? builtInSortOptions;
  const logEvent = useLogEvent();

  const isChosen = ({ desc, orderType }: SortOption) =>
    stored.order?.selectedOrderType === orderType && stored.order.selectedOrderDesc === desc;

  function choose({ title, desc, orderType }: SortOption) {
    const screen =
      filterKindOf(filterType) === "brandEnd" ? EnumAmplitudeReferral.DesignerEndPage : appliedScreen(filterType);
    logEvent({ event_id: EnumBrazeEventIds.TapOrderFilterApply, screen, order: title });
    apply({ order: { buttonTitle: title, selectedOrderDesc: desc, selectedOrderType: orderType } });
  }

  return (
    <View style={styles.options}>
      {options.map((option) => (
        <OrderRow key={option.title} title={option.title} isChosen={isChosen(option)} onPress={() => choose(option)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  options: { paddingBottom: 20 },
});
