import { useEffect } from "react";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Loads a piece of the page again each time the page begins to refresh. A failure leaves what the piece shows. */
export function useOnRefresh(refreshing: boolean, reload: () => Promise<unknown>) {
  const reloadNow = useStableCallback(reload);

  useEffect(() => {
    if (refreshing) reloadNow().catch(() => undefined);
  }, [refreshing, reloadNow]);
}
