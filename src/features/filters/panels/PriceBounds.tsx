import { useState } from "react";
import { StyleSheet, Text, TextInput, View } from "react-native";
import { PanelFooter } from "@/features/filters/panels/PanelFooter";
import { isUpsideDown, typedPrice } from "@/features/filters/panels/priceFields";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { ToastMessageExistWhenUnmount } from "@/ui/toast/ToastMessageExistWhenUnmount";

const LONGEST = "99,999,999".length;

interface PriceBoundsProps {
  /** What the fields show at first. */
  initial: { least: string; most: string };
  /** Hears what the fields show; never of a lowest price above the highest. */
  onApply: (least: string, most: string) => void;
}

/** A lowest and a highest price, with the buttons that reset and apply them. */
export function PriceBounds({ initial, onApply }: PriceBoundsProps) {
  const [least, setLeast] = useState(initial.least);
  const [most, setMost] = useState(initial.most);

  function reset() {
    setLeast("");
    setMost("");
  }

  function apply() {
    if (isUpsideDown(least, most)) handleOpenToastMessage("최소금액이 최대금액보다 높습니다.");
    else onApply(least, most);
  }

  return (
    <>
      <View style={styles.fields}>
        <PriceField label="최소금액" value={least} onChange={setLeast} />
        <Text style={styles.unit}>~</Text>
        <PriceField label="최대금액" value={most} onChange={setMost} />
      </View>
      <PanelFooter canReset={Boolean(least || most)} onReset={reset} onApply={apply} />
      <ToastMessageExistWhenUnmount />
    </>
  );
}

interface PriceFieldProps {
  label: string;
  value: string;
  onChange: (value: string) => void;
}

function PriceField({ label, value, onChange }: PriceFieldProps) {
  return (
    <View style={styles.field}>
      <TextInput
        aria-label={label}
        placeholder={label}
        placeholderTextColor={colors.context.placeholder}
        inputMode="numeric"
        maxLength={LONGEST}
        value={value}
        onChangeText={(text) => onChange(typedPrice(text))}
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
  input: { ...fonts.body.m16, flex: 1, minWidth: 0, height: 44, color: colors.gray.gray900, outlineWidth: 0 },
  unit: { ...fonts.body.m15, color: colors.gray.gray900 },
});
