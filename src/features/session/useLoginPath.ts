import { useCallback } from "react";
import { handleloginPathReset, loginPathVar } from "@/state/user/session";

/** Returns a function that runs the action for which the user had to sign in. */
export function useLoginPath() {
  return useCallback(async () => {
    const { needPath, path } = loginPathVar();
    if (!needPath) return;
    await path();
    // The action may have asked for another sign-in, with an action of its own.
    if (loginPathVar().path === path) handleloginPathReset();
  }, []);
}
