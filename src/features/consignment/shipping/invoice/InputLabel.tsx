import { StyleSheet, Text, TextInput, View } from "react-native";
import { BtnArrowDropdownDownGray } from "@/assets/icons/arrows";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { PressArea } from "@/ui/press/PressArea";

export const EnumUserInputFormType = {
  Input: "Input",
  InputNumber: "InputNumber",
  Select: "Select",
  Address: "Address",
  Placeholder: "Placeholder",
} as const;

type InputLabelProps = {
  labelText: string;
  value: string;
  placeholder: string;
  marginTop?: number;
  marginBottom?: number;
} & (
  | { inputType: "Input" | "InputNumber"; editable?: boolean; onChangeText: (text: string) => void }
  | { inputType: "Select"; isSelectFun: () => void }
  | { inputType: "Address"; onPress: () => void }
  | { inputType: "Placeholder" }
);

/** A field with a label: a text input, a select box, or an address that is filled by the address search. */
export function InputLabel(props: InputLabelProps) {
  return (
    <View style={[styles.field, { marginTop: props.marginTop, marginBottom: props.marginBottom }]}>
      <Text style={styles.label}>{props.labelText}</Text>
      <Field {...props} />
    </View>
  );
}

function Field(props: InputLabelProps) {
  const { labelText, value, placeholder } = props;
  const shown = <Text style={[styles.text, styles.shown, !value && styles.placeholder]}>{value || placeholder}</Text>;

  switch (props.inputType) {
    case EnumUserInputFormType.Placeholder:
      return null;
    case EnumUserInputFormType.Select:
      return (
        <PressArea reach={8} style={[styles.box, styles.select]} onPress={props.isSelectFun}>
          {shown}
          <BtnArrowDropdownDownGray />
        </PressArea>
      );
    case EnumUserInputFormType.Address:
      return (
        <View style={[styles.box, styles.select]}>
          {shown}
          <PressArea reach={14} onPress={props.onPress}>
            <Text style={styles.label}>주소 검색</Text>
          </PressArea>
        </View>
      );
    default:
      return (
        <TextInput
          aria-label={labelText}
          value={value}
          editable={props.editable}
          placeholder={placeholder}
          placeholderTextColor={styles.placeholder.color}
          keyboardType={props.inputType === EnumUserInputFormType.InputNumber ? "phone-pad" : "default"}
          returnKeyType="done"
          style={[styles.box, styles.text]}
          onChangeText={props.onChangeText}
        />
      );
  }
}

const { Gray } = designColors;
const { fontFamily, fontSize } = appFontStyle.Body["15_Regular"];

const styles = StyleSheet.create({
  field: { gap: 8 },
  label: { ...appFontStyle.Body["14_SemiBold"], color: Gray[90] },
  box: { minHeight: 48, paddingHorizontal: 14, borderWidth: 1, borderRadius: 2, borderColor: Gray[50] },
  select: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  text: { fontFamily, fontSize, color: Gray[90] },
  shown: { flex: 1 },
  placeholder: { color: Gray[60] },
});
