import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useShownFilter } from "@/features/filters/modal/filterTargets";
import { FilterModalDraggable, FilterModalFooter } from "@/features/filters/modal/frame";
import { PriceInputs } from "@/features/filters/panels/PriceInputs";
import { hideKeyboard } from "@/platform/keyboard";
import { transCommaNumber } from "@/ui/format/number";
import { getNumericString } from "@/ui/format/text";
import { useKeyboardOverlap } from "@/ui/keyboard/useKeyboardOverlap";

const HEIGHT = 208;

const formatPrice = (price: number | null) => (price === null ? "" : transCommaNumber(price));
const parsePrice = (field: string) => (field === "" ? null : Number(getNumericString(field)));

export function FilterModalPrice() {
  const covered = useKeyboardOverlap(useSafeAreaInsets().bottom);

  return (
    <View pointerEvents="box-none" style={[styles.panel, { marginBottom: covered }]}>
      <View onTouchEnd={hideKeyboard}>
        <FilterModalDraggable />
      </View>
      <FilterModalPriceInputs />
      <FilterModalFooter />
    </View>
  );
}

function FilterModalPriceInputs() {
  const { state, change } = useShownFilter();

  return (
    <PriceInputs
      min={formatPrice(state.priceLow)}
      max={formatPrice(state.priceHigh)}
      onMinChange={(field) => change(() => ({ priceLow: parsePrice(field) }))}
      onMaxChange={(field) => change(() => ({ priceHigh: parsePrice(field) }))}
    />
  );
}

const styles = StyleSheet.create({ panel: { height: HEIGHT, justifyContent: "space-between" } });
