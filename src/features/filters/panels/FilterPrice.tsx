import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { type PriceDto, PriceDto_Currency } from "@/api/protocol/records/price";
import { appliedScreen } from "@/features/filters/filterEvents";
import { PriceRangeForm } from "@/features/filters/panels/PriceRangeForm";
import { amountToField, fieldToAmount, priceTitle } from "@/features/filters/panels/priceFields";
import { type PanelProps, useFilterPanel } from "@/features/filters/panels/useFilterPanel";
import { hasNotch } from "@/platform/device";

const inWon = (amount: number): PriceDto => ({ amount, currency: PriceDto_Currency.KRW });

export function FilterPrice({ filterType }: PanelProps) {
  const { stored, apply } = useFilterPanel(filterType);
  const { bottom } = useSafeAreaInsets();
  const logEvent = useLogEvent();

  function onApply(min: string, max: string) {
    const [price_min, price_max] = [fieldToAmount(min), fieldToAmount(max)];
    logEvent({
      event_id: EnumBrazeEventIds.TapPriceFilterApply,
      screen: appliedScreen(filterType),
      price_min,
      price_max,
    });
    apply({
      price: {
        buttonTitle: priceTitle(min, max),
        selectedMinPriceAmount: inWon(price_min),
        selectedMaxPriceAmount: inWon(price_max),
      },
    });
  }

  return (
    <View style={[styles.panel, { height: hasNotch() ? 192 : 208, paddingBottom: bottom }]}>
      <PriceRangeForm
        initial={{
          min: amountToField(stored.price?.selectedMinPriceAmount?.amount),
          max: amountToField(stored.price?.selectedMaxPriceAmount?.amount),
        }}
        onApply={onApply}
      />
    </View>
  );
}

const styles = StyleSheet.create({ panel: { justifyContent: "space-between" } });
