import { StyleSheet, View } from "react-native";
import { ChatRoomHeader } from "@/features/chat/room/ChatRoomHeader";
import { ChatInput } from "@/features/chat/room/input/ChatInput";
import { ChatItemCard } from "@/features/chat/room/itemCard/ChatItemCard";
import { ChatMessages } from "@/features/chat/room/messages/ChatMessages";
import { ChatTopNotice } from "@/features/chat/room/messages/ChatTopNotice";
import { useScreenChattingRoom } from "@/features/chat/room/useScreenChattingRoom";
import { useRouteParam } from "@/routes/useRouteParam";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { KeyboardStickyView } from "@/ui/overlay/layer/KeyboardStickyView";

export function ScreenChattingRoom() {
  // A banner may switch the open screen to another room, which must then start with fresh state.
  return <ChatRoomContent key={useRouteParam("ScreenChatRoom").firebaseId} />;
}

function ChatRoomContent() {
  const { chatList, newestReceivedIdx, hasFailed, retries, reload, onEndReached, checkNoticeFoldable, isBlocked } =
    useScreenChattingRoom();

  return (
    <VeskRootView>
      <KeyboardStickyView>
        <ChatRoomHeader />
        <ChatItemCard key={retries} isBlocked={isBlocked} newestReceivedIdx={newestReceivedIdx} />
        <View style={styles.conversation}>
          <ChatTopNotice foldable={checkNoticeFoldable} />
          {hasFailed && <FailureNotice message="대화를 불러오지 못했습니다." onRetry={reload} />}
          <ChatMessages chatList={chatList} onEndReached={onEndReached} />
        </View>
        <ChatInput />
      </KeyboardStickyView>
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ conversation: { flex: 1 } });
