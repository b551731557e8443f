/*
 * Connects the price fields, which work with text, to the filter's numeric bounds. Applied bounds
 * are formatted for the fields, and applied text is turned back into numbers in the same unit of
 * 10,000 won.
 */
import { StyleSheet, View } from "react-native";
import { PriceBounds } from "@/features/filters/panels/PriceBounds";
import type { PanelProps } from "@/features/items/campaign/filter/panelProps";
import { transCommaNumber } from "@/ui/format/number";
import { getNumericString } from "@/ui/format/text";

/**
 * No bound gives an empty field, while 1500 gives "1,500" and 0 stays visible as "0".
 */
const shown = (bound: number | null) => (bound === null ? "" : transCommaNumber(bound));
/**
 * Emptiness is tested first because Number("") is 0, which a chip would show as a real lower
 * bound.
 */
const read = (field: string) => (field === "" ? null : Number(getNumericString(field)));

export function PricePanel({ applied, onApply }: PanelProps) {
  return (
    <View style={styles.panel}>
      <PriceBounds
        initial={{ least: shown(applied.priceLow), most: shown(applied.priceHigh) }}
        onApply={(least, most) => onApply({ priceLow: read(least), priceHigh: read(most) })}
      />
    </View>
  );
}

// A warning finds room between the fields and the buttons.
const styles = StyleSheet.create({ panel: { height: 208, justifyContent: "space-between" } });
