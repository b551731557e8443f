import { type Query, QueryClient } from "@tanstack/react-query";
import { onRecovery } from "@/api/recovery";
import { onSignOut } from "@/session/signOut";

/**
 * The cache of server lists. Its keys are in queryKeys.ts. The library's own retries are off, because `onRecovery` reloads
 * failed queries.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { retry: false, refetchOnReconnect: false, networkMode: "always" },
    mutations: { networkMode: "always" },
  },
});

onSignOut(() => {
  for (const query of queryClient.getQueryCache().getAll()) query.reset();
  // Waits until the screens have rendered for a signed-out user, so that lists that need a sign-in are not refetched.
  setTimeout(() => void queryClient.refetchQueries({ type: "active" }, { cancelRefetch: false }));
});

/** A failed further page is loaded by its list, because a refetch would load all earlier pages again. */
const needsRefetch = ({ state, meta }: Query) =>
  state.status === "error" && !state.fetchMeta && !meta?.isReloadedByScreen;

onRecovery(() => {
  // Waits until the failure notices have retried, so that no list is requested twice.
  setTimeout(() => {
    void queryClient.refetchQueries({ type: "active", predicate: needsRefetch }, { cancelRefetch: false });
  });
});

/** For a list that is removed from the cache when its screen closes, and is refetched only on demand. */
export const uncachedQueryOptions = {
  gcTime: 0,
  refetchOnWindowFocus: false,
} as const;
