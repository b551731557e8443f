import { getAppState } from "@/platform/appState";
import { chatNotifications } from "@/state/messages/chat";

/** Whether the user is looking at the room. */
export const isRoomInFront = (firebaseId: string) =>
  chatNotifications().activeChatRoomId === firebaseId && getAppState() === "active";

/** For work that waits for a server: gives the way to ask later whether the room that is in front now still is. */
export function watchRoomInFront(): () => boolean {
  const { activeChatRoomId } = chatNotifications();
  return () => chatNotifications().activeChatRoomId === activeChatRoomId;
}
