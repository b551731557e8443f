import { Banner } from "@/features/notifications/banners/Banner";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import type { ChatNotification } from "@/state/messages/chat";
import { userVar } from "@/state/person/session";

export function ChatBanner({ entry, onGone }: { entry: ChatNotification; onGone: () => void }) {
  const { routeDeepLink } = useDeepLinkHandle();

  // The router fetches the purchase and makes its room the open one, only once it can be shown: another may be in front.
  async function open() {
    if (userVar()?.id) await routeDeepLink(`vesk://chat-room/${entry.chatRoomId}`);
  }

  return <Banner image={entry.image} title={entry.name} body={entry.message} onPress={open} onGone={onGone} />;
}
