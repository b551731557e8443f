import { useCallback, useEffect } from "react";
import { isOutcomeUnknown } from "@/api/outcome";
import { loadUntilDone } from "@/api/recovery";
import { getUserCompleteCallback, getUserErrorCallback } from "@/features/session/userFetch";
import { useSetBrazeAndAppsFyler } from "@/features/session/useSetBrazeAndAppsFyler";
import { useUserQuery } from "@/features/session/useUserQuery";
import { loadingOff, loadingOn } from "@/state/user/session";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Returns a function that fetches the signed-in user and updates the session. */
export function useGetUser(onComplete?: () => void | Promise<void>, isLoadingShown = false) {
  const { queryUser, userResult } = useUserQuery();
  const setMarketingIdentity = useSetBrazeAndAppsFyler();

  const getUser = useCallback(async () => {
    if (isLoadingShown) loadingOn();
    try {
      const { data, error } = await queryUser();
      if (error) getUserErrorCallback(error);
      if (data) {
        setMarketingIdentity(data);
        void getUserCompleteCallback(data);
        await onComplete?.();
      }
      return { data, error };
    } finally {
      if (isLoadingShown) loadingOff();
    }
  }, [queryUser, setMarketingIdentity, onComplete, isLoadingShown]);

  return { getUser, userResult };
}

export function useUserGetUser() {
  const { getUser } = useGetUser();
  const load = useStableCallback(async () => {
    const { error } = await getUser();
    if (error && isOutcomeUnknown(error)) throw error;
  });
  useEffect(() => loadUntilDone(load), [load]);
}
