import { StyleSheet, View } from "react-native";
import { ItemDto_TransactionType } from "@/api/protocol/records/item";
import { OptionRow } from "@/features/filters/panels/OptionRow";
import { PanelFooter } from "@/features/filters/panels/PanelFooter";
import { type PanelProps, useChoices, useFilterPanel } from "@/features/filters/panels/useFilterPanel";
import { firstAndOthers } from "@/features/filters/sections";
import { defaultFilterData } from "@/state/slices/filter";

const { DELIVERY, DIRECT, CONSIGNMENT } = ItemDto_TransactionType;

/** In the order of their numbers. The first one has a shorter name on the chip. */
const methods = [
  {
    method: DELIVERY,
    title: "택배 거래",
    chipTitle: "택배거래",
    lines: ["일반거래, 검수거래 선택 가능", "판매자가 일반 택배를 통해 상품 발송"],
  },
  {
    method: DIRECT,
    title: "택배 거래 + 직거래",
    chipTitle: "택배 거래 + 직거래",
    lines: [
      "일반거래, 검수거래, 직거래 선택 가능",
      "직거래는 판매자와 구매자가 채팅으로 약속을 잡고, 오프라인으로 거래 가능한 옵션",
    ],
  },
  {
    method: CONSIGNMENT,
    title: "검수 완료 후 바로 배송",
    chipTitle: "검수 완료 후 바로 배송",
    lines: ["베스크랩에서 검수 완료된 상품을 택배로 발송", "오후 3시전 결제시 당일 출고"],
  },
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
