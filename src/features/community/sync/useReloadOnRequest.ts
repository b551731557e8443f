import type { ReactiveVar } from "@apollo/client/cache";
import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";

const DELAY_MS = 200;

/** Reloads a list shortly after another screen has raised its flag, and lowers the flag when the load has ended. */
export function useReloadOnRequest(flag: ReactiveVar<boolean>, reload: () => Promise<void>) {
  const isRaised = useReactiveVar(flag);

  useEffect(() => {
    if (!isRaised) return;
    const timer = setTimeout(() => reload().finally(() => flag(false)), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isRaised, flag, reload]);
}
