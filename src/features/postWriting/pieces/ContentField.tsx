import { StyleSheet, TextInput, type TextInputProps } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { autoGrowStyle } from "@/ui/input/autoGrowStyle";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

const MAX_LENGTH = 800;
const EnumKeyPressEventKey = { Backspace: "Backspace" } as const;

/** False for an empty text or only spaces. Line breaks count as content. */
export const hasContent = (text: string) => /[^ ]/.test(text);

/** The text of a post or review. */
export function ContentField({ style, ...props }: TextInputProps & { value: string }) {
  return (
    <TextInput
      multiline
      aria-label="내용"
      maxLength={MAX_LENGTH}
      placeholderTextColor={colors.context.placeholder}
      onKeyPress={({ nativeEvent: { key } }) => {
        if (props.value.length < MAX_LENGTH || key === EnumKeyPressEventKey.Backspace) return;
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
    ...autoGrowStyle,
    minHeight: 120,
    textAlignVertical: "top",
    color: colors.gray.gray900,
  },
});
