import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useConnection } from "@/platform/network";

const PAUSE_MS = 2000;

interface Wanted {
  isThere: boolean;
  hasFailed: boolean;
  ask: () => void;
}

/**
 * Asks again for what could not be had, as long as the screen is looked at and there may be a network: so also soon
 * after someone returns to it, and after the network does. Tells whether the screen has to say so; it goes on saying it
 * while it asks.
 */
export function useAskAgain({ isThere, hasFailed, ask }: Wanted): boolean {
  const isFocused = useIsFocused();
  const isOffline = useConnection() === "disconnected";
  const [isMissed, setIsMissed] = useState(false);

  useEffect(() => {
    if (isThere) setIsMissed(false);
    else if (hasFailed) setIsMissed(true);
  }, [isThere, hasFailed]);

  useEffect(() => {
    if (isThere || !hasFailed || !isFocused || isOffline) return;
    const timer = setTimeout(ask, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isThere, hasFailed, isFocused, isOffline, ask]);

  return isMissed && !isThere;
}
