import { getAppState } from "@/platform/appState";
import { chatNotifications } from "@/state/messages/chat";

/** Whether the user is looking at the room. */
export const isRoomInFront = (firebaseId: string) =>
  chatNotifications().activeChatRoomId === firebaseId && getAppState() === "active";

/** Returns a function that tells whether the room that is in front now still is. For use after a request. */
export function watchRoomInFront(): () => boolean {
  const { activeChatRoomId } = chatNotifications();
  return () => chatNotifications().activeChatRoomId === activeChatRoomId;
}
