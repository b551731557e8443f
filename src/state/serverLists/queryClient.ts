import { QueryClient } from "@tanstack/react-query";
import { needsSignIn } from "@/api/sessionRefusal";
import { onSessionContinued, onSignOut } from "@/session/signOut";

/** The cache of server lists, filed under the keys of queryKeys.ts. */
export const queryClient = new QueryClient({
  defaultOptions: { queries: { retry: (failureCount, error) => failureCount < 3 && !needsSignIn(error) } },
});

onSignOut(() => {
  for (const query of queryClient.getQueryCache().getAll()) query.reset();
  // Once the screens have been drawn for a visitor, what they still show is fetched anew: no personal list is among it.
  setTimeout(() => void queryClient.refetchQueries({ type: "active" }, { cancelRefetch: false }));
});

onSessionContinued(() => {
  void queryClient.refetchQueries({ type: "active", predicate: ({ state }) => state.status === "error" });
});

/** Options for what lives as long as its screen, and is asked for again only when that says so. */
export const whileShown = { gcTime: 0, retry: false, refetchOnWindowFocus: false, refetchOnReconnect: false } as const;
