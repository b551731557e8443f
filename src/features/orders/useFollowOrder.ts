import { useEffect } from "react";
import { onAppState } from "@/platform/appState";
import { onForegroundPush } from "@/platform/push";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * Reloads an open order when a push about it arrives, and when the user returns to the app, because pushes that arrive in
 * the background are not reported.
 */
export function useFollowOrder(purchaseId: string, reload: () => void) {
  const onChange = useStableCallback(reload);

  useEffect(() => {
    const stops = [
      onForegroundPush(({ data }) => {
        if (data.deeplink?.includes(purchaseId)) onChange();
      }),
      onAppState((state) => state === "active" && onChange()),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [purchaseId, onChange]);
}
