import { makeUserScopedVar } from "@/session/signOut";
import { watchVar } from "@/state/watchVar";

const SHOWN_WITHIN_MS = 2000;

/** The index of the newest message that each room shows, by the room's index. 0 in an empty room. */
export const newestChats = makeUserScopedVar<Record<number, number>>({});

/** Resolves when the room shows a newer message, or after a timeout, because the user may have left the room. */
export function waitForNewerChat(chatRoomIdx: number, than: number): Promise<void> {
  return new Promise((resolve) => {
    function end() {
      clearTimeout(timer);
      stopWatching();
      resolve();
    }
    const check = () => (newestChats()[chatRoomIdx] ?? -1) > than && end();
    const stopWatching = watchVar(newestChats, check);
    const timer = setTimeout(end, SHOWN_WITHIN_MS);
    check();
  });
}

/** Waits for the room's first page. Without it, an older message could be mistaken for a new one. */
export async function waitForNewestIdx(chatRoomIdx: number): Promise<number> {
  await waitForNewerChat(chatRoomIdx, -1);
  return newestChats()[chatRoomIdx] ?? Number.MAX_SAFE_INTEGER;
}
