import { useState } from "react";
import { StyleSheet, Text, TextInput, View } from "react-native";
import { PanelFooter } from "@/features/items/campaign/filter/PanelFooter";
import type { PanelProps } from "@/features/items/campaign/filter/panelProps";
import { transCommaNumber } from "@/ui/format/number";
import { getNumericString } from "@/ui/format/text";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { colors } from "@/ui/tokens/colors";
import { fonts } from "@/ui/tokens/fonts";

const LONGEST = "99,999,999".length;

export function PricePanel({ applied, onApply }: PanelProps) {
  const [priceLow, setPriceLow] = useState(applied.priceLow);
  const [priceHigh, setPriceHigh] = useState(applied.priceHigh);

  function apply() {
    if (priceLow !== null && priceHigh !== null && priceLow > priceHigh) {
      handleOpenToastMessage("최소금액이 최대금액보다 높습니다.");
      return;
    }
    onApply({ priceLow, priceHigh });
  }

  return (
    <>
      <View style={styles.fields}>
        <Bound label="최소금액" value={priceLow} onChange={setPriceLow} />
        <Text style={styles.unit}>~</Text>
        <Bound label="최대금액" value={priceHigh} onChange={setPriceHigh} />
      </View>
      <PanelFooter
        canReset={priceLow !== null || priceHigh !== null}
        onReset={() => {
          setPriceLow(null);
          setPriceHigh(null);
        }}
        onApply={apply}
      />
    </>
  );
}

interface BoundProps {
  label: string;
  /** In units of 10,000 won. */
  value: number | null;
  onChange: (value: number | null) => void;
}

function Bound({ label, value, onChange }: BoundProps) {
  function read(text: string) {
    const digits = getNumericString(text);
    onChange(digits ? Number(digits) : null);
  }

  return (
    <View style={styles.field}>
      <TextInput
        aria-label={label}
        placeholder={label}
        placeholderTextColor={colors.context.placeholder}
        inputMode="numeric"
        maxLength={LONGEST}
        value={value === null ? "" : transCommaNumber(value)}
        onChangeText={read}
        style={styles.input}
      />
      <Text style={styles.unit}>만원</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 20, paddingBottom: 20 },
  field: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderBottomColor: colors.gray.gray400,
  },
  input: { ...fonts.body.m15, flex: 1, minWidth: 0, height: 40, color: colors.gray.gray900, outlineWidth: 0 },
  unit: { ...fonts.body.m15, color: colors.gray.gray900 },
});
