import { useCallback } from "react";
import { cache } from "@/api/graphql/client";
import { handleUserVarSignOut } from "@/state/session";

/** Ends the session on the phone. Everything that belonged to the person goes with it. */
export function useSignOut() {
  return useCallback(async () => {
    handleUserVarSignOut();
    await cache.reset();
  }, []);
}
