import { QueryClient } from "@tanstack/react-query";
import { onSignOut } from "@/session/signOut";

/** The cache of server lists, filed under the keys of queryKeys.ts. */
export const queryClient = new QueryClient();

// What is on the screen is fetched anew, as the visitor sees it.
onSignOut(() => void queryClient.resetQueries());
