import { Fragment } from "react";
import { StyleSheet, View } from "react-native";
import { useShownFilter } from "@/features/filters/modal/filterTargets";
import { FilterModalDraggable, FilterModalFooter } from "@/features/filters/modal/frame";
import { OptionLine } from "@/features/filters/modal/panels/OptionLine";
import { OptionRow } from "@/features/filters/panels/OptionRow";
import { transactionTypeTexts } from "@/features/filters/panels/transactionTypeTexts";
import { toggled } from "@/ui/list/arrays";

const types = ["DELIVERY", "DIRECT", "CONSIGNMENT"] as const;

export function FilterModalTransactionType() {
  const { state, change } = useShownFilter();

  const toggle = (type: (typeof types)[number]) =>
    change(({ selectorTransactionType: selected }) => ({
      selectorTransactionType: toggled(selected, type),
    }));

  return (
    <>
      <FilterModalDraggable />
      {types.map((type) => (
        <Fragment key={type}>
          <OptionRow
            {...transactionTypeTexts[type]}
            bullet="•"
            isChosen={state.selectorTransactionType.includes(type)}
            onPress={() => toggle(type)}
          />
          <OptionLine />
        </Fragment>
      ))}
      <View style={styles.space} />
      <FilterModalFooter />
    </>
  );
}

const styles = StyleSheet.create({ space: { height: 20 } });
