import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { type PriceDto, PriceDto_Currency } from "@/api/protocol/records/price";
import { appliedScreen } from "@/features/filters/filterEvents";
import { PriceBounds } from "@/features/filters/panels/PriceBounds";
import { amountOf, priceField, priceTitle } from "@/features/filters/panels/priceFields";
import { type PanelProps, useFilterPanel } from "@/features/filters/panels/useFilterPanel";
import { hasNotch } from "@/platform/device";

const inWon = (amount: number): PriceDto => ({ amount, currency: PriceDto_Currency.KRW });

export function FilterPrice({ filterType }: PanelProps) {
  const { stored, apply } = useFilterPanel(filterType);
  const { bottom } = useSafeAreaInsets();
  const logEvent = useLogEvent();

  function onApply(least: string, most: string) {
    const [price_min, price_max] = [amountOf(least), amountOf(most)];
    logEvent({
      event_id: EnumBrazeEventIds.TapPriceFilterApply,
      screen: appliedScreen(filterType),
      price_min,
      price_max,
    });
    apply({
      price: {
        buttonTitle: priceTitle(least, most),
        selectedMinPriceAmount: inWon(price_min),
        selectedMaxPriceAmount: inWon(price_max),
      },
    });
  }

  return (
    <View style={[styles.panel, { height: hasNotch() ? 192 : 208, paddingBottom: bottom }]}>
      <PriceBounds
        initial={{
          least: priceField(stored.price?.selectedMinPriceAmount?.amount),
          most: priceField(stored.price?.selectedMaxPriceAmount?.amount),
        }}
        onApply={onApply}
      />
    </View>
  );
}

const styles = StyleSheet.create({ panel: { justifyContent: "space-between" } });
