import { QueryClient } from "@tanstack/react-query";
import { onSignOut } from "./signOut";

/** The cache of server lists, filed under the keys of queryKeys.ts. */
export const queryClient = new QueryClient();

onSignOut(() => queryClient.clear());
