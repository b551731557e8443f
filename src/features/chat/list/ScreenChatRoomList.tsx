import { useReactiveVar } from "@apollo/client/react";
import { FlashList } from "@shopify/flash-list";
import { ChatCardListLoading } from "@/features/chat/list/ChatCardListLoading";
import { ChatRoomCard } from "@/features/chat/list/ChatRoomCard";
import { useChatRoomList } from "@/features/chat/list/useChatRoomList";
import { userVar } from "@/state/user/session";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { Placeholder } from "@/ui/layout/Placeholder";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { SHOW_NEW_ITEMS_AT_TOP } from "@/ui/list/showNewItemsAtTop";

export function ScreenChatRoomList() {
  return (
    <VeskRootView>
      <HeaderCommon title="채팅" />
      <ChatRooms />
    </VeskRootView>
  );
}

function ChatRooms() {
  const userId = useReactiveVar(userVar)?.id ?? "";
  const { chatListData, isLoading, hasFailed, reload, onEndReachCallback } = useChatRoomList(userId);

  if (isLoading) return <ChatCardListLoading />;
  if (hasFailed) return <FailureNotice message="채팅을 불러오지 못했습니다." onRetry={reload} />;
  if (chatListData.length === 0) return <Placeholder message="채팅이 없습니다." />;
  return (
    <FlashList
      data={chatListData}
      keyExtractor={(room) => room.id}
      renderItem={({ item }) => <ChatRoomCard data={item} userId={userId} />}
      onEndReached={onEndReachCallback}
      maintainVisibleContentPosition={SHOW_NEW_ITEMS_AT_TOP}
    />
  );
}
