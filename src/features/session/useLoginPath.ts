import { useCallback } from "react";
import { handleloginPathReset, loginPathVar } from "@/state/person/session";

/** Does what the person wanted to do before they were asked to sign in. */
export function useLoginPath() {
  return useCallback(async () => {
    const { needPath, path } = loginPathVar();
    if (!needPath) return;
    await path();
    handleloginPathReset();
  }, []);
}
