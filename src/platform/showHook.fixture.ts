import type { ComponentType, PropsWithChildren } from "react";
import { show } from "@/platform/drawn.fixture";

let lastShown: { hide: () => void } | undefined;

/** Runs a hook as a screen would that stays open. Gives what it returned, newest last. */
export function showHook<Result>(useHook: () => Result, Providers?: ComponentType<PropsWithChildren>) {
  const results: Result[] = [];
  function Screen() {
    results.push(useHook());
    return null;
  }
  lastShown = show(Screen, Providers);
  return results;
}

/** The screen of the hook that was shown last goes away. */
export function hideHook() {
  lastShown?.hide();
}
