import { useCallback, useState } from "react";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { allowSignInPrompt } from "@/session/signInPrompt";

const report = (error: unknown) => trackErrorBase({ error });

/** Returns the state and the handler of a pull-to-refresh. Errors are reported unless `onError` handles them. */
export function useRefreshing(refresh: () => unknown, onError: (error: unknown) => void = report) {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = useCallback(async () => {
    allowSignInPrompt();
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
