import { type ComponentType, memo } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import type { ChatDto } from "@/api/protocol/records/chat";
import { IconChatDiscard, IconChatRetry } from "@/assets/icons/chat";
import { type MessageLook, messageTypes } from "@/features/chat/messageTypes";
import type { RoomKeys } from "@/features/chat/sending/findSentChat";
import { useResendMessage } from "@/features/chat/sending/useResendMessage";
import type { UnsentChat } from "@/features/chat/sending/useUnsentChats";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { toThumbnailForChat } from "@/ui/format/image";
import { convertTimestampToChatTimeFormat } from "@/ui/format/time";
import { HiddenText } from "@/ui/heading/Heading";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

interface Author {
  /** What a screen reader calls the author of the message. */
  author: string;
}

const ME = "나";

/** Screen readers on phones read a text together with its author and time. A photo must remain a button of its own. */
const isPhoto = ({ chatType }: Pick<ChatDto, "chatType">) => messageTypes[chatType].look === "photo";
const screenReaderGrouping = (chat: Pick<ChatDto, "chatType">) => ({ accessible: !isPhoto(chat) });

/** Sent photos are loaded only from our own server, because their messages can contain any address. */
export const getPhotoAddress = ({ content }: ChatDto) =>
  toThumbnailForChat(content, { w: 1200, h: 1200, q: 80, f: "webp" });

const getShownContent = (chat: ChatDto) => (isPhoto(chat) ? getPhotoAddress(chat) : chat.content);

interface BubbleProps {
  data: ChatDto;
  onPressPhoto: (chat: ChatDto) => void;
}

export const ChatMyBubble = withErrorBoundary(function ChatMyBubble({ data, onPressPhoto }: BubbleProps) {
  const unread = data.unreadChatUserCount;
  return (
    <View {...screenReaderGrouping(data)} style={[styles.row, styles.mineRow]}>
      <Message
        {...data}
        content={getShownContent(data)}
        author={ME}
        bubbleStyle={styles.mine}
        onPressPhoto={() => onPressPhoto(data)}
      />
      <View style={styles.marks}>
        {unread > 0 && (
          <Text role="img" aria-label={`읽지 않은 사람 ${unread}명`} style={styles.unread}>
            {unread}
          </Text>
        )}
        <Text style={styles.time}>{convertTimestampToChatTimeFormat(data.sentAt)}</Text>
      </View>
    </View>
  );
});

export const ChatOpponentBubble = withErrorBoundary(function ChatOpponentBubble({
  data,
  author,
  onPressPhoto,
}: BubbleProps & Author) {
  return (
    <View {...screenReaderGrouping(data)} style={styles.row}>
      <Message
        {...data}
        content={getShownContent(data)}
        author={author}
        bubbleStyle={styles.theirs}
        onPressPhoto={() => onPressPhoto(data)}
      />
      <Text style={styles.time}>{convertTimestampToChatTimeFormat(data.sentAt)}</Text>
    </View>
  );
});

function useShowUnsentPhoto({ content }: UnsentChat) {
  const navigate = useTypeCastedNavigate();
  return () => navigate("ScreenImageGalleryModal", { uris: [content], initialPage: 0 });
}

export const ChatSendingBubble = memo(function ChatSendingBubble({ value }: { value: UnsentChat }) {
  const showPhoto = useShowUnsentPhoto(value);
  return (
    <View {...screenReaderGrouping(value)} style={[styles.row, styles.mineRow]}>
      <Message {...value} author={ME} bubbleStyle={styles.mine} onPressPhoto={showPhoto} />
      <Text style={styles.time}>전송 중</Text>
    </View>
  );
});

export const ChatFailedBubble = memo(function ChatFailedBubble({ value, room }: { value: UnsentChat; room: RoomKeys }) {
  const { onDeleteFailedMessage } = useResendMessage(value, room);
  const showPhoto = useShowUnsentPhoto(value);

  return (
    <PressArea
      accessible={false}
      role="none"
      tabIndex={-1}
      style={[styles.row, styles.mineRow]}
      onPress={onDeleteFailedMessage}
    >
      <Message {...value} author={ME} bubbleStyle={styles.mine} onPressPhoto={showPhoto} />
      <PressArea label="전송 실패" reach={11} style={styles.retry} onPress={onDeleteFailedMessage}>
        <IconChatRetry />
        <IconChatDiscard />
      </PressArea>
    </PressArea>
  );
});

interface ContentProps extends Pick<ChatDto, "content">, Author {
  bubbleStyle: StyleProp<ViewStyle>;
  onPressPhoto: () => void;
}

function ChatText({ content, author, bubbleStyle }: ContentProps) {
  return (
    <View style={[styles.bubble, bubbleStyle]}>
      <HiddenText>{`${author}:`}</HiddenText>
      <Text style={styles.text}>{content}</Text>
    </View>
  );
}

function ChatPhoto({ content, author, onPressPhoto }: ContentProps) {
  return (
    <PressArea label={`${author}의 사진 크게 보기`} onPress={onPressPhoto}>
      <ServerImage source={content} contentFit="cover" style={styles.photo} />
    </PressArea>
  );
}

/** The bubbles of users. Notices are drawn by `notices.tsx`. */
const contentByLook: Record<Exclude<MessageLook, "notice" | "hidden">, ComponentType<ContentProps>> = {
  text: ChatText,
  photo: ChatPhoto,
};

function Message({ chatType, ...props }: ContentProps & Pick<ChatDto, "chatType">) {
  const { look } = messageTypes[chatType];
  if (look === "notice" || look === "hidden") return null;
  const Content = contentByLook[look];
  return <Content {...props} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", gap: 6, paddingVertical: 4 },
  /** Screen readers must read the message before its marks, which are shown to its left. */
  mineRow: { flexDirection: "row-reverse" },
  marks: { alignItems: "flex-end" },
  unread: { ...fonts.body.b11, color: colors.red.red600 },
  time: { ...fonts.body.l11, color: colors.gray.gray500 },
  bubble: { maxWidth: "60%", paddingHorizontal: 13, paddingVertical: 9, borderRadius: 18, borderWidth: 1 },
  mine: { backgroundColor: colors.gray.gray200, borderColor: colors.gray.gray200 },
  theirs: { backgroundColor: colors.white, borderColor: colors.gray.gray300 },
  text: { ...fonts.body.l15, color: colors.gray.gray900 },
  photo: { width: 205, height: 205, borderRadius: 14, backgroundColor: colors.gray.gray100 },
  retry: {
    height: 22,
    paddingHorizontal: 6,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    borderRadius: 11,
    backgroundColor: colors.gray.gray200,
  },
});
