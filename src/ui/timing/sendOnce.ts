import { useState } from "react";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * Prevents sending a request twice. While one is pending, further calls do nothing and resolve to undefined. Use it for
 * requests that create, pay or publish something.
 */
export function sendOnce<Arguments extends unknown[], Result>(send: (...args: Arguments) => Promise<Result>) {
  let isPending = false;
  return async (...args: Arguments): Promise<Result | undefined> => {
    if (isPending) return undefined;
    isPending = true;
    try {
      return await send(...args);
    } finally {
      isPending = false;
    }
  };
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
