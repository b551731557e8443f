import { useState } from "react";
import { StyleSheet, Text, TextInput, View } from "react-native";
import { BtnDeleteSearch } from "@/assets/icons/search";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface OptionalFieldProps {
  label: string;
  placeholder: string;
  hint: string;
  maxLength: number;
  value: string;
  error?: string;
  onChangeText: (text: string) => void;
  onClear: () => void;
}

export function OptionalField({ label, hint, error, onClear, ...input }: OptionalFieldProps) {
  const [isFocused, setIsFocused] = useState(false);

  return (
    <View style={styles.field}>
      <Text style={styles.label}>
        {label} <Text style={styles.optional}>(선택)</Text>
      </Text>
      <View style={[styles.box, isFocused && styles.focused]}>
        <TextInput
          {...input}
          aria-label={label}
          autoCapitalize="none"
          returnKeyType="done"
          placeholderTextColor={colors.context.placeholder}
          style={styles.input}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
        />
        {input.value !== "" && (
          <PressArea label={`${label} 지우기`} reach={12} onPress={onClear}>
            <BtnDeleteSearch width={20} height={20} />
          </PressArea>
        )}
      </View>
      {error && (
        <Text role="alert" style={[styles.hint, styles.error]}>
          {error}
        </Text>
      )}
      <Text style={styles.hint}>{hint}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: 26 },
  label: { ...fonts.label.semiBold14, marginBottom: 8, color: colors.gray.gray900 },
  optional: { ...fonts.body.l14, color: colors.gray.gray500 },
  box: {
    flexDirection: "row",
    alignItems: "center",
    marginBottom: 2,
    paddingRight: 14,
    borderWidth: 1,
    borderColor: colors.gray.gray400,
  },
  focused: { borderColor: colors.gray.gray900 },
  input: { ...fonts.body.l16, flex: 1, minWidth: 0, height: 48, paddingHorizontal: 14, color: colors.gray.gray900 },
  hint: { ...fonts.body.l12, lineHeight: 18, marginTop: 4, color: colors.gray.gray600 },
  error: { color: colors.context.error },
});
