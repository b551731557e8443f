import { useCallback, useEffect } from "react";
import { getUserCompleteCallback, getUserErrorCallback } from "@/features/session/userFetch";
import { useSetBrazeAndAppsFyler } from "@/features/session/useSetBrazeAndAppsFyler";
import { useUserQuery } from "@/features/session/useUserQuery";
import { loadingOff, loadingOn } from "@/state/person/session";

/** Asks the server who is signed in and brings the session up to date with the answer. */
export function useGetUser(onComplete?: () => void | Promise<void>, isLoadingShown = false) {
  const { askForUser, userResult } = useUserQuery();
  const setMarketingIdentity = useSetBrazeAndAppsFyler();

  const getUser = useCallback(async () => {
    if (isLoadingShown) loadingOn();
    try {
      const { data, error } = await askForUser();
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
  }, [askForUser, setMarketingIdentity, onComplete, isLoadingShown]);

  return { getUser, userResult };
}

export function useUserGetUser() {
  const { getUser } = useGetUser();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the app has started
  useEffect(() => {
    void getUser();
  }, []);
}
