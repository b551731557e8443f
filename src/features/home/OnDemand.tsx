import { type ComponentType, type ReactNode, useEffect, useState } from "react";
import { useConnection } from "@/platform/network";

const PAUSE_MS = 3000;

interface OnDemandProps<Given extends object> {
  /** The same function at each drawing. */
  load: () => Promise<ComponentType<Given>>;
  given: Given;
  /** Keeps the place until the code is there. */
  placeholder?: ReactNode;
}

/**
 * A part of Home whose code is loaded when it is first drawn, so that start-up does not pay for it. Without a network a
 * browser cannot load it: the rest of the page stays as it is, and the part follows once there is one.
 */
export function OnDemand<Given extends object>({ load, given, placeholder = null }: OnDemandProps<Given>) {
  const [loaded, setLoaded] = useState<{ Content: ComponentType<Given> }>();
  const [failures, setFailures] = useState(0);
  const isOffline = useConnection() === "disconnected";
  const isWaiting = !loaded && !isOffline;

  useEffect(() => {
    if (!isWaiting) return;
    let isWanted = true;
    const attempt = () =>
      load().then(
        (Content) => isWanted && setLoaded({ Content }),
        () => isWanted && setFailures(failures + 1),
      );
    const timer = setTimeout(attempt, failures > 0 ? PAUSE_MS : 0);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [load, isWaiting, failures]);

  return loaded ? <loaded.Content {...given} /> : placeholder;
}
