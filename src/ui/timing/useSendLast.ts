import { useRef } from "react";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * For a choice or a text that the user can change and send again during the request. Returns a function that calls `send`,
 * unless the same value is already the last one on its way. `isLast` tells whether no other value was sent since.
 */
export function useSendLast<Value>(send: (value: Value, isLast: () => boolean) => Promise<void>) {
  const last = useRef<{ value: Value }>(undefined);
  return useStableCallback(async (value: Value) => {
    if (last.current?.value === value) return;
    const current = { value };
    const isLast = () => last.current === current;
    last.current = current;
    try {
      await send(value, isLast);
    } finally {
      if (isLast()) last.current = undefined;
    }
  });
}
