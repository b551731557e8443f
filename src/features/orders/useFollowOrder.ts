import { useEffect } from "react";
import { onAppState } from "@/platform/appState";
import { onForegroundPush } from "@/platform/push";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * Reloads an open page when a push arrives whose link contains the text, such as the order's id, and when the user returns
 * to the app, because pushes that arrive in the background are not reported.
 */
export function useFollowOrder(linkText: string, reload: () => void) {
  const onChange = useStableCallback(reload);

  useEffect(() => {
    const stops = [
      onForegroundPush(({ data }) => {
        if (data.deeplink?.includes(linkText)) onChange();
      }),
      onAppState((state) => state === "active" && onChange()),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [linkText, onChange]);
}
