import { useReactiveVar } from "@apollo/client/react";
import { Platform, StyleSheet, Text, View } from "react-native";
import { IconKeyboardHide } from "@/assets/icons/sheet";
import { hideKeyboard } from "@/platform/keyboard";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { kbDismissConfirmText, kbDismissVisible, keyboardHeightVar } from "@/ui/keyboard/keyboard";
import { PressArea } from "@/ui/press/PressArea";

/** A bar with a button that closes the keyboard. Only for iOS, whose keyboard has no such key. */
export function FloatingKeyboardDismiss() {
  const isVisible = useReactiveVar(kbDismissVisible);
  const isConfirm = useReactiveVar(kbDismissConfirmText);
  const keyboardHeight = useReactiveVar(keyboardHeightVar);
  if (!isVisible || Platform.OS === "android") return null;

  return (
    <View style={[styles.bar, { bottom: keyboardHeight ?? 0 }]}>
      <PressArea label="키보드 내리기" reach={10} onPress={hideKeyboard}>
        {isConfirm ? <Text style={styles.confirm}>확인</Text> : <IconKeyboardHide />}
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    left: 0,
    right: 0,
    height: 48,
    paddingHorizontal: 20,
    alignItems: "flex-end",
    justifyContent: "center",
    backgroundColor: colors.gray.gray100,
  },
  confirm: { ...fonts.body.m17, color: colors.gray.gray900 },
});
