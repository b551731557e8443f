import { QueryClient } from "@tanstack/react-query";
import { needsSignIn } from "@/api/sessionRefusal";
import { onSessionContinued, onSignOut } from "@/session/signOut";

/** The cache of server lists. Its keys are in queryKeys.ts. */
export const queryClient = new QueryClient({
  defaultOptions: { queries: { retry: (failureCount, error) => failureCount < 3 && !needsSignIn(error) } },
});

onSignOut(() => {
  for (const query of queryClient.getQueryCache().getAll()) query.reset();
  // Waits until the screens have rendered for a signed-out user, so that lists that need a sign-in are not refetched.
  setTimeout(() => void queryClient.refetchQueries({ type: "active" }, { cancelRefetch: false }));
});

onSessionContinued(() => {
  void queryClient.refetchQueries({ type: "active", predicate: ({ state }) => state.status === "error" });
});

/** For a list that is removed from the cache when its screen closes, and is refetched only on demand. */
export const uncachedQueryOptions = {
  gcTime: 0,
  retry: false,
  refetchOnWindowFocus: false,
  refetchOnReconnect: false,
} as const;
