import { Platform, StyleSheet, TextInput, View } from "react-native";
import { IconChatSend } from "@/assets/icons/chat";
import { IconicPhotoMark } from "@/assets/icons/photo";
import { useChatInput } from "@/features/chat/room/input/useChatInput";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { autoGrowStyle } from "@/ui/input/autoGrowStyle";
import { PressArea } from "@/ui/press/PressArea";

const { gray } = colors;

export function ChatInput() {
  const input = useChatInput();
  const { text, inputDisabled, btnDisabled } = input;

  /** Watches touches without handling them, so that a touch on a locked field checks the lock again. */
  function onTouchField() {
    void input.checkIsOpen();
    return false;
  }

  return (
    <View style={[styles.frame, inputDisabled && styles.locked]}>
      <View style={styles.fieldArea} onStartShouldSetResponderCapture={onTouchField}>
        <TextInput
          aria-label="메시지"
          multiline
          autoCorrect
          editable={!inputDisabled}
          placeholder={input.placeholder}
          placeholderTextColor={colors.context.placeholder}
          value={text}
          onChangeText={input.setText}
          style={styles.field}
        />
      </View>
      {text === "" && (
        <PressArea label="사진 보내기" disabled={inputDisabled} style={styles.icon} onPress={input.moveGalleryScreen}>
          <IconicPhotoMark color={inputDisabled ? gray.gray400 : gray.gray800} />
        </PressArea>
      )}
      <PressArea label="보내기" disabled={btnDisabled} style={styles.icon} onPress={input.onTapSendMessage}>
        <IconChatSend color={btnDisabled ? gray.gray400 : gray.gray900} />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    marginHorizontal: 12,
    marginVertical: 8,
    paddingRight: 2,
    flexDirection: "row",
    alignItems: "flex-end",
    borderWidth: 1,
    borderRadius: 22,
    borderColor: gray.gray300,
    backgroundColor: colors.white,
  },
  locked: { backgroundColor: gray.gray200 },
  fieldArea: { flex: 1, minHeight: 42, justifyContent: "center" },
  field: {
    ...fonts.body.l15,
    ...autoGrowStyle,
    maxHeight: Platform.OS === "android" ? 66 : 82,
    paddingLeft: 16,
    paddingTop: 10,
    paddingBottom: 10,
    color: gray.gray900,
  },
  icon: { width: 42, height: 42, alignItems: "center", justifyContent: "center" },
});
