import { StyleSheet, Text, TextInput, View } from "react-native";
import { formatTypedPrice } from "@/features/filters/panels/priceFields";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

const MAX_LENGTH = "99,999,999".length;

interface PriceInputsProps {
  min: string;
  max: string;
  onMinChange: (field: string) => void;
  onMaxChange: (field: string) => void;
}

/** The fields for a minimum and a maximum price in units of 10,000 won. */
export function PriceInputs({ min, max, onMinChange, onMaxChange }: PriceInputsProps) {
  return (
    <View style={styles.fields}>
      <PriceField label="최소금액" value={min} onChange={onMinChange} />
      <Text style={styles.unit}>~</Text>
      <PriceField label="최대금액" value={max} onChange={onMaxChange} />
    </View>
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
        maxLength={MAX_LENGTH}
        value={value}
        onChangeText={(text) => onChange(formatTypedPrice(text))}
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
