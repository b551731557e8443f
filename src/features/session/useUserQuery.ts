import { useLazyQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { USER_GET_USER } from "@/api/graphql/documents/user";
import { onSignOut } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

const isSignedIn = () => Boolean(VeskStorage.getString(VeskStorageIds.AccessToken));

/** Gives the question whether another session has begun since, or this one has ended. A renewed token continues it. */
function watchSession() {
  const wasSignedIn = isSignedIn();
  let hasEnded = false;
  const stopListening = onSignOut(() => {
    hasEnded = true;
  });
  return () => {
    stopListening();
    return hasEnded || wasSignedIn !== isSignedIn();
  };
}

/**
 * Asks the server who is signed in, also when the screen that asks is left meanwhile. There is either an answer or an
 * error, or neither when somebody else has the phone by then.
 */
export function useUserQuery() {
  const [fetchUser, userResult] = useLazyQuery(USER_GET_USER, { fetchPolicy: "network-only", errorPolicy: "all" });

  const askForUser = useCallback(async () => {
    const isOver = watchSession();
    const { data, error } = await fetchUser().retain();
    if (isOver()) return {};
    return error ? { error } : { data };
  }, [fetchUser]);

  return { askForUser, userResult };
}
