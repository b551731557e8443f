import { StyleSheet, View } from "react-native";
import { ItemDto_TransactionType } from "@/api/protocol/records/item";
import { FilterBottomSheetFooter } from "@/features/filters/FilterBottomSheetFooter";
import { OptionRow } from "@/features/filters/panels/OptionRow";
import { transactionTypeTexts } from "@/features/filters/panels/transactionTypeTexts";
import { type PanelProps, useFilterPanel, useMultiSelect } from "@/features/filters/panels/useFilterPanel";
import { summarizeNames } from "@/features/filters/sections";
import { defaultFilterData } from "@/state/slices/filter";

const { DELIVERY, DIRECT, CONSIGNMENT } = ItemDto_TransactionType;

/** Sorted by enum value. The first one has a shorter name on the chip. */
const methods = [
  { method: DELIVERY, ...transactionTypeTexts.DELIVERY, chipTitle: "택배거래" },
  { method: DIRECT, ...transactionTypeTexts.DIRECT, chipTitle: transactionTypeTexts.DIRECT.title },
  { method: CONSIGNMENT, ...transactionTypeTexts.CONSIGNMENT, chipTitle: transactionTypeTexts.CONSIGNMENT.title },
];

export function FilterTransactionType({ filterType }: PanelProps) {
  const { stored, apply } = useFilterPanel(filterType);
  const { chosen, toggle, reset } = useMultiSelect(stored.transactionType?.selectedTransactionType);

  function onApply() {
    const applied = methods.filter(({ method }) => chosen.includes(method));
    const buttonTitle =
      summarizeNames(applied.map(({ chipTitle }) => chipTitle)) ?? defaultFilterData.transactionType.buttonTitle;
    apply({ transactionType: { buttonTitle, selectedTransactionType: applied.map(({ method }) => method) } });
  }

  return (
    <>
      {methods.map(({ method, title, lines }) => (
        <OptionRow
          key={title}
          title={title}
          lines={lines}
          bullet="•"
          isChosen={chosen.includes(method)}
          onPress={() => toggle(method)}
        />
      ))}
      <View style={styles.band} />
      <FilterBottomSheetFooter
        resetButton={{ title: "초기화", active: chosen.length > 0, onPress: reset }}
        applyButton={{ title: "적용하기", onPress: onApply }}
      />
    </>
  );
}

const styles = StyleSheet.create({ band: { height: 20 } });
