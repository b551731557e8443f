import { useEffect } from "react";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Calls `reload` each time the page starts to refresh. Ignores failures, so that the old content stays. */
export function useOnRefresh(refreshing: boolean, reload: () => Promise<unknown>) {
  const reloadNow = useStableCallback(reload);

  useEffect(() => {
    if (refreshing) reloadNow().catch(() => undefined);
  }, [refreshing, reloadNow]);
}
