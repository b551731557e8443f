import type { ComponentType, PropsWithChildren } from "react";
import { renderScreen } from "@/platform/renderScreen.fixture";

let lastScreen: { hide: () => void } | undefined;

/** Renders a hook in a screen that stays mounted. Returns the hook's results, newest last. */
export function renderHook<Result>(useHook: () => Result, Providers?: ComponentType<PropsWithChildren>) {
  const results: Result[] = [];
  function Screen() {
    results.push(useHook());
    return null;
  }
  lastScreen = renderScreen(Screen, Providers);
  return results;
}

/** Unmounts the screen of the last `renderHook`. */
export function unmountHook() {
  lastScreen?.hide();
}
