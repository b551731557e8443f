import type { ReactiveVar } from "@apollo/client/cache";
import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";

const DELAY_MS = 200;

/** Reloads a list shortly after `flag` becomes true, and resets `flag` after the load. */
export function useReloadOnRequest(flag: ReactiveVar<boolean>, reload: () => Promise<void>) {
  const isRequested = useReactiveVar(flag);

  useEffect(() => {
    if (!isRequested) return;
    const timer = setTimeout(() => reload().finally(() => flag(false)), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isRequested, flag, reload]);
}
