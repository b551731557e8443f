import { getAppState } from "@/platform/appState";
import { chatNotifications } from "@/state/messages/chat";

/** Whether the user is looking at the room. */
export const isRoomInFront = (firebaseId: string) =>
  chatNotifications().activeChatRoomId === firebaseId && getAppState() === "active";
