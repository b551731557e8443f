import { useLazyQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { USER_GET_USER } from "@/api/graphql/documents/user";
import { watchSession } from "@/session/watchSession";

/**
 * Asks the server who is signed in, also when the screen that asks is left meanwhile. There is either an answer or an
 * error, or neither when somebody else has the phone by then.
 */
export function useUserQuery() {
  const [fetchUser, userResult] = useLazyQuery(USER_GET_USER, { fetchPolicy: "network-only", errorPolicy: "all" });

  const askForUser = useCallback(async () => {
    const isSameSession = watchSession();
    const { data, error } = await fetchUser().retain();
    if (!isSameSession()) return {};
    return error ? { error } : { data };
  }, [fetchUser]);

  return { askForUser, userResult };
}
