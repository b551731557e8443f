import { StyleSheet, Text, View } from "react-native";
import type { ChatRoomDto } from "@/api/protocol/records/chat";
import { CardItemImage } from "@/features/chat/CardItemImage";
import { stampOf } from "@/features/chat/list/stampOf";
import { messageTypes } from "@/features/chat/messageTypes";
import { showRoom } from "@/navigation/links/chatRoom";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { thumbnailWithFirstExtraImage } from "@/ui/format/image";
import { convertTimestampToTimeFormat } from "@/ui/format/time";
import { ImageAvatar } from "@/ui/picture/ImageAvatar";
import { PressArea } from "@/ui/press/PressArea";

export const ROW_HEIGHT = 91;

export const ChatRoomCard = withErrorBoundary(function ChatRoomCard({
  data,
  userId,
}: {
  data: ChatRoomDto;
  userId: string;
}) {
  const { lastSentChat, item } = data;
  const { myUser, opponentUser, lastChatDate, moveChatRoomScreen } = useChatRoomCard(data, userId);

  return (
    <PressArea style={styles.row} onPress={moveChatRoomScreen}>
      <View style={styles.words}>
        <View style={styles.who}>
          <View pointerEvents="none">
            <ImageAvatar size={26} imageUri={opponentUser?.profileImageUrl} />
          </View>
          <Text numberOfLines={1} style={styles.nickname}>
            {opponentUser?.nickname}
          </Text>
          {!data.isAllRead && <View role="img" aria-label="읽지 않은 메시지" style={styles.dot} />}
          <Text style={styles.time}>{lastChatDate}</Text>
        </View>
        <Text numberOfLines={1} style={styles.preview}>
          {lastSentChat && messageTypes[lastSentChat.chatType].preview(lastSentChat, lastSentChat.senderId === userId)}
        </Text>
      </View>
      <CardItemImage address={thumbnailWithFirstExtraImage(item)} size={58} stamp={stampOf(data, myUser)} />
    </PressArea>
  );
});

function useChatRoomCard(room: ChatRoomDto, userId: string) {
  const navigate = useTypeCastedNavigate();
  const { participants, lastSentChat, item } = room;

  return {
    myUser: participants.find((person) => person.userId === userId),
    opponentUser: participants.find((person) => person.userId !== userId),
    lastChatDate: lastSentChat ? convertTimestampToTimeFormat(lastSentChat.sentAt) : "",
    moveChatRoomScreen: () => showRoom(room, item?.id, userId, { navigate }),
  };
}

const styles = StyleSheet.create({
  row: {
    minHeight: ROW_HEIGHT,
    paddingHorizontal: 20,
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray.gray200,
  },
  words: { flex: 1, gap: 8 },
  who: { flexDirection: "row", alignItems: "center", gap: 8 },
  nickname: { ...fonts.body.b15, flexShrink: 1, color: colors.gray.gray900 },
  dot: { width: 6, height: 6, marginLeft: -2, borderRadius: 3, backgroundColor: "#FF5A36" },
  time: { ...fonts.body.l12, color: colors.gray.gray500 },
  preview: { ...fonts.body.l14, color: colors.gray.gray700 },
});
