import { act, type ComponentType, Fragment, type PropsWithChildren } from "react";
import { AppRegistry } from "react-native";
import { vi } from "vitest";

interface ScreenProps<Result> {
  useHook: () => Result;
  results: Result[];
}

function Screen<Result>({ useHook, results }: ScreenProps<Result>) {
  results.push(useHook());
  return null;
}

let lastShown: unknown;

/** Runs a hook as a screen would that stays open. Gives what it returned, newest last. */
export function showHook<Result>(useHook: () => Result, Providers?: ComponentType<PropsWithChildren>) {
  vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);
  const results: Result[] = [];
  AppRegistry.registerComponent("screen", () => Screen);
  AppRegistry.setWrapperComponentProvider(() => Providers ?? Fragment);
  const screen = {
    rootTag: document.body.appendChild(document.createElement("div")),
    initialProps: { useHook, results },
  };
  act(() => {
    lastShown = AppRegistry.runApplication("screen", screen);
  });
  return results;
}

/** The screen of the hook that was shown last goes away. */
export function hideHook() {
  // React Native's types do not know what the browser's form of it gives back.
  act(() => (lastShown as { unmount: () => void }).unmount());
}
