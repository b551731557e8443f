import { Banner } from "@/features/notifications/banners/Banner";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import type { ChatNotification } from "@/state/messages/chat";
import { userVar } from "@/state/user/session";

export function ChatBanner({ entry, onClosed }: { entry: ChatNotification; onClosed: () => void }) {
  const { routeDeepLink } = useDeepLinkHandle();

  // Opens the room through its link, because the link also loads the purchase before it changes the current room.
  async function open() {
    if (userVar()?.id) await routeDeepLink(`vesk://chat-room/${entry.chatRoomId}`);
  }

  return <Banner image={entry.image} title={entry.name} body={entry.message} onPress={open} onClosed={onClosed} />;
}
