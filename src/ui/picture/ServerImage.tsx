import { Image as CachedImage, type ImageProps } from "expo-image";
import { memo, useEffect, useState } from "react";
import { onRecovery } from "@/api/recovery";
import { onConnection } from "@/platform/network";
import { createSignal } from "@/session/createSignal";

const recovery = createSignal();
/** Counts how often a server has answered again, or the phone was connected again. */
let recoveries = 0;
let isOffline = false;

function handleRecovery() {
  recoveries += 1;
  recovery.notify();
}

onRecovery(handleRecovery);
onConnection((connection) => {
  if (isOffline && connection === "connected") handleRecovery();
  isOffline = connection === "disconnected";
});

/**
 * An image that loads again after an outage if it has failed, because the system does not retry. Like the plain image, it
 * renders again only if its props have changed.
 */
export const ServerImage = memo(function ServerImage({ onLoad, onError, ...props }: ImageProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const [attempt, setAttempt] = useState(recoveries);

  useEffect(() => {
    if (!hasFailed) return;
    function retry() {
      setHasFailed(false);
      setAttempt(recoveries);
    }
    // A phone reports a lost request only after a timeout, when the outage may already be over.
    if (attempt !== recoveries) return retry();
    return recovery.subscribe(retry);
  }, [hasFailed, attempt]);

  return (
    <CachedImage
      {...props}
      key={attempt}
      onLoad={(event) => {
        setHasFailed(false);
        onLoad?.(event);
      }}
      onError={(event) => {
        setHasFailed(true);
        onError?.(event);
      }}
    />
  );
});
