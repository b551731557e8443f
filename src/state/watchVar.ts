import type { ReactiveVar } from "@apollo/client";
import { useCallback, useSyncExternalStore } from "react";

/** Calls `onChange` on every change. `onNextChange` reports only one. Returns the function that unsubscribes. */
export function watchVar(reactiveVar: { onNextChange(listener: () => void): () => void }, onChange: () => void) {
  let unsubscribe = reactiveVar.onNextChange(function handleChange() {
    unsubscribe = reactiveVar.onNextChange(handleChange);
    onChange();
  });
  return () => unsubscribe();
}

/**
 * Renders again only when the selected part changes. `select` must return a primitive or an object from the variable,
 * not a new object.
 */
export function useVarSelector<Value, Part>(reactiveVar: ReactiveVar<Value>, select: (value: Value) => Part): Part {
  const subscribe = useCallback((onChange: () => void) => watchVar(reactiveVar, onChange), [reactiveVar]);
  return useSyncExternalStore(subscribe, () => select(reactiveVar()));
}
