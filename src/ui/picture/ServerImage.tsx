import { Image, type ImageProps } from "expo-image";
import { useEffect, useState } from "react";
import { onRecovery } from "@/api/recovery";
import { onConnection } from "@/platform/network";

/** Calls `retry` when a server answers again, and when the phone has been offline and is connected again. */
function onNextChance(retry: () => void) {
  let isOffline = false;
  const stopWaiting = onRecovery(retry);
  const stopWatching = onConnection((connection) => {
    if (isOffline && connection === "connected") retry();
    isOffline = connection === "disconnected";
  });
  return () => {
    stopWaiting();
    stopWatching();
  };
}

/** An image that loads again after an outage if it has failed, because the system does not retry. */
export function ServerImage({ onError, ...props }: ImageProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!hasFailed) return;
    return onNextChance(() => {
      setHasFailed(false);
      setAttempt((count) => count + 1);
    });
  }, [hasFailed]);

  return (
    <Image
      {...props}
      key={attempt}
      onError={(event) => {
        setHasFailed(true);
        onError?.(event);
      }}
    />
  );
}
