import { useReactiveVar } from "@apollo/client/react";
import { useAtomValue } from "jotai";
import { useCallback, useEffect, useMemo, useRef } from "react";
import { FlatList, type ListRenderItem, StyleSheet, View } from "react-native";
import { type ChatDto, ChatDto_ChatType } from "@/api/protocol/records/chat";
import {
  ChatFailedBubble,
  ChatMyBubble,
  ChatOpponentBubble,
  ChatSendingBubble,
} from "@/features/chat/room/messages/bubbles";
import { type ChatRow, chatRows } from "@/features/chat/room/messages/chatRows";
import { ChatNotice, ChatTimeLine, ChatWarningBubble } from "@/features/chat/room/messages/notices";
import { useRoom } from "@/features/chat/room/useRoom";
import { chatImageUploadLoadingAtom, sendingIdsVar } from "@/features/chat/sending/useSendMessage";
import { useUnsentChats } from "@/features/chat/sending/useUnsentChats";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { toThumbnailForChat } from "@/ui/format/image";
import { Spinner } from "@/ui/loading/Spinner";
import { useStableCallback } from "@/ui/timing/useStableCallback";

interface ChatMessagesProps {
  /** Newest first. */
  chatList: ChatDto[];
  onEndReached: () => void;
}

/** The list stands on its head, so that older pages join at its far end and move nothing that is in sight. */
export function ChatMessages({ chatList, onEndReached }: ChatMessagesProps) {
  const { userId } = useRoom();
  const rows = useMemo(() => chatRows(chatList, userId), [chatList, userId]);
  const openPhoto = useOpenPhoto(chatList);
  const scrollRef = useScrollToNewest(chatList[0]?.idx);

  const renderRow: ListRenderItem<ChatRow> = useCallback(
    ({ item: row }) => {
      if (row.kind === "timeline") return <ChatTimeLine time={row.time} />;
      if (row.kind === "notice") {
        const Notice = row.notice.description.length > 0 ? ChatNotice : ChatWarningBubble;
        return <Notice {...row.notice} />;
      }
      const Bubble = row.kind === "mine" ? ChatMyBubble : ChatOpponentBubble;
      return <Bubble data={row.chat} onPressPhoto={openPhoto} />;
    },
    [openPhoto],
  );

  return (
    <>
      <FlatList
        ref={scrollRef}
        inverted
        data={rows}
        renderItem={renderRow}
        ListHeaderComponent={UnsentChats}
        initialNumToRender={20}
        onEndReached={onEndReached}
        onEndReachedThreshold={1}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.rows}
      />
      {useAtomValue(chatImageUploadLoadingAtom) && (
        <View style={styles.uploading}>
          <Spinner button />
        </View>
      )}
    </>
  );
}

function UnsentChats() {
  const room = useRoom();
  const { unsentChats } = useUnsentChats(room.chatRoomId);
  const sendingIds = useReactiveVar(sendingIdsVar);
  return (
    <View>
      {unsentChats.map((chat, place) => {
        // Earlier versions gave a photo that failed twice the same id twice.
        const isRepeated = unsentChats.findIndex(({ id }) => id === chat.id) < place;
        const key = isRepeated ? `${chat.id}-${place}` : chat.id;
        return sendingIds.has(chat.id) ? (
          <ChatSendingBubble key={key} value={chat} />
        ) : (
          <ChatFailedBubble key={key} value={chat} room={room} />
        );
      })}
    </View>
  );
}

function useScrollToNewest(newestIdx?: number) {
  const scrollRef = useRef<FlatList<ChatRow>>(null);
  useEffect(() => {
    if (newestIdx) scrollRef.current?.scrollToOffset({ offset: 0, animated: false });
  }, [newestIdx]);
  return scrollRef;
}

const inViewer = ({ content }: ChatDto) => toThumbnailForChat(content, { w: 1200, h: 1200, q: 80, f: "webp" });

/** The viewer pages through all loaded photographs, oldest first. */
function useOpenPhoto(chatList: ChatDto[]) {
  const navigate = useTypeCastedNavigate();
  return useStableCallback((photo: ChatDto) => {
    const photos = chatList.filter(({ chatType }) => chatType === ChatDto_ChatType.IMAGE);
    const uris = photos.map(inViewer).reverse();
    const initialPage = Math.max(0, uris.indexOf(inViewer(photo)));
    navigate("ScreenImageGalleryModal", { uris, initialPage, nickname: "" });
  });
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 16, paddingVertical: 8 },
  uploading: { alignSelf: "flex-end", width: 68, height: 40 },
});
