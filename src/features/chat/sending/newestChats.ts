import { makePersonalVar } from "@/session/signOut";
import { watchVar } from "@/state/watchVar";

const SHOWN_WITHIN_MS = 2000;

/** The number of the newest message that each room shows, by the room's number. 0 in an empty room. */
export const newestChats = makePersonalVar<Record<number, number>>({});

/** Resolves when the room shows a newer message, or after a while: the room may have been left. */
export function whenNewerShown(chatRoomIdx: number, than: number): Promise<void> {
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

/** Waits for the room's first page, without which an older message might be taken for a new one. */
export async function readNewestChat(chatRoomIdx: number): Promise<number> {
  await whenNewerShown(chatRoomIdx, -1);
  return newestChats()[chatRoomIdx] ?? Number.MAX_SAFE_INTEGER;
}
