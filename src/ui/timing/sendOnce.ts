import { useState } from "react";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * Guards a request that creates, pays or publishes: while it is under way, further calls send nothing and give
 * undefined. A failure reaches the caller, and frees the guard as an answer does.
 */
export function sendOnce<Arguments extends unknown[], Result>(send: (...args: Arguments) => Promise<Result>) {
  let isUnderWay = false;
  return async (...args: Arguments): Promise<Result | undefined> => {
    if (isUnderWay) return undefined;
    isUnderWay = true;
    try {
      return await send(...args);
    } finally {
      isUnderWay = false;
    }
  };
}

/** `sendOnce` for a component, which also learns whether the request is under way. */
export function useSendOnce<Arguments extends unknown[], Result>(send: (...args: Arguments) => Promise<Result>) {
  const [isSending, setIsSending] = useState(false);
  const sendVisibly = useStableCallback(async (...args: Arguments) => {
    setIsSending(true);
    try {
      return await send(...args);
    } finally {
      setIsSending(false);
    }
  });
  const [guarded] = useState(() => sendOnce(sendVisibly));
  return [guarded, isSending] as const;
}
