import { rememberUser, userVar } from "@/state/user/session";

interface Wish {
  isWanted: boolean;
  outcome?: Promise<boolean>;
}

/** The next user does not take back a wish of the last one. */
const ofUser = (subject: string) => `${userVar()?.id}/${subject}`;

/**
 * For switches and hearts that show a change only after the server has confirmed it. Until then, each further tap takes
 * the change back, or wants it again, and the last tap counts.
 */
export function createWishes() {
  const pending = new Map<string, Wish>();
  return {
    isAnyPending: () => pending.size > 0,
    /** Reverses a pending wish, and returns the promise of its request. Returns undefined if none is pending. */
    reverse(subject: string): Promise<boolean> | undefined {
      const wish = pending.get(ofUser(subject));
      if (wish) wish.isWanted = !wish.isWanted;
      return wish?.outcome;
    },
    /**
     * Calls `send` until the server has the last wish, `send` resolves to false, or the user has signed out. Resolves to
     * whether the server has what the first tap wanted. Does nothing if a request for the subject is pending.
     */
    async send(subject: string, isWanted: boolean, send: (isWanted: boolean) => Promise<boolean>): Promise<boolean> {
      const isSameUser = rememberUser();
      const key = ofUser(subject);
      if (pending.has(key)) return false;
      const wish: Wish = { isWanted };
      async function sendUntilStored() {
        let isStored = !isWanted;
        while (isSameUser() && isStored !== wish.isWanted && (await send(!isStored))) isStored = !isStored;
        return isSameUser() && isStored === isWanted;
      }
      pending.set(key, wish);
      wish.outcome = sendUntilStored().finally(() => pending.delete(key));
      return wish.outcome;
    },
  };
}
