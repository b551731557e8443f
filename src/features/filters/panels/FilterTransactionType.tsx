import { StyleSheet, View } from "react-native";
import { ItemDto_TransactionType } from "@/api/protocol/records/item";
import { OptionRow } from "@/features/filters/panels/OptionRow";
import { PanelFooter } from "@/features/filters/panels/PanelFooter";
import { tradeMethods } from "@/features/filters/panels/tradeMethods";
import { type PanelProps, useChoices, useFilterPanel } from "@/features/filters/panels/useFilterPanel";
import { firstAndOthers } from "@/features/filters/sections";
import { defaultFilterData } from "@/state/slices/filter";

const { DELIVERY, DIRECT, CONSIGNMENT } = ItemDto_TransactionType;

/** In the order of their numbers. The first one has a shorter name on the chip. */
const methods = [
  { method: DELIVERY, ...tradeMethods.DELIVERY, chipTitle: "택배거래" },
  { method: DIRECT, ...tradeMethods.DIRECT, chipTitle: tradeMethods.DIRECT.title },
  { method: CONSIGNMENT, ...tradeMethods.CONSIGNMENT, chipTitle: tradeMethods.CONSIGNMENT.title },
];

export function FilterTransactionType({ filterType }: PanelProps) {
  const { stored, apply } = useFilterPanel(filterType);
  const { chosen, toggle, reset } = useChoices(stored.transactionType?.selectedTransactionType);

  function onApply() {
    const applied = methods.filter(({ method }) => chosen.includes(method));
    const buttonTitle =
      firstAndOthers(applied.map(({ chipTitle }) => chipTitle)) ?? defaultFilterData.transactionType.buttonTitle;
    apply({ transactionType: { buttonTitle, selectedTransactionType: applied.map(({ method }) => method) } });
  }

  return (
    <>
      {methods.map(({ method, title, lines }) => (
        <OptionRow
          key={title}
          title={title}
          lines={lines}
          mark="•"
          isChosen={chosen.includes(method)}
          onPress={() => toggle(method)}
        />
      ))}
      <View style={styles.band} />
      <PanelFooter canReset={chosen.length > 0} onReset={reset} onApply={onApply} />
    </>
  );
}

const styles = StyleSheet.create({ band: { height: 20 } });
