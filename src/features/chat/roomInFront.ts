import { chatNotifications } from "@/state/messages/chat";

/** For work that waits for a server: gives the way to ask later whether the room that is in front now still is. */
export function watchRoomInFront(): () => boolean {
  const { activeChatRoomId } = chatNotifications();
  return () => chatNotifications().activeChatRoomId === activeChatRoomId;
}
