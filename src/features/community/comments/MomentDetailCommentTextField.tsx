import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { StyleSheet, Text, TextInput, View } from "react-native";
import { onKeyboard } from "@/platform/keyboard";
import { userVar } from "@/state/user/session";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { autoGrowStyle } from "@/ui/input/autoGrowStyle";
import { ImageAvatar } from "@/ui/picture/ImageAvatar";
import { PressArea } from "@/ui/press/PressArea";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const MAX_LENGTH = 800;

interface Props {
  text: string;
  setText: (text: string) => void;
  send: () => void;
  close: () => void;
}

/** Replaces the bar while the keyboard is open. */
export function MomentDetailCommentTextField({ text, setText, send, ...props }: Props) {
  const user = useReactiveVar(userVar);
  const close = useStableCallback(props.close);

  // Android's back key hides the keyboard but keeps the focus.
  useEffect(() => onKeyboard("didHide", close), [close]);

  // In a browser, touching the button blurs the field before the press is handled.
  const input = useRef<TextInput>(null);
  const isButtonTouched = useRef(false);
  function handleBlur() {
    if (isButtonTouched.current) input.current?.focus();
    else close();
    isButtonTouched.current = false;
  }

  return (
    <View style={styles.field}>
      <ImageAvatar size={34} imageUri={user?.profileImageUrl} />
      <TextInput
        ref={input}
        autoFocus
        autoCorrect
        multiline
        enterKeyHint="next"
        maxLength={MAX_LENGTH}
        placeholder="댓글을 입력해 주세요."
        placeholderTextColor={colors.context.placeholder}
        value={text}
        style={styles.input}
        onChangeText={setText}
        onBlur={handleBlur}
      />
      {text.trim() ? (
        <View
          onPointerDown={() => {
            isButtonTouched.current = true;
          }}
        >
          <PressArea reach={12} onPress={send}>
            <Text style={styles.send}>등록</Text>
          </PressArea>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 58,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors.gray.gray300,
    backgroundColor: colors.white,
  },
  input: { ...fonts.body.l15, ...autoGrowStyle, flex: 1, maxHeight: 66, color: colors.gray.gray900 },
  send: { ...fonts.label.semiBold15, color: colors.red.red800 },
});
