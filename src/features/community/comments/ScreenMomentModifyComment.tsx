import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, TextInput } from "react-native";
import { UPDATE_MOMENT_COMMENT } from "@/api/graphql/documents/posts";
import { refreshPostAndComments } from "@/features/community/comments/commentState";
import { mutateCommunity } from "@/features/community/service/requests";
import { useUnfinishedWork } from "@/navigation/unfinished/useUnfinishedWork";
import { useRouteParam } from "@/routes/useRouteParam";
import { useTypedText } from "@/state/writing/typedText";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { HeaderTextButton } from "@/ui/header/HeaderTextButton";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { KeyboardStickyView } from "@/ui/overlay/layer/KeyboardStickyView";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { sendInOrder } from "@/ui/timing/sendInOrder";
import { useSendLast } from "@/ui/timing/useSendLast";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const FOCUS_AFTER_MS = 100;

export function ScreenMomentModifyComment() {
  const { commentId, initContent = "" } = useRouteParam("ScreenMomentModifyComment");
  const navigation = useNavigation();
  const savedText = useTypedText(`comment/${commentId}`, initContent);
  const [content, setContent] = useState(savedText.text);

  useUnfinishedWork({ isOpen: content !== initContent });

  const input = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), FOCUS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  const isLatestContent = useStableCallback((sent: string) => sent === content);
  const save = useSendLast(async (sent: string, isLast) => {
    const updateCommentArgs = { commentId, content: sent };
    try {
      await sendInOrder(`comment/${commentId}`, () => mutateCommunity(UPDATE_MOMENT_COMMENT, { updateCommentArgs }));
    } catch (error) {
      return showFailureToast(error, "댓글을 수정하지 못했습니다. 잠시 후 다시 시도해 주세요.");
    }
    if (!isLast()) return;
    savedText.clearSent(sent);
    refreshPostAndComments(true);
    if (isLatestContent(sent) && navigation.isFocused()) navigation.goBack();
  });

  return (
    <VeskRootView>
      <KeyboardStickyView>
        <HeaderCommon
          title="수정하기"
          rightIcon={
            <HeaderTextButton
              label="완료"
              color={colors.red.red800}
              isEnabled={content.trim() !== ""}
              onPress={() => save(content)}
            />
          }
        />
        <TextInput
          ref={input}
          multiline
          aria-label="댓글"
          value={content}
          style={styles.input}
          onChangeText={(text) => {
            setContent(text);
            savedText.setText(text);
          }}
        />
      </KeyboardStickyView>
    </VeskRootView>
  );
}

const styles = StyleSheet.create({
  input: {
    ...fonts.body.l16,
    flex: 1,
    margin: 20,
    outlineWidth: 0,
    textAlignVertical: "top",
    color: colors.gray.gray900,
  },
});
