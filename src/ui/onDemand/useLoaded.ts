import { useEffect, useState } from "react";
import { readConnection } from "@/platform/network";
import { giveUp, type Recovery } from "@/ui/onDemand/recoveries";

type Outcome<Value> = { value: Value } | { error: unknown };

/** What has arrived is there at once the next time that the same function asks for it. */
const arrived = new WeakMap<() => Promise<unknown>, { value: unknown }>();

/** Loads something as the caller is first drawn; nothing until it is there. Later arguments are not looked at. */
export function useLoaded<Value>(load: () => Promise<Value>, recover: Recovery = giveUp): Value | undefined {
  const [request] = useState({ load, recover });
  const [outcome, setOutcome] = useState(arrived.get(load) as Outcome<Value> | undefined);

  useEffect(() => {
    if (outcome) return;
    let isWanted = true;

    async function attempt(): Promise<void> {
      const whenAsked = readConnection();
      try {
        const loaded = { value: await request.load() };
        arrived.set(request.load, loaded);
        setOutcome(loaded);
      } catch (error) {
        await request.recover(error, await whenAsked);
        if (isWanted) await attempt();
      }
    }

    attempt().catch((error) => setOutcome({ error }));
    return () => {
      isWanted = false;
    };
  }, [request, outcome]);

  if (outcome && "error" in outcome) throw outcome.error;
  return outcome?.value;
}
