import { type Ref, useState } from "react";
import { StyleSheet, Text, TextInput, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { useUnsentText } from "@/ui/overlay/layer/unsentText";
import { BottomSheetTextFieldButtons } from "@/ui/overlay/sheet/actions";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";

interface CodeFormProps {
  ref?: Ref<TextInput>;
  autoFocus?: boolean;
  autoCapitalize?: "characters";
  title: string;
  subTitle?: string;
  placeholder?: string;
  code: string;
  /** The error message below the input. */
  message?: string;
  submitLabel: string;
  /** If false, the button looks disabled, but still calls `onSubmit`. */
  canSubmit: boolean;
  /** The height of the row of buttons. Default: that of the buttons. */
  buttonsHeight?: number;
  onChange: (code: string) => void;
  onSubmit: () => void;
  onCancel: () => void;
}

/** The content of a sheet that asks for a code. */
export function CodeForm({ ref, ...props }: CodeFormProps) {
  const [initialCode] = useState(props.code);
  useUnsentText(props.code !== "" && props.code !== initialCode);

  return (
    <View>
      <BottomSheetHeaderGeneral title={props.title} subTitle={props.subTitle} />
      <TextInput
        ref={ref}
        autoFocus={props.autoFocus}
        aria-label={props.title}
        autoCapitalize={props.autoCapitalize ?? "none"}
        enterKeyHint="done"
        submitBehavior="submit"
        placeholder={props.placeholder}
        placeholderTextColor={colors.context.placeholder}
        value={props.code}
        onChangeText={props.onChange}
        onSubmitEditing={props.onSubmit}
        style={styles.field}
      />
      <Text aria-live="polite" style={styles.message}>
        {props.message || " "}
      </Text>
      <View style={{ height: props.buttonsHeight, justifyContent: "center" }}>
        <BottomSheetTextFieldButtons
          rightBtnName={props.submitLabel}
          rightDisabled={!props.canSubmit}
          leftOnPress={props.onCancel}
          rightOnPress={props.onSubmit}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 44,
    marginHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray.gray400,
    fontFamily: "Pretendard-Regular",
    fontSize: 18,
    color: colors.gray.gray900,
    outlineWidth: 0,
  },
  message: { ...fonts.bodyText.regular12, marginHorizontal: 20, marginVertical: 6, color: colors.context.error },
});
