import { useEffect } from "react";
import { checkServersNow } from "@/api/recovery";
import { onAppState } from "@/platform/appState";
import { useConnection } from "@/platform/network";
import { watchLayers } from "@/ui/overlay/layer/layers";

/** Servers that did not answer are checked at once when the connection is back and when the user returns or opens a sheet. */
export function useServerChecks() {
  const connection = useConnection();
  // biome-ignore lint/correctness/useExhaustiveDependencies: checks after each change of the connection
  useEffect(checkServersNow, [connection]);
  useEffect(() => onAppState(checkServersNow), []);
  useEffect(() => watchLayers(checkServersNow), []);
}
