import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useShownFilter } from "@/features/filters/modal/filterTargets";
import { FilterModalDraggable, FilterModalFooter } from "@/features/filters/modal/frame";
import { PriceInputs } from "@/features/filters/panels/PriceInputs";
import { transCommaNumber } from "@/ui/format/number";
import { getNumericString } from "@/ui/format/text";
import { keyboardHeightVar } from "@/ui/keyboard/keyboard";

const HEIGHT = 208;

const shown = (bound: number | null) => (bound === null ? "" : transCommaNumber(bound));
const read = (field: string) => (field === "" ? null : Number(getNumericString(field)));

export function FilterModalPrice() {
  // The keyboard covers what the sheet leaves free at its foot anyway.
  const { bottom } = useSafeAreaInsets();
  const covered = Math.max(0, (useReactiveVar(keyboardHeightVar) ?? 0) - bottom);

  return (
    <View pointerEvents="box-none" style={[styles.panel, { marginBottom: covered }]}>
      <FilterModalDraggable />
      <FilterModalPriceInputs />
      <FilterModalFooter />
    </View>
  );
}

function FilterModalPriceInputs() {
  const { state, change } = useShownFilter();

  return (
    <PriceInputs
      least={shown(state.priceLow)}
      most={shown(state.priceHigh)}
      onLeast={(field) => change(() => ({ priceLow: read(field) }))}
      onMost={(field) => change(() => ({ priceHigh: read(field) }))}
    />
  );
}

const styles = StyleSheet.create({ panel: { height: HEIGHT, justifyContent: "space-between" } });
