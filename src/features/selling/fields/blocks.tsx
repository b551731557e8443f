import type { PropsWithChildren, Ref } from "react";
import { Platform, StyleSheet, Text, TextInput, type TextInputProps, View } from "react-native";
import { BtnArrowDropdownDownGray } from "@/assets/icons/arrows";
import { playHaptic } from "@/platform/haptics";
import { hideKeyboard } from "@/platform/keyboard";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { autoGrowStyle } from "@/ui/input/autoGrowStyle";
import { PressArea } from "@/ui/press/PressArea";

export const fieldTexts = StyleSheet.create({
  value: { ...fonts.bodyText.regular17, color: colors.gray.gray900 },
  placeholder: { ...fonts.bodyText.regular17, color: colors.gray.gray600 },
});

export function ErrorText({ paddingBottom = 8 }: { paddingBottom?: number }) {
  return (
    <Text role="alert" style={[styles.error, { paddingBottom }]}>
      * 필수 입력 정보입니다.
    </Text>
  );
}

/** A field's row with a line under it, and an error text if a required field is empty. */
export function ItemInputContainer({ error = false, children }: PropsWithChildren<{ error?: boolean }>) {
  return (
    <View>
      <View style={[styles.row, error && styles.marked]}>{children}</View>
      {error && <ErrorText />}
    </View>
  );
}

export function prepareForSheet() {
  playHaptic("impactLight");
  hideKeyboard();
}

interface SelectBoxProps {
  /** Shown while there are no children. */
  placeholder: string;
  error?: boolean;
  onPress: () => void;
}

/** A field whose value is selected in a sheet. */
export function SelectBoxContainer({ placeholder, error, onPress, children }: PropsWithChildren<SelectBoxProps>) {
  function open() {
    prepareForSheet();
    onPress();
  }

  return (
    <ItemInputContainer error={error}>
      <PressArea style={styles.box} onPress={open}>
        <View style={styles.value}>{children || <Text style={fieldTexts.placeholder}>{placeholder}</Text>}</View>
        <BtnArrowDropdownDownGray />
      </PressArea>
    </ItemInputContainer>
  );
}

/** For an input that wraps its text, and in which the return key closes the keyboard. */
export const ONE_PARAGRAPH = {
  multiline: true,
  blurOnSubmit: true,
  returnKeyType: "done",
  onSubmitEditing: hideKeyboard,
} as const satisfies TextInputProps;

export function FormInput({ style, ...props }: TextInputProps & { ref?: Ref<TextInput> }) {
  return (
    <TextInput
      aria-label={props.placeholder}
      placeholderTextColor={colors.gray.gray600}
      underlineColorAndroid="transparent"
      scrollEnabled={Platform.OS !== "ios"}
      {...props}
      style={[styles.input, props.multiline && autoGrowStyle, style]}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderBottomColor: colors.gray.gray300,
  },
  marked: { borderBottomColor: colors.red.red600 },
  error: { ...fonts.bodyText.regular12, paddingTop: 8, color: colors.red.red600 },
  box: { flex: 1, alignSelf: "stretch", flexDirection: "row", alignItems: "center", gap: 8 },
  value: { flex: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  input: { ...fonts.bodyText.regular17, paddingVertical: 17, paddingHorizontal: 0, color: colors.gray.gray900 },
});
