import { useState } from "react";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * Returns `sendLocked(key, send)`. While a request of a key is pending, further ones with this key do nothing and resolve
 * to undefined. Use it for lists, whose rows send independently.
 */
export function createSendLock() {
  const pendingKeys = new Set<string>();
  return async <Result>(key: string, send: () => Promise<Result>): Promise<Result | undefined> => {
    if (pendingKeys.has(key)) return undefined;
    pendingKeys.add(key);
    try {
      return await send();
    } finally {
      pendingKeys.delete(key);
    }
  };
}

/**
 * Prevents sending a request twice. While one is pending, further calls do nothing and resolve to undefined. Use it for
 * requests that create, pay or publish something.
 */
export function sendOnce<Arguments extends unknown[], Result>(send: (...args: Arguments) => Promise<Result>) {
  const sendLocked = createSendLock();
  return (...args: Arguments) => sendLocked("", () => send(...args));
}

/** `sendOnce` for a component. Also returns whether the request is pending. */
export function useSendOnce<Arguments extends unknown[], Result>(send: (...args: Arguments) => Promise<Result>) {
  const [isSending, setIsSending] = useState(false);
  const sendAndTrack = useStableCallback(async (...args: Arguments) => {
    setIsSending(true);
    try {
      return await send(...args);
    } finally {
      setIsSending(false);
    }
  });
  const [sendGuarded] = useState(() => sendOnce(sendAndTrack));
  return [sendGuarded, isSending] as const;
}
