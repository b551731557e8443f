import { useLazyQuery } from "@apollo/client/react";
import { useCallback, useEffect } from "react";
import { USER_GET_USER } from "@/api/graphql/documents/user";
import { getUserCompleteCallback, getUserErrorCallback } from "@/features/session/userFetch";
import { useSetBrazeAndAppsFyler } from "@/features/session/useSetBrazeAndAppsFyler";
import { loadingOff, loadingOn } from "@/state/session";

/** Asks the server who is signed in and brings the session up to date with the answer. */
export function useGetUser(onComplete?: () => void | Promise<void>, isLoadingShown = false) {
  const [fetchUser, userResult] = useLazyQuery(USER_GET_USER, { fetchPolicy: "network-only", errorPolicy: "all" });
  const setMarketingIdentity = useSetBrazeAndAppsFyler();

  const getUser = useCallback(async () => {
    if (isLoadingShown) loadingOn();
    const result = await fetchUser();
    if (result.error) {
      getUserErrorCallback(result.error, isLoadingShown);
      return result;
    }
    setMarketingIdentity(result.data);
    void getUserCompleteCallback(result.data);
    await onComplete?.();
    if (isLoadingShown) loadingOff();
    return result;
  }, [fetchUser, setMarketingIdentity, onComplete, isLoadingShown]);

  return { getUser, userResult };
}

export function useUserGetUser() {
  const { getUser } = useGetUser();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the app has started
  useEffect(() => {
    void getUser();
  }, []);
}
