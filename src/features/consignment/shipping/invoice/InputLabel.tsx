import type { PropsWithChildren } from "react";
import { StyleSheet, Text, TextInput, View } from "react-native";
import { BtnArrowDropdownDownGray } from "@/assets/icons/arrows";
import { colors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { PressArea } from "@/ui/press/PressArea";

export const EnumUserInputFormType = { Input: "Input", InputNumber: "InputNumber", Select: "Select" } as const;

type InputLabelProps = { labelText: string; value: string; placeholder: string } & (
  | { inputType: "Input" | "InputNumber"; onChangeText: (text: string) => void }
  | { inputType: "Select"; isSelectFun: () => void }
);

/** A boxed field under its label: one to type into, or one that opens a choice. */
export function InputLabel(props: InputLabelProps) {
  const { labelText, value, placeholder } = props;

  if (props.inputType === EnumUserInputFormType.Select) {
    return (
      <Labelled text={labelText}>
        <PressArea reach={8} style={[styles.box, styles.select]} onPress={props.isSelectFun}>
          <Text style={[styles.text, !value && styles.placeholder]}>{value || placeholder}</Text>
          <BtnArrowDropdownDownGray />
        </PressArea>
      </Labelled>
    );
  }

  return (
    <Labelled text={labelText}>
      <TextInput
        aria-label={labelText}
        value={value}
        placeholder={placeholder}
        placeholderTextColor={styles.placeholder.color}
        keyboardType={props.inputType === EnumUserInputFormType.InputNumber ? "phone-pad" : "default"}
        returnKeyType="done"
        style={[styles.box, styles.text]}
        onChangeText={props.onChangeText}
      />
    </Labelled>
  );
}

function Labelled({ text, children }: PropsWithChildren<{ text: string }>) {
  return (
    <View style={styles.field}>
      <Text style={styles.label}>{text}</Text>
      {children}
    </View>
  );
}

const { Gray } = colors;
const { fontFamily, fontSize } = appFontStyle.Body["15_Regular"];

const styles = StyleSheet.create({
  field: { gap: 8, marginTop: 24 },
  label: { ...appFontStyle.Body["14_SemiBold"], color: Gray[90] },
  box: { height: 48, paddingHorizontal: 14, borderWidth: 1, borderRadius: 2, borderColor: Gray[50] },
  select: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  text: { fontFamily, fontSize, color: Gray[90] },
  placeholder: { color: Gray[60] },
});
