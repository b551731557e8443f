import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useConnection } from "@/platform/network";

const RETRY_DELAY_MS = 2000;

interface RetryOptions {
  isLoaded: boolean;
  hasFailed: boolean;
  retry: () => void;
}

/**
 * Retries a failed request two seconds after each failure, while the screen is focused and the device is not offline.
 * Returns whether the screen must show the failure. This stays true during a retry.
 */
export function useRetryUntilLoaded({ isLoaded, hasFailed, retry }: RetryOptions): boolean {
  const isFocused = useIsFocused();
  const isOffline = useConnection() === "disconnected";
  const [showsFailure, setShowsFailure] = useState(false);

  useEffect(() => {
    if (isLoaded) setShowsFailure(false);
    else if (hasFailed) setShowsFailure(true);
  }, [isLoaded, hasFailed]);

  useEffect(() => {
    if (isLoaded || !hasFailed || !isFocused || isOffline) return;
    const timer = setTimeout(retry, RETRY_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isLoaded, hasFailed, isFocused, isOffline, retry]);

  return showsFailure && !isLoaded;
}
