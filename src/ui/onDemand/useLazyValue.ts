import { useEffect, useState } from "react";
import { readConnection } from "@/platform/network";
import { doNotRetry, type RetryStrategy } from "@/ui/onDemand/retryStrategies";

type Outcome<Value> = { value: Value } | { error: unknown };

/** Caches each result by its `load` function. */
const cache = new WeakMap<() => Promise<unknown>, { value: unknown }>();

/** Calls `load` on the first render and returns its result, or undefined until then. Ignores later arguments. */
export function useLazyValue<Value>(
  load: () => Promise<Value>,
  retryStrategy: RetryStrategy = doNotRetry,
): Value | undefined {
  const [request] = useState({ load, retryStrategy });
  const [outcome, setOutcome] = useState(cache.get(load) as Outcome<Value> | undefined);

  useEffect(() => {
    if (outcome) return;
    let isMounted = true;

    async function loadWithRetry(): Promise<void> {
      const connectionBefore = readConnection();
      try {
        const loaded = { value: await request.load() };
        cache.set(request.load, loaded);
        setOutcome(loaded);
      } catch (error) {
        await request.retryStrategy(error, await connectionBefore);
        if (isMounted) await loadWithRetry();
      }
    }

    loadWithRetry().catch((error) => setOutcome({ error }));
    return () => {
      isMounted = false;
    };
  }, [request, outcome]);

  if (outcome && "error" in outcome) throw outcome.error;
  return outcome?.value;
}
