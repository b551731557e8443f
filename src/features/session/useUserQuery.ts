import { useLazyQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { USER_GET_USER } from "@/api/graphql/documents/user";
import { watchSession } from "@/session/watchSession";

/**
 * `queryUser` fetches the signed-in user, even if the calling screen closes. It resolves to `data` or `error`, or to
 * neither if the session has changed since the request.
 */
export function useUserQuery() {
  const [fetchUser, userResult] = useLazyQuery(USER_GET_USER, { fetchPolicy: "network-only", errorPolicy: "all" });

  const queryUser = useCallback(async () => {
    const isSameSession = watchSession();
    const { data, error } = await fetchUser().retain();
    if (!isSameSession()) return {};
    return error ? { error } : { data };
  }, [fetchUser]);

  return { queryUser, userResult };
}
