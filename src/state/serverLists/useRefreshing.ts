import { useCallback, useState } from "react";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { allowSignInOffer } from "@/session/signInOffer";

const report = (error: unknown) => trackErrorBase({ error });

/** The state of a pull-to-refresh, and what starts it. A failure is reported, unless `onError` takes it. */
export function useRefreshing(refresh: () => unknown, onError: (error: unknown) => void = report) {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = useCallback(async () => {
    allowSignInOffer();
    setRefreshing(true);
    try {
      await refresh();
    } catch (error) {
      onError(error);
    } finally {
      setRefreshing(false);
    }
  }, [refresh, onError]);
  return [refreshing, onRefresh] as const;
}
