import { useEffect, useRef } from "react";

/** Runs an effect once its dependency has rested for a while. */
export function useDeboucedEffect(effect: () => void, delay: number, dependency: unknown) {
  const latest = useRef(effect);
  useEffect(() => {
    latest.current = effect;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the dependency alone starts the wait anew
  useEffect(() => {
    const timer = setTimeout(() => latest.current(), delay);
    return () => clearTimeout(timer);
  }, [delay, dependency]);
}
