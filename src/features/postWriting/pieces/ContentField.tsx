import { StyleSheet, TextInput, type TextInputProps } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { growsWithText } from "@/ui/input/growsWithText";
import { handleOpenToastMessage } from "@/ui/popup/toast";

const LONGEST = 800;
const EnumKeyPressEventKey = { Backspace: "Backspace" } as const;

/** Spaces alone say nothing; a line break counts as something. */
export const hasContent = (text: string) => /[^ ]/.test(text);

/** The text of a post or review. */
export function ContentField({ style, ...props }: TextInputProps & { value: string }) {
  return (
    <TextInput
      multiline
      aria-label="내용"
      maxLength={LONGEST}
      placeholderTextColor={colors.context.placeholder}
      onKeyPress={({ nativeEvent: { key } }) => {
        if (props.value.length < LONGEST || key === EnumKeyPressEventKey.Backspace) return;
        handleOpenToastMessage("게시물 내용이 너무 깁니다.");
      }}
      style={[styles.field, style]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    ...fonts.body.l15,
    ...growsWithText,
    minHeight: 120,
    textAlignVertical: "top",
    color: colors.gray.gray900,
  },
});
