import type { ReactiveVar } from "@apollo/client";
import { useCallback, useSyncExternalStore } from "react";

/** Tells of every change of a reactive variable, which by itself tells a listener of its next change alone. */
export function watchVar(holder: { onNextChange(listener: () => void): () => void }, onChange: () => void) {
  let stop = holder.onNextChange(function changed() {
    stop = holder.onNextChange(changed);
    onChange();
  });
  return () => stop();
}

/** Draws again only when the chosen part changes. `select` gives a plain value or one that the variable holds. */
export function useVarPart<Value, Part>(holder: ReactiveVar<Value>, select: (value: Value) => Part): Part {
  const subscribe = useCallback((onChange: () => void) => watchVar(holder, onChange), [holder]);
  return useSyncExternalStore(subscribe, () => select(holder()));
}
